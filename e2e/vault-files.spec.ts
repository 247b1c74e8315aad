/*
 * Checks the vault's files from the list to the single file: documents, then pictures, then the
 * same screens in French with loads that fail. Each test prepares the back end's accounts or
 * answers, signs in, and follows one chain of steps in which every expected list results from the
 * changes before it. Downloads and planted failures are set up ahead of the tap that causes them.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./app";
import { alertDialog, button, chooseFromMenu } from "./controls";
import { enterPin, leaveAndComeBack, pinBox } from "./steps";
import { addDocuments, openVaultSection, shownSection } from "./vaultSections";

/**
 * Matches elements whose whole text is a file name, which leaves out the heading of an opened
 * document, as it has no extension. `\w+` allows no spaces, so names in these tests must do
 * without.
 */
const documents = (page: Page) => page.getByText(/^\w+\.(pdf|docx|docm|xlsx)$/);
const thumbnails = (page: Page) => page.getByRole("img", { name: /\.(png|jpg)$/ });

test("documents are sorted, searched, filtered, previewed, renamed and deleted", async ({ app, page }) => {
  addDocuments(app.backEnd, ["will.docx", "Budget.xlsx", "macro.docm"]);
  await app.openSignedIn("nora", { os: "ios" });
  await openVaultSection(page, "Documents");
  // The order isn't that of storage: the three added files were put in front of her own, but are
  // shown behind them and in reverse.
  await expect(documents(page)).toHaveText(["lease.pdf", "insurance.pdf", "macro.docm", "Budget.xlsx", "will.docx"]);
  await expect(page.getByText("Excel Document - Uploaded 03/15/2024")).toBeVisible();
  await button(page, "Sort").click();
  await expect(documents(page)).toHaveText(["Budget.xlsx", "insurance.pdf", "lease.pdf", "macro.docm", "will.docx"]);
  await button(page, "Search").click();
  // Capitals find the lower-case extension. The result is in the first order again, not sorted by
  // name.
  await shownSection(page).and(page.getByPlaceholder("Search")).fill("PDF");
  await expect(documents(page)).toHaveText(["lease.pdf", "insurance.pdf"]);
  await button(page, "close").click();

  await button(page, "Filter").click();
  // The third box stands for both the spreadsheet and the macro document, as the two disappear
  // together.
  await page.getByRole("checkbox").nth(2).click();
  await button(page, "Save").click();
  await expect(page.getByText("Filtering by: 3 document types")).toBeVisible();
  await expect(documents(page)).toHaveText(["lease.pdf", "insurance.pdf", "will.docx"]);

  await documents(page).first().click();
  // The wait begins before the tap, since a download that started earlier than the listener would
  // be missed. It isn't awaited here, or the tap would never come.
  const download = page.waitForEvent("download");
  await button(page, "Preview Document >").click();
  expect((await download).suggestedFilename()).toBe("lease.pdf");
  await chooseFromMenu(page, "Rename Document");
  // The name is edited without its extension, which is put back on saving: "flat" becomes
  // flat.pdf.
  await expect(page.getByTestId("dialog").getByRole("textbox")).toHaveValue("lease");
  await page.getByTestId("dialog").getByRole("textbox").fill("flat");
  await button(page, "Save").click();
  await expect(page.getByRole("heading", { name: "flat" })).toBeVisible();
  await button(page, "back").click();
  // The filter outlasts the visit to a document.
  await expect(documents(page)).toHaveText(["flat.pdf", "insurance.pdf", "will.docx"]);

  await documents(page).last().click();
  await chooseFromMenu(page, "Delete Document");
  await button(page, "Yes, delete").click();
  await expect(documents(page)).toHaveText(["flat.pdf", "insurance.pdf"]);
  await button(page, "close").click();
  // Closing the filter brings the hidden two back: five documents less the deleted one.
  await expect(documents(page)).toHaveCount(4);
});

test("pictures are uploaded, viewed through a PIN check, downloaded and deleted", async ({ app, page }) => {
  await app.openSignedIn("nora");
  await openVaultSection(page, "Images");
  await expect(thumbnails(page)).toHaveCount(1);
  expect(app.backEnd.requests("getUserFileListWithThumbnail")).toHaveLength(1);

  // Both pickers hand back the content of her last stored file. The second gives a name without an
  // extension, and the app is expected to take it from the type: "beach" with image/png becomes
  // beach.png.
  await page.evaluate((base64 = "") => {
    device.pickers.takePhoto = async () => ({ assets: [{ base64, fileName: "card.jpg" }] });
    device.pickers.choosePhoto = async () => ({ assets: [{ base64, fileName: "beach", type: "image/png" }] });
  }, app.backEnd.account("nora").files.at(-1)?.content);
  for (const [source, name] of [
    ["Take a Photo", "card.jpg"],
    ["Choose From Gallery", "beach.png"],
  ] as const) {
    await shownSection(page).and(page.getByText("Add +")).click();
    await button(page, source).click();
    // The newest picture comes first. Waiting for it also makes sure that one upload is done
    // before the next begins.
    await expect(thumbnails(page).first()).toHaveAccessibleName(name);
  }

  await thumbnails(page).first().click();
  await button(page, "Preview Document >").click();
  await expect(button(page, "Download")).toBeVisible();
  await leaveAndComeBack(page);
  await expect(pinBox(page)).toBeVisible();
  // The colours change while the PIN is being asked for. The picture must still be open after
  // that.
  await page.emulateMedia({ colorScheme: "dark" });
  await enterPin(page);
  await expect(page.getByLabel("beach.png").last()).toBeVisible();
  const download = page.waitForEvent("download");
  await button(page, "Download").click();
  expect((await download).suggestedFilename()).toBe("beach.png");

  // An empty body must count as a failed deletion. The question stays open behind the alert, so
  // the second try starts at "Yes, delete".
  app.backEnd.answer("deleteSecureFiles", { body: {}, times: 1 });
  await button(page, "Delete").click();
  await button(page, "Yes, delete").click();
  await expect(alertDialog(page)).toContainText("Deleting vault item failed. Please try Again");
  await alertDialog(page).getByRole("button").click();
  await button(page, "Yes, delete").click();
  // One stored and two uploaded pictures, less the deleted one.
  await expect(thumbnails(page)).toHaveCount(2);
  await expect(thumbnails(page).first()).toHaveAccessibleName("card.jpg");
});

test("a Canadian's files and passwords are in French, and what failed to load says so", async ({ app, page }) => {
  addDocuments(app.backEnd, ["bail.pdf"]);
  const { files, savedPasswords } = app.backEnd.account("nora");
  app.backEnd.change("maelle", { files, savedPasswords });
  // The record carries its date with the month first. The page has to turn 03/04/2024 into
  // 04/03/2024 for a Canadian.
  app.backEnd.answer("getPasswordById", {
    body: { recordExtId: "1", websiteName: "Banque", lastPasswordChangedDate: "03/04/2024 01:02:03 PM" },
  });
  app.backEnd.answer("downloadSecureFile", { status: 500, times: 1 });
  await app.openSignedIn("maelle", {}, { isAccountLanguageChanged: true });
  await openVaultSection(page, "Mots de passe");
  await page.getByText("Millpond Stores").click();
  await expect(page.getByText("04/03/2024 01:02:03 PM")).toBeVisible();
  await page.getByRole("button", { name: /^(back|retour)$/i }).click();

  await page.getByRole("tab", { name: "Documents" }).click();
  await page.getByText("PDF Document - Téléversé 15/03/2024").click();
  await expect(page.getByText("Une erreur s’est produite")).toBeVisible();
  // The menu must still open and close while the document couldn't be loaded.
  await page.getByRole("button", { name: /^menu$/i }).click();
  await button(page, "Annuler").click();
  // The failure was planted for one download, so the retry brings up the document.
  await page.getByRole("button", { name: /essayer/i }).click();
  await expect(page.getByText("15/03/2024", { exact: true })).toBeVisible();
});
