import { AccountApi } from "@/api/AccountApi";
import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { biometrics } from "@/platform/biometrics";
import { VAZIdariz } from "@/platform/modules/VAZIdariz";
import { os } from "@/platform/os";
import { telemetry } from "@/platform/telemetry";
import { AccountStore } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import type { PartnerDetails } from "@/stores/accountRecords";
import { GlobalStore } from "@/stores/GlobalStore";
import { HtgScanStore } from "@/stores/HtgScanStore";
import { TransactionStore } from "@/stores/TransactionStore";
import { VaultStore } from "@/stores/VaultStore";
import type { PageProps } from "@/tables/routes";
import { localBackEnd } from "@/test/localBackEnd";
import { renderLogic } from "@/test/renderLogic";
import { typedField } from "@/test/typedField";
import { AccountUtils } from "@/utils/AccountUtils";
import { loadAccount } from "./accountRecord";
import { useAppSettingsLogic } from "./appSettings/useAppSettingsLogic";
import type { ContactSectionName } from "./contactInfo/contactSections";
import { useContactInfoLogic } from "./contactInfo/useContactInfoLogic";
import { useManageInfoLogic } from "./contactInfo/useManageInfoLogic";
import { useAccountLanguageLogic } from "./language/useAccountLanguageLogic";
import { legalRows } from "./legal/legalRows";
import { useNotificationPrefLogic } from "./notifications/useNotificationPrefLogic";

const alerts = () => device.alert.open.map(({ message }) => message);
const saved = () => localBackEnd.requests("saveContactInformation");
const generalError = "Something went wrong. Please try again!";
const failures = [{ status: 400 }, { body: {} }];

async function signIn(name: string) {
  await localBackEnd.signIn(name);
  await AccountApi.getPartnerDetails();
  return loadAccount();
}

beforeEach(() => {
  device.reset();
  device.clock.pause = async () => {};
  AccountStore.reloadContactInfoPage = false;
  VaultStore.isVaultUpdated = false;
});
afterEach(() => jest.restoreAllMocks());

describe("the contact information", () => {
  const openForm = (section: ContactSectionName) =>
    renderLogic<ReturnType<typeof useManageInfoLogic>, PageProps<"ManageContact">>(useManageInfoLogic, {
      route: { params: { section } },
    });

  async function save(section: ContactSectionName, values: string[], meanwhile?: () => void) {
    const screen = await openForm(section);
    meanwhile?.();
    for (const [row, value] of values.entries()) screen.logic.form.fieldRef(row)(typedField(value));
    await screen.act((logic) => logic.form.submit());
    return screen;
  }

  test("has an error view for every answer that isn't the account", async () => {
    await signIn("nora");
    const withError = { body: { ...(await AccountStore.accountInfo.get()), hasError: true } };
    const screen = await renderLogic(useContactInfoLogic);
    for (const answer of [...failures, withError, undefined]) {
      localBackEnd.answer("getAccountInformation", answer);
      await screen.act((logic) => logic.initialLoad());
      expect(screen.logic.contactInfoState.hasError).toBe(answer !== undefined);
    }
  });

  test("keeps what was saved elsewhere since the form opened, and asks nobody without monitoring to the vault", async () => {
    await signIn("nora");
    const screen = await save("name", [" Norah ", "Lind"], () =>
      localBackEnd.change("nora", { optOuts: { push: true }, person: { address: { city: "Utica" } } }),
    );
    await screen.act((logic) => logic.form.submit()); // a second tap, while the page slides away
    expect(saved()).toMatchObject([{ firstName: "Norah", city: "Utica", IsPushNotificationOptOut: true }]);
    expect([AccountStore.reloadContactInfoPage, VaultStore.isVaultUpdated]).toEqual([true, true]);
    expect(VaultStore.showMonitoringRedirectionPopUp).toBe(false);
    expect(screen.navigation.goBack).toHaveBeenCalledTimes(1);
  });

  test.each(["getAccountInformation", "saveContactInformation"])("stays as it was when %s fails", async (route) => {
    await signIn("nora");
    for (const answer of failures) {
      const screen = await save("name", ["Norah", "Lind"], () => localBackEnd.answer(route, { ...answer, times: 1 }));
      expect(screen.navigation.goBack).not.toHaveBeenCalled();
    }
    expect(alerts()).toEqual([generalError, generalError]);
    expect((await AccountStore.accountInfo.get())._unifiedAccountInfo._personalAccountInformation.firstName).toBe(
      "Nora",
    );
  });

  test("takes along to a new e-mail address what this device keeps for the old one", async () => {
    await signIn("nora");
    const mfaTimeStamp = Date.now();
    await AuthenticationStore.trustedDeviceArray.set([{ email: "Nora@household.example", mfaTimeStamp }]);
    await GlobalStore.email.set("nora@household.example");
    await AuthenticationStore.addUserInBiometrics();
    await AuthenticationStore.updateRefreshTokenForBiometricsUser("nora@household.example", "kept");
    const elements = { "os.rooted": false };
    await HtgScanStore.htgScanNotificationArray.set([{ email: "nora@household.example", elements }]);
    await save("email", ["lind@household.example "]);
    expect(await HtgScanStore.htgScanNotificationArray.get()).toEqual([{ email: "lind@household.example", elements }]);
    expect(await AuthenticationStore.biometricsDetailsArray.get()).toMatchObject([
      { email: "lind@household.example", refreshToken: "kept" },
    ]);
    expect(await AuthenticationStore.isUserEnrolledInBiometrics()).toBe(true);
    expect(await AuthenticationStore.trustedDeviceArray.get()).toEqual([
      { email: "lind@household.example", mfaTimeStamp },
    ]);
    expect(await GlobalStore.email.get()).toBe("lind@household.example"); // which the login page offers
  });

  test("gives only a changed number a calling code, and not that of the user before", async () => {
    AccountStore.countryCallingCode = "+33";
    const { phone } = await signIn("nora");
    await save("phone", [phone]);
    await save("phone", ["(585)5550177"]);
    expect(saved()).toMatchObject([{ phone }, { phone: "+15855550177" }]);
  });

  test.each(["GetCountries", "GetStatesByCountry"])("tries %s again and keeps what was typed", async (route) => {
    await signIn("maelle");
    localBackEnd.answer(route, { body: {} });
    const screen = await openForm("address");
    expect(screen.logic.manageInfoState.hasError).toBe(true);
    localBackEnd.answer(route);
    await screen.act((logic) => logic.initialLoad());
    await screen.act((logic) => logic.handleValueChange("city", "Albany"));
    localBackEnd.answer("GetStatesByCountry", { body: {}, times: 1 });
    await screen.act((logic) => logic.handleValueChange("country", "United States"));
    expect(screen.logic.manageInfoState.hasError).toBe(true);
    await screen.act((logic) => logic.initialLoad());
    expect(screen.logic.values).toMatchObject({ country: "United States", city: "Albany", state: "" });
    expect(screen.logic.manageInfoState.places.states).toContain("NY");
  });
});

describe("the notification preferences", () => {
  test("are sent as opt-outs, with a new number only while text messages are ticked", async () => {
    const { personalSMS } = await signIn("nora");
    const screen = await renderLogic(useNotificationPrefLogic);
    await screen.act((logic) => logic.handleTick("textSMSNotification", false));
    await screen.act((logic) => logic.handleTick("idCrimeAndBreachNews", false));
    await screen.act((logic) => logic.form.submit());
    await screen.act((logic) => logic.handleTick("textSMSNotification", true));
    screen.logic.form.fieldRef(0)(typedField("5855550177"));
    await screen.act((logic) => logic.form.submit());
    expect(saved()).toMatchObject([
      { IsSmsNotificationOptOut: true, IsEmailIdentityNotificationOptOut: true, personalSMS },
      { IsSmsNotificationOptOut: false, IsEmailNotificationOptOut: false, personalSMS: "+15855550177" },
    ]);
    expect(screen.logic.mobileNumber).toBe("5855550177");
  });

  test("that weren't saved stay after a failure, but not after leaving", async () => {
    await signIn("nora");
    const screen = await renderLogic(useNotificationPrefLogic);
    await screen.act((logic) => logic.handleTick("textSMSNotification", false));
    localBackEnd.answer("saveContactInformation", { body: {} });
    await screen.act((logic) => logic.form.submit());
    expect([alerts(), screen.logic.isTicked("textSMSNotification")]).toEqual([[generalError], false]);
    await screen.navigation.blur();
    await screen.navigation.focus();
    expect(screen.logic.isTicked("textSMSNotification")).toBe(true);
  });
});

describe("the account's language", () => {
  async function chooseFrench() {
    localBackEnd.change("maelle", { language: 1 });
    await signIn("maelle");
    await AccountStore.isAccountLanguageChanged.set(false);
    AccountStore.isTranslateAvailable = true;
    TransactionStore.updateTransactionTabForLanguage = false;
    const screen = await renderLogic(useAccountLanguageLogic);
    await screen.act((logic) => logic.handleLanguageSelect("2"));
    return screen;
  }
  const outcome = async () => [
    MessageConstants.Common.name,
    await AccountUtils.getLanguageIdForMobile(),
    AccountStore.isFrenchLanguageSelected,
    await AccountStore.isAccountLanguageChanged.get(),
    TransactionStore.updateTransactionTabForLanguage,
  ];

  test.each(failures)("stays when the server answers %j", async (answer) => {
    const screen = await chooseFrench();
    localBackEnd.answer("userServices/language", answer);
    await screen.act((logic) => logic.saveLanguageChange());
    expect(await outcome()).toEqual(["Name", "1", false, false, false]);
    expect([alerts(), screen.navigation.navigate.mock.calls]).toEqual([[generalError], []]);
  });

  test("changes once the server has it, even if the account can't be read again", async () => {
    const screen = await chooseFrench();
    localBackEnd.answer("getAccountInformation", { body: {} });
    await screen.act((logic) => logic.saveLanguageChange());
    expect(await outcome()).toEqual(["Nom", "2", true, true, true]);
    expect([alerts(), telemetry.errors]).toEqual([[], ["Save Account Language Change."]]);
    expect(screen.navigation.navigate).toHaveBeenCalledWith("Home", { screen: "HomeLanding", pop: true });
    await screen.act(() => AccountUtils.setRegionBasedOnLanguage("English"));
  });
});

describe("the app's settings", () => {
  test("turn biometrics on only after the sensor has known the user", async () => {
    await signIn("nora");
    const screen = await renderLogic(useAppSettingsLogic);
    const turn = async (isOn: boolean) => {
      await screen.act((logic) => logic.handleBiometricsSwitch(isOn));
      return [screen.logic.appSettingsState.isBiometricsOn, await AuthenticationStore.isUserEnrolledInBiometrics()];
    };
    jest.spyOn(biometrics, "authenticate").mockRejectedValueOnce(new Error("UserCancel"));
    expect(await turn(true)).toEqual([false, false]);
    expect([alerts(), telemetry.errors]).toEqual([[], ["AppSettings Biometric Error"]]);
    const loaders: boolean[] = [];
    jest.spyOn(biometrics, "authenticate").mockImplementationOnce(async () => {
      await Promise.resolve().then(() => device.clock.pause(0)); // the switch has been drawn
      loaders.push(screen.logic.appSettingsState.processing); // over the phone's own prompt
    });
    expect(await turn(true)).toEqual([true, true]);
    expect(loaders).toEqual([false]);
    expect(await turn(false)).toEqual([false, false]);
  });

  test("offer the Wi-Fi watch on Android, and leave it off when it can't start", async () => {
    const cancel = jest.spyOn(VAZIdariz, "cancelService");
    jest.spyOn(VAZIdariz, "startService").mockRejectedValueOnce(new Error("no module"));
    const screen = await renderLogic(useAppSettingsLogic);
    expect(screen.logic.appSettingsState.isWifiScanOffered).toBe(os === "android");
    const turn = async (isOn: boolean) => {
      await screen.act((logic) => logic.handleWifiScanSwitch(isOn));
      return [screen.logic.appSettingsState.isWifiScanOn, await AccountStore.wifiScanEnable.get()];
    };
    expect([await turn(false), cancel.mock.calls.length]).toEqual([[false, false], 1]);
    expect([await turn(true), alerts()]).toEqual([[false, false], [generalError]]);
    expect(await turn(true)).toEqual([true, true]);
  });
});

test("terms and privacy notice are the first that the partner has: address, text, the service's", () => {
  const { corvaneTerms, privacyPolicy } = AppConstants.legalUrls;
  const legalDocuments = [
    { type: "PrivacyPolicy", value: "<p>privacy</p>" },
    { type: "TermsAndConditions", value: "<p>terms</p>" },
  ];
  const links = { legalDocuments, termsOfUseLegalDocumentLink: "/terms", privacyPolicyLegalDocumentLink: "/privacy" };
  const labelled = { ...links, termsOfUseLegalDocumentLabel: "Ours", privacyPolicyLegalDocumentLabel: "Yours" };
  const firstRows = (partner?: Partial<PartnerDetails>) =>
    legalRows(partner as PartnerDetails)
      .slice(0, 2)
      .flatMap((row) => [row.title, "url" in row ? row.url : row.html, row.event]);

  expect([labelled, { ...labelled, partnerId: 536 }, links, undefined].map(firstRows)).toEqual([
    ["Ours", "/terms", "LegalTermsOfUse", "Yours", "/privacy", "LegalPrivacyNotice"],
    ["Terms of Use", corvaneTerms, "LegalTermsOfUse", "Yours", "/privacy", "LegalPrivacyNotice"],
    [
      "Terms & Conditions",
      "<p>terms</p>",
      "LegalTermsCondition",
      "Privacy Notice",
      "<p>privacy</p>",
      "LegalPrivacyPolicy",
    ],
    ["Terms & Conditions", corvaneTerms, "LegalTermsOfUse", "Privacy Notice", privacyPolicy, "LegalPrivacyNotice"],
  ]);
});
