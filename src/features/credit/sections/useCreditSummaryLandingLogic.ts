import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import type { SectionDetail } from "./sectionRecords";

const isParentBureau = ({ title }: SectionDetail) =>
  title.toLowerCase() === MessageConstants.Credit.veltrum.toLowerCase();

/** The tabs of a section, the parent bureau's first. */
export function useCreditSummaryLandingLogic({ summaryDetail = [] }: { summaryDetail?: SectionDetail[] }) {
  useLanguage();
  const { noData, error } = MessageConstants.Common;
  if (summaryDetail.length === 0) return { errorMessage: noData, tabs: [] };
  if (summaryDetail.some(({ title }) => typeof title !== "string")) return { errorMessage: error, tabs: [] };
  const entries = [...summaryDetail.filter(isParentBureau), ...summaryDetail.filter((one) => !isParentBureau(one))];
  // A bureau that knows two addresses has two tabs of one title.
  return { errorMessage: "", tabs: entries.map((entry, index) => ({ key: `${index} ${entry.title}`, entry })) };
}
