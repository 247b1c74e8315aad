/*
 * Makes the financial data of an account: either empty lists with unset limits, or a full set of
 * institutions, bank accounts, transactions and limits. The full set repeats one table of monthly
 * items over six months back from today and adds a single larger purchase. Bank accounts,
 * transactions and limits are joined by account id, and a null account id in a limit stands for
 * all accounts.
 */
import { addDays, type BankAccount, type Day, type Finances, type Limit, type Transaction } from "../world";

/** The kinds of limit, by the codes that settings carry. */
export const limitKinds: Record<string, string> = {
  LARGE_PURCHASE: "Purchases",
  LARGE_DEPOSIT: "Deposits",
  LARGE_WITHDRAWAL: "Withdrawals",
};

/** Limits that aren't set yet, for all accounts and for each of them. */
export const limitsFor = (accountIds: (string | null)[]): Limit[] =>
  Object.keys(limitKinds).flatMap((type) =>
    accountIds.map((accountId) => ({
      id: `${type}-${accountId ?? "all"}`,
      type,
      accountId,
      value: 500,
      isActive: false,
    })),
  );

export const noFinances = (): Finances => ({
  institutions: [],
  bankAccounts: [],
  transactions: [],
  limits: limitsFor([null]),
});

/**
 * Amounts are positive both ways; isCredit alone tells money coming in, and leaving it out means
 * money going out.
 */
type Purchase = [accountId: string, description: string, category: string, amount: number, isCredit?: boolean];

/** What comes back every month. */
const monthly: Purchase[] = [
  ["A1", "Quarry Lane Bakery", "Food & Dining", 12.4],
  ["A1", "Fairport Home Loans", "Home", 1310],
  ["A1", "Salary", "Income", 3120, true],
  ["A1", "Millpond Market", "Groceries", 86.15],
  ["A3", "Lantern Mobile", "Bills & Utilities", 45],
  ["A3", "Harbor Cinema", "Entertainment", 27.5],
  ["A3", "Quarry Fitness", "Health & Fitness", 39],
];

export function seedFinances(today: Day): Finances {
  const accounts: [id: string, institution: string, name: string, type: BankAccount["type"], balance: number][] = [
    ["A1", "I1", "Everyday Checking", "CHECKING", 2418.73],
    ["A2", "I1", "Rainy Day Savings", "SAVINGS", 10250],
    ["A3", "I2", "Lantern Card", "CREDIT_CARD", -412.09],
    ["A4", "I3", "Old Checking", "CHECKING", 61.2],
  ];
  // Month 0 is the latest. Items lie two days apart, so its days run from 1 to 13 before today,
  // and the oldest item of month 5 is 163 days back.
  const purchases = Array.from({ length: 6 }, (_, month) =>
    monthly.map(
      ([accountId, description, category, amount, isCredit = false], index): Transaction => ({
        accountId,
        day: addDays(today, -30 * month - 2 * index - 1),
        description,
        category,
        amount,
        isCredit,
      }),
    ),
  );
  // Its 649 lies above the value of 500 that limitsFor gives each limit.
  const overLimit: Transaction = {
    accountId: "A1",
    day: addDays(today, -4),
    description: "Harbor Electronics",
    category: "Shopping",
    amount: 649,
    isCredit: false,
  };
  // Of the fifteen limits, three kinds for null and four accounts, just LARGE_PURCHASE-all becomes
  // active.
  const isSet = ({ type, accountId }: Limit) => type === "LARGE_PURCHASE" && accountId === null;
  return {
    institutions: [
      { id: "I1", name: "Lantern Savings" },
      { id: "I2", name: "Lantern Card Services" },
      { id: "I3", name: "Tidewater Bank" },
    ],
    bankAccounts: accounts.map(([id, institutionId, name, type, balance], index) => ({
      id,
      institutionId,
      name,
      nickname: "",
      lastFour: `${5601 + index}`,
      type,
      balance,
      isDisconnected: institutionId === "I3",
    })),
    transactions: [overLimit, ...purchases.flat()].sort((one, other) => other.day.localeCompare(one.day)),
    limits: limitsFor([null, "A1", "A2", "A3", "A4"]).map((limit) => ({ ...limit, isActive: isSet(limit) })),
  };
}
