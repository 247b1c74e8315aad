/*
 * Walks through the app as an employer and takes a named picture at each stop, first among the
 * employees and their devices, then among the security tools. Each journey is one chain: a step
 * starts on the page that the step before left open, so the `goBack` calls and the number of
 * answers have to fit the pages passed.
 */
import { button, goBack } from "./controls";
import { openFromDrawer } from "./steps";
import { takePictures } from "./takePictures";
import { answerQuestion } from "./workforceSteps";

takePictures("the employees and their devices", { account: "bruno" }, async ({ page, shoot }) => {
  await page.getByText(/^(Manage|Gérer) >$/).click();
  await page.getByTestId("employee_row").first().waitFor();
  await shoot("employees");
  await page.getByTestId("employee_row").filter({ hasText: "Dov" }).click();
  await shoot("employee-actions");
  await button(page, /^(Edit Employee|Modifier)/).click();
  // Saving without a last name keeps the form open, so the next picture shows it refused.
  await page.getByTestId("employee_lastName").fill("");
  await button(page, /^(Save|Enregistrer)$/).click();
  await shoot("employee-form");
  await goBack(page);
  // The form has to be gone before the second step back, which is meant for the page beneath it.
  await page.getByTestId("employee_lastName").waitFor({ state: "detached" });
  await goBack(page);

  await page.getByText(/^(View More|Afficher plus) >$/).click();
  const device = page.getByTestId("device_row").filter({ hasText: "Ada" });
  await device.waitFor();
  await shoot("board");
  await page.getByTestId("device_row").last().scrollIntoViewIfNeeded();
  await shoot("board-devices");
  await device.click();
  await page.getByTestId("device_scan").last().scrollIntoViewIfNeeded();
  await shoot("board-device");
  await goBack(page);
  await page.getByTestId("board_year").click();
  // In 2026 this picks 2024, a year without scans.
  await button(page, `${new Date().getFullYear() - 2}`).click();
  await shoot("board-empty");
});

takePictures("the security tools", { account: "bruno" }, async ({ page, shoot }) => {
  const links = page.getByRole("link");
  await openFromDrawer(page, /Security Tools|Outils de sécurité/);
  await page.getByRole("heading", { name: /^(Self-Assessment|Autoévaluation)$/ }).waitFor();
  await shoot("tools");
  await links.first().click();
  await shoot("tools-question");
  // Eight answers complete the questionnaire; each number is an option's place, counted from 0.
  for (const option of [0, 1, 0, 0, 1, 0, 0, 0]) await answerQuestion(page, option);
  await links.nth(6).waitFor();
  await shoot("tools-rated");
  await links.nth(0).click();
  await shoot("tools-ratings");
  await goBack(page);
  await links.nth(1).click();
  await shoot("tools-plan");
  await goBack(page);
  await links.nth(3).click();
  await shoot("tools-profile-question");
  for (const option of [1, 0, 2, 1, 0, 0, 0, 0, 0, 0]) await answerQuestion(page, option);
  await page.getByText("More than 50").last().scrollIntoViewIfNeeded();
  await shoot("tools-profile");
  await links.last().click();
  await shoot("tools-kit");
});
