import type { BusinessCreditReport, BusinessScore } from "@/stores/creditRecords";
import { dateToShow } from "./bureauValues";
import { paydexRisk } from "./report/paydexRisk";
import { contentOf, dayLabel } from "./report/reportSections";
import { ratingOf } from "./score/ratingOf";
import { scoreSeries } from "./score/scoreSeries";

const read = (businessCompanyReport: unknown, bureau = "CREDITSAFE") =>
  contentOf(bureau, { businessCompanyReport } as BusinessCreditReport);
const sectionOf = (key: string, value: unknown) => read({ [key]: value })?.sections[0]?.content;

test.each([
  ["CREDITSAFE", "74", "71", { figure: "74", needle: 74, change: 3, maximum: 100 }],
  ["CREDITSAFE", 74, "", { figure: "74", needle: 74, change: 74, maximum: 100 }],
  ["CREDITSAFE", "--", "71", { figure: "--", maximum: 100 }],
  ["DUNBRADSTREET", "1", "2", { figure: "1", needle: 5, risk: "Very Low Risk", maximum: 5 }],
  ["DUNBRADSTREET", "5", "2", { figure: "5", needle: 1, risk: "Very High Risk", maximum: 5 }],
])("%s rates %p after %p", (bureau, current_score, previous_score, rating) => {
  expect(ratingOf(bureau, { current_score, previous_score } as BusinessScore)).toEqual(rating);
});

test("the history is sorted, cut, and only then loses what is no score", () => {
  const values = ["51", "52", "53", "Not Rated", "55", "--", "", "58"];
  const scores = values.map((Value, month) => ({ CreatedDate: `${month + 1}/15/2024 9:05:00 AM`, Value })).reverse();
  const { daysArrayLast6, daysArrayAll } = scoreSeries(scores);
  expect(daysArrayLast6).toEqual([
    { x: "0", y: 53 },
    { x: "Mar\n15 2024", y: 53 },
    { x: "May\n15 2024", y: 55 },
    { x: "Aug\n15 2024", y: 58 },
  ]);
  expect(daysArrayAll.map(({ y }) => y)).toEqual([51, 51, 52, 53, 55, 58]);
});

test("scores of one day follow the clock, and a date that can't be read shows as it was sent", () => {
  const dates = ["03/01/2024 1:00:00 PM", "03/01/2024 11:00:00 AM", "soon"];
  const { daysArrayAll } = scoreSeries(dates.map((CreatedDate, index) => ({ CreatedDate, Value: `${index}` })));
  expect(daysArrayAll.slice(1).map(({ x, y }) => `${x} ${y}`)).toEqual(["soon 2", "Mar\n01 2024 1", "Mar\n01 2024 0"]);
  expect(["13/45/2024", null, 7].map(dateToShow)).toEqual(["13/45/2024", "", "7"]);
});

test("sections keep their order, and only Creditsafe has the monthly trends", () => {
  const keys = ["monthly_dbt_trends", "previous_monthly_dbt_trends", "uniform_commercial_code_finings", "NEW#one"];
  const report = { ...Object.fromEntries(keys.map((key) => [key, []])), credit_score_and_limit: {} };
  const titles = (bureau: string) => read(report, bureau)?.sections.map(({ title }) => title);
  const shared = ["Uniform Commercial Code (UCC) Filings", "New One", "Credit Score And Limit"];
  expect(titles("CREDITSAFE")).toEqual(["Monthly DBT Trends", ...shared]);
  expect(titles("DUNBRADSTREET")).toEqual(shared);
  expect(read({ assets: [] }, "DUNBRADSTREET")).toBeUndefined();
});

test.each([
  ["company_details", { a: null, b: 0, c: { deep: 1 }, d: ["x"] }, ["", "0", "", ""]],
  ["company_details", "text", []],
  ["corporate_officers", [{ a: "1", b: "2" }, { a: "3" }], ["1", "2", "3"]],
  ["assets", { first: { a: "1" } }, ["1"]],
  ["assets", [{ a: "1" }, null], []],
  ["active_judgements", { first: { a: "1" } }, []],
  ["legal_filings", { sum: { currency: "USD", value: 5 }, count: 2, other: { currency: {} } }, ["USD", "2", ""]],
  ["commentary", { a: "Pays on time.", b: {} }, ["Pays on time.", ""]],
  ["constructor", { a: "1" }, []],
])("%s with %j", (key, value, values) => {
  expect(sectionOf(key, value)).toMatchObject(values.map((shown) => ({ value: shown })));
});

test("inquiries run backwards; an empty value counts as 0 and a missing one is skipped", () => {
  const weeks = [
    { week_start_date: "2024-03-22T00:00:00Z", number_of_inquiries: "4" },
    { week_start_date: "2024-03-15" },
    { week_start_date: "last week", number_of_inquiries: "" },
    { week_start_date: "2024-03-01", number_of_inquiries: null },
    null,
  ];
  const points = [
    { x: "0", y: 0 },
    { x: "2024-03-01", y: 0 },
    { x: "last week", y: 0 },
    { x: "2024-03-22T00:00:00Z", y: 4 },
  ];
  expect(sectionOf("credit_inquiries", weeks)).toEqual([{ kind: "inquiries", points }]);
  expect(points.map(({ x }) => dayLabel(x))).toEqual(["0", "24 Mar 01", "last week", "24 Mar 22"]);
});

test.each([
  ["81", "greenPalette", 81],
  ["80", "orangePalette", 80],
  ["50", "redPalette", 50],
  ["", "redPalette", undefined],
  ["--", "redPalette", undefined],
  ["-1", "redPalette", undefined],
])("a Paydex score of %s", (score, palette, position) => {
  expect(paydexRisk(score)).toMatchObject({ band: { palette }, position });
});
