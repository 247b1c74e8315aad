/*
 * Walks through the account's settings and takes a picture of each screen, first for a person and
 * then for a business. The patterns hold English and French wording, so that the same steps work
 * in either language.
 */
import { openFromDrawer, tabs } from "./steps";
import { takePictures } from "./takePictures";

takePictures("the account's settings", { account: "maelle" }, async ({ page, shoot }) => {
  // Starts from the first tab each time, whatever screen the last picture left open.
  const open = async (entry: RegExp) => {
    await tabs(page).first().click();
    await openFromDrawer(page, entry);
  };
  await open(/Contact Information|Coordonnées/);
  await shoot("account-contact");
  await page.getByTestId("contact_address_card").click();
  await shoot("account-address");
  await page.getByRole("button", { name: /^(Save|Enregistrer)$/ }).click();
  // Saving brings up the prompt about the vault; without this wait the picture could still show
  // the form. Its first button then closes it, as it would cover the tabs.
  await page.getByTestId("dialog").waitFor();
  await shoot("account-vault-prompt");
  await page.getByTestId("dialog").getByRole("button").first().click();
  await open(/Account Password|Mot de passe/);
  await shoot("account-password");
  await open(/Security Questions|Questions de/);
  await shoot("account-questions");
  await open(/notification/i);
  await shoot("account-notifications");
  await open(/Langu/);
  await shoot("account-language");
  await open(/App Settings|Paramètres/);
  await shoot("account-app-settings");
  await open(/Documents/);
  await shoot("account-legal");
  await page.getByTestId("legal_document_row").first().click();
  await shoot("account-legal-document");
});

takePictures("a business's name", { account: "bruno" }, async ({ page, shoot }) => {
  await openFromDrawer(page, /Contact Information|Coordonnées/);
  await page.getByTestId("contact_name_card").click();
  await shoot("account-business-name");
});
