/*
 * Measures the interface kit on its own pages, without signing in: blank frames while a list
 * scrolls, and typing speed in a form.
 */
import { test } from "../../e2e/app";
import { report, reportBlankFrames } from "../row";

test("Kit, list of 500 rows", async ({ page }) => {
  await page.goto("/kit/index.html?page=list");
  await reportBlankFrames(page.getByText("Row 1", { exact: true }));
});

test("Kit, form of 15 fields", async ({ page }) => {
  await page.goto("/kit/index.html?page=form");
  await page.getByTestId("streetNumber").click();
  const keys = "12345678901234567890";
  const start = performance.now();
  await page.keyboard.type(keys);
  // The average over all 20 keys: 300 ms in total gives "15.0 ms a key".
  report(`${((performance.now() - start) / keys.length).toFixed(1)} ms a key`);
});
