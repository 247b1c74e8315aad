import { breachRow, leavePage, openBreaches, openBreachTab, searchBreaches } from "./breachSteps";
import { takePictures } from "./takePictures";

takePictures("the breaches", { account: "nora" }, async ({ app, page, shoot }) => {
  const button = (name: RegExp) => page.getByRole("button", { name }).and(page.locator(":not([inert] *)")).last();
  const closeDialog = () => page.getByTestId("dialog").getByRole("button").first().click();
  await openBreaches(page);
  await shoot("breach-score");
  await page.getByText(/^(Action History|Historique)/).scrollIntoViewIfNeeded();
  await shoot("breach-factors");
  await button(/^(help|Aide)$/).click();
  await shoot("breach-score-info");
  await button(/^(close|Fermer)$/).click();
  app.backEnd.answer("getScoreAndFactors", { body: {} });
  await button(/^Refresh$/).click();
  await button(/^(help|Aide)$/).scrollIntoViewIfNeeded();
  await shoot("breach-no-score");

  await openBreachTab(page, /^(Exposures|Données)/);
  await shoot("breach-exposures");
  await breachRow(page, "Tidewater").click();
  await button(/Medical identity theft/).click();
  await shoot("breach-details");
  await page.getByText("Medical ID", { exact: true }).scrollIntoViewIfNeeded();
  await shoot("breach-details-end");
  await button(/^Archiv/).click();
  await shoot("breach-case-question");
  await closeDialog();
  await leavePage(page);

  await openBreachTab(page, /^(Action Plan|Plan d)/);
  await shoot("breach-actions");
  await breachRow(page, "Change the passwords").click();
  await shoot("breach-action-details");
  await leavePage(page);

  await openBreachTab(page, /^(Search|Rechercher)/);
  await searchBreaches(page, "mill");
  await shoot("breach-search");
  await breachRow(page, "Millrace").click();
  await shoot("breach-details-save");
  await leavePage(page);

  await openBreachTab(page, "FAQ");
  await page.getByRole("button", { name: /\?/ }).first().click();
  await shoot("breach-faq");
});
