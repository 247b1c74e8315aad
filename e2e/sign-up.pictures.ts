import { button, goBack } from "./controls";
import {
  answerQuestions,
  askForCode,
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

async function chooseFrench(page: Parameters<typeof shown>[0]) {
  await page.getByRole("button", { name: /language/i }).click();
  await page.getByText("Français").click();
  await page.getByText("Continuer").last().waitFor();
}

takePictures("a paid sign-up", {}, async ({ app, page, phone, isFrench, shoot }) => {
  await app.open(phone);
  await page.getByTestId("signup_button").click();
  await enterAccessCode(page, "HOMEPAY");
  await shown(page, "subscription_service_continue_button").waitFor();
  if (isFrench) await chooseFrench(page);
  await shoot("sign-up-plan");
  await goBack(page); // to a page that is French only now
  await shoot("sign-up-access-code");
  await enterAccessCode(page, "HOMEPAY");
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
  await page.getByRole("link").last().click();
  await shoot("sign-up-bank-terms");
  await button(page, /^(Close|Fermer)$/).click();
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

takePictures("the second brand's sign-up", {}, async ({ app, page, phone, isFrench, shoot }) => {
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
  await page.getByText(/^(Why do we need|Pourquoi avons)/).click();
  await shoot("sign-up-why-ssn");
  await button(page, /^(Cancel|Annuler)$/).click();
  await page.getByTestId("dialog").waitFor({ state: "detached" });
  app.backEnd.answer("CompleteRegistration", { body: { Status: "Error" } });
  for (const digits of await page.getByPlaceholder(/SSN|NSS/).all()) await digits.fill("1234");
  await button(page, /^(Done|Terminé)$/).click();
  await page.getByTestId("dialog").waitFor();
  await shoot("sign-up-refused");
});

takePictures("a partner's own terms", {}, async ({ app, page, phone, isFrench, shoot }) => {
  app.backEnd.answer("GetLookupSubscriberDetail", { body: { PartnerID: 540, PackageName: "Pelonix Protect" } });
  await app.open(phone);
  await page.getByTestId("signup_button").click();
  await enterAccessCode(page, "HOME");
  if (isFrench) await chooseFrench(page);
  await shown(page, "subscription_service_continue_button").click();
  await enterPerson(page, emailOf("ines"));
  await shown(page, "personal_info_one_continue_button").click();
  await enterAddress(page);
  await shown(page, "contact_info_continue_button").click();
  await page.getByTestId("dialog").waitFor();
  await shoot("sign-up-partner-terms");
});
