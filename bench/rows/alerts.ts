/*
 * Measures the alerts list with a generated set of alerts, and counts the request rounds for the
 * details of one alert. Both rows use an iOS phone and reach the list through the Alerts tab,
 * which is the measured tap for the first and mere preparation for the second.
 */
import type { Page } from "@playwright/test";
import { addDays, slashed } from "../../back-end/world";
import { alertRows, openAlert } from "../../e2e/alertSteps";
import { openTab } from "../../e2e/steps";
import { list, records, screen } from "../row";

const names = ["Change of address", "Your e-mail address was found on the dark web", "New inquiry on your credit file"];
const phone = { os: "ios" } as const;
const openAlerts = (page: Page) => openTab(page, "Alerts");

list("Alerts", {
  phone,
  // Name and category go by the same remainder, so they stay paired: index 2 is a "Credit" alert
  // about a new inquiry, dated two days before 2024-03-05.
  fill: (backEnd, count) =>
    backEnd.answer("getAlertsForConsolidatedUser", {
      body: records(count, (index) => ({
        alertID: `${index}`,
        alertStatus: "NEW",
        serviceType: "SVC-INTMON",
        alertCategory: ["Identity", "Dark Web", "Credit"][index % 3],
        displayName: names[index % 3],
        createdDate: slashed(addDays("2024-03-05", -index)),
      })),
    }),
  // Waits for the dashboard's first card, so that the tap isn't made while the cards are still to
  // come.
  before: (page) => page.getByTestId("dashboard_card").first().waitFor(),
  open: openAlerts,
  firstRow: alertRows,
});

screen("Alert details", {
  phone,
  before: openAlerts,
  open: (page) => openAlert(page, "New inquiry"),
  content: (page) => page.getByTestId("alert_box"),
});
