import { dateOf, isRecord, numberOf, textOf, withLeadingPoint } from "@/features/businessCredit/bureauValues";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { BusinessCreditReport } from "@/stores/creditRecords";
import type { ChartPoint } from "@/ui/charts/areaLayout";
import { isCreditSafe } from "@/utils/businessBureaus";
import { isReadMonthFirst } from "@/utils/dates";

/** A line of the commentary has no label. */
export interface ReportDetailRow {
  label?: string;
  value: string;
}

export interface ReportChart {
  kind: "daysBeyondTerms" | "inquiries";
  /** `x` is the date as it was sent: `dayLabel` makes it readable. */
  points: ChartPoint[];
}

export interface ReportSection {
  key: string;
  title: string;
  content: (ReportDetailRow | ReportChart)[];
}

/** Makes the title of a section or the label of a row from its key. */
function titleCase(key: string) {
  if (key.includes("uniform")) return "Uniform Commercial Code (UCC) Filings";
  if (key.includes("dbt")) return "Monthly DBT Trends";
  const words = key.toLowerCase().split(/[#_ ]/);
  return words.map((word) => word.charAt(0).toUpperCase() + word.slice(1)).join(" ");
}

/** A list may also arrive as a record. */
const entriesOf = (value: unknown): unknown[] => (typeof value === "object" && value ? Object.values(value) : []);

function recordsOf(value: unknown) {
  const entries = entriesOf(value);
  return entries.every(isRecord) ? entries : [];
}

const rowsOf = (record: unknown, show = textOf): ReportDetailRow[] =>
  isRecord(record) ? Object.entries(record).map(([key, value]) => ({ label: titleCase(key), value: show(value) })) : [];

const rowsOfEach = (records: unknown) => recordsOf(records).flatMap((record) => rowsOf(record));
const rowsOfTrueList = (records: unknown) => (Array.isArray(records) ? rowsOfEach(records) : []);

/**
 * A point's day as the bureau wrote it, in whatever time zone the phone is. A month alone stands for its first day. Who
 * reads the day first would take "26 Dec 02" for one in 2002.
 */
export function dayLabel(date: string) {
  const day = date.replace(/^\d{4}-\d\d$/, "$&-01");
  const pattern = isReadMonthFirst() ? "YY MMM DD" : MessageConstants.Validation.dateFormat;
  return dateOf(day, ["YYYY-MM-DD", "MM/DD/YYYY"])?.format(pattern) ?? date;
}

function pointsOf(entries: unknown[], dateField: string, valueField: string) {
  const points = entries.filter(isRecord).flatMap(({ [dateField]: date, [valueField]: value }) => {
    const y = value === null || value === "" ? 0 : numberOf(value);
    return y === undefined ? [] : { x: textOf(date), y };
  });
  return withLeadingPoint(points);
}

const readers = new Map<string, (value: unknown) => ReportSection["content"]>(
  Object.entries({
    company_details: rowsOf,
    corporate_officers: rowsOfEach,
    credit_inquiries: (weeks: unknown): ReportChart[] => [
      { kind: "inquiries", points: pointsOf(entriesOf(weeks).reverse(), "week_start_date", "number_of_inquiries") },
    ],
    commentary: (texts: unknown) => entriesOf(texts).map((text) => ({ value: textOf(text) })),
    credit_score_and_limit: rowsOf,
    trade_payment_data: rowsOf,
    monthly_dbt_trends: (months: unknown): ReportChart[] => [
      { kind: "daysBeyondTerms", points: pointsOf(entriesOf(months), "month", "days_beyond_terms") },
    ],
    legal_filings: (filings: unknown) => rowsOf(filings, (value) => textOf(isRecord(value) ? value.currency : value)),
    active_tax_liens: rowsOfEach,
    active_judgements: rowsOfTrueList,
    active_law_suites: rowsOfEach,
    uniform_commercial_code_finings: rowsOfEach, // the server's spelling
    income_statement: rowsOfEach,
    assets: rowsOfEach,
    liabilities: rowsOfEach,
    capital_structure: rowsOfTrueList,
    key_ratios: rowsOfEach,
    group_structure: rowsOf,
    business_licenses: rowsOfEach,
  }),
);

const isListed = (key: string, bureau: string) =>
  key !== "previous_monthly_dbt_trends" && (key !== "monthly_dbt_trends" || isCreditSafe(bureau));

/** What the report tab and the page of a past report show. */
export interface ReportContent {
  sections: ReportSection[];
  /** Dun & Bradstreet only. */
  paydexScore?: string;
  isEmpty: boolean;
}

/** Nothing if the report can't be read. The sections keep their order; one with an unknown key has no content. */
export function contentOf(
  bureau: string,
  { businessCompanyReport: report }: BusinessCreditReport,
): ReportContent | undefined {
  if (!isRecord(report)) return undefined;
  const score = report.credit_score_and_limit;
  if (!score && !isCreditSafe(bureau)) return undefined;
  const keys = Object.keys(report);
  return {
    sections: keys
      .filter((key) => isListed(key, bureau))
      .map((key) => ({ key, title: titleCase(key), content: readers.get(key)?.(report[key]) ?? [] })),
    paydexScore: isCreditSafe(bureau) ? undefined : textOf(score?.paydex_score),
    isEmpty: keys.length === 0,
  };
}
