import type { Tradeline } from "@/stores/creditRecords";

/** A label with its value. An empty value isn't shown. */
export interface ReportRow {
  Key: string;
  Value: string;
}

/** One bureau's part of a section. */
export interface SectionDetail {
  title: string;
  /** A card for each row, or for each list of rows. */
  array: ReportRow[] | ReportRow[][];
  isCardView?: boolean;
  /** Of an account. */
  monthlyHistoryList?: Tradeline["monthlyHistoryList"];
}

/** An account, as each bureau sees it. */
export interface CreditorHistory {
  listTitle: string;
  summaryDetails: SectionDetail[];
}
