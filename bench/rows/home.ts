import type { Page } from "@playwright/test";
import { enterPin } from "../../e2e/steps";
import { screen } from "../row";

const content = (page: Page) => page.getByTestId("dashboard_card");

// From the app's start: the requests of "Start of a returning user" come first.
screen("Start to the dashboard's cards", { content });
screen("Start to a business's cards", { account: "bruno", content });

// What the PIN's last digit still has to wait for.
for (const account of ["nora", "bruno"]) {
  screen(`From the PIN to the dashboard's cards, ${account}`, {
    isLocked: true,
    account,
    before: (page) => enterPin(page, "123"),
    open: (page) => page.keyboard.type("4"),
    content,
  });
}
