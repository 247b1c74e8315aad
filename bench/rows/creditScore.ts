/*
 * Counts the request rounds from tapping the Credit tab to the score's "Lender View".
 */
import { openTab } from "../../e2e/steps";
import { screen } from "../row";

screen("Credit score", {
  phone: { os: "ios" },
  open: (page) => openTab(page, "Credit"),
  content: (page) => page.getByText("Lender View"),
});
