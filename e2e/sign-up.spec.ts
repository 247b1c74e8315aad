import type { Page } from "@playwright/test";
import { type App, expect, type Phone, test } from "./app";
import { button, choose, dismissAlert, dropDown } from "./controls";
import {
  answerQuestions,
  askForCode,
  enterAccessCode,
  enterAddress,
  enterBirthDate,
  enterPassword,
  enterPerson,
  field,
  newPassword,
  passSecurity,
  shown,
  submitCode,
} from "./signUpSteps";
import { createPin, emailOf, enterCode, enterEmail, expectFrame, logOut, passDisclosure } from "./steps";

const email = emailOf("ines");

async function start(app: App, phone?: Phone) {
  await app.open(phone);
  await app.page.getByTestId("signup_button").click();
}

async function goBack(page: Page, to: string) {
  await page.getByLabel(/^back/i).filter({ visible: true }).last().click();
  await expect(page.getByRole("heading", { name: to, exact: true })).toBeVisible();
}

async function reachDashboard({ page, backEnd }: App, name = "ines") {
  await expect(page.getByTestId("pin_value").first()).toBeVisible();
  // Else the credit bureau's identity check covers the dashboard.
  backEnd.change(name, { identityCheck: { state: "AUTHENTICATED", number: "666010099", birthDateKnown: true } });
  await createPin(page);
  await page.getByText(/^(Not now|Pas maintenant)$/i).click();
  await expectFrame(page);
  await passDisclosure(page);
}

const registration = ({ backEnd }: App) => backEnd.requests("CompleteRegistration");

test("a free plan: every slip has a way on, nothing typed is lost, and the new password signs in", async ({
  app,
  page,
}) => {
  test.slow();
  await start(app);
  await shown(page, "continue_button").click();
  await expect(page.getByText("Access Code is required")).toBeVisible();
  await enterAccessCode(page, "NONE");
  await dismissAlert(page, "This access code is unknown or has expired.");
  await enterAccessCode(page, "HOME");
  await shown(page, "subscription_service_continue_button").click();

  await enterPerson(page, emailOf("nora"));
  await enterBirthDate(page);
  await shown(page, "last_name_text_field").fill("");
  await shown(page, "personal_info_one_continue_button").click();
  await expect(shown(page, "last_name_text_field")).toBeFocused();
  await page.keyboard.type("Calder");
  await shown(page, "personal_info_one_continue_button").click();
  await dismissAlert(page, "Email ID entered already Exists");
  await shown(page, "email_text_field").fill(emailOf("half"));
  await shown(page, "personal_info_one_continue_button").click();

  await enterAddress(page);
  await goBack(page, "Personal Information");
  await shown(page, "email_text_field").fill(` ${email} `);
  await shown(page, "personal_info_one_continue_button").click();
  await expect(shown(page, "city_text_field")).toHaveValue("Fairview");
  await shown(page, "contact_info_continue_button").click();

  await enterPassword(page);
  await answerQuestions(page);
  await askForCode(page, 1);
  await submitCode(page, "654321");
  await dismissAlert(page, "Your Authentication Code is incorrect.");
  await page.evaluate(() => device.VAZIdariz.receiveCode("123456"));
  await expect(field(page, "Enter Code Here")).toHaveValue("123456");
  await shown(page, "submit_button").dblclick();
  await reachDashboard(app);
  expect(registration(app)).toMatchObject([
    {
      SubscriberInfo: {
        Email: email,
        DateOfBirth: "03/09/1984",
        State: "AZ",
        Phone: "+16175550142",
        MfaSmsNumber: "6175550142",
      },
      EnrollmentDetails: { IronvaleId: "", SubrPk: "", SubscriberType: "CONSUMER", EnrollmentType: "PROVISIONAL" },
    },
  ]);
  expect(registration(app)[0]).not.toHaveProperty("BillingInformation");
  expect(await page.evaluate(() => JSON.stringify([localStorage, location.href]))).not.toContain(newPassword);

  await logOut(page);
  await enterEmail(page, "ines");
  await page.getByTestId("password_textField").fill(newPassword);
  await page.getByTestId("login_continue_button").click();
  await enterCode(page);
  await expect(page.getByTestId("pin_value").first()).toBeVisible();
});

test("a link resumes a half-finished sign-up that is paid from a bank account", async ({ app, page }) => {
  test.slow();
  await app.open({ os: "ios" });
  await expect(page.getByTestId("signup_button")).toBeVisible();
  await page.evaluate(() => device.dynamicLinks.open("https://link.example/start?id=HOMEPAY"));
  await expect(page.getByText(/^Your Cost: \$\d/)).toBeVisible();
  await shown(page, "subscription_service_continue_button").click();
  await enterPerson(page, emailOf("half"));
  await enterBirthDate(page);
  await shown(page, "personal_info_one_continue_button").click();
  await enterAddress(page);
  await shown(page, "contact_info_continue_button").click();

  await page.getByRole("radio", { name: "Different Address" }).click();
  await expect(shown(page, "city_text_field")).toHaveValue("");
  await enterAddress(page, { state: "AK", code: "99501" });
  app.backEnd.answer("GetDefaultBillingInfo", { body: {}, times: 1 });
  await button(page, "Continue").click();
  await dismissAlert(page, "Something went wrong");
  await expect(page.getByRole("heading", { name: "Billing Address" })).toBeVisible();
  await button(page, "Continue").click();

  await field(page, "Account Number").fill("55501234");
  await choose(dropDown(page, "Checking"), "Savings");
  await page.evaluate(() => device.reachability.change({ isConnected: false }));
  await expect(page.getByText("No Internet Connection").last()).toBeVisible();
  await page.evaluate(() => device.reachability.change({ isConnected: true }));
  await page.getByRole("link", { name: "authorize the use" }).click();
  await button(page, "Close").click();
  await button(page, "Continue").click();
  await expect(page.getByText("Billing Confirmation")).toBeVisible();
  await button(page, "Continue").click();
  await passSecurity(page);
  await reachDashboard(app, "half");
  expect(registration(app)).toMatchObject([
    {
      EnrollmentDetails: { IronvaleId: "70100099", SubrPk: "half-way", PaymentType: "EFT" },
      PackageOfferDetails: { PackageCode: "CORV-PLUS" },
      BillingInformation: {
        BillingAddress: { ZipCode: "99501", State: { Selection: "AK" } },
        EFTDetails: { accountNumber: "55501234", nameOnAccount: "Ines Calder", accountType: { selection: "Savings" } },
      },
    },
  ]);
});

test("a Canadian signs up in French", async ({ app, page }) => {
  test.slow();
  await start(app, { os: "ios" });
  await enterAccessCode(page, "HOMECA");
  await page.getByRole("button", { name: /language/i }).click();
  await page.getByText("Français").click();
  await expect(shown(page, "subscription_service_continue_button")).toHaveText("Continuer");
  await shown(page, "subscription_service_continue_button").click();
  await enterPerson(page, email);
  await enterBirthDate(page);
  await choose(dropDown(page, "United States"), "Canada");
  await shown(page, "personal_info_one_continue_button").click();
  await enterAddress(page, { state: "QC", code: "H2X 1Y4" });
  await expect(shown(page, "city_text_field")).toHaveAttribute("placeholder", "Ville");
  await shown(page, "contact_info_continue_button").click();
  await passSecurity(page);
  await reachDashboard(app);
  expect(registration(app)).toMatchObject([{ SubscriberInfo: { Country: "CA", State: "QC", Zip: "H2X 1Y4" } }]);
});

test("a business whose account is refused is led to support, and starts again from empty fields", async ({
  app,
  page,
}) => {
  test.slow();
  const fillIn = async () => {
    await enterAccessCode(page, "FIRM");
    await shown(page, "subscription_service_continue_button").click();
    await expect(shown(page, "first_name_text_field")).toHaveValue("");
    await enterPerson(page, email);
    await field(page, "Business Name").fill("Calder & Daughters");
    await choose(dropDown(page, "1-99 Employees"), "250-499 Employees");
    await shown(page, "personal_info_one_continue_button").click();
    await enterAddress(page);
    await shown(page, "contact_info_continue_button").click();
    await passSecurity(page);
  };
  await start(app, { brand: "corvaneBusiness" });
  app.backEnd.answer("CompleteRegistration", { body: { Status: "Error" }, times: 1 });
  await fillIn();
  await expect(page.getByTestId("dialog")).toContainText("800-555-0130");
  await button(page, "Cancel").click();
  await page.getByTestId("signup_button").click();
  await fillIn();
  await reachDashboard(app);
  expect(registration(app)[1]).toMatchObject({
    SubscriberInfo: { BusinessName: "Calder & Daughters", NoOfEmployees: "250-499" },
    EnrollmentDetails: { SubscriberType: "BUSINESS" },
  });
});

test("the second brand's sign-up outlives a restart, and is forgotten once the account exists", async ({
  app,
  page,
}) => {
  test.slow();
  await start(app, { brand: "bwd" });
  await enterAccessCode(page, "BRIGHT");
  await field(page, "First Name").fill("Ines");
  await field(page, "Last Name").fill("Calder");
  await field(page, "Email Address").fill(email);
  await page.keyboard.press("Enter");
  await expect(page.getByText("Here's what you are getting:")).toBeVisible();

  await start(app, { brand: "bwd" });
  await enterAccessCode(page, "BRIGHT");
  await shown(page, "subscription_service_continue_button").click();
  await shown(page, "mobile_number_text_field").fill("6175550142");
  await expect(shown(page, "email_text_field")).toHaveValue(email);
  await expect(shown(page, "email_text_field")).not.toBeEditable();
  await shown(page, "personal_info_one_continue_button").click();
  await enterAddress(page);
  await shown(page, "contact_info_continue_button").click();
  await passSecurity(page);

  await enterBirthDate(page);
  await field(page, "Last 4 Digits of SSN").fill("1234");
  await field(page, "Confirm Last 4 Digits of SSN").fill("1243");
  await button(page, "Done").click();
  await expect(page.getByText("SSN do not match")).toBeVisible();
  await field(page, "Confirm Last 4 Digits of SSN").fill("1234");
  await button(page, "Done").click();
  await reachDashboard(app);
  expect(registration(app)).toMatchObject([
    {
      SubscriberInfo: { SSN4Digits: "1234", SSN: "", DateOfBirth: "03/09/1984" },
      EnrollmentDetails: { SubscriberType: "CONSUMER", EnrollmentType: "BWDBREACH" },
    },
  ]);
  expect(app.backEnd.requests("ValidateAccessCode")).toHaveLength(1);

  await logOut(page);
  await page.getByTestId("signup_button").click();
  await enterAccessCode(page, "BRIGHT");
  await expect(field(page, "First Name")).toHaveValue("");
  expect(app.backEnd.requests("ValidateAccessCode")).toHaveLength(2);
});
