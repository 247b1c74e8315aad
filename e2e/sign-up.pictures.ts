import {
  answerQuestions,
  askForCode,
  button,
  enterAccessCode,
  enterAddress,
  enterBirthDate,
  enterPassword,
  enterPerson,
  passSecurity,
  shown,
} from "./signUpSteps";
import { emailOf } from "./steps";
import { takePictures } from "./takePictures";

const goOn = /^Continuer?$/;

const prepare: Parameters<typeof takePictures>[1]["prepare"] = (backEnd) =>
  backEnd.answer("GetPartnerLanguage", { body: { PartnerLanguageList: ["English", "French"] } });

async function chooseFrench(page: Parameters<typeof shown>[0]) {
  await page.getByRole("button", { name: /language/i }).click();
  await page.getByText("Français").click();
  await page.getByText("Continuer").last().waitFor();
}

takePictures("a paid sign-up", { prepare }, async ({ app, page, phone, isFrench, shoot }) => {
  await app.open(phone);
  await page.getByTestId("signup_button").click();
  await shown(page, "continue_button").waitFor();
  await shoot("sign-up-access-code");
  await enterAccessCode(page, "HOMEPAY");
  await shown(page, "subscription_service_continue_button").waitFor();
  if (isFrench) await chooseFrench(page);
  await shoot("sign-up-plan");
  await shown(page, "subscription_service_continue_button").click();
  await enterPerson(page, emailOf("ines"));
  await enterBirthDate(page);
  await shoot("sign-up-person");
  await shown(page, "personal_info_one_continue_button").click();
  await enterAddress(page);
  await shoot("sign-up-address");
  await shown(page, "contact_info_continue_button").click();
  await shoot("sign-up-billing-address");
  await button(page, goOn).click();
  await page.getByPlaceholder(/^(Account Number|Numéro d. compte)$/i).fill("55501234");
  await shoot("sign-up-bank-account");
  await button(page, goOn).click();
  await shoot("sign-up-confirmation");
  await button(page, goOn).click();
  await shown(page, "password_text_field").fill("Garden");
  await shoot("sign-up-password");
  await enterPassword(page);
  await answerQuestions(page);
  await askForCode(page, 1);
  await shoot("sign-up-code");
});

takePictures("the second brand's sign-up", { prepare }, async ({ app, page, phone, isFrench, shoot }) => {
  await app.open({ ...phone, brand: "bwd" });
  await page.getByTestId("signup_button").click();
  await enterAccessCode(page, "BRIGHT");
  await page.getByPlaceholder("First Name").fill("Ines");
  await page.getByPlaceholder("Last Name").fill("Calder");
  await page.getByPlaceholder("Email Address").fill(emailOf("ines"));
  await shoot("sign-up-second-brand");
  await button(page, goOn).click();
  if (isFrench) await chooseFrench(page);
  await shown(page, "subscription_service_continue_button").click();
  await shown(page, "mobile_number_text_field").fill("6175550142");
  await shown(page, "personal_info_one_continue_button").click();
  await enterAddress(page);
  await shown(page, "contact_info_continue_button").click();
  await passSecurity(page);
  await enterBirthDate(page);
  await shoot("sign-up-identity");
});
