import { telemetry } from "@/platform/telemetry";
import { renderLogic } from "@/test/renderLogic";
import type { SectionDetail } from "./sectionRecords";
import { useCreditHistoryLogic } from "./useCreditHistoryLogic";
import { useCreditSummaryLandingLogic } from "./useCreditSummaryLandingLogic";

async function tabsOf(...titles: unknown[]) {
  const summaryDetail = titles.map((title) => ({ title, array: [] }) as SectionDetail);
  return (await renderLogic(useCreditSummaryLandingLogic, { summaryDetail })).logic;
}

async function gridOf(monthlyHistoryList: unknown) {
  const summaryDetail = { title: "Veltrum", array: [], monthlyHistoryList } as SectionDetail;
  const { accordionData, columnSize } = (await renderLogic(useCreditHistoryLogic, { summaryDetail })).logic;
  return { cells: accordionData[1]?.paymentHistory ?? [], columnSize };
}

test("the parent bureau's tabs come first, and equal titles have their own keys", async () => {
  const { tabs } = await tabsOf("Halvorix", "VELTRUM", "Halvorix", "Veltrum", "Total");
  expect(tabs.map(({ entry }) => entry.title)).toEqual(["VELTRUM", "Veltrum", "Halvorix", "Halvorix", "Total"]);
  expect(new Set(tabs.map(({ key }) => key)).size).toBe(5);
  expect((await tabsOf()).errorMessage).toBe("No Data To Display.");
  expect((await tabsOf("Veltrum", undefined)).errorMessage).toBe("Something went wrong. Please try again!");
});

test("the payment grid has one cell for each month of each year, the first entry's", async () => {
  const { cells, columnSize } = await gridOf([
    { year: 2023, month: 3, status: "C" },
    { year: "2022", month: "1", status: "11" },
    { year: "2023", month: 3, status: "1" },
  ]);
  expect([columnSize, cells.length]).toEqual([3, 39]);
  const firstRows = cells.slice(0, 12).map((cell) => cell?.text || cell?.status || "-");
  expect(firstRows.join(" ")).toBe("Year 2022 2023 Jan 11 - Feb - - Mar - C");
  expect(cells[11]?.accessibilityLabel).toBe("Mar 2023");
});

test("a payment history that lacks or can't be read gives no grid", async () => {
  for (const list of [undefined, [], [null]]) expect(await gridOf(list)).toEqual({ cells: [], columnSize: 1 });
  expect(telemetry.errors).toEqual(["History Report"]);
});
