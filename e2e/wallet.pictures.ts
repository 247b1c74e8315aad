/*
 * Takes the pictures of the lost wallet, from list to item, menu, edit form, new item and choice
 * of kinds, and then of a vault that has no sections. Patterns hold the English and French labels,
 * and each picture relies on the screen left before it.
 */
import { sectionsWith } from "../back-end/seed/services";
import type { App } from "./app";
import { button } from "./controls";
import { openTab } from "./steps";
import { takePictures } from "./takePictures";
import { openItem, openWallet, startItem } from "./walletSteps";

takePictures("the lost wallet", { account: "nora" }, async ({ page, shoot }) => {
  const goBack = () => button(page, /^(back|retour)$/i).click();
  await openWallet(page);
  await shoot("wallet-list");
  await openItem(page, "VISA - Lantern Savings Card");
  await shoot("wallet-item");
  await button(page, /^menu$/i).click();
  await shoot("wallet-item-menu");
  await button(page, /^(Edit Item|Modifier)/).click();
  await page.getByText("YEAR").scrollIntoViewIfNeeded();
  await shoot("wallet-edit");
  await goBack();
  // Waits for the item to be back; otherwise the second tap could still hit the form being closed.
  await button(page, /^menu$/i).waitFor();
  await goBack();
  await startItem(page, /^(Credit Card|Carte de crédit)$/);
  await button(page, /^(save|enregistrer)$/i).click();
  await shoot("wallet-add");
  await goBack();
  await shoot("wallet-kinds");
});

/**
 * Leaves the vault itself switched on, but none of its sections.
 */
const withoutSections = (backEnd: App["backEnd"]) =>
  backEnd.answer("GetSectionsToDisplay", { body: sectionsWith(["useMobileApp", "vault.showVault"]) });

takePictures("a vault without sections", { account: "nora", prepare: withoutSections }, async ({ page, shoot }) => {
  await openTab(page, /^(Vault|Chambre forte)/i);
  await shoot("vault-offer");
});
