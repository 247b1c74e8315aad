import { useState } from "react";
import { AnalyticsManager } from "@/api/AnalyticsManager";
import { MessageConstants } from "@/i18n/MessageConstants";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PaymentMark } from "@/ui/views/PaymentHistory";
import { useAccordion } from "@/ui/views/useAccordion";
import type { SectionDetail } from "./sectionRecords";

const months = ["Jan", "Feb", "Mar", "Apr", "May", "Jun", "Jul", "Aug", "Sep", "Oct", "Nov", "Dec"];
const noGrid = { cells: [] as PaymentMark[], columnSize: 1 };

const labelCell = (text: string): PaymentMark => ({ text, status: "", accessibilityLabel: "" });

/** Months by years, row by row. The bureaus write both as numbers or as texts. */
function createPaymentData({ monthlyHistoryList }: SectionDetail) {
  const entries = monthlyHistoryList ?? [];
  const years = [...new Set(entries.map(({ year }) => Number(year)))].filter(Boolean).sort((one, other) => one - other);
  if (years.length === 0) return noGrid;
  const statusOf = (month: number, year: number) =>
    entries.find((entry) => Number(entry.month) === month && Number(entry.year) === year)?.status ?? "";
  const rows = months.flatMap((label, index) => [
    labelCell(label),
    ...years.map((year) => ({ text: "", status: statusOf(index + 1, year), accessibilityLabel: `${label} ${year}` })),
  ]);
  return { cells: [...["Year", ...years.map(String)].map(labelCell), ...rows], columnSize: years.length + 1 };
}

/** A payment history that can't be read leaves the account's summary. */
function paymentGridOf(account: SectionDetail) {
  try {
    return createPaymentData(account);
  } catch (error) {
    AnalyticsManager.recordErrorOnCrashReport(error, CrashContexts.creditFlow.historyReport);
    return noGrid;
  }
}

export function useCreditHistoryLogic({ summaryDetail }: { summaryDetail: SectionDetail }) {
  const [{ cells, columnSize }] = useState(() => paymentGridOf(summaryDetail));
  const accordionHistoryData = { array: summaryDetail.array.flat(), paymentArray: cells };
  const { summary, paymentHistory } = MessageConstants.Credit;
  const [entries] = useState(() =>
    [summary, paymentHistory].map((categoryName) => ({ categoryName, expanded: false, accordionHistoryData })),
  );
  const { accordionData, toggle } = useAccordion(entries);
  return { accordionData, columnSize, updateLayout: toggle };
}
