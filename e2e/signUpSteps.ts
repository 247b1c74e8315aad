/*
 * Walks a browser through the sign-up form with made-up data. Nearly every step finds its element
 * through `shown`, which takes the last visible match and so acts on the page on top of the stack.
 * The steps expect their page to be open already, so a test calls them in the order in which the
 * app shows the pages. The steps for birth date, person and address leave it to the caller to go
 * on from there.
 */
import { expect, type Page } from "@playwright/test";
import { button, choose } from "./controls";

export const newPassword = "Garden-gate7";

/** Pages further down the stack stay in the document. */
export const field = (page: Page, placeholder: string | RegExp) =>
  page.getByPlaceholder(placeholder, { exact: true }).filter({ visible: true }).last();
export const shown = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true }).last();

export async function enterAccessCode(page: Page, code: string) {
  await shown(page, "access_code_text_field").fill(code);
  await shown(page, "continue_button").click();
}

export async function enterBirthDate(page: Page, day = "1984-03-09") {
  await shown(page, "date_of_birth_text_field").click();
  await page.getByTestId("date").fill(day);
  await button(page, /^Confirmer?$|^Confirm$/).click();
  // Counts hidden dialogs too, so the next step starts only when the date dialog has left the
  // document.
  await expect(page.getByRole("dialog")).toHaveCount(0);
}

export async function enterPerson(page: Page, email: string) {
  await shown(page, "mobile_number_text_field").fill("6175550142"); // the last to be drawn
  await shown(page, "first_name_text_field").fill("Ines");
  await shown(page, "last_name_text_field").fill("Calder");
  await shown(page, "email_text_field").fill(email);
}

/**
 * Either part can be given alone: `{ code: "10001" }` keeps the state AZ, and no argument at all
 * gives AZ with 85004.
 */
export async function enterAddress(page: Page, { state = "AZ", code = "85004" } = {}) {
  await shown(page, "street_name_number_text_field").fill("18 Alder Lane");
  await shown(page, "city_text_field").fill("Fairview");
  await choose(shown(page, "state_text_field"), state);
  await shown(page, "zip_text_field").fill(code);
}

export async function enterPassword(page: Page) {
  await shown(page, "password_text_field").fill(newPassword);
  await shown(page, "confirm_password_text_field").fill(newPassword);
  await shown(page, "password_continue_button").click();
}

export async function answerQuestions(page: Page) {
  // The first id has two underscores in a row, so the ids are listed here and not built from the
  // ordinal as those of the questions are.
  const answers = ["first_ans__text_field", "second_ans_text_field", "third_ans_text_field"];
  for (const [position, ordinal] of ["first", "second", "third"].entries()) {
    await choose(shown(page, `${ordinal}_question_text_field`), 0);
    await shown(page, answers[position] ?? "").fill(`${ordinal} answer`);
  }
  await shown(page, "question_ans_save_button").click();
}

/** `method`: its position among e-mail, text message and call. */
export async function askForCode(page: Page, method = 0) {
  await choose(shown(page, "delivery_method_text_field"), method);
  await shown(page, "delivery_method_continue_button").click();
  await shown(page, "send_code_button").click();
}

export async function submitCode(page: Page, code = "123456") {
  // The input below is found without a test id. Without this wait, the last visible input could
  // still be one of the page before.
  await expect(shown(page, "submit_button")).toBeVisible();
  await page.locator("input:visible").last().fill(code);
  await shown(page, "submit_button").click();
}

/** From the password to the code that was accepted. */
export async function passSecurity(page: Page) {
  await enterPassword(page);
  await answerQuestions(page);
  await askForCode(page);
  await submitCode(page);
}
