/*
 * Walks once through the vault's passwords, documents and images and takes a picture at each stop.
 * Buttons and tabs are found by patterns that hold their English and French words, so the same
 * steps serve both languages. Each step starts from the screen the one before it left, so what is
 * opened has to be closed before the next tab.
 */
import { takePictures } from "./takePictures";
import { addDocuments, openVaultSection, shownSection } from "./vaultSections";

/**
 * Borrows the type from the options of `takePictures`; `NonNullable` removes the undefined of an
 * optional property.
 */
const prepare: NonNullable<Parameters<typeof takePictures>[1]["prepare"]> = (backEnd) => {
  addDocuments(backEnd, ["Last will and testament of Nora Household, signed.docx", "Budget.xlsx", "Reunion.pptx"]);
  const { files } = backEnd.account("nora");
  // Copies the last file three times under new ids to fill the images. `slice` makes its own
  // array, so the pushes don't prolong the loop, and without files nothing is added.
  for (const image of files.slice(-1)) files.push(...["a", "b", "c"].map((id) => ({ ...image, id })));
};

takePictures("passwords, documents and images", { account: "nora", prepare }, async ({ page, shoot }) => {
  const tap = (name: RegExp) => shownSection(page).and(page.getByRole("button", { name })).last().click();
  const back = () => tap(/^(back|retour)$/i);
  const add = () =>
    shownSection(page)
      .and(page.getByText(/^(Add|Ajouter) ?\+$/))
      .click();

  await openVaultSection(page, /Passwords|Mots de passe/);
  await shoot("passwords");
  await page.getByText("Millpond Stores").click();
  await shoot("password");
  await back();
  await add();
  await tap(/^(Generate|Générer)/);
  await page.getByRole("switch").last().scrollIntoViewIfNeeded();
  await shoot("password-generator");
  await back();

  await page.getByRole("tab", { name: "Documents" }).click();
  await shoot("documents");
  await tap(/^Filt/);
  await page.getByRole("checkbox").nth(1).click();
  await shoot("documents-filter");
  await tap(/^(Save|Enregistrer)$/);
  await shoot("documents-filtered");
  await page.getByText(/^Last will/).click();
  await tap(/^menu$/i);
  await shoot("document-menu");
  await tap(/^(Rename|Renommer)/);
  await shoot("document-rename");
  await tap(/^(Cancel|Annuler)$/);
  // An iPhone shows it in the app.
  const address = "https://document.invalid/will";
  await page.route(address, (route) => route.fulfill({ contentType: "text/html", body: "<h1>Last will</h1>" }));
  // The viewer gets a fixed address, which the route above answers, so no real document or network
  // is needed.
  await page.evaluate((shown) => {
    device.files.view = async () => shown;
  }, address);
  await tap(/>$/);
  await page.frameLocator('[data-testid="document"]').getByRole("heading").waitFor();
  await shoot("document-view");
  // The first step back leaves the view, the second the document.
  await back();
  await back();

  await page.getByRole("tab", { name: "Images" }).click();
  await shoot("images");
  await add();
  await shoot("images-add");
  await tap(/^(Cancel|Annuler)$/);
  await page.getByRole("img", { name: "passport.png" }).first().click();
  await shoot("image");
  await tap(/>$/);
  await shoot("image-view");
});
