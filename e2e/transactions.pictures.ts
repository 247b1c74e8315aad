/*
 * Photographs the transactions screens in one long walk, from the list through filter, accounts
 * and removal to the alerts and their limits. `takePictures` repeats the walk for each look and
 * collects the pictures by name, so every `shoot` needs a name of its own. Labels of the app are
 * matched in both languages, because one look is French.
 */
import { expect } from "./app";
import { button, goBack, onShow } from "./controls";
import { takePictures } from "./takePictures";
import {
  accountRows,
  nearEndOfList,
  openAccounts,
  openPreference,
  openTransactions,
  transactionRows,
} from "./transactionSteps";

takePictures("the transactions", { account: "nora" }, async ({ app, page, shoot }) => {
  await openTransactions(page);
  await transactionRows(page).first().waitFor();
  await shoot("transactions-activity");
  // Set only after the first rows have been shown, so that the failure hits the loading of further
  // ones.
  app.backEnd.answer("transaction-history", { status: 500 });
  const tryAgain = page.getByRole("link", { name: /^(Try Again|Réessayer)$/ });
  // The list may grow while it is being scrolled, which moves its end away. Each attempt therefore
  // looks up the last row anew and scrolls again, with no pause between attempts.
  await expect(async () => {
    await nearEndOfList(transactionRows(page).last());
    await expect(tryAgain).toBeVisible({ timeout: 200 });
  }).toPass({ intervals: [0] });
  await tryAgain.scrollIntoViewIfNeeded();
  await shoot("transactions-page-failed");
  app.backEnd.answer("transaction-history");
  await button(page, /^Filt/).click();
  await page.getByRole("combobox").nth(1).click();
  await button(page, "Everyday Checking").click();
  await shoot("transactions-filter");
  await goBack(page);

  await openAccounts(page);
  await shoot("transactions-accounts");
  await accountRows(page).filter({ hasText: "Old Checking" }).click();
  await shoot("transactions-disconnected");
  await button(page, /^(Edit|Modifier)$/).click();
  await page.getByTestId("nickname_field").fill("Holidays");
  await shoot("transactions-nickname");
  await goBack(page);
  await button(page, /reconnect/i).click();
  await shoot("transactions-widget");
  // From here on, whatever waits for the device's clock goes on at once. This lasts for the rest
  // of the walk, and the next look starts with a new page.
  await page.evaluate(() => {
    device.clock.pause = async () => {};
  });
  await goBack(page);

  await openPreference(page, /^(Delete|Supprimer)/);
  await shoot("transactions-removal");
  await button(page, /^(delete|supprimer)/i)
    .first()
    .click();
  await shoot("transactions-removal-question");
  await button(page, /^(Cancel|Annuler)$/).click();
  await goBack(page);

  // The empty list has to be in place before the alerts are opened. They are opened a second time
  // below, for the picture with rows.
  app.backEnd.answer("get-alert-preference", { body: { data: [] } });
  await openPreference(page, /alert/);
  await shoot("empty-transactions-alerts");
  app.backEnd.answer("get-alert-preference");
  await goBack(page);
  await openPreference(page, /alert/);
  await shoot("transactions-alerts");
  await page.getByTestId("alert_preference_row").first().click();
  await page.getByRole("radio").last().click();
  await shoot("transactions-limits");
  await page.getByTestId("limit_row").first().click();
  await onShow(page.getByRole("switch")).click();
  await shoot("transactions-limit");
});
