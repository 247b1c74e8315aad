/*
 * Counts the request rounds for a business's credit score, and times how fast its credit report
 * opens with few and with many rows. The second test stays on one page and opens the report again
 * and again, changing the back end's answer before each tap.
 */
import { expect, test } from "../../e2e/app";
import { openBureau, openBureauTab, reportWith } from "../../e2e/businessCreditSteps";
import { button, goBack } from "../../e2e/controls";
import { openTab } from "../../e2e/steps";
import { timeSinceTap, watchDrawing } from "../inPage";
import { median, records, report, runs, screen } from "../row";

screen("Business credit score", {
  account: "bruno",
  before: (page) => openTab(page, "Credit"),
  open: (page) => button(page, /^Creditsafe/).click(),
  content: (page) => page.getByText("Rating has changed by"),
});

test("Business credit report", async ({ app, page, backEnd }) => {
  // Has to come before the app is opened, as an init script only runs in pages loaded after it was
  // added.
  await page.addInitScript(watchDrawing);
  await app.openSignedIn("bruno", { os: "ios" });
  await openBureau(page, "Creditsafe");
  await openBureauTab(page, 2);
  const timeToOpen = async (rows: number) => {
    // An officer counts as two rows, name and position: 20 rows take 10 officers, 500 take 250.
    // `rows` should therefore be even.
    const officers = records(rows / 2, (index) => ({ name: `Officer ${index + 1}`, position: "Director" }));
    backEnd.answer("GetBusinessCreditReport", reportWith({ corporate_officers: officers }));
    await button(page, /^Report Date/)
      .first()
      .click();
    const section = button(page, /^Corporate Officers/);
    await expect(section).toBeVisible();
    // Read before going back, since a further tap would replace the one that the time is counted
    // from.
    const time = await section.evaluate(timeSinceTap);
    await goBack(page);
    // The next round starts once just one such heading is left in the page.
    await expect(page.getByText("Credit Report Details")).toHaveCount(1);
    return time;
  };
  const short = [];
  const long = [];
  // In turns, so that both meet the same load.
  for (let run = 0; run < runs; run++) {
    short.push(await timeToOpen(20));
    long.push(await timeToOpen(500));
  }
  report(`opens with 20 rows: ${median(short)} ms`);
  report(`with 500 rows: ${median(long)} ms`);
});
