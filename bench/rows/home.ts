import type { Page } from "@playwright/test";
import { screen } from "../row";

const content = (page: Page) => page.getByTestId("dashboard_card");

// From the app's start: the requests of "Start of a returning user" come first.
screen("Start to the dashboard's cards", { content });
screen("Start to a business's cards", { account: "bruno", content });
