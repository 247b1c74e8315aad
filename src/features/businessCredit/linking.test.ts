/*
 * Runs the logic hooks of linking and filing without their pages, against a gateway with prepared
 * answers. The first tests cover registering a company that was offered or searched for, the later
 * ones the search form and the three steps that file a profile. Results are read from the flags of
 * CreditStore, the alerts, the navigation calls and the requests sent. The hooks share the stores,
 * so every test starts from a fresh sign-in, and the steps of one profile are joined by passing on
 * navigation parameters.
 */
import type { RefCallback } from "react";
import type { BusinessSearchResult } from "@/api/BusinessApi";
import { BusinessStore } from "@/stores/BusinessStore";
import { CreditStore } from "@/stores/CreditStore";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { setAccount, signInAfresh } from "@/test/signedInAccount";
import { typedField } from "@/test/typedField";
import type { TextFieldHandle } from "@/ui/form/CustomTextField";
import { useBusinessGetStartedLogic } from "./getStarted/useBusinessGetStartedLogic";
import { useAddBusinessLogic } from "./myBusiness/useAddBusinessLogic";
import { useConnectBusinessLogic } from "./myBusiness/useConnectBusinessLogic";
import { useContactInfoBusinessLogic } from "./myBusiness/useContactInfoBusinessLogic";
import { useNameAddressBusinessLogic } from "./myBusiness/useNameAddressBusinessLogic";
import { useReviewBusinessLogic } from "./myBusiness/useReviewBusinessLogic";
import { useSearchMyBusinessLogic } from "./myBusiness/useSearchMyBusinessLogic";

const bakery = { Id: "C1", Name: "Bakery" } as BusinessSearchResult;
/**
 * These sentences are matched by their wording: each one lowers the flag of the bureau it belongs
 * to, while any other error leaves the flags alone.
 */
const notLinkedSentences = {
  creditSafe: "Failed to retrieve business credit report : No company is being monitored for subscriber.",
  dnb: "Failed to retrieve business credit report : No Duns Number Found for Following Subscriber",
};
const refused = (error: string) => [{ IsSuccess: false, HasError: true, Errors: [error] }];
/**
 * The order matters to the tables below: Creditsafe added, Dun & Bradstreet added, business just
 * added.
 */
const flags = () => [
  CreditStore.isCreditSafeBusinessAdded,
  CreditStore.isDNBBusinessAdded,
  CreditStore.isAddCreditBusiness.isAddCreditBusiness,
];

// Sets answers with which everything succeeds. Tests replace by name the ones they want different
// and lean on the rest, as the first one does for the registration.
beforeEach(async () => {
  await signInAfresh("corvaneBusiness");
  // Pauses end at once, so that code which waits between requests doesn't slow the tests.
  device.clock.pause = async () => {};
  gateway.answers({
    RegisterBusinessForCreditMonitoring: { HasError: false },
    CreateSalesForceBusinessProfileCase: { HasError: false },
    "Get-User-Active-Service-Details": { userServiceDTO: [] },
  });
});

// The third flag is true in each row, because the registration went through whatever the report
// says. Only a successful report raises the first flag. The second row's sentence finds it already
// down, and the third row's lowers the Dun & Bradstreet flag although Creditsafe was asked. An
// unknown error, or an answer that is no list, changes neither.
test.each([
  [[{ IsSuccess: true }], [true, true, true]],
  [refused(notLinkedSentences.creditSafe), [false, true, true]],
  [refused(notLinkedSentences.dnb), [false, false, true]],
  [refused("Anything else"), [false, true, true]],
  [{}, [false, true, true]],
])("the offered company is registered, and Creditsafe answers %j", async (answer, expected) => {
  // Lowered first, so that a true in the result can only come from the answer.
  CreditStore.isCreditSafeBusinessAdded = false;
  await setAccount({ _businessInformation: { businessName: "Bakery" } });
  // Two companies are found, and the first is the one offered.
  gateway.answers({ SearchCompany: { Companies: [bakery, { Id: "C2" }] }, GetBusinessCreditReport: answer });
  const screen = await renderLogic(useBusinessGetStartedLogic, { creditType: "CREDITSAFE" });
  expect(screen.logic.businessGetStartedState.company).toEqual(bakery);
  await screen.act((logic) => logic.handleIsAddMyBusinessFlow(bakery));
  expect(flags()).toEqual(expected);
});

// One case is an answer that reports an error, the other a request that rejects. Both have to end
// the same way.
test.each([
  ["refused", { HasError: true }],
  ["dropped", () => Promise.reject(new Error("broken"))],
])("a %s registration ends in an alert, from the offer and from the results", async (_case, answer) => {
  gateway.answers({
    RegisterBusinessForCreditMonitoring: answer,
    GetBusinessCreditReport: refused(notLinkedSentences.creditSafe),
  });
  const offer = await renderLogic(useBusinessGetStartedLogic, { creditType: "CREDITSAFE" });
  await offer.act((logic) => logic.handleIsAddMyBusinessFlow(bakery));
  const params = { selectedCreditType: "CREDITSAFE" } as never;
  const results = await renderLogic(useSearchMyBusinessLogic, { route: { params } });
  // From the results it takes two calls: the first names the company, the second registers it.
  await results.act((logic) => logic.handleAddBusiness(bakery));
  await results.act((logic) => logic.addBusiness());
  // One request and one alert for each of the two ways: a failure is neither tried again nor
  // reported twice.
  expect(gateway.requests("RegisterBusinessForCreditMonitoring")).toHaveLength(2);
  expect({ ...CreditStore.isAddCreditBusiness }).toEqual({ isAddCreditBusiness: false, hasAddFromSearch: false });
  expect(results.navigation.navigate).not.toHaveBeenCalled();
  expect(device.alert.open).toHaveLength(2);
});

// The list of states in the store survives the failed load, although the form shows an empty one.
// The search still works, and a word in place of the companies becomes an empty list instead of
// breaking the results page.
test("the search form opens without its states and says so, and companies that are no list count as none", async () => {
  await BusinessStore.stateArray.set(["NY"]);
  gateway.answers({ SearchCompany: { Companies: "none" } });
  const screen = await renderLogic(useAddBusinessLogic, { route: { params: { selectedCreditType: "CREDITSAFE" } } });
  expect(screen.logic.addBusinessState).toMatchObject({ finishedLoading: true, stateArray: [] });
  expect(device.alert.open).toMatchObject([{ message: "Something went wrong. Please try again!" }]);
  expect(await BusinessStore.stateArray.get()).toEqual(["NY"]);
  await screen.act((logic) => logic.form.submit());
  expect(screen.navigation.navigate.mock.calls).toMatchObject([["SearchBusiness", { searchedCompanyArray: [] }]]);
});

// The status alone doesn't decide whether the profile counts as submitted: the last two rows share
// one, yet the refused report gives true and the empty list false. In the second row the bureau's
// own sentence lowers its added flag.
test.each([
  ["NEW", [{ IsSuccess: true }], true, [true, true, true]],
  ["ACTIVE", refused(notLinkedSentences.dnb), false, [true, false, true]],
  ["SUBMITTED", refused("Anything else"), true, [true, true, true]],
  ["SUBMITTED", [], false, [true, true, true]],
])("after a filed profile the status is %s and the report %j", async (status, answer, isSubmitted, expected) => {
  const businessProfileStatus = [{ provider: "DUNBRADSTREET", status }];
  gateway.answers({
    GetBusinessCreditReport: answer,
    "Get-User-Active-Service-Details": {
      userServiceDTO: [{ active: true, serviceId: 1 }],
      businessProfileStatus,
      isBCMMonitored: [],
    },
  });
  await renderLogic(useConnectBusinessLogic, { route: { params: { selectedCreditType: "DUNBRADSTREET" } } });
  expect([CreditStore.submittedDNBBusiness, flags()]).toEqual([isSubmitted, expected]);
  // Holds for the successful report too: this page uses the answer for the flags and leaves no
  // report in the store.
  expect(CreditStore.businessDnbReportData).toBeUndefined();
});

/**
 * Gives the parameters of the last navigation as the route of the next page, which joins the steps
 * without a navigator. They are undefined if the page never navigated.
 */
const lastPage = ({ navigation }: Pick<Awaited<ReturnType<typeof renderLogic>>, "navigation">) => ({
  params: navigation.navigate.mock.lastCall?.[1],
});

/** Goes through the three steps with these numbers in the second, and answers the request. */
async function fileProfile(selectedCreditType: string, numbers: string[]) {
  const first = await renderLogic(useNameAddressBusinessLogic, { route: { params: { selectedCreditType } } });
  await first.act((logic) => logic.form.submit());
  const contact = await renderLogic(useContactInfoBusinessLogic, { route: lastPage(first) });
  // The values go to the fields by position: three contact values, the third left empty, then the
  // bureau's numbers from the fourth field on. Fields beyond the list get an empty text.
  const values = ["5855550104", "bruno@bakery.example", "", ...numbers];
  for (const [row, { ref }] of contact.logic.form.fields().entries())
    (ref as RefCallback<TextFieldHandle>)(typedField(values[row] ?? ""));
  await contact.act((logic) => logic.handleContinueButton());
  const review = await renderLogic(useReviewBusinessLogic, { route: lastPage(contact) });
  expect(review.logic.rows).toHaveLength(selectedCreditType === "CREDITSAFE" ? 10 : 11);
  await review.act((logic) => logic.handleContinueButton());
  // The gateway keeps all requests of a test, and a test may file several profiles, so the latest
  // one is taken.
  return gateway.requests("CreateSalesForceBusinessProfileCase").at(-1);
}

test("a profile carries its bureau's numbers, and never another account's", async () => {
  const own = await fileProfile("DUNBRADSTREET", ["123456789"]);
  expect(own).toMatchObject({ CreditProvider: "DUNBRADSTREET", DunsNumber: "123456789" });
  expect(own).not.toHaveProperty("FirstName");
  // The second number starts with a zero and must stay text: as a number it would come back as
  // 12345678.
  expect(await fileProfile("CREDITSAFE", ["F1", "012345678"])).not.toHaveProperty("DunsNumber");
  // The numbers typed for Creditsafe return in the next profile of the same account, although that
  // one goes to the other bureau. The empty DUNS number isn't filled from the first profile.
  expect(await fileProfile("DUNBRADSTREET", [""])).toMatchObject({
    CharterOrFileNumber: "F1",
    CompanyEIN: "012345678",
  });
  await BusinessStore.clear(); // as a logout does
  // After the clearing, both remembered numbers are empty, and an empty DUNS number is left out of
  // the request altogether.
  const other = await fileProfile("DUNBRADSTREET", [""]);
  expect(other).toMatchObject({ CharterOrFileNumber: "", CompanyEIN: "" });
  expect(other).not.toHaveProperty("DunsNumber");
});

test("the forms of two bureaus can be open at once: each files its own profile at its own bureau", async () => {
  const open = async (selectedCreditType: string, name: string) => {
    const first = await renderLogic(useNameAddressBusinessLogic, { route: { params: { selectedCreditType } } });
    const [{ ref }] = first.logic.form.fields() as [{ ref: RefCallback<TextFieldHandle> }];
    ref(typedField(name));
    await first.act((logic) => logic.form.submit());
    return renderLogic(useContactInfoBusinessLogic, { route: lastPage(first) });
  };
  // Both forms pass their first step before either goes on. If the typed names were kept in one
  // shared place, the second, "Mill", would end up in both profiles.
  const steps = [await open("CREDITSAFE", "Bakery"), await open("DUNBRADSTREET", "Mill")];
  // One after another, since the requests are compared in order below.
  for (const step of steps) {
    await step.act((logic) => logic.form.submit());
    const review = await renderLogic(useReviewBusinessLogic, { route: lastPage(step) });
    await review.act((logic) => logic.handleContinueButton());
  }
  expect(gateway.requests("CreateSalesForceBusinessProfileCase")).toMatchObject([
    { CreditProvider: "CREDITSAFE", BusinessName: "Bakery" },
    { CreditProvider: "DUNBRADSTREET", BusinessName: "Mill" },
  ]);
});

test("the first step can be filled in without the account, and its fields come back with what was typed", async () => {
  await BusinessStore.stateArray.set(["NY"]);
  const screen = await renderLogic(useNameAddressBusinessLogic);
  const { fields } = screen.logic.form;
  fields()[0]?.onValueChange?.("Bakery", "");
  expect(screen.logic.nameAddressBusinessState.finishedLoading).toBe(true);
  // The fields are asked for again, because the typed value has to come back from the form. An
  // empty object fits any field, so those entries only fix the count at five and the list of
  // states in fourth place.
  expect(fields()).toMatchObject([{ valueToShow: "Bakery" }, {}, {}, { dropDownArray: ["NY"] }, {}]);
});
