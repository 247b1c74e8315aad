/*
 * Takes pictures of the monitored data for three accounts, each starting from the monitoring page.
 * Sections are opened one at a time, and `goBack` returns to that page before the next one is
 * looked for.
 */
import { button, goBack } from "./controls";
import { openMonitoring, openSection, save, section, startAdding } from "./monitoringSteps";
import { takePictures } from "./takePictures";

takePictures("the monitored data", { account: "nora" }, async ({ page, shoot }) => {
  await openMonitoring(page);
  // The section is drawn only with the data, so the picture doesn't catch the screen while it
  // loads.
  await section(page, "Address").waitFor();
  await shoot("monitoring-tab");
  await section(page, "Social Media").getByText("YouTube").scrollIntoViewIfNeeded();
  await shoot("monitoring-tab-end");
  await openSection(page, "Personal Information");
  await button(page, /^(Add Email|Ajouter une adresse)/).click();
  // Nothing was typed into the new email, so the picture shows how the form takes a blank field.
  await save(page);
  await shoot("monitoring-personal");
  await goBack(page);
  await openSection(page, "Additional Information");
  await shoot("monitoring-additional");
  await goBack(page);
  await openSection(page, "Credit / Debit Cards");
  // Each card can have such a button, so the first is taken. The tap isn't followed by a
  // confirmation, and the picture shows what it brings up.
  await button(page, /^(delete|supprimer)$/i)
    .first()
    .click();
  await shoot("monitoring-cards");
});

takePictures("monitoring in Canada", { account: "maelle" }, async ({ page, shoot }) => {
  await openMonitoring(page);
  await openSection(page, "Address");
  await shoot("monitoring-address");
  await goBack(page);
  await startAdding(page, "Bank Accounts");
  await shoot("monitoring-add-account");
});

takePictures("the monitored business", { account: "bruno" }, async ({ page, shoot }) => {
  await openMonitoring(page);
  await section(page, "Business Information").waitFor();
  await shoot("monitoring-business");
});
