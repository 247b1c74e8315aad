/*
 * Walks one account through the credit pages and shoots a picture at each stop, so a picture
 * depends on the navigation before it. Section names are matched in English and in French, which
 * lets the same walk run in either language. The first run goes into the report's sections and
 * back; the second starts with the lock set to FREEZE and goes through other credit tabs.
 */
import { goBack, onShow } from "./controls";
import { openCredit, openCreditTab, openSection, subTab } from "./creditSteps";
import { passDisclosure } from "./steps";
import { takePictures } from "./takePictures";

takePictures("the report", { account: "nora" }, async ({ page, shoot }) => {
  await passDisclosure(page);
  await openCredit(page);
  await openCreditTab(page, "report");
  await shoot("credit-report");
  await subTab(page, 1).click();
  await openSection(page, /^(Credit Summary|Résumé du crédit)$/);
  await shoot("credit-report-summary");
  await goBack(page);
  await openSection(page, /^(Creditor Contact|Coordonnées d)/);
  await shoot("credit-report-contacts");
  await goBack(page);
  await openSection(page, /^(Credit History|Historique du crédit)$/);
  await shoot("credit-report-accounts");
  await page.getByRole("button", { name: "Millpond Store Card" }).click();
  const rows = onShow(page.getByTestId("expand_service_parent"));
  await rows.first().click();
  await shoot("credit-report-account");
  // Another click on the first row undoes the earlier one, so that the next picture shows the last
  // row opened by itself.
  await rows.first().click();
  await rows.last().click();
  await shoot("credit-report-payments");
});

takePictures(
  "tracker, past reports, lock and freeze",
  { account: "nora", prepare: (backEnd) => backEnd.change("nora", { credit: { lock: "FREEZE" } }) },
  async ({ page, shoot }) => {
    await passDisclosure(page);
    await openCredit(page);
    await openCreditTab(page, "score_tracker");
    await shoot("credit-tracker");
    await openCreditTab(page, "past_report");
    await shoot("credit-past-reports");
    await openCreditTab(page, "lock");
    await shoot("credit-frozen");
    // The button is found by its place, since its words change with the language. The dialog has
    // to go before the lock page behind it can be pictured.
    await page.getByTestId("dialog").getByRole("button").last().click();
    await shoot("credit-lock");
    await openCreditTab(page, "freeze");
    await shoot("credit-freeze");
  },
);
