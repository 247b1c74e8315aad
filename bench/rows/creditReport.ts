/*
 * Times the credit report's sections and accounts for a short and a long report, and counts the
 * requests that a second visit to the credit tabs still makes. The first test signs in anew for
 * each sample; the second keeps one session, so that whatever the app retained from the first
 * visit can spare requests.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "../../e2e/app";
import { goBack } from "../../e2e/controls";
import { openCredit, openCreditTab, openSection } from "../../e2e/creditSteps";
import { openTab } from "../../e2e/steps";
import { timeSinceTap, watchDrawing } from "../inPage";
import { median, records, report, runs } from "../row";

/**
 * Also finds the link while it is hidden from assistive technology.
 */
const sectionLink = (page: Page) => page.getByRole("link", { name: "Credit History", includeHidden: true });

test("Credit report, 10 and 200 accounts", async ({ app, page, backEnd }) => {
  await page.addInitScript(watchDrawing);
  const times = [10, 200].map((count) => ({ count, sections: [] as number[], accounts: [] as number[] }));
  for (let run = 0; run < runs; run++) {
    // Both sizes are measured within each run, so a slow spell of the machine affects both.
    for (const { count, sections, accounts } of times) {
      backEnd.reset();
      // Fetched after the reset and changed before signing in, so that the app loads the changed
      // account.
      const { credit } = backEnd.account("nora");
      const [card] = credit.tradelines;
      // Copies the first account under new ids and names, "Bank 0" to "Bank 9" for 10. An account
      // without any is left as it is.
      if (card) credit.tradelines = records(count, (index) => ({ ...card, id: `${index}`, creditor: `Bank ${index}` }));
      await app.openSignedIn("nora", { os: "ios" });
      await page.getByText("View Credit Reports").click();
      await expect(sectionLink(page)).toBeVisible();
      sections.push(await sectionLink(page).evaluate(timeSinceTap));
      await openSection(page, "Credit History");
      const firstAccount = page.getByRole("button", { name: "Bank 0" });
      await expect(firstAccount).toBeVisible();
      // Counted from the tap that opened the section, not from "View Credit Reports":
      // `timeSinceTap` goes by the last tap.
      accounts.push(await firstAccount.evaluate(timeSinceTap));
    }
  }
  for (const { count, sections, accounts } of times) {
    report(`with ${count}: sections ${median(sections)} ms, accounts ${median(accounts)} ms`);
  }
});

test("Credit tabs, second visit", async ({ app, page, backEnd }) => {
  const visitAll = async () => {
    await openCredit(page);
    for (const tab of ["score", "score_tracker", "past_report", "lock", "freeze", "report"] as const) {
      await openCreditTab(page, tab);
    }
    await openSection(page, "Credit Summary");
    await goBack(page);
    // Leaves late requests time to go out within the visit that caused them.
    await page.waitForTimeout(1000);
  };
  await app.openSignedIn("nora", { os: "ios" });
  await visitAll();
  await openTab(page, "Home");
  await page.waitForTimeout(1000); // what the dashboard asks for isn't the tabs'
  let requests = 0;
  // Added after the first visit, so only the second counts; the port leaves out requests to other
  // servers.
  page.on("request", (request) => request.url().includes(`:${backEnd.port}/`) && requests++);
  await visitAll();
  report(`requests: ${requests}`);
});
