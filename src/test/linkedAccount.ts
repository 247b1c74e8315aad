import type { FinancialAccount } from "@/api/useTransactionsApi";

/** An entry of the account summary. */
export const linkedAccount = (id: string, others: Partial<FinancialAccount> = {}): FinancialAccount => ({
  "account-id": id,
  "account-name": `Account ${id}`,
  "account-number": "123456789",
  "account-type": "CHECKING",
  "display-account-type": "CHECKING",
  "account-balance": 10,
  memberId: "M1",
  memberName: "Lantern",
  isDisconnected: false,
  ...others,
});
