/*
 * Tests the package lists from the server's answer to the cards, and the services tab that reloads
 * alongside them. Hooks run through renderLogic against a gateway with prepared answers, while the
 * price functions are called directly. Stores, alerts and telemetry are shared state, so the
 * sign-in before each test has to come ahead of any answers or store values that the test sets.
 * Amounts in the sample packages differ from field to field, which lets an expected text show
 * where its number came from.
 */
import type { PackageListResponse } from "@/api/useServicesApi";
import { activePlanPrice } from "@/features/billing/packages/details/packageDetailLines";
import type { ShownPrice } from "@/features/billing/packages/PriceLine";
import { useServicePageLogic } from "@/features/billing/services/useServicePageLogic";
import { MessageConstants } from "@/i18n/MessageConstants";
import { telemetry } from "@/platform/telemetry";
import { AccountStore } from "@/stores/AccountStore";
import { DashboardStore } from "@/stores/DashboardStore";
import { creditScoreTrackerList } from "@/tables/CreditServiceLists";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { signInAfresh } from "@/test/signedInAccount";
import { AccountUtils } from "@/utils/AccountUtils";
import type { PackageListPageProps } from "./PackageList";
import type { BusinessPackage } from "./packageLists";
import { businessPrices, consumerPrices } from "./packageLists";
import { useBusinessPackageLogic } from "./useBusinessPackageLogic";
import { useMyCorvanePackageLogic } from "./useMyCorvanePackageLogic";
import { usePackageLandingLogic } from "./usePackageLandingLogic";

/**
 * The messages of the alerts now open, read afresh at each call.
 */
const alerts = () => device.alert.open.map(({ message }) => message);

/**
 * The name doubles as the catalog id, which is what the seat prices are matched on. Fields in
 * `more` are spread last and so replace the defaults; the cast covers the fields that a test
 * leaves out.
 */
function offer(PackageName: string, PackagePrice: string, more: Partial<BusinessPackage> = {}) {
  const prices = { PackagePrice, PackagePriceYearly: "99", BasePackagePrice: "20", BasePackagePriceYearly: "200" };
  return {
    PackageName,
    CatalogPackageID: PackageName,
    SubcriptionType: "Monthly",
    ...prices,
    ...more,
  } as BusinessPackage;
}
/**
 * Puts price lines into one text, with "~" before a struck amount: a struck $20.00 and then $5.00
 * a month read "~$20.00/month $5.00/month". An undefined price adds nothing.
 */
const lines = (prices: (ShownPrice | undefined)[]) =>
  prices
    .flatMap((price) => (price ? `${price.isStruck ? "~" : ""}${price.amount}${price.period ?? ""}` : []))
    .join(" ");

beforeEach(async () => {
  await signInAfresh();
  // Pauses end at once, so the tests don't wait them out.
  device.clock.pause = async () => {};
});

describe("the two tabs", () => {
  // A key in `more` replaces the default list too, which is how one case below gets an empty
  // PackageInformation.
  const listOf = (more: object) => ({
    "get-packages-upgrade-downgrade": { PackageInformation: [offer("A", "5")], ...more },
  });

  // An empty object of seat limits still counts as a business account, since it is truthy; only
  // null or a missing value leads to the consumer page.
  test.each([
    ["no seat limits", { smbLicenseLimits: null }, { hasError: false, showBusinessPage: false }],
    ["empty seat limits", { smbLicenseLimits: {} }, { hasError: false, showBusinessPage: true }],
    [
      "no packages",
      { smbLicenseLimits: {}, PackageInformation: [] },
      { errorText: expect.stringMatching(/account at 555-0100$/) },
    ],
  ])("a package list with %s", async (_name, answer, expected) => {
    // Set before the load, because the text for an empty list ends with this number.
    AccountStore.partnerPhone = "555-0100";
    gateway.answers(listOf(answer));
    expect((await renderLogic(usePackageLandingLogic)).logic.landingState).toMatchObject(expected);
  });

  test("both reload after a change of package, and only then", async () => {
    const serviceCategories = [{ categoryName: "Held", services: [{ displayName: "Vault" }] }];
    gateway.answers({ ...listOf({}), GetUserService: { serviceCategories } });
    const screen = await renderLogic(() => [useServicePageLogic(), usePackageLandingLogic()]);
    await screen.navigation.blur();
    // Both flags are raised while the screen is out of focus, so the reload has to come from the
    // next focus.
    DashboardStore.updateServicesTab = DashboardStore.updatePackagesTab = true;
    await screen.navigation.focus();
    await screen.navigation.blur();
    await screen.navigation.focus();
    // Two requests for each route: the first load and the flagged focus. The last focus, with no
    // new change of package, adds none.
    expect(["GetUserService", "upgrade-downgrade"].map((route) => gateway.requests(route).length)).toEqual([2, 2]);
  });

  test("services: empty categories go, a refusal reads as none, a failure as a failure", async () => {
    const held = { categoryName: "Held", services: [{ displayName: "Vault" }] };
    const serviceCategories = [{ categoryName: "Empty", services: [] }, held];
    const screen = await renderLogic(useServicePageLogic);
    // No answer has been prepared for the gateway yet, so this first load fails and is recorded.
    expect([screen.logic.serviceState.errorText, telemetry.errors]).toEqual([
      MessageConstants.Common.error,
      ["User Service Details"],
    ]);
    // Replaces the prepared answer and loads again on the same screen, so each case also shows
    // that the state of the one before is overwritten.
    const reloaded = async (answer: object | null) => {
      gateway.answers({ GetUserService: answer });
      await screen.act((logic) => logic.handleUserService());
      return screen.logic.serviceState;
    };
    expect(await reloaded({ serviceCategories })).toMatchObject({ hasError: false, serviceCategories: [held] });
    // A null answer, null categories and a refusal that still carries categories all read as
    // having no services.
    for (const answer of [null, { serviceCategories: null }, { hasError: true, serviceCategories }])
      expect((await reloaded(answer)).errorText).toBe("You currently have no active service in your account.");
    // An answer without the categories key isn't an empty account but a failure, so it gets the
    // general error text.
    expect((await reloaded({})).errorText).toMatch(/went wrong/);
  });

  test("services aren't asked for once there are none, or the second brand's cancellation has come", async () => {
    // Both conditions are needed for this case: the stored flag and the check, which is mocked to
    // say yes.
    await AccountStore.isBWDUser.set(true);
    jest.spyOn(AccountUtils, "checkIsBWDCancelFlow").mockResolvedValue(true);
    expect((await renderLogic(useServicePageLogic)).logic.serviceState).toMatchObject({
      isBWDCancelFlow: true,
      hasError: false,
    });
    // The cancel flow is still set up here, yet the result is now an error: an account without
    // active services comes first.
    await AccountStore.isNoActiveServiceAccount.set(true);
    expect((await renderLogic(useServicePageLogic)).logic.serviceState.hasError).toBe(true);
    expect(gateway.requests("GetUserService")).toEqual([]);
  });
});

describe("the consumer list", () => {
  const open = (PackageInformation: unknown[]) =>
    renderLogic(useMyCorvanePackageLogic, { response: { PackageInformation } as PackageListResponse });

  // Texts are in sorted order: Held, Yearly, Five, Free. At "5.00" the yearly 99 is an upgrade,
  // while 5 and 0 are not dearer and read Change Plan. At "0.00" Five becomes an upgrade as well.
  // With an empty price there is nothing to compare with, so the others are purchases.
  test.each([
    ["5.00", "Active,Upgrade,Change Plan,Change Plan", false],
    ["0.00", "Active,Upgrade,Upgrade,Change Plan", false],
    ["", "Active,Purchase,Purchase,Purchase", true],
  ])("beside an active package at '%s'", async (price, texts, isPurchaseFlow) => {
    // Its own price is the yearly 99 and not the 1 given here, which puts it ahead of Five.
    const yearly = offer("Yearly", "1", { SubcriptionType: "YEARLY" });
    const { logic, navigation } = await open([
      offer("Free", "0"),
      offer("Five", "5"),
      offer("Held", price, { IsActive: true }),
      yearly,
    ]);
    const { packageInformation } = logic.packageState;
    expect(packageInformation.map(({ PackageName }) => PackageName)).toEqual(["Held", "Yearly", "Five", "Free"]);
    expect(packageInformation.map(logic.getStatus).join()).toBe(texts);
    logic.handlePackageTap(yearly);
    expect(navigation.navigate).toHaveBeenCalledWith("PackageDetails", expect.objectContaining({ isPurchaseFlow }));
  });

  // The last list holds a null, and reading IsActive from it during the sort throws. The fallback
  // then leaves no cards and records one error; the two sound lists before it record none.
  test("the credit notice isn't for accounts abroad, and a malformed package leaves no cards", async () => {
    const scored = offer("A", "5", { Products: [{ Name: creditScoreTrackerList[0] ?? "", DisplayName: "" }] });
    expect((await open([scored])).logic.isCreditComplianceView).toBe(true);
    Object.assign(AccountStore, { isSupportInternational: true, country: "CA" });
    expect((await open([scored])).logic.isCreditComplianceView).toBe(false);
    expect((await open([scored, null])).logic.packageState.packageInformation).toEqual([]);
    expect(telemetry.errors).toEqual(["Load Upgrade Downgrade Packages on Package Page."]);
  });
});

// The expected texts are for the consumer list, the business list and the details, in that order.
// In the first row the consumer list formats 14.9 as $14.90, while the business list shows the
// seat price of 7.5 as it was sent.
test.each([
  ["14.9", {}, "$14.90/month", "$7.5/month", "$14.90/month"],
  ["14.9", { SubcriptionType: "YEARLY" }, "$99.00/year", "$7.5/year", ""],
  ["0.00", {}, "", "$7.5/month", "$99.00/year"],
  ["", { IsRTP: true, PackagePriceYearly: "0.00" }, "$0", "$0", ""],
  ["0", { ShowCrossOut: true, IsRTP: true }, "~$20.00/month", "~$20.00/month $7.5/month", "$99.00/year"],
  ["5", { ShowCrossOut: true, IsVSK: true }, "~$20.00/month $5.00/month", "~$20.00/month ~$5.00/month", "$5.00/month"],
  ["0", { IsVSK: true }, "", "", "$99.00/year"],
])("the price '%s' with %j in the two lists and the details", (price, flags, ...expected) => {
  const item = offer("A", price, { Price: 7.5, ...flags });
  expect([consumerPrices(item), businessPrices(item), [activePlanPrice(item)]].map(lines)).toEqual(expected);
});

// The account holds 25 seats and uses 10, so 9 is one too few, 10 is just enough and 50 is free to
// choose.
test("seats: each count has its packages, and one below those in use is refused", async () => {
  // One row of the price table: a package, a number of seats and the price at that number.
  const priced = (CatalogPackageID: string, Featurevalue: string, Price: string) => ({
    CatalogPackageID,
    Featurevalue,
    Price,
    FeatureID: "",
  });
  // "Gone" has a price but no package, so it must not turn up among the cards. "Held" has no price
  // at 50 seats, which makes everything there a purchase.
  const response = {
    PackageInformation: [offer("Small", "1"), offer("Held", "2", { IsActive: true }), offer("Large", "3")],
    smbLicenseLimits: { 9: "Nine", 10: "Ten", 25: "Many", 50: "Most" },
    LicenseLimit: "25",
    ActiveAndPendingLicenseLimit: "10",
    PackagePricringInformation: [
      ...[
        priced("Small", "25", "9"),
        priced("Held", "25", "20"),
        priced("Large", "25", "100"),
        priced("Gone", "25", "1"),
      ],
      ...[priced("Held", "10", "12"), priced("Large", "50", "150")],
    ],
  } as unknown as PackageListResponse;
  const screen = await renderLogic((props: PackageListPageProps) => useBusinessPackageLogic(props, 0), { response });
  const cards = () =>
    screen.logic.currentDisplayPackageData.map((item) => `${item.PackageName} ${item.ActionButtonText}`);
  // Looks the index up again at each call, since the chosen label leaves the options: "Most" is at
  // 4 to begin with and at 3 once "Ten" is chosen.
  const choose = (label: string) =>
    screen.act((logic) => logic.setLicenseLimitValue(logic.licenseLimitArr.indexOf(label)));
  // Taps the cards in turn and returns the route parameters of the last tap. Where it is used, a
  // single card is shown.
  const opened = () => {
    for (const item of screen.logic.currentDisplayPackageData) screen.logic.handlePackageTap(item);
    return screen.navigation.navigate.mock.lastCall?.[1];
  };

  // Refused, so the cards for 25 seats stay: Held at 20 is active, Large at 100 an upgrade and
  // Small at 9 a downgrade.
  await choose("Nine");
  expect(alerts()).toEqual(["You Must Cancel  1 Employee Before Lowering License Limit."]);
  expect(cards()).toEqual(["Held Active", "Large Upgrade", "Small Downgrade"]);
  expect(screen.logic.licenseLimitArr).toEqual(["Cancel", "Nine", "Ten", "Many", "Most"]);
  await choose("Ten");
  expect([cards(), screen.logic.licenseLimitArr]).toEqual([["Held Keep Package"], ["Cancel", "Nine", "Many", "Most"]]);
  // IsActive is turned off for the details, but this isn't a purchase flow, because the account's
  // package is on offer at 10 seats.
  expect(opened()).toMatchObject({ packageInfo: { IsActive: false, Featurevalue: "10" }, isPurchaseFlow: false });
  await choose("Most");
  expect([cards(), opened().isPurchaseFlow]).toEqual([["Large Purchase"], true]);
});
