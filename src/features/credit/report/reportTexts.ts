import { localisedTable } from "@/i18n/localisedTable";
import { MessageConstants } from "@/i18n/MessageConstants";

/** The bureaus' own words stay as they come: only titles and labels follow the language. */
export const CreditReportLabel = localisedTable(() => MessageConstants.Credit.Report);

/** The titles of a report's sections, by their keys in the bureau's answer. */
export const CreditReportSection = localisedTable(() => {
  const { Report } = MessageConstants.Credit;
  return {
    summary: Report.creditSummary,
    history: Report.creditHistory,
    personalInformation: Report.personalInformation,
    addressInformation: Report.addressInformation,
    recentInquiries: Report.recentInquiries,
    contactInformation: Report.contactInformation,
  };
});

export type SectionKey = Exclude<keyof typeof CreditReportSection, "reInitialize">;
