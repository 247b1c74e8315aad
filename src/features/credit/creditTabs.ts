/*
 * Works out which credit tabs are shown, in what order, and where the report, the lock and the
 * promised tab stand. `identityTabs` serves while the identity check is open, `dataTabs` once
 * there is data to show. The indexes are counted from the same lists that make up `tabs`, so a
 * change of order must be carried into them.
 */
import type { ServiceSections } from "@/stores/accountRecords";

export type CreditTab =
  | "identity"
  | "creditScore"
  | "creditScoreTracker"
  | "vqCreditReport"
  | "creditReport"
  | "pastReport"
  | "creditLock"
  | "creditFreeze";

export interface CreditTabList {
  tabs: CreditTab[];
  /** Where the report and the lock tab stand, or would stand. */
  creditReportIndex: number;
  creditLockIndex: number;
  /** The tab that the dashboard's card promises. */
  redirectOnIndex: number;
}

type Switches = Partial<NonNullable<ServiceSections["credit"]>>;

/**
 * A missing switch counts as off. The empty list then vanishes when spread.
 */
const given = (isShown: boolean | undefined, ...tabs: CreditTab[]) => (isShown ? tabs : []);

/** While the identity check is open. */
export function identityTabs({ showCreditFreeze }: Switches): CreditTabList {
  return {
    tabs: ["identity", ...given(showCreditFreeze, "creditFreeze")],
    creditReportIndex: 0,
    creditLockIndex: 0,
    redirectOnIndex: showCreditFreeze ? 1 : 0,
  };
}

/**
 * With score, tracker, report and lock on, and neither `isVQ` nor `isBwdUser`, the tabs are
 * creditScore, creditScoreTracker, creditReport, pastReport, creditLock; the report index is 2,
 * the lock index 4 and the redirect 2.
 */
export function dataTabs(credit: Switches, isBwdUser: boolean): CreditTabList {
  const scores = [
    ...given(credit.showCreditScore, "creditScore"),
    ...given(credit.showCreditScoreTracker, "creditScoreTracker"),
  ];
  const report = credit.isVQ || isBwdUser ? "vqCreditReport" : "creditReport";
  const reports = given(credit.showCreditReport, report, ...given(!isBwdUser, "pastReport"));
  const tabs = [
    ...scores,
    ...reports,
    ...given(credit.showCreditLock, "creditLock"),
    ...given(credit.showCreditFreeze, "creditFreeze"),
  ];
  // Without a report the redirect goes to the freeze tab. If that is off too, `indexOf` gives -1,
  // which `Math.max` raises to the first tab.
  return {
    tabs,
    creditReportIndex: scores.length,
    creditLockIndex: scores.length + reports.length,
    redirectOnIndex: credit.showCreditReport ? scores.length : Math.max(tabs.indexOf("creditFreeze"), 0),
  };
}
