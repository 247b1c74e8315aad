/*
 * Reads the screens after a change to French and again after a reload, so that a text left over
 * from the old language shows up as a difference.
 */
import { expect, test } from "./app";
import { save } from "./monitoringSteps";
import { screenReader } from "./readScreens";
import { enterPin, expectFrame, openFromDrawer } from "./steps";

test("after a change of language, each screen that was open reads as it does after a new start", async ({
  app,
  page,
}) => {
  test.slow();
  const readScreens = screenReader(page);
  app.backEnd.change("nora", { partnerId: 712 }); // who offers French
  await app.openSignedIn("nora", { os: "ios" });
  // The result isn't needed: this opens the screens, so that they are already there when the
  // language changes.
  await readScreens();

  await openFromDrawer(page, /Language/);
  await page.getByRole("radio", { name: "Français" }).click();
  await save(page);
  await expect(page.getByRole("heading", { name: "Tableau de bord" })).toBeVisible();
  const changed = await readScreens();

  await page.reload();
  await enterPin(page);
  await expectFrame(page);
  expect(changed).toEqual(await readScreens());
});
