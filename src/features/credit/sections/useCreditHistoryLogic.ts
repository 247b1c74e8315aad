import { useState } from "react";
import { AnalyticsManager } from "@/api/AnalyticsManager";
import { MessageConstants } from "@/i18n/MessageConstants";
import { animateNextLayout } from "@/platform/animateNextLayout";
import { useLanguage } from "@/screen/useLanguage";
import { CrashContexts } from "@/tables/CrashContexts";
import type { AccordionItem } from "@/ui/views/AccordionBody";
import type { PaymentMark } from "@/ui/views/PaymentHistory";
import { useOpenSections } from "@/ui/views/useOpenSections";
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
  useLanguage();
  const [{ cells, columnSize }] = useState(() => paymentGridOf(summaryDetail));
  const { openKeys, toggleExpand } = useOpenSections<number>();
  const { summary, paymentHistory } = MessageConstants.Credit;
  const rows: Omit<AccordionItem, "expanded">[] = [
    { categoryName: summary, summary: summaryDetail.array.flat() },
    { categoryName: paymentHistory, paymentHistory: cells },
  ];
  return {
    accordionData: rows.map((row, index) => ({ ...row, expanded: openKeys.includes(index) })),
    columnSize,
    updateLayout(index: number) {
      animateNextLayout();
      toggleExpand(index);
    },
  };
}
