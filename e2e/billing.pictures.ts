/*
 * Walks through the billing screens and takes a picture at each stop. Labels are matched in
 * English and French, or by role and position, so the same steps work in both languages. Nothing
 * is asserted here, but a step whose target is missing still fails.
 */
import type { App } from "./app";
import { chargeButton, consent, openBilling, openEditor, openPackages, selectPlan } from "./billingSteps";
import { button, choose, dropDown, onShow, text } from "./controls";
import { openFromDrawer } from "./steps";
import { takePictures } from "./takePictures";

/**
 * Anchored at both ends, so that a longer label containing the word isn't pressed instead.
 */
const back = /^(back|retour)$/i;
const save = /^(save|enregistrer)$/i;

takePictures("services and packages", { account: "nora" }, async ({ page, shoot }) => {
  await openFromDrawer(page, /^Services/);
  await shoot("billing-services");
  await page.getByRole("tab").last().click();
  await shoot("billing-packages");
  await button(page, /Corvane Plus/i).click();
  await shoot("billing-package-details");
  await button(page, /^(Select Plan|Choisir le régime)$/).click();
  await chargeButton(page).scrollIntoViewIfNeeded();
  await shoot("billing-charge");
  await consent(page).click();
  await chargeButton(page).click();
  // The picture has to wait for the purchase to be answered.
  await text(page, /^(Thank You|Merci)/).waitFor();
  await shoot("billing-thanks");
});

/**
 * Sets the yearly plan on the back end, so no clicks are spent on getting there.
 */
const payYearly = (backEnd: App["backEnd"]) => void backEnd.change("nora", { yearly: true });
takePictures("a yearly plan", { account: "nora", prepare: payYearly }, async ({ page, shoot }) => {
  await openPackages(page);
  await selectPlan(page, "Corvane Plus");
  await chargeButton(page).scrollIntoViewIfNeeded();
  await shoot("billing-charge-yearly");
});

takePictures("packages by seats", { account: "bruno" }, async ({ page, shoot }) => {
  await openPackages(page);
  await shoot("billing-seats");
  await button(page, /^(Number of Employees|Nombre d’employés)/).click();
  await shoot("billing-seats-sheet");
  await page.keyboard.press("Escape");
  await button(page, /Business Suite/i).click();
  // The label is found by its closing ">", which needs no translation.
  await button(page, />$/).scrollIntoViewIfNeeded();
  await shoot("billing-active-package");
  await button(page, />$/).click();
  await shoot("billing-cancel");
});

takePictures("the payment method", { account: "nora" }, async ({ page, shoot }) => {
  await openBilling(page);
  await shoot("billing-summary");
  await text(page, /View Payment History|Afficher l’historique/).click();
  await shoot("billing-history");
  await button(page, back).click();
  await openEditor(page);
  await shoot("billing-editor");
  // `scrollIntoViewIfNeeded` would do nothing if the switch were already in view; centring it
  // brings the fields around it into the picture.
  await page.getByRole("switch").evaluate((shown) => shown.scrollIntoView({ block: "center" }));
  await shoot("billing-address");
});

takePictures("a bank account", { account: "nora" }, async ({ page, shoot }) => {
  await openBilling(page);
  await openEditor(page);
  await choose(dropDown(page, /Credit Card|Carte de crédit/), "EFT");
  await shoot("billing-bank");
  const boxes = onShow(page.getByRole("textbox"));
  // The boxes are filled by position: box 0 gets the holder's name, 1 the account number, 2 the
  // routing number and 3 the bank.
  for (const [row, typed] of ["Nora Household", "99887766", "000000518", "Lantern Savings"].entries())
    await boxes.nth(row).fill(typed);
  // For a bank account, saving first brings up the terms, which are the next picture.
  await button(page, save).click();
  await shoot("billing-bank-terms");
});

takePictures("the second brand's card", { account: "otis" }, async ({ page, shoot }) => {
  await openBilling(page);
  await openEditor(page);
  await button(page, save).click();
  await shoot("billing-card");
});
