import type { CreditorHistory, ReportRow, SectionDetail } from "@/features/credit/sections/sectionRecords";
import { I18nService } from "@/i18n/I18nService";
import { Region } from "@/i18n/LocaleTable";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { ParentBureauReport as Report } from "@/stores/creditRecords";
import { textToDisplay } from "@/utils/dates";
import { dollars } from "@/utils/dollars";
import { CreditReportSection, CreditReportLabel as Label, type SectionKey } from "./reportTexts";

const sectionKeys = Object.keys(CreditReportSection).filter((key) => key !== "reInitialize");
const isSection = (key: string): key is SectionKey => sectionKeys.includes(key);

/** The bureau's first two sections keep their places; the others follow from the last to the third. */
export function listSections(report: Partial<Report>): SectionKey[] {
  const keys = Object.keys(report).filter(isSection);
  return [...keys.slice(0, 2), ...keys.slice(2).reverse()];
}

const row = (Key: string, value: string | number | null | undefined): ReportRow => ({
  Key,
  Value: textToDisplay(`${value ?? ""}`),
});

/** Fails without an amount: a report with gaps in its sums would mislead. */
const amountRow = (Key: string, amount: number) => row(Key, dollars(amount));

/** The merged sums have an English name in the French report too. */
function totalOr(bureau: string) {
  const { merge, total } = MessageConstants.Credit;
  return [merge, I18nService.getIn(Region.en, "pages.credit.merge")].includes(bureau) ? total : bureau;
}

/** Keys that are whole numbers come first and ascending, as in any object; the others as they first appear. */
function groupBy<Row>(rows: Row[], keyOf: (row: Row) => string) {
  const groups: Record<string, [Row, ...Row[]]> = Object.create(null);
  for (const one of rows) {
    const group = groups[keyOf(one)];
    if (group) group.push(one);
    else groups[keyOf(one)] = [one];
  }
  return Object.values(groups);
}

const cardsByBureau = <Row extends { bureau: string }>(rows: Row[], cardOf: (row: Row) => ReportRow[]) =>
  groupBy(rows, ({ bureau }) => bureau).map((group) => ({
    isCardView: true,
    title: group[0].bureau,
    array: group.map(cardOf),
  }));

const createSummaryData = ({ summary }: Report) =>
  summary.map((sums) => ({
    title: totalOr(sums["credit-bureau"]),
    array: [
      row(Label.totalAccounts, sums["total-accounts"]),
      row(Label.openAccounts, sums["open-accounts"]),
      row(Label.closedAccounts, sums["closed-accounts"]),
      amountRow(Label.totalBalances, sums["total-balances"]),
      amountRow(Label.totalMonthlyPayments, sums["total-monthly-payments"]),
      row(Label.delinquentAccounts, sums["delinquent-accounts"]),
      row(Label.inquiries, sums["inquiries-last-2-years"]),
      row(Label.publicRecords, sums["number-public-records"]),
    ],
  }));

const createAddressData = ({ addressInformation }: Report) =>
  addressInformation.map(({ bureau, address }) => ({ title: bureau, array: [row(Label.address, address)] }));

const createPersonalData = ({ personalInformation }: Report) =>
  personalInformation.map(({ bureau, borrowerName, birth }) => ({
    title: bureau,
    array: [row(Label.borrowerName, borrowerName), row(Label.birth, birth)],
  }));

const createRecentInquiriesData = ({ recentInquiries }: Report) =>
  cardsByBureau(recentInquiries, (inquiry) => [
    row(Label.requestor, inquiry.requestor),
    row(Label.dateRequested, inquiry["date-requested"]),
    row(Label.type, inquiry["inquery-type"]),
  ]);

const createContactInformationData = ({ contactInformation }: Report) =>
  cardsByBureau(contactInformation, ({ name, address, telephone }) => [
    row(Label.borrowerName, name),
    row(Label.address, address),
    row(Label.phoneNumber, telephone),
  ]);

/** The sections that open as a tab for each bureau. */
export const sectionBuilders: Record<Exclude<SectionKey, "history">, (report: Report) => SectionDetail[]> = {
  summary: createSummaryData,
  personalInformation: createPersonalData,
  addressInformation: createAddressData,
  recentInquiries: createRecentInquiriesData,
  contactInformation: createContactInformationData,
};

export const createHistoryData = ({ history }: Report): CreditorHistory[] =>
  groupBy(history, ({ mappingKey }) => mappingKey).map((views) => ({
    listTitle: views[0].creditorName,
    summaryDetails: views.map((account) => ({
      title: totalOr(account.bureau),
      monthlyHistoryList: account.monthlyHistoryList,
      array: [
        row(Label.accountNumber, account.accountNumber),
        row(Label.creditorName, account.creditorName),
        row(Label.dateOpened, account.dateOpened),
        row(Label.dateClosed, account.dateClosed),
        amountRow(Label.highBalance, account.highBalance),
        amountRow(Label.monthlyPayment, account.monthlyPayment),
        amountRow(Label.currentBalance, account.currentBalance),
        row(Label.dateReported, account.dateReported),
        row(Label.accountStatus, account.accountStatus),
        amountRow(Label.amountPastDue, account.amountPastDue),
      ],
    })),
  }));
