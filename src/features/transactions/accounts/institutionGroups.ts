import type { FinancialAccount } from "@/api/useTransactionsApi";

export interface InstitutionGroup {
  /** From the group's first account. No logo is "". */
  title: { memberId: string; memberName: string; smallLogoUrl: string };
  data: FinancialAccount[];
}

/** By the institution's exact name, in the order of first appearance. */
export function institutionGroups(accounts: FinancialAccount[]) {
  const groups: InstitutionGroup[] = [];
  for (const account of accounts) {
    const { memberId, memberName, smallLogoUrl: logo } = account;
    const group = groups.find(({ title }) => title.memberName === memberName);
    if (group) group.data.push(account);
    else groups.push({ title: { memberId, memberName, smallLogoUrl: logo?.trim() ? logo : "" }, data: [account] });
  }
  return groups;
}
