import type { FinancialAccount } from "@/api/useTransactionsApi";

export const accountLabel = (account: FinancialAccount) => account["account-nickname"] || account["account-name"];
