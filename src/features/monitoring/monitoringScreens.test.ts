/*
 * Runs the logic hooks of the monitoring tab, the detail page and the card and account pages
 * without drawing them, against a gateway with scripted answers. A test sets the stores and
 * answers first, then renders a hook, calls its handlers inside `act`, and checks the state, the
 * navigation and the request bodies that came out. The stores are shared by the whole module, so
 * `beforeEach` puts them back to a known account before a test changes them. `openTab` and
 * `openDetail` do the set-up for their groups; `sent` and `alerts` read back what reached the
 * server and the user.
 */
import { I18nService } from "@/i18n/I18nService";
import { rebuildLocalisedTables } from "@/i18n/localisedTable";
import { telemetry } from "@/platform/telemetry";
import { AccountStore } from "@/stores/AccountStore";
import { AlertStore } from "@/stores/AlertStore";
import { defaultServiceSections, type MonitoringSection } from "@/stores/accountRecords";
import { VaultStore } from "@/stores/VaultStore";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { setSections, signInAfresh } from "@/test/signedInAccount";
import { typedField } from "@/test/typedField";
import { useAddCreditAndBankAccountLogic } from "./accounts/useAddCreditAndBankAccountLogic";
import { useViewCreditBankAccountLogic } from "./accounts/useViewCreditBankAccountLogic";
import { type DetailRow, removableValues } from "./detail/detailRows";
import { type MonitoringDetailLogic, useMonitoringDetailLogic } from "./detail/useMonitoringDetailLogic";
import type { MonitoringAsset, PersonalInformation, ValueKey } from "./MonitoringAsset";
import { MonitoringType } from "./MonitoringType";
import {
  getListForAdditionalInfo,
  getListForAddress,
  getListForBankAccount,
  getListForPersonalInformation,
} from "./monitoringListBuilders";
import { useBusinessMonitoringVaultLogic } from "./tab/useBusinessMonitoringVaultLogic";
import { useMonitoringVaultLogic } from "./tab/useMonitoringVaultLogic";

/**
 * The English text expected where the server gives no message of its own, such as a rejected
 * request or an empty `errors` list.
 */
const generalError = "Something went wrong. Please try again!";
const alerts = () => device.alert.open.map(({ message }) => message);
/**
 * A function rather than a promise, so that the rejection arises when the request is made. A
 * promise rejected while the test tables are built would have no handler yet.
 */
const broken = () => Promise.reject(new TypeError("Network request failed"));
/**
 * Saves and deletes go through this one endpoint, so both show up here, in order. An empty list
 * proves that a save was stopped before sending. The cast is for the compiler; nothing checks the
 * shape at run time.
 */
const sent = () => gateway.requests("manageMonitoredAssets") as { asset: Record<string, Record<string, unknown>> }[];

/**
 * Takes just the names from the defaults and ignores their values, so a switch added there later
 * is on in these tests too.
 */
const allOn = Object.fromEntries(Object.keys(defaultServiceSections.vault.monitoring).map((name) => [name, true]));
/**
 * Later keys win in the spread: `allow({ showIBankAccount: false })` turns that one off and leaves
 * the others on. The result has to be awaited before a hook is rendered.
 */
const allow = (switches?: Partial<MonitoringSection>) =>
  setSections({ vault: { monitoring: { ...allOn, ...switches } } });

const held = (key: ValueKey, value: string) => ({
  [key]: value,
  "monitor-id": `m ${value}`,
  "record-id": `r ${value}`,
  "is-monitored": true,
});
/**
 * `accounts(3)` gives the numbers 10000, 10001 and 10002.
 */
const accounts = (count: number) => Array.from({ length: count }, (_, index) => held("bank-account", `1000${index}`));
/**
 * Both lists start at 10000, so a domestic account and an IBAN account at the same index have
 * equal numbers and ids. Just the group they lie in tells them apart.
 */
const holding = (domestic: number, ibans: number): MonitoringAsset => ({
  bankAccountInformation: { "additional-backaccounts": accounts(domestic) },
  ibanAccountInformation: { "additional-ibanaccounts": accounts(ibans) },
});

/**
 * The tables are rebuilt last, once the language and region are set, so that they take their texts
 * from the new language. Call it before opening a page, as row titles are looked up in that
 * language.
 */
function speak(language: "English" | "French") {
  AccountStore.isFrenchLanguageSelected = language === "French";
  I18nService.setRegionBasedOnLanguage(language);
  rebuildLocalisedTables();
}

// Signing in comes first, so that the settings below apply to the fresh account.
beforeEach(async () => {
  await signInAfresh();
  // Waits end at once, so no test has to sit through a real delay.
  device.clock.pause = async () => {};
  speak("English");
  await allow();
  Object.assign(AccountStore, { memberId: "M1", country: "US" });
  // Both flags start out false, so that finding them true after a save shows that the save raised
  // them.
  VaultStore.isVaultUpdated = false;
  AlertStore.isVaultAddressUpdated = false;
  // Saving succeeds unless a test says otherwise. Tests replace single answers and rely on the
  // rest.
  gateway.answers({ manageMonitoredAssets: { hasError: false }, "monitor/monitor": {} });
});

describe("the tab", () => {
  // The answer has to be in place before the hook is rendered, because the first load starts from
  // there.
  const openTab = (asset: MonitoringAsset, useLogic = useMonitoringVaultLogic) => {
    gateway.answers({ getMonitoringAssetList: { asset } });
    return renderLogic(useLogic);
  };

  // Two kinds of failure with one outcome: a request that rejects, and a reply that arrives but
  // holds no `asset`.
  test.each([broken, {}])("shows its sections once a load succeeds after %p", async (failure) => {
    gateway.answers({ getMonitoringAssetList: failure, "monitor/monitor": broken });
    const screen = await renderLogic(useMonitoringVaultLogic);
    expect(screen.logic.monitoringState).toMatchObject({ hasError: true, errorText: generalError });
    expect(telemetry.errors).toContain("Load Monitoring Asset List.");

    // A number where a list belongs makes the card group unreadable. That costs the tab its card
    // section, while the bank accounts and networks still appear.
    gateway.answers({ getMonitoringAssetList: { asset: { creditCardInformation: { "additional-creditcards": 7 } } } });
    // Leaving the tab and coming back is what starts the second load.
    await screen.navigation.blur();
    await screen.navigation.focus();
    expect(screen.logic.monitoringState.hasError).toBe(false);
    // The cards can't be read, and the networks weren't told.
    expect(screen.logic.sections.map(({ title }) => title)).toEqual(["Bank Accounts (0 of 10 )", "Social Media"]);
    // The request for the networks still rejects here, yet the section keeps its four lines.
    expect(screen.logic.sections[1]?.blocks[0]?.lines).toHaveLength(4);
  });

  // For a BWD user the section switch `isOn` decides about IBAN accounts, for others the account's
  // `flag`. The two are set to opposite values in each row, so reading the wrong one fails. With
  // IBANs the section counts 10 + 3 of 10 + 10, which leaves room to add; without them 10 of 10 is
  // full.
  test.each([
    { isBwd: false, flag: true, isOn: false, titles: ["(13 of 20 )", "(10 of 10 )", "(3 of 10 )"], canAdd: true },
    { isBwd: false, flag: false, isOn: true, titles: ["(10 of 10 )"], canAdd: false },
    { isBwd: true, flag: false, isOn: true, titles: ["(13 of 20 )", "(10 of 10 )", "(3 of 10 )"], canAdd: true },
    { isBwd: true, flag: true, isOn: false, titles: ["(10 of 10 )"], canAdd: false },
  ])("counts IBAN accounts where they are allowed: %j", async ({ isBwd, flag, isOn, titles, canAdd }) => {
    await AccountStore.isBWDUser.set(isBwd);
    AccountStore.isSupportInternational = flag;
    await allow({ showIBankAccount: isOn });
    const { logic } = await openTab(holding(10, 3));
    const bank = logic.sections.find(({ type }) => type === MonitoringType.BankAccount);
    // Cuts the section title and the block titles down to the part from the first bracket on. A
    // title without a count adds nothing, which is why the rows without IBANs expect a single
    // entry.
    expect([bank, ...(bank?.blocks ?? [])].flatMap((part) => part?.title?.match(/\(.*/) ?? [])).toEqual(titles);
    expect(bank?.canAdd).toBe(canAdd);
  });

  // The reply does hold three IBAN accounts, so the zero handed to the next page comes from the
  // hook and not from missing data.
  test("of a business without international data hands on no IBAN accounts", async () => {
    const screen = await openTab(holding(2, 3), useBusinessMonitoringVaultLogic as never);
    await screen.act((logic) => logic.onAddPress(MonitoringType.BankAccount));
    const counts = expect.objectContaining({ bankAccountCount: 2, iBankAccountCount: 0 });
    expect(screen.navigation.navigate).toHaveBeenCalledWith("AddCreditCardBankAccount", counts);
  });

  test("opens the additional information for the get-started step once, when the record is there", async () => {
    Object.assign(AccountStore, { isFromGetStarted: true, vaultIndexScreenForGetStarted: 0 });
    const { navigation } = await openTab({ additionalInformation: {} });
    // The second load finds the same record and must not open the page again. The expected list
    // has one call, and `toMatchObject` compares the length of arrays too.
    await navigation.blur();
    await navigation.focus();
    expect(navigation.navigate.mock.calls).toMatchObject([["MonitoringDetail", { arrayToDisplay: { length: 4 } }]]);
  });

  // A "200" in the body is not taken as success here: it ends in the same alert as an empty reply
  // or a rejected request, and loading is finished in all three cases.
  test.each([{ "status-code": "200" }, {}, broken])("keeps a network whose delete is answered %p", async (answer) => {
    const monitor = { "resource-name": "SocialMediaMonitoring", category: "Social", detail: "facebook", id: 71 };
    gateway.answers({ deleteMonitor: answer, "monitor/monitor": { data: [monitor] } });
    const screen = await openTab({});
    // Deleting takes two steps: the first call picks the network, the second confirms. Together
    // they may send one request.
    await screen.act((logic) => logic.handleDeleteSocialMedia(71, "Facebook"));
    await screen.act((logic) => logic.handleSocialMediaDeleteTap());
    expect(gateway.requests("deleteMonitor")).toEqual([{ "monitor-id": 71 }]);
    expect([alerts(), screen.logic.monitoringState.finishedLoading]).toEqual([[generalError], true]);
  });
});

describe("the detail page", () => {
  // `a` is the main address, `b` and `c` are the extras in that order. Tests that remove by index
  // depend on it.
  const [a, b, c] = [held("email", "a@x.test"), held("email", "b@x.test"), held("email", "c@x.test")];
  const [phone, otherPhone] = [held("phone", "+15855550100"), held("phone", "+15855550101")];
  const nora: MonitoringAsset = {
    personalInformation: {
      "first-name": "Nora",
      "last-name": "Household",
      "date-of-birth": "05/17/1980",
      "primary-email-address": a,
      "additional-emails-address": [b, c],
      "primary-phone": phone,
      "additional-phone": [otherPhone],
      ssn: "123456789",
      "monitoring-sin": { sin: "046454286" },
    },
    addressInformation: { "address-street": "1 Mill Lane", "address-street3": "Rear", "address-state": "NY" },
  };

  // Opens the page as the tab would, with rows made from the same asset that the gateway returns.
  // A test that wants the server to differ must change the answer after this call.
  async function openDetail(monitoringType: MonitoringType, asset = nora) {
    // The builders get `allOn`, not what `allow` has set. A limit that follows a switch, as for
    // extra phone numbers, therefore comes from the hook itself.
    const arrayToDisplay =
      monitoringType === MonitoringType.PersonalInfo
        ? getListForPersonalInformation(asset.personalInformation, allOn)
        : monitoringType === MonitoringType.Address
          ? getListForAddress(asset.addressInformation, allOn)
          : getListForAdditionalInfo(asset.additionalInformation, allOn);
    const params = { monitoringObject: { asset }, monitoringType, arrayToDisplay };
    gateway.answers({ getMonitoringAssetList: { asset } });
    const screen = await renderLogic(useMonitoringDetailLogic, { route: { params } });
    // Looks the row up anew on each call, since a row kept from before an action may be out of
    // date. The cast hides a title that isn't found, for instance one in the wrong language.
    const row = (title: string) => screen.logic.rows.find(({ row }) => row.title === title) as DetailRow;
    const save = (logic: MonitoringDetailLogic) => {
      for (const detail of logic.rows) {
        const props = { required: logic.checkIfFieldIsRequired(detail) };
        // An empty field counts as filled in.
        const text = logic.getValueToShow(detail) || "-";
        logic.fieldRef(detail.id)({ ...typedField(text), textFieldProps: () => props });
        for (const id of detail.newFields) logic.fieldRef(id)(typedField(logic.getNewText(id)));
      }
      // Returned so that `act` waits until the request has been answered.
      return logic.handleSaveButton();
    };
    return {
      screen,
      row,
      save: () => screen.act(save),
      type: (title: string, text: string) => screen.act((logic) => logic.setValueForCurrentObject(row(title), text)),
      // Needs two steps: the id of the new field exists only after the first has updated the rows.
      // The newest id is the last one.
      async add(title: string, text: string) {
        await screen.act((logic) => logic.addNewField(row(title)));
        await screen.act((logic) => logic.setNewText(row(title).newFields.at(-1) ?? "", text));
      },
      /** Without `extra`, the main value. */
      async remove(title: string, extra = -1) {
        // Index -1 reads `undefined` from an array, and without an extra the handler takes the
        // main value. The second call confirms; the change stays on the page until it is saved.
        await screen.act((logic) => logic.handleDeleteButton(row(title), row(title).extras[extra]));
        await screen.act((logic) => logic.deleteMonitoringData());
      },
    };
  }

  test("tells when the states of an address can't be loaded", async () => {
    gateway.answers({ GetStatesByCountry: {} });
    await openDetail(MonitoringType.Address);
    expect([alerts(), telemetry.errors]).toEqual([[generalError], ["Load Monitoring State List."]]);
  });

  // With international support and the country DE the page has a free "Region" in place of a state
  // from a list, so no states are requested.
  test("saves a region whole, and with it all that wasn't touched; typing redraws no form", async () => {
    Object.assign(AccountStore, { isSupportInternational: true, country: "DE" });
    const { screen, type, save } = await openDetail(MonitoringType.Address);
    const drawn = screen.logic;
    await type("Region", "Bayern");
    // `toBe` compares identity: the same logic object means that typing caused no new render.
    expect(screen.logic).toBe(drawn);
    await save();
    const update = (item: object) => ({ ...item, action: "UPDATE" });
    // The typed region replaces "NY" in `address-state`, and the country comes from the account.
    // The personal group goes along although this page doesn't show it, with its stored e-mail
    // addresses and phones marked UPDATE.
    expect(sent()).toEqual([
      {
        "ironvale-id": "M1",
        asset: {
          personalInformation: {
            "first-name": "Nora",
            "last-name": "Household",
            "date-of-birth": "05/17/1980",
            "primary-email-address": update(a),
            "additional-emails-address": [update(b), update(c)],
            "primary-phone": update(phone),
            "additional-phone": [update(otherPhone)],
            ssn: null,
            "monitoring-sin": { sin: "046454286", action: "ADD" },
            "monitoring-nid": {},
            "business-name": "",
            "business-ein-number": "",
            "business-state-registry-number": "",
            "company-domain": "",
          },
          addressInformation: update({
            "address-street": "1 Mill Lane",
            "address-street2": "",
            "address-street3": "Rear",
            "address-city": "",
            "address-state": "Bayern",
            "address-code": "",
            "address-country": "DE",
          }),
        },
      },
    ]);
    expect(gateway.requests("GetStatesByCountry")).toEqual([]);
    expect([VaultStore.isVaultUpdated, AlertStore.isVaultAddressUpdated]).toEqual([true, true]);
    // The first save left no open change, so the second sends nothing and doesn't go back again.
    await save();
    expect([sent().length, screen.navigation.goBack.mock.calls.length]).toEqual([1, 1]);
  });

  // Removing the main address `a` moves `b` up into its place and leaves `c` as an extra. `a`
  // itself is listed as DELETE for a BWD user and simply left out for others. The removed phone
  // number is left out in both cases.
  test.each([false, true])("names a removed e-mail address only for Brightward: %s", async (isBwd) => {
    await AccountStore.isBWDUser.set(isBwd);
    const { add, remove, save } = await openDetail(MonitoringType.PersonalInfo);
    await remove("Email");
    await add("Email", "d@x.test");
    await remove("Phone Number", 0);
    await save();
    expect(sent()[0]?.asset.personalInformation).toMatchObject({
      "primary-email-address": { ...b, action: "UPDATE" },
      "additional-emails-address": [
        { ...c, action: "UPDATE" },
        { email: "d@x.test", action: "ADD" },
        ...(isBwd ? [{ ...a, action: "DELETE" }] : []),
      ],
      "additional-phone": [],
    });
  });

  // Saving works on the record as it is at that moment, not as it was when the page opened.
  // Elsewhere `b` was removed, `e` added and the name and address changed; the result keeps all of
  // that and puts in just the new `d`.
  test("keeps what another device has added, changed and removed since the page was opened", async () => {
    const { add, save } = await openDetail(MonitoringType.PersonalInfo);
    await add("Email", "d@x.test");
    const elsewhere = held("email", "e@x.test");
    const asset = {
      personalInformation: {
        ...nora.personalInformation,
        "last-name": "Miller",
        "additional-emails-address": [c, elsewhere],
      },
      addressInformation: { "address-street": "2 Oak Road", "address-state": "NY" },
    };
    // Has to follow `openDetail`, which sets this answer itself.
    gateway.answers({ getMonitoringAssetList: { asset } });
    await save();
    const added = { email: "d@x.test", action: "ADD" };
    expect(sent()).toMatchObject([
      {
        asset: {
          personalInformation: {
            "last-name": "Miller",
            "additional-emails-address": [{ ...c, action: "UPDATE" }, added, { ...elsewhere, action: "UPDATE" }],
          },
          addressInformation: { "address-street": "2 Oak Road", "address-street3": "", "address-state": "NY" },
        },
      },
    ]);
  });

  // The server's own text is told in English. In French the general message takes its place, even
  // though the server gave a reason.
  test.each([
    { answer: { hasError: true, errors: ["Try later."] }, language: "English", told: "Try later." },
    { answer: { hasError: true, errors: [] }, language: "English", told: generalError },
    { answer: broken, language: "English", told: generalError },
    {
      answer: { hasError: true, errors: ["Unknown address."] },
      language: "French",
      told: "Une erreur s’est produite. Veuillez réessayer!",
    },
  ] as const)("sends the same request again after telling '$told'", async ({ answer, language, told }) => {
    speak(language);
    gateway.answers({ manageMonitoredAssets: answer });
    const { screen, add, save } = await openDetail(MonitoringType.PersonalInfo);
    await add(language === "French" ? "Courriel" : "Email", "d@x.test");
    await save();
    // This page tells a refused save in its own dialog through `refusalText`, so no alert may be
    // open.
    expect([screen.logic.refusalText, alerts()]).toEqual([told, []]);
    await screen.act((logic) => logic.hideErrorDialog());
    await save();
    // Two requests with equal bodies: the failed save has neither dropped the typed address nor
    // added it twice.
    expect(sent()).toEqual([sent()[0], sent()[0]]);
    expect(screen.navigation.goBack).not.toHaveBeenCalled();
  });

  test("refuses a duplicate until the stored one is deleted, which leaves the new field", async () => {
    const { screen, row, add, remove, save } = await openDetail(MonitoringType.PersonalInfo);
    await add("Email", "b@x.test");
    await save();
    // The duplicate is found on the page, before anything is sent.
    expect([screen.logic.refusalText, sent()]).toEqual(["Email ID entered already Exists", []]);
    // Extra 0 is the stored `b`. The new field with the same text has to survive its removal.
    await remove("Email", 0);
    expect(row("Email")).toMatchObject({ extras: [{ text: "c@x.test" }], newFields: { length: 1 } });
    await remove("Email");
    expect(removableValues(row("Email"))).toMatchObject({ extra: false, newField: false });
    // Now the text equals that of the other new field, so unsaved values are compared with each
    // other as well.
    await add("Email", "b@x.test");
    await save();
    expect(sent()).toEqual([]);
  });

  const withPersonal = (changes: PersonalInformation) => ({
    personalInformation: { ...nora.personalInformation, ...changes },
  });

  // With the calling code +1, "(585) 555-0199" becomes "+15855550199", and "5855550101" becomes
  // the number already held as an extra, which is refused. "15112345678" is the stored number
  // without its +49: left as shown, it must keep its foreign code and not gain a +1.
  test.each([
    { typed: "call me", saved: undefined },
    { typed: "585555", saved: undefined },
    { typed: "5855550101", saved: undefined }, // the extra one
    { typed: "(585) 555-0199", saved: "+15855550199" },
    { typed: "15112345678", saved: "+4915112345678" }, // as it was shown
  ])("saves the main phone number '$typed' as $saved", async ({ typed, saved }) => {
    Object.assign(AccountStore, { countryCode: "US", countryCallingCode: "+1" });
    const asset = withPersonal({ "primary-phone": held("phone", "+4915112345678") });
    const { type, save } = await openDetail(MonitoringType.PersonalInfo, asset);
    await type("Phone Number", typed);
    await save();
    // An empty expected list matches only if nothing was sent.
    expect(sent()).toMatchObject(
      saved ? [{ asset: { personalInformation: { "primary-phone": { phone: saved } } } }] : [],
    );
  });

  // Once the real extra is removed, just the item with the empty text is left. It doesn't count as
  // a number that could replace the main one, so the main one can't be removed, but it is still
  // sent back.
  test("saves a record without a name, and takes an empty phone item for no number", async () => {
    const empty = { phone: "" };
    const asset = withPersonal({ "first-name": "", "last-name": "", "additional-phone": [otherPhone, empty] });
    const { row, remove, save } = await openDetail(MonitoringType.PersonalInfo, asset);
    await remove("Phone Number", 0);
    expect(removableValues(row("Phone Number")).main).toBe(false);
    await save();
    expect(sent()[0]?.asset.personalInformation?.["additional-phone"]).toMatchObject([empty]);
  });

  // With the switch off the row has room for no extras, yet saving must not lose the stored one
  // that the user can't see.
  test("keeps the extra phone numbers that it may not show", async () => {
    await allow({ showAdditionalPhoneNumber: false });
    const { row, save } = await openDetail(MonitoringType.PersonalInfo);
    expect([row("Phone Number").limit, removableValues(row("Phone Number")).main]).toEqual([0, false]);
    await save();
    expect(sent()[0]?.asset.personalInformation?.["additional-phone"]).toMatchObject([otherPhone]);
  });

  // The licence in `driverLicences` wins over "OLD1": clearing the field sends DELETE with the ids
  // of that item. `q` is missing from the expected list because nothing happened to it.
  test("sends the changes of the additional information, and only those", async () => {
    const licence = held("driver-licence", "L0000144");
    // Without ids, and the first stands in for the main passport.
    const [p, q, r] = ["P0001", "Q0002", "R0003"].map((passport) => ({ passport, "is-monitored": true }));
    const { screen, type, add, remove, save } = await openDetail(MonitoringType.AdditionInfo, {
      ...nora,
      additionalInformation: {
        "drivers-licence": { "driver-licence": "OLD1" },
        driverLicences: [licence],
        "additional-passports": [{ passport: "OLD2" }, p, q, r] as never,
      },
    });
    await type("Driver's License", "");
    await remove("Passport");
    expect(screen.logic.monitoringDetailState.toDelete?.name).toBe("*0001");
    // Removing the main passport `p` leaves the extras `q` and `r` where they were, so index 1 is
    // `r`.
    await remove("Passport", 1);
    await add("Passport", "S0004");
    await type("Medical Insurance", "M0005");
    await save();
    expect(sent()[0]?.asset.additionalInformation).toEqual({
      "drivers-licence": { ...licence, action: "DELETE" },
      "mother-maiden-name": { "monitor-id": "", "record-id": "", "is-monitored": true, action: "ADD" },
      "additional-passports": [
        { ...p, action: "DELETE" },
        { ...r, action: "DELETE" },
        { passport: "S0004", action: "ADD" },
      ],
      "additional-medicalids": [{ "medical-id": "M0005", "is-monitored": true, action: "ADD" }],
    });
    // A loose match, so the actions added to the items don't matter.
    expect(sent()[0]?.asset.personalInformation).toMatchObject(nora.personalInformation ?? {});
  });
});

describe("cards and accounts", () => {
  // Renamed so that it fits the route parameter and can be passed in shorthand.
  const { BankAccount: monitoringType } = MonitoringType;

  // Two rows mean that the kind can be chosen above the number. With 10 domestic accounts that
  // kind is full and IBAN applies without a choice; for the business account the choice is gone
  // altogether.
  test.each([
    { who: "bwd", flag: false, domestic: 0, choice: "IBAN", rows: 2, section: "iban" },
    { who: "consumer", flag: true, domestic: 0, choice: "Bank Account", rows: 2, section: "bank" },
    { who: "consumer", flag: true, domestic: 10, rows: 2, section: "iban" },
    { who: "consumer", flag: false, domestic: 3, rows: 1, section: "bank" },
    { who: "business", flag: true, domestic: 10, rows: 1, section: "iban" },
  ])("an account is filed by its kind: %j", async ({ who, flag, domestic, choice, rows, section }) => {
    // A second sign-in replaces the account from `beforeEach`, so it has to come before the flags.
    // It is also why the expected id is read from the store instead of being "M1".
    if (who === "business") await signInAfresh("corvaneBusiness");
    await AccountStore.isBWDUser.set(who === "bwd");
    AccountStore.isSupportInternational = flag;
    const params = { monitoringType, bankAccountCount: domestic, iBankAccountCount: 3 };
    const screen = await renderLogic(useAddCreditAndBankAccountLogic, { route: { params } });
    expect(screen.logic.fields).toHaveLength(rows);
    if (choice) await screen.act((logic) => logic.fieldProps({ isDropDown: true }, 0).onValueChange?.(choice, ""));
    expect(screen.logic.fields.at(-1)?.type).toBe(section === "iban" ? "passport" : "bankAccount");
    // The number is the last field, at `rows - 1`. Its ref is attached first because submitting
    // validates and reads the field; submitting from the keyboard then saves.
    await screen.act((logic) => {
      const { ref, onValueChange, onSubmitEditing } = logic.fieldProps({}, rows - 1);
      if (typeof ref === "function") ref(typedField("12345678"));
      onValueChange?.("12345678", "");
      onSubmitEditing?.();
    });
    const item = { "bank-account": "12345678", "is-monitored": true, action: "ADD" };
    // For "iban" this gives `ibanAccountInformation` with `monitor-ibanaccount`. The new item is
    // sent alone, without the accounts already held.
    const asset = { [`${section}AccountInformation`]: { [`monitor-${section}account`]: item } };
    expect(sent()).toEqual([{ "ironvale-id": AccountStore.memberId, asset }]);
    expect(screen.navigation.popToTop).toHaveBeenCalled();
  });

  test.each([
    { answer: { hasError: true, errors: ["IBAN is locked."] }, told: "IBAN is locked." },
    { answer: broken, told: generalError },
  ])("a delete that fails tells '$told' and stays", async ({ answer, told }) => {
    gateway.answers({ manageMonitoredAssets: answer, getMonitoringAssetList: { asset: holding(0, 10) } });
    AccountStore.isSupportInternational = true;
    const arrayToDisplay = getListForBankAccount(undefined, holding(0, 10).ibanAccountInformation);
    // The IBAN accounts are full at 10, but one domestic place is left at 9, so adding stays
    // possible.
    const params = { monitoringType, arrayToDisplay, bankAccountCount: 9, iBankAccountCount: 10 };
    const screen = await renderLogic(useViewCreditBankAccountLogic, { route: { params } });
    expect(screen.logic.canAdd).toBe(true);
    await screen.act((logic) => arrayToDisplay[1] && logic.handleDeleteButton(arrayToDisplay[1]));
    await screen.act((logic) => logic.deleteMonitoringData());
    // Index 1 is the account 10001. A delete also turns `is-monitored` off, and the accounts that
    // stay are not sent.
    const item = { ...accounts(2)[1], "is-monitored": false, action: "DELETE" };
    expect(sent()).toEqual([{ asset: { ibanAccountInformation: { "monitor-ibanaccount": item } } }]);
    // Unlike the detail page, this one tells the failure in an alert, and it stays open so that
    // the user can try again.
    expect(alerts()).toEqual([told]);
    expect(screen.navigation.goBack).not.toHaveBeenCalled();
  });
});
