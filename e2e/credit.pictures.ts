/*
 * Walks through the credit scores and the identity check, and calls `shoot` with a name at each
 * state worth a picture. Each `takePictures` call names the account, may change the back end's
 * data in `prepare`, and then gets the page to drive. Since a picture shows whatever is there at
 * that moment, the walks wait for a telling element before many of the shots.
 */
import type { Page } from "@playwright/test";
import { openCredit } from "./creditSteps";
import { passDisclosure } from "./steps";
import { takePictures } from "./takePictures";

const dialogButton = (page: Page) => page.getByTestId("dialog").getByRole("button");

takePictures("the scores", { account: "nora" }, async ({ page, shoot }) => {
  await passDisclosure(page);
  await openCredit(page);
  const threeBureaus = page.getByRole("button", { name: /3B|3 B/ }).first();
  await threeBureaus.waitFor();
  await shoot("credit-score");
  await threeBureaus.click();
  // Counted from zero, so this opens the second of the expandable parts.
  await page.getByTestId("credit_score_scroll_view").getByTestId("expand_service_parent").nth(1).click();
  await shoot("credit-scores");
});

takePictures(
  "a bureau that is down",
  { account: "nora", prepare: (backEnd) => backEnd.change("nora", { credit: { trouble: "vq-down" } }) },
  async ({ page, shoot }) => {
    await passDisclosure(page);
    await openCredit(page);
    await page.getByRole("link").first().waitFor();
    await shoot("credit-bureau-down");
  },
);

/**
 * Takes `shoot` as a parameter so that a walk can pass an empty function and not take the
 * invitation and the consent a second time.
 */
async function giveNumber(page: Page, shoot: (name: string) => Promise<void>) {
  await page.getByTestId("authenticate_button").waitFor();
  await shoot("identity-invitation");
  await page.getByTestId("authenticate_button").click();
  await shoot("identity-consent");
  await page.getByTestId("i_agree_button").click();
  await page.getByTestId("ssn_text_field").fill("123456789");
  await page.getByTestId("confirm_ssn_text_field").fill("123456789");
  await page.getByTestId("submit_ssn_button").click();
}

takePictures(
  "the check by passcode",
  {
    account: "nora",
    prepare: (backEnd) => backEnd.change("nora", { identityCheck: { state: "not authenticated", by: "passcode" } }),
  },
  async ({ page, shoot }) => {
    await giveNumber(page, shoot);
    await page.getByTestId("send_me_text_message_button").waitFor();
    await shoot("identity-delivery");
    await page.getByTestId("send_me_text_message_button").click();
    // A wrong code comes first, to have the alert in the picture; 12345 is then accepted.
    await page.getByTestId("enter_otp_textfield").fill("00000");
    await page.getByTestId("verify_otp_button").click();
    await page.getByRole("alert").waitFor();
    await shoot("identity-passcode");
    await page.getByTestId("enter_otp_textfield").fill("12345");
    await page.getByTestId("verify_otp_button").click();
    await page.getByTestId("verification_success_continue_button").waitFor();
    await shoot("identity-verified");
  },
);

takePictures(
  "the check by questions",
  {
    account: "nora",
    // With `tries` at 1 the first wrong round still offers another go, and the second ends the
    // check.
    prepare: (backEnd) =>
      backEnd.change("nora", { identityCheck: { state: "not authenticated", by: "questions", tries: 1 } }),
  },
  async ({ page, shoot }) => {
    const answerWrongly = async (isShot: boolean) => {
      for (let question = 0; question < 4; question += 1) {
        await page.getByRole("radio").first().click();
        // Index 1 is the second question, and only the first of the two rounds is shot.
        if (isShot && question === 1) await shoot("identity-question");
        // The pattern covers both the step to the next question and the final sending, in English
        // and French, so the loop needn't know which question is last.
        await page.getByRole("button", { name: /^(Next|Submit|Suivant|Soumettre|Envoyer)$/i }).click();
      }
      await dialogButton(page).first().waitFor();
    };
    await giveNumber(page, async () => {});
    await answerWrongly(true);
    await shoot("identity-try-again");
    await dialogButton(page).first().click();
    // Trying again leads straight to the form, without invitation or consent, so `giveNumber`
    // would wait in vain here.
    await page.getByTestId("ssn_text_field").fill("123456789");
    await page.getByTestId("confirm_ssn_text_field").fill("123456789");
    await page.getByTestId("submit_ssn_button").click();
    await answerWrongly(false);
    await shoot("identity-failed");
    await passDisclosure(page);
    await dialogButton(page).first().click();
    await openCredit(page);
    await page.getByTestId("credit_l3_tabbar").waitFor();
    await shoot("identity-locked");
  },
);
