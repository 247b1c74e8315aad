/*
 * Drives the app as a user does, by the texts on the screen, against a local back end that the
 * account "bruno" signs in to. Each test sets up its account or its answers before the sign-in,
 * where it needs other ones, because the pages load from them afterwards. The outcome is read from
 * the page reached, the texts seen and the requests that the back end has received.
 */
import { localBackEnd } from "@/test/localBackEnd";
import { phone } from "@/test/phone/phone";

test("a business that the search doesn't find files its profile", async () => {
  localBackEnd.change("bruno", { bureaus: { DUNBRADSTREET: { state: "unlinked" } } });
  await phone.startSignedIn("bruno");
  await phone.tap("No, this is not my business");
  await phone.type(/^BUSINESS NAME/, "Nowhere");
  await phone.type(/CITY/, "Fairport");
  await phone.tap(/^double tap to select/);
  await phone.tap("CA");
  await phone.tap("Search");
  await phone.tap("Complete 2-Minute Form");
  await phone.tap("Continue to Next Step");
  await phone.type(/^DUNS/, "123456789");
  await phone.tap("Review Form");
  await phone.tap("Submit");
  await phone.tap("View Your Dashboard");
  expect(phone.page()).toBe("HomeLanding");
  // An array in toMatchObject must also fit in length, so this proves that one tap on Submit files
  // exactly one profile.
  expect(localBackEnd.requests("CreateSalesForceBusinessProfileCase")).toMatchObject([
    { CreditProvider: "DUNBRADSTREET", DunsNumber: "123456789" },
  ]);
});

test("a business reads its score, its report and a past one", async () => {
  await phone.startSignedIn("bruno");
  await phone.tap("View Credit Reports >");
  await phone.tap("Dun & Bradstreet");
  await phone.see("2 OUT OF 5");
  await phone.tap("Credit Report");
  await phone.tap("Credit Inquiries");
  await phone.tap("Past Reports");
  await phone.tap(/^Report Date/);
  await phone.tap("Company Details");
  await phone.see("Limited liability company");
});

test("a French reader finds the dates of a report day first", async () => {
  localBackEnd.change("bruno", { partnerId: 712, language: 2 }); // who offers French
  // The same day, 8 December, in two shapes: "2024-12-08" and "12/08/2024". Both have to come out
  // as 08/12/2024.
  const businessCompanyReport = {
    credit_inquiries: [{ week_start_date: "2024-12-08", number_of_inquiries: 3 }],
    active_tax_liens: [{ filed: "12/08/2024" }],
  };
  const report = { IsSuccess: true, CreatedDate: "04/12/2024 9:05:00 AM", businessCompanyReport };
  localBackEnd.answer("GetBusinessCreditReport", { body: [report] });
  await phone.startSignedIn("bruno");
  await phone.tap(/^Afficher les rapports de crédit/);
  await phone.tap("Creditsafe");
  await phone.tap("Rapport de crédit");
  await phone.tap("Credit Inquiries");
  await phone.tap("Active Tax Liens");
  await phone.see("08/12/2024");
  await phone.see("Credit Inquiries, 08/12/2024: 3");
});
