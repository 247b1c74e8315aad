/*
 * Counts the request rounds for the monitoring screen, and measures typing into a new e-mail field
 * while the form already holds many entries.
 */
import { test } from "../../e2e/app";
import { openMonitoring, openSection } from "../../e2e/monitoringSteps";
import { records, report, screen } from "../row";

screen("Monitoring", { open: openMonitoring, content: (page) => page.getByText("Personal Information") });

test("Monitoring, the full form", async ({ app, page }) => {
  // Filled before signing in, so the app gets the long lists when it loads them.
  const { monitored } = app.backEnd.account("nora");
  monitored.emails = records(9, (index) => ({ id: `e${index}`, value: `nora${index}@household.example` }));
  // Ten is the most that this pattern allows: index 10 would make the number a digit longer.
  monitored.phones = records(10, (index) => ({ id: `p${index}`, value: `+1585555010${index}` }));
  await app.openSignedIn("nora");
  await openMonitoring(page);
  await openSection(page, "Personal Information");
  await page.getByText("Add Email Address").click();
  await page.getByPlaceholder("Email Address").click();
  const keys = "nora@quarrylane.test";
  const start = performance.now();
  await page.keyboard.type(keys);
  report(`${((performance.now() - start) / keys.length).toFixed(1)} ms a key`);
});
