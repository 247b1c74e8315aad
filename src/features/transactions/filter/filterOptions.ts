import type { FinancialAccount } from "@/api/useTransactionsApi";
import { AppConstants } from "@/config/AppConstants";
import { accountLabel } from "@/features/transactions/accountLabel";
import type { Filter } from "@/stores/TransactionStore";

/** An entry of a picker, and what choosing it changes. */
export interface FilterOption {
  label: string;
  changes: Partial<Filter>;
}

export interface TransactionMonth {
  /** 1 to 12. */
  month: number;
  year: string;
}

/** From the back end's "3/2024", oldest first, to the newest first. */
export const readMonths = (sent: string[]): TransactionMonth[] =>
  sent
    .map((text) => {
      const [month, year = ""] = text.split("/");
      return { month: Number(month), year };
    })
    .reverse();

const firstOfEach = <Item>(items: Item[], key: keyof Item) =>
  items.filter((item, index) => items.findIndex((other) => other[key] === item[key]) === index);

export const accountTypeOptions = (accounts: FinancialAccount[]): FilterOption[] =>
  firstOfEach(accounts, "display-account-type").map(({ "account-type": type, "display-account-type": label }) => ({
    label,
    changes: { filterAccountType: type, filterAccountDisplayType: label },
  }));

export const accountOptions = (accounts: FinancialAccount[]): FilterOption[] =>
  accounts.map((account) => {
    const label = accountLabel(account);
    return { label, changes: { filterAccountId: account["account-id"], filterAccountName: label } };
  });

// The back end reads days as month, year, day: "01-2024-01" for a year's first, "3-2024-01" for a month's.

export const yearOptions = (months: TransactionMonth[]): FilterOption[] =>
  firstOfEach(months, "year").map(({ year }) => ({
    label: year,
    changes: { filterYear: year, filterMonth: "", startDate: `01-${year}-01`, endDate: `12-${year}-31` },
  }));

export const monthOptions = (months: TransactionMonth[], chosenYear: string): FilterOption[] =>
  months
    .filter(({ year }) => year === chosenYear)
    .map(({ month, year }) => {
      const label = AppConstants.handsetThreatBoard.monthOptions[month - 1] ?? "";
      const lastDay = new Date(Number(year), month, 0).getDate();
      return {
        label,
        changes: { filterMonth: label, startDate: `${month}-${year}-01`, endDate: `${month}-${year}-${lastDay}` },
      };
    });
