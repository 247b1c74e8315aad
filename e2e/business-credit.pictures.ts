import { openBureau, openBureauTab, searchFor } from "./businessCreditSteps";
import { button, goBack } from "./controls";
import { openTab, passDisclosure } from "./steps";
import { takePictures } from "./takePictures";

takePictures("a business's credit", { account: "bruno" }, async ({ page, shoot }) => {
  await passDisclosure(page);
  await openTab(page, /^Cr[eé]dit$/i);
  await shoot("business-bureaus");
  await button(page, /^Creditsafe/).click();
  await page.getByRole("img", { name: /100$/ }).waitFor();
  await shoot("business-score");
  await openBureauTab(page, 1);
  await button(page, /^Corporate Officers/).click();
  await button(page, /^Credit Inquiries/).click();
  await shoot("business-report");
  await openBureauTab(page, 2);
  await shoot("business-past-reports");
  await goBack(page);
  await button(page, /^Dun/).click();
  await page.getByRole("img", { name: / 5$/ }).waitFor();
  await shoot("business-class");
  await openBureauTab(page, 1);
  await shoot("business-paydex");
  await openBureauTab(page, 2);
  await button(page, /^(Report Date|Date du rapport)/)
    .last()
    .click();
  await button(page, /^Company Details/).waitFor();
  await shoot("business-past-report");
});

takePictures(
  "a business's profile",
  {
    account: "bruno",
    prepare: (backEnd) => backEnd.change("bruno", { bureaus: { CREDITSAFE: { state: "unlinked" } } }),
  },
  async ({ page, shoot }) => {
    const goOn = () =>
      button(
        page,
        /2.minute|Next Step|étape suivante|Review Form|Vérifier le|^Submit|^Soumettre|Your Dashboard|votre tableau/i,
      ).click();
    await passDisclosure(page);
    await button(page, /^(close|fermer)/i).click();
    await openBureau(page, "Creditsafe");
    await button(page, /^Non?,/).waitFor();
    await shoot("business-offer");
    await button(page, /^Non?,/).click();
    await page.getByRole("textbox").first().waitFor();
    await shoot("business-search");
    await searchFor(page, "Quarry");
    await shoot("business-results");
    for (const name of ["address", "contact", "review", "submitted"]) {
      await goOn();
      await shoot(`business-${name}`);
    }
    await goOn();
    await openBureau(page, "Creditsafe");
    await page.getByRole("progressbar").waitFor();
    await shoot("business-progress");
  },
);
