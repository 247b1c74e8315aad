import { I18nService } from "@/i18n/I18nService";
import { Credit } from "@/i18n/keys/credit";
import { Region } from "@/i18n/LocaleTable";

/** The bureaus write their reports in English, and so titles and labels stay English in every language. */
const inEnglish = (name: keyof typeof Credit.Report) => I18nService.getIn(Region.en, Credit.Report[name]);

/** The titles of a report's sections, by their keys in the bureau's answer. */
export const CreditReportSection = {
  summary: inEnglish("creditSummary"),
  history: inEnglish("creditHistory"),
  personalInformation: inEnglish("personalInformation"),
  addressInformation: inEnglish("addressInformation"),
  recentInquiries: inEnglish("recentInquiries"),
  contactInformation: inEnglish("contactInformation"),
};

export type SectionKey = keyof typeof CreditReportSection;

export const CreditReportLabel = {
  TotalAccounts: inEnglish("totalAccounts"),
  OpenAccounts: inEnglish("openAccounts"),
  ClosedAccounts: inEnglish("closedAccounts"),
  TotalBalances: inEnglish("totalBalances"),
  TotalMonthlyPayments: inEnglish("totalMonthlyPayments"),
  DelinquentAccounts: inEnglish("delinquentAccounts"),
  Inquiries: inEnglish("inquiries"),
  PublicRecords: inEnglish("publicRecords"),
  address: inEnglish("address"),
  borrowerName: inEnglish("borrowerName"),
  birth: inEnglish("birth"),
  accountNumber: inEnglish("accountNumber"),
  creditorName: inEnglish("creditorName"),
  dateOpened: inEnglish("dateOpened"),
  dateClosed: inEnglish("dateClosed"),
  highBalance: inEnglish("highBalance"),
  monthlyPayment: inEnglish("monthlyPayment"),
  currentBalance: inEnglish("currentBalance"),
  dateReported: inEnglish("dateReported"),
  accountStatus: inEnglish("accountStatus"),
  amountPastDue: inEnglish("amountPastDue"),
  phoneNumber: inEnglish("phoneNumber"),
  type: inEnglish("type"),
  dateRequested: inEnglish("dateRequested"),
  requestor: inEnglish("requestor"),
};
