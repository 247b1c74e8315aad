import type { Page } from "@playwright/test";
import { button } from "./controls";

/** Chooses the answer at this place among a question's options, and goes on. */
export async function answerQuestion(page: Page, option: number) {
  await page.getByRole("radio").nth(option).click();
  await button(page, /^(Next|Finish|Suivant|Terminer)$/).click();
}
