import { act } from "@testing-library/react-native";
import { AppConstants } from "@/config/AppConstants";
import { links } from "@/platform/links";
import { telemetry } from "@/platform/telemetry";
import { AccountStore } from "@/stores/AccountStore";
import type { PartnerDetails } from "@/stores/accountRecords";
import type { Routes } from "@/tables/routes";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { setAccount, signInAfresh } from "@/test/signedInAccount";
import { dollars } from "@/utils/dollars";
import { useServicePaymentLogic } from "./charge/useServicePaymentLogic";
import { usePackageDetailsLogic } from "./details/usePackageDetailsLogic";
import type { ChosenPackage } from "./packagePrices";

const alerts = () => device.alert.open.map(({ message }) => message);
const generic = "Something went wrong. Please try again!";
const broken = () => Promise.reject(new TypeError("Network request failed"));
const changes = () => gateway.requests("UpgradeDowngradePackages");

const plus: ChosenPackage = {
  PackagId: "12",
  PackageCode: "PLUS",
  PackageName: "Plus",
  SubcriptionType: "Monthly",
  PackagePrice: "14.90",
  PackagePriceYearly: "149",
  CatalogPackageID: "c12",
  FeatureID: "f25",
  Featurevalue: "25",
  Price: "59.95",
};
const payment = {
  paymentMethod: { selection: "CC" },
  billingAddress: { address1: "1 Main St", city: "Austin", state: { selection: "TX" }, zipCode: "78701" },
};
const held = {
  "get-packages-upgrade-downgrade": { PackageInformation: [{ ...plus, IsActive: true }], LicenseLimit: "25" },
};
const setPartner = (partner: object) => AccountStore.partnerDetails.set(partner as PartnerDetails);

async function signIn(brand?: "corvaneBusiness") {
  await signInAfresh(brand);
  device.clock.pause = async () => {};
  await setAccount({ memberShipNumber: "M1", country: "US" });
  gateway.answers({
    getPaymentMethodDetails: payment,
    GetUpgradePackageAmountDetails: { tax: "0.60", newCharge: 9.99 },
    UpgradeDowngradePackages: { billingText: "Due soon" },
    "get-packages-upgrade-downgrade": { PackageInformation: [plus] },
  });
}
beforeEach(() => signIn());

describe("the charge", () => {
  const open = (more: Partial<Routes["ServicePayment"]> = {}) =>
    renderLogic(useServicePaymentLogic, {
      route: { params: { packageDetails: plus, isPackageUpgradeDowngrade: true, ...more } },
    });

  async function agreeAndCharge(more?: Partial<Routes["ServicePayment"]>) {
    const screen = await open(more);
    await screen.act((logic) => logic.setSelection(true));
    await screen.act((logic) => Promise.all([logic.chargeAccountForPackages(), logic.chargeAccountForPackages()]));
    return screen;
  }

  test.each([null, 7, {}])("ends on its thanks with the billing text %j", async (billingText) => {
    gateway.answers({ UpgradeDowngradePackages: { billingText } });
    const { navigation } = await agreeAndCharge();
    expect(navigation.popTo.mock.calls).toMatchObject([["PackageDetails", { purchaseDone: true, billingText: "" }]]);
  });

  test("doesn't keep its thanks waiting for services that can't be read", async () => {
    gateway.answers({ GetSectionsToDisplay: () => new Promise(() => {}) });
    const screen = await open();
    await screen.act((logic) => logic.setSelection(true));
    await screen.act((logic) => void logic.chargeAccountForPackages());
    await act(() => jest.advanceTimersByTimeAsync(10_000));
    expect(screen.navigation.popTo).toHaveBeenCalledTimes(1);
  });

  test("of a plan taken over from a partner is found when its answer was lost", async () => {
    gateway.answers({ UpgradeDowngradePackages: broken, GetContractChangeDetails: { ContractStatus: null }, ...held });
    const { navigation } = await agreeAndCharge({ isContractChangeFlow: true });
    expect([alerts(), navigation.popTo.mock.calls.length]).toEqual([[], 1]);
  });

  test("goes out once, with the package's price and the tax as received", async () => {
    const screen = await agreeAndCharge();
    await screen.act((logic) => logic.chargeAccountForPackages());
    expect(dollars(screen.logic.costDetails.newCharge)).toBe("$10.59");
    expect(screen.logic.billingAddress).toBe("1 Main St, \nAustin,TX 78701\n");
    expect(JSON.stringify([gateway.requests("AmountDetails"), changes()])).toBe(
      JSON.stringify([
        [
          {
            street1: "1 Main St",
            street2: "",
            city: "Austin",
            country: "US",
            region: "TX",
            postalCode: "78701",
            packageCode: "PLUS",
            packagePrice: 14.9,
            subscriptionType: "Monthly",
            EnrollmentType: "WALKUP",
          },
        ],
        [
          {
            packageCode: "PLUS",
            packageId: "12",
            packagePrice: 14.9,
            subscriptionType: "Monthly",
            ironvaleId: "M1",
            changeType: "CHANGE",
            salesTax: "0.60",
            ClientApplication: "mob",
          },
        ],
      ]),
    );
    expect(screen.navigation.popTo.mock.calls).toMatchObject([
      ["PackageDetails", { purchaseDone: true, billingText: "Due soon" }],
    ]);
  });

  test.each([
    [false, "WALKUP", 59.95, "$60.55"],
    [true, "PROVISIONAL", 14.9, "$10.59"],
  ])("of a business, provisional: %s", async (IsVSK, EnrollmentType, packagePrice, agreed) => {
    await signIn("corvaneBusiness");
    jest.spyOn(AccountStore, "isNoOfEmployeesPopupToBeShown").mockRejectedValue(new Error("Storage"));
    const screen = await agreeAndCharge({ packageDetails: { ...plus, IsVSK }, isPurchaseFlow: true });
    expect(gateway.requests("AmountDetails")).toMatchObject([{ packagePrice: 14.9, EnrollmentType }]);
    expect(changes()).toMatchObject([
      { packagePrice, changeType: "PURCHASE", catalogPackageID: "c12", featureID: "f25", licenseLimit: "25" },
    ]);
    expect([dollars(screen.logic.costDetails.newCharge), screen.navigation.popTo.mock.calls.length]).toEqual([
      agreed,
      1,
    ]);
  });

  test.each([[broken], [{}], [{ tax: 0, newCharge: 3 }]])(
    "is the package's price when no tax is known: %j",
    async (answer) => {
      gateway.answers({ GetUpgradePackageAmountDetails: answer });
      const screen = await agreeAndCharge({ isPurchaseFlow: true, isContractChangeFlow: true });
      expect(screen.logic.costDetails).toEqual({ cost: 0, tax: 0, newCharge: 14.9 });
      expect(changes()).toMatchObject([{ salesTax: "0", changeType: "PARTNERCANCELPURCHASE" }]);
    },
  );

  test.each([
    [{ hasError: true, errors: ["Declined"] }, ["PackageUpgradeDowngradeFailed"]],
    [{ HasError: true }, ["PackageUpgradeDowngradeFailed"]],
    [broken, []],
  ])("that didn't go through leaves the page as it was: %j", async (answer, events) => {
    gateway.answers({ UpgradeDowngradePackages: answer });
    const { logic, navigation } = await agreeAndCharge();
    expect([alerts(), navigation.popTo.mock.calls, telemetry.events.map(({ name }) => name)]).toEqual([
      [generic],
      [],
      events,
    ]);
    expect(logic.paymentState).toMatchObject({ canCharge: true, processing: false });
  });

  test("can't be agreed to while the tax is worked out anew; if that fails the amounts stay", async () => {
    const screen = await open();
    await screen.act((logic) => logic.setSelection(true));
    let fail = () => {};
    gateway.answers({ GetUpgradePackageAmountDetails: () => new Promise((_resolve, reject) => (fail = reject)) });
    await screen.navigation.blur();
    await screen.navigation.focus();
    expect(screen.logic.paymentState.isSelected).toBe(false);
    await screen.act((logic) => logic.setSelection(true));
    await screen.act((logic) => logic.chargeAccountForPackages());
    await screen.act(() => fail());
    expect([changes(), screen.logic.paymentState.isSelected, screen.logic.costDetails.tax]).toEqual([[], false, 0.6]);
  });

  test("isn't offered as free when the price is missing", async () => {
    const { logic } = await agreeAndCharge({ packageDetails: { ...plus, PackagePrice: null as never } });
    expect([logic.paymentState.errorText, changes()]).toEqual([generic, []]);
    await agreeAndCharge({ packageDetails: { ...plus, PackagePrice: "0.00" } });
    expect(changes()).toMatchObject([{ packagePrice: 0 }]);
  });

  test.each([
    ["CC", "**1111"],
    ["EFT", "**7766"],
  ])("names what pays for it when a card and an account are on file: %s", async (selection, number) => {
    const both = { creditCard: { cardNumber: "**1111" }, eft: { accountNumber: "**7766" } };
    gateway.answers({ getPaymentMethodDetails: { ...both, paymentMethod: { selection } } });
    expect((await open()).logic.creditCardNumber).toBe(number);
  });

  test("needs a method and an address on file, except at the partner bank", async () => {
    for (const record of [{}, { ...payment, billingAddress: null }]) {
      gateway.answers({ getPaymentMethodDetails: record });
      await agreeAndCharge();
    }
    expect(changes()).toEqual([]);
    await setPartner({ partnerId: 428 });
    await (await open()).act((logic) => logic.chargeAccountForPackages());
    expect(changes()).toHaveLength(1);
  });

  test("has terms that open where the partner keeps them", async () => {
    const openLink = jest.spyOn(links, "open");
    const own = { termsOfUseLegalDocumentLabel: "Ours", termsOfUseLegalDocumentLink: "https://partner.example/terms" };
    for (const partner of [{ partnerId: 536, ...own }, own]) {
      await setPartner(partner);
      await (await open()).act((logic) => logic.showTermsCondition());
    }
    expect(openLink.mock.calls.flat()).toEqual([AppConstants.legalUrls.corvaneTerms, own.termsOfUseLegalDocumentLink]);
    await setPartner({ legalDocuments: [{ type: "TermsAndConditions", value: "<p>A<br> <ul>" }] });
    const screen = await open();
    await screen.act((logic) => logic.showTermsCondition());
    expect(screen.logic.paymentState).toMatchObject({ showTermsAndCondition: true, htmlContent: "<p>A</p><br><ul>" });
    await screen.act((logic) => logic.agreeToTerms());
    expect(screen.logic.paymentState).toMatchObject({ showTermsAndCondition: false, canCharge: true });
  });
});

describe("the details", () => {
  const open = (purchaseDone = false) =>
    renderLogic(usePackageDetailsLogic, { route: { params: { packageInfo: plus, purchaseDone } } });

  test.each([
    ["accepted", { GetUpgradePackageAmountDetails: broken }, []],
    ["refused", { UpgradeDowngradePackages: { hasError: true, errors: ["Not now"] } }, ["Not now"]],
    ["refused in capitals", { UpgradeDowngradePackages: { HasError: true } }, [generic]],
    ["lost", { UpgradeDowngradePackages: broken, ...held }, [generic]],
    ["never sent", { getPaymentMethodDetails: broken }, [generic]],
  ])("are left only after a cancellation that went through: %s", async (_name, answers, told) => {
    gateway.answers(answers);
    const screen = await open();
    await screen.act((logic) => logic.onCancelSubscriptionPress());
    expect([alerts(), screen.navigation.goBack.mock.calls.length]).toEqual([told, told.length === 0 ? 1 : 0]);
  });

  test("cancel in the server's other spelling, without asking for tax where no payment record exists", async () => {
    gateway.answers({ getPaymentMethodDetails: null, ...held });
    await (await open()).act((logic) => logic.onCancelSubscriptionPress());
    expect(gateway.requests("AmountDetails")).toEqual([]);
    expect(changes()).toMatchObject([{ SubscriptionType: "Monthly", changeType: "CANCEL", salesTax: "0" }]);
  });

  test.each([
    [{ hasFamilyService: true, familyMembers: [{}] }, { blockUpgradeDowngradeCancel: true }],
    [{ hasFamilyService: true }, { blockUpgradeDowngradeCancel: false, hasError: false }],
    [broken, { hasError: true }],
  ])("withhold the buttons from a family: %j", async (answer, expected) => {
    jest.spyOn(AccountStore, "checkIfFamilyUsersNeedToBeValidated").mockResolvedValue(true);
    gateway.answers({ "get-user-family": answer });
    expect((await open()).logic.detailState).toMatchObject(expected);
  });

  test("after a purchase ask once for the number of employees, also when the identity check fails", async () => {
    jest.spyOn(AccountStore, "isNoOfEmployeesPopupToBeShown").mockResolvedValue(true);
    gateway.answers({ UpdateNumberOfEmployees: { hasError: false } });
    const screen = await open(true);
    expect(screen.logic.detailState).toMatchObject({
      hasError: false,
      showNoOfEmployeesPopUp: true,
      showSSNPopUp: false,
    });
    expect(telemetry.errors).toContain("Package Detail Load");
    await screen.act((logic) => logic.handleNoOfEmployeesChange("250-499"));
    gateway.answers({ validateAuthentication: { "ssn-status": AppConstants.Credit.Status.required } });
    await screen.navigation.blur();
    await screen.navigation.focus();
    expect(screen.logic.detailState).toMatchObject({ showNoOfEmployeesPopUp: false, showSSNPopUp: true });
    expect(gateway.requests("UpdateNumberOfEmployees")).toEqual([{ numberOfEmployees: "250-499" }]);
  });

  test("get a number of employees that the next purchase doesn't fill in again", async () => {
    await signIn("corvaneBusiness");
    jest.spyOn(AccountStore, "isBusinessDarkWebMonitoringServicePresent").mockResolvedValue(true);
    const { _unifiedAccountInfo: account } = await AccountStore.accountInfo.get();
    const renewed = { ...account, _businessInformation: { numberOfEmployees: "250-499" } };
    gateway.answers({ UpdateNumberOfEmployees: {}, getAccountInformation: { _unifiedAccountInfo: renewed } });
    const screen = await open(true);
    expect(screen.logic.detailState.showNoOfEmployeesPopUp).toBe(true);
    await screen.act((logic) => logic.handleNoOfEmployeesChange("250-499"));
    expect(await AccountStore.isNoOfEmployeesPopupToBeShown()).toBe(false);
  });
});
