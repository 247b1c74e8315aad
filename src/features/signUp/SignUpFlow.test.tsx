/*
 * Walks through the sign-up with its real pages in a navigation container, while `gateway`
 * supplies the server's answers and `device` records alerts and telemetry. A test prepares the
 * answers, lets `open` fill the store and mount one step, and then acts through `type` and `tap`.
 * It judges the result by the current route, the alerts, the logged events, the requests and what
 * is left in `RegistrationStore`. The tests share that store, so it is reset before each of them,
 * and an answer has to be in place before the action that needs it.
 */
import { createNavigationContainerRef, NavigationContainer } from "@react-navigation/native";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import dayjs from "dayjs";
import { ConfigService } from "@/config/ConfigService";
import { I18nService } from "@/i18n/I18nService";
import { rebuildLocalisedTables } from "@/i18n/localisedTable";
import { buildSettings } from "@/platform/buildSettings";
import { os } from "@/platform/os";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { DeviceStore } from "@/stores/DeviceStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { gateway } from "@/test/gateway";
import { Stack } from "@/ui/headers/Stack";
import { SignUpFlow } from "./SignUpFlow";

const generalError = "Something went wrong. Please try again!";
/**
 * A shallow copy taken while the module loads, before a test has changed anything. `beforeEach`
 * assigns it back, which undoes the fields that `open` and the tests have set.
 */
const untouched = { ...RegistrationStore };
const navigator = createNavigationContainerRef();
/**
 * Empties the list as it reads: a second call in the same test reports just the alerts raised
 * since the first.
 */
const alerts = () => device.alert.open.splice(0).map(({ message }) => message);
/**
 * Unlike the alerts, the events aren't taken out, so a later call in a test repeats the earlier
 * ones.
 */
const events = () => device.telemetry.events.map(({ name }) => name);
/**
 * The innermost focused route counts, so this gives the step's name and not `SignUp`.
 */
const page = () => navigator.getCurrentRoute()?.name;

/**
 * Gives pending promises and the redraws they cause four turns of the event loop. It doesn't wait
 * for a request to finish: an answer that is held back stays pending and the test goes on.
 * `setImmediate` has to stay real for this, as a faked one wouldn't fire by itself.
 */
async function settle() {
  for (let round = 0; round < 4; round += 1) await act(() => new Promise<void>((resolve) => setImmediate(resolve)));
}

/**
 * The flavour is set before the configuration is asked for; the other way round `get` would run
 * under the previous brand.
 */
function runAs(brand: string) {
  buildSettings.FLAVOR = brand;
  ConfigService.get();
}

const speak = (language: "English" | "French") =>
  act(() => {
    // The language comes first, since the tables would otherwise be rebuilt in the old one.
    I18nService.setRegionBasedOnLanguage(language);
    rebuildLocalisedTables();
  });

/** Opens a step over the access code's page. */
async function open(step: string, stored: Partial<typeof RegistrationStore> = {}, params?: object) {
  Object.assign(RegistrationStore, stored);
  // Without an `index` the last route is the focused one. The access code's page lies below it, so
  // going back from a step ends there; `params` go to the step alone.
  const routes = [...(step === "SignUpLanding" ? [] : [{ name: "SignUpLanding" }]), { name: step, params }];
  render(
    <NavigationContainer ref={navigator} initialState={{ routes: [{ name: "SignUp", state: { routes } }] }}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="SignUp" component={SignUpFlow} />
        <Stack.Screen name="Login">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await settle();
}

/**
 * Pages below the current one can stay mounted with the same button text, so the last match is
 * pressed, which belongs to the topmost page. `getAllByText` throws when there is no match, so the
 * fallback to `screen.root` merely satisfies the type of `at`.
 */
async function tap(text: string) {
  fireEvent.press(screen.getAllByText(text).at(-1) ?? screen.root);
  await settle();
}

function type(texts: Record<string, string>) {
  for (const [placeholder, text] of Object.entries(texts))
    fireEvent.changeText(screen.getByPlaceholderText(placeholder), text);
}

beforeEach(async () => {
  // Pages that slide stand still. With a faked `performance` the HTML renderer warns at length of every drawing.
  jest.useFakeTimers({ doNotFake: ["setImmediate", "nextTick", "performance"] });
  device.reset();
  // A pause resolves at once, so code that awaits one goes on without the faked timers being
  // advanced.
  device.clock.pause = async () => {};
  runAs("myCorvane");
  // Later sources win, so the code's type is `IVX` whatever the copy holds; a test that needs a
  // `BWD` plan passes that type to `open`.
  Object.assign(RegistrationStore, untouched, { BreachCodeType: "IVX" });
  RegistrationStore.clearPersonalData();
  await RegistrationStore.clearBwdSignUp();
  DeviceStore.internetConnection.isConnected = true;
  // These flags lie outside the copied store. One case of the version check turns
  // `hideRegistrationFlow` on, which would otherwise carry over to the next tests.
  GlobalStore.checkForceUpdate = false;
  GlobalStore.hideRegistrationFlow = false;
});

describe("the access code", () => {
  const valid = (BreachCodeType: string) => ({ Status: "OK", ProvisonalId: "P-1", BreachCodeType });

  // The brand and the code's type have to agree: a `BWD` code is refused under the first two
  // brands and an `IVX` code under `bwd`, although the answer itself says OK. The empty answer is
  // no refusal but a failure, hence the general text.
  test.each([
    ["myCorvane", valid("BWD"), "Invalid access code"],
    ["corvaneBusiness", valid("BWD"), "Invalid access code"],
    ["bwd", valid("IVX"), "Invalid access code"],
    ["myCorvane", {}, generalError],
  ])("%s stays on its page after the answer %j", async (brand, answer, told) => {
    runAs(brand);
    gateway.answers({ ValidateAccessCode: answer });
    await open("SignUpLanding", {}, { accessCode: "AB-1" });
    expect([page(), ...alerts()]).toEqual(["SignUpLanding", told]);
    expect(screen.getByDisplayValue("AB-1")).toBeTruthy();
  });

  test("each link's code is validated once, a stored one without an address too", async () => {
    // The same code is stored and brought by the link, yet one request is expected for it.
    await RegistrationStore.bwdAccessCode.set("AB-1");
    gateway.answers({ ValidateAccessCode: { Status: "NO", Description: "Expired" } });
    await open("SignUpLanding", {}, { accessCode: "AB-1" });
    // The page is already focused, so `navigate` hands it new params instead of opening a second
    // one.
    act(() => navigator.navigate("SignUpLanding", { accessCode: "AB-2" }));
    await settle();
    expect(gateway.requests("ValidateAccessCode")).toEqual([{ ProvisionalID: "AB-1" }, { ProvisionalID: "AB-2" }]);
  });

  // The marker inside the message is what closes sign-up. The entry is for iOS, so on another
  // platform the flag stays false. The form itself is drawn in all three cases, also when the
  // request gets no answer.
  test.each([
    ["fails", undefined, false],
    ["has no entry for iOS", { mobileAppVersions: [] }, false],
    ["closes sign-up", { mobileAppVersions: [{ OS: "IOS", ForceUpdateMessage: "x HIDE_FEATURE_CODE" }] }, os === "ios"],
  ])("the form shows after a version check that %s", async (_case, answer, isHidden) => {
    GlobalStore.checkForceUpdate = true;
    if (answer) gateway.answers({ GetMobileAppVersion: answer });
    await open("SignUpLanding");
    expect(screen.getByPlaceholderText("Enter Access Code")).toBeTruthy();
    expect(GlobalStore.hideRegistrationFlow).toBe(isHidden);
  });
});

describe("the plan", () => {
  const service = { ProductId: "1", DisplayName: "Score", Service: "SVCLVL-VQ-CA-QCRDRPT", IsSSNRequired: true };
  const plan = {
    PartnerID: 712,
    PackageName: "Érable",
    DisplayFullSSN: true,
    SubscriberServices: [
      { ...service, ServiceDescription: "<p>Kept</p><ul><li>Cut</li></ul>", Services: ["<b>Daily</b> checks"] },
      { ...service, ProductId: "2", ServiceDescription: "<p>Without a list</p>" },
    ],
  };

  // The first answer carries a complete plan beside its error, so -1 shows that not even
  // `PartnerID` 712 was taken from it.
  test.each([[{ ...plan, HasError: true }], [{}]])(
    "an answer that is no plan leads back and stores nothing",
    async (answer) => {
      gateway.answers({ GetLookupSubscriberDetail: answer });
      await open("SubscriberServiceDetails");
      expect([page(), ...alerts(), RegistrationStore.partnerId]).toEqual(["SignUpLanding", generalError, -1]);
    },
  );

  test.each([
    [["English"], 1],
    [["English", "French"], 2],
  ])("with the languages %j it is looked up %d times, and no check of an account runs", async (languages, times) => {
    GlobalStore.checkUpdatedTermsCondition = true;
    speak("French");
    gateway.answers({ GetLookupSubscriberDetail: plan, GetPartnerLanguage: { PartnerLanguageList: languages } });
    await open("SubscriberServiceDetails");
    // A lookup takes two requests, one for the plan and one for the partner's languages. A partner
    // with English alone gives 2 and an English page; one that has French too gives 4 and a French
    // page. A request from an account check would break these numbers.
    expect(gateway.requests("")).toHaveLength(2 * times);
    // A single match proves three things: the list is cut from the first description, the
    // description without a list isn't drawn, and there is no cost line.
    expect(screen.queryAllByText(/Kept|Cut|Without a list|Your Cost/)).toEqual([screen.getByText("Kept")]);
    expect(screen.getByLabelText("Daily checks")).toBeTruthy();
    expect(screen.getByText(times === 1 ? "Continue" : "Continuer")).toBeTruthy();
    // Back to English, in which the following tests look up their buttons.
    speak("English");
    expect(RegistrationStore).toMatchObject({ showSIN: true, isSSNRequired: true, isPaymentIncluded: false });
  });

  test("the second brand's lists its own offer and holds Android's back button while it is open", async () => {
    gateway.answers({ GetLookupSubscriberDetail: plan, GetPartnerLanguage: {} });
    const lookUpData = JSON.stringify([{ ProductId: "9", ServiceName: "Offered", ServiceDescription: "Whole" }]);
    await open("SubscriberServiceDetails", { BreachCodeType: "BWD", lookUpData });
    expect(screen.queryAllByText(/^(Offered|Whole)$/)).toHaveLength(2);
    // True means that the press was dealt with in the app, so Android's own reaction to it doesn't
    // follow.
    expect(device.backButton.press()).toBe(true);
    act(() => navigator.goBack());
    // The timers are faked, so the time that the page takes to leave has to be advanced by hand
    // before the button is tried again.
    await act(() => jest.advanceTimersByTimeAsync(2000));
    expect(device.backButton.press()).toBe(false);
  });
});

describe("the person", () => {
  const person = { "First Name": "Ines", "Last Name": "Calder", "Email Address": "ines@household.example" };
  // What the server returns for a sign-up that was begun earlier. The price is text and reaches
  // `totalCost` unchanged, as "4.5".
  const partial = {
    PackageCode: "OLD",
    PackageName: "Old",
    PackagePrice: "4.5",
    IronvaleId: "7",
    SubrPk: "k",
    IsSSNRequired: true,
  };

  // `HasError: true` is the good answer of `ValidateEmailByPartner` here: the person can go on,
  // while `HasError: false` is told as an address that already exists. The tests add to these
  // answers and replace single ones by name.
  beforeEach(() =>
    gateway.answers({
      GetPartnerInfo: {},
      ValidateEmailByPartner: { HasError: true },
      ValidateIfEmailExist: {},
      GetStatesByCountry: { States: {} },
    }),
  );

  test("a resumed sign-up brings its plan and price, and another address gets the code's back", async () => {
    const offered = { packageCode: "NEW", packagePrice: 9, totalCost: 9, isSSNRequired: false };
    // The plan has to be kept before Continue is tapped, because the resumed sign-up overwrites
    // these same fields with its own.
    Object.assign(RegistrationStore, offered).keepOfferedPlan();
    gateway.answers({ ValidateIfEmailExist: { InAppSubscriberEnrollmentInformation: partial } });
    await open("RegistrationInfo", { isPaymentIncluded: true, displayCompanyDomainName: true });
    type(person);
    await tap("Continue");
    expect([page(), ...events()]).toEqual(["AccountInfo"]);
    expect(RegistrationStore).toMatchObject({ packageCode: "OLD", totalCost: "4.5", subrPk: "k", isSSNRequired: true });

    act(() => navigator.goBack());
    // The typed address stays as it was; the changed answer alone plays the part of an address
    // without a begun sign-up. The offered plan then returns, and the ids of the resumed one are
    // emptied.
    gateway.answers({ ValidateIfEmailExist: {}, IsDomainBlackListed: { IsSuccess: false } });
    await tap("Continue");
    expect(RegistrationStore).toMatchObject({ ...offered, ironvaleId: "", subrPk: "", packageName: "" });
    expect(gateway.requests("IsDomainBlackListed")).toEqual([{ domainName: "" }]);
    expect([page(), ...alerts()]).toEqual(["RegistrationInfo", expect.stringMatching(/^We are unable to monitor/)]);
  });

  test("the country starts as the United States with their calling code, and decides on the number's length", async () => {
    const Country = [
      { CountryName: "United States", CountryCode: "US", CountryCallingCode: "1" },
      { CountryName: "France", CountryCode: "FR", CountryCallingCode: "33" },
    ];
    gateway.answers({ GetCountries: { Country }, GetPartnerInfo: { IsPartnerApprovedCaptureSMSNumber: true } });
    await open("RegistrationInfo", { isSupportInternational: true, countrySelected: "FR", countryCallingCode: "+33" });
    // The number has 9 digits: too few for the United States, where 10 are asked for, but accepted
    // once France is chosen. Until then the last name is stored and the number isn't, and the
    // stored French choice has given way to `US` and `+1`.
    type({ ...person, "Mobile Number": "612345678" });
    await tap("Continue");
    expect(screen.getByText(/valid 10 digit/)).toBeTruthy();
    expect(RegistrationStore).toMatchObject({
      lastName: "Calder",
      country: "US",
      countryCallingCode: "+1",
      mobileNumber: "",
    });
    await tap("United States");
    await tap("France");
    await tap("Continue");
    expect(RegistrationStore).toMatchObject({ country: "FR", countryCallingCode: "+33", mobileNumber: "612345678" });
    expect(screen.getByPlaceholderText("Region")).toBeTruthy();
  });

  // Missing partner information ends the step just where a country has to be chosen; without that
  // choice the form opens all the same. An answer without countries leads back too.
  test.each([
    [{ GetCountries: {} }, true, ["SignUpLanding", generalError]],
    [{ GetPartnerInfo: null }, true, ["SignUpLanding", generalError]],
    [{ GetPartnerInfo: null }, false, ["RegistrationInfo"]],
  ])("after %j, with a country to choose (%s), the step ends as %j", async (answers, isSupportInternational, end) => {
    gateway.answers(answers);
    await open("RegistrationInfo", { isSupportInternational });
    expect([page(), ...alerts()]).toEqual(end);
  });

  test("a business that opens the step again finds its size, and a key redraws no other field", async () => {
    runAs("corvaneBusiness");
    await open("RegistrationInfo", { displayNoOfEmployees: true, numberOfEmployees: "250-499" });
    expect(screen.getByText("250-499 Employees")).toBeTruthy();
    const { props } = screen.getByPlaceholderText("Last Name");
    type({ "First Name": "I" });
    // `toBe` compares identity: drawing the field again would have made a new props object, even
    // one with equal contents.
    expect(screen.getByPlaceholderText("Last Name").props).toBe(props);
  });

  // An answer without a verdict gives the general text and logs nothing. A known address and a
  // refused creation tell the person the same, so the logged event is what keeps them apart.
  test.each([
    [{ ValidateEmailByPartner: {} }, generalError, []],
    [{ ValidateEmailByPartner: { HasError: false } }, "Email ID entered already Exists", ["RegisterDuplicateEmail"]],
    [{ RegisterUserForBWDBreach: { IsSuccess: false } }, "Email ID entered already Exists", ["BWDRegistrationFailed"]],
  ])("the second brand creates no user after %j", async (answers, told, logged) => {
    gateway.answers(answers);
    await open("BWDRegister", {}, { accessCode: "AB-1" });
    type(person);
    await tap("Continue");
    expect([page(), alerts(), events()]).toEqual(["BWDRegister", [told], logged]);
    expect(await RegistrationStore.bwdAccessCode.get()).toBe("");
  });

  test("who comes back from the second brand's plan goes on with the same user, and another person gets another", async () => {
    const user = { IsSuccess: true, UserID: "U", ProvisionalID: "P-2", OfferName: "Offer", ServiceDetails: [] };
    gateway.answers({
      RegisterUserForBWDBreach: user,
      GetLookupSubscriberDetail: { PartnerID: 536 },
      GetPartnerLanguage: {},
    });
    // Two codes are in play: the store holds the provisional `P-1`, while the step's parameter
    // carries the code as it was typed.
    await open("BWDRegister", { BreachCodeType: "BWD", accessCode: "P-1" }, { accessCode: "AB-1" });
    type(person);
    for (const firstName of ["Ines", "Ines", "Inez"]) {
      type({ "First Name": firstName });
      await tap("Continue");
      expect([page(), RegistrationStore.accessCode]).toEqual(["SubscriberServiceDetails", "P-2"]);
      act(() => navigator.goBack());
      await settle();
    }
    // Three rounds make two requests, because the second one repeats the first person. The store's
    // code has become `P-2` by then, yet the request for the changed name carries `P-1` again: a
    // new user has to start from the code's own id, not from the previous user's.
    expect(gateway.requests("RegisterUserForBWDBreach")).toMatchObject([
      { accessCode: "P-1", firstName: "Ines" },
      { accessCode: "P-1", firstName: "Inez" },
    ]);
  });

  // The limit includes the birthday itself. If today were 05/17/2026, 05/18/2008 would be refused
  // and 05/17/2008 would pass. The date is put in as a draft, so nothing is typed, and it reaches
  // the store when it passes.
  test.each([
    [1, false],
    [0, true],
  ])("%d days before the 18th birthday the date passes: %s", async (days, passes) => {
    const date = dayjs().subtract(18, "year").add(days, "day").format("MM/DD/YYYY");
    await open("SSNAndDOBInfo", { displayDOB: true, drafts: new Map([["identity", [date]]]) });
    await tap("Done");
    expect(RegistrationStore.dob).toBe(passes ? date : "");
  });
});

describe("terms and payment", () => {
  // The pages pick a document by its `Type`: `EFT` is the right one for the payment and counts as
  // missing where a partner's own terms are wanted.
  const documents = (Type: string) => ({ HasError: false, LegalDocuments: [{ Type, Value: "<p>Small print</p>" }] });
  const billing = (Options: string[]) => ({
    EFT: {
      BankName: { Selection: "Bank" },
      RoutingNumber: { Selection: "17", Options },
      AccountType: { Selection: "Checking", Options: ["Checking"] },
    },
  });

  test("a partner's own terms are agreed to before the password", async () => {
    gateway.answers({ GetTermsConditions: documents("EFT") });
    await open("ConfirmationScreen", { totalCost: 0 });
    // The text has two spaces before the amount. The default normalizer would collapse them in the
    // drawn text, and the match would fail.
    expect(screen.getByText("Your Cost:  $0", { normalizer: (text) => text })).toBeTruthy();
    await tap("Continue");
    expect(alerts()).toEqual(["Not able to fetch Terms and Condition"]);
    gateway.answers({ GetTermsConditions: documents("TermsAndConditions") });
    await tap("Continue");
    // Both attempts have logged their event, the failed one too. The route is still the same,
    // because the terms open over this page without a step of their own.
    expect([page(), ...events()]).toEqual(["ConfirmationScreen", "EFTConfirmation", "EFTConfirmation"]);
    await tap("Agree & Continue");
    expect([page(), events().at(-1)]).toEqual(["CreatePassword", "RegisterEFTTermsAccepted"]);
  });

  test("under one of our brands no terms are fetched", async () => {
    await open("ConfirmationScreen", { isBrightwardBrand: true });
    await tap("Continue");
    // The acceptance is logged first here, without anybody tapping Agree; with a partner's own
    // terms it comes after `EFTConfirmation`.
    expect([page(), ...events()]).toEqual(["CreatePassword", "RegisterEFTTermsAccepted", "EFTConfirmation"]);
  });

  test("the same address is copied whole, also after another one was begun", async () => {
    const home = { address1: "18 Alder Lane", address2: "", city: "Fairview", state: "AZ", zipCode: "85004" };
    // The stale "Suite 4" has to give way to the home address's empty second line. A copy that
    // skipped empty values would leave a mixed address behind.
    await open("BillingAddress", { ...home, billingAddress2: "Suite 4" });
    await tap("Different Address");
    type({ City: "Elsewhere" });
    await tap("Same Address");
    await tap("Continue");
    expect(RegistrationStore).toMatchObject({
      billingAddress1: "18 Alder Lane",
      billingAddress2: "",
      billingCity: "Fairview",
      billingState: "AZ",
      billingPostal: "85004",
    });
  });

  // Without options the number can be typed, with a single one the field is there but locked, and
  // with two there is no text field: the query finds null, so `editable` reads as undefined.
  test.each([
    [[], true],
    [["17"], false],
    [["17", "18"], undefined],
  ])("with the routing numbers %j one can be typed: %s", async (options, editable) => {
    const answer = billing(options);
    // None needs to be preselected where there is one alone.
    if (options.length === 1) answer.EFT.RoutingNumber.Selection = "";
    gateway.answers({ GetDefaultBillingInfo: answer, GetTermsConditions: documents("EFT") });
    await open("PaymentMethod", { firstName: "Ines", lastName: "Calder" });
    expect(screen.queryByPlaceholderText("Routing Number")?.props.editable).toBe(editable);
    type({ "Account Number": "123" });
    await tap("Continue");
    expect([page(), ...events()]).toEqual(["PaymentMethod", "EFTPayment"]);
    // Continue has put the routing number into the store, also the lone option that wasn't
    // preselected. The typed account number and the payment type are still absent at this point.
    expect(RegistrationStore).toMatchObject({ routingNumber: "17", accountNumber: "", paymentType: "" });
  });

  // The second case does get a document, but of a type that the payment can't use, which counts as
  // none. Either way the failure is recorded under the step's label.
  test.each([
    ["AccountInfo", { GetStatesByCountry: {} }, "Register Account Info"],
    [
      "PaymentMethod",
      { GetDefaultBillingInfo: billing([]), GetTermsConditions: documents("Other") },
      "Register Payment",
    ],
  ])("%s goes back when it lacks what it needs", async (step, answers, label) => {
    gateway.answers(answers);
    await open(step);
    expect([page(), ...alerts(), ...device.telemetry.errors]).toEqual(["SignUpLanding", generalError, label]);
  });
});

describe("password, code and account", () => {
  // Goes as far as the request for a code. The email and the mobile number are where the code can
  // be sent; the partner's phone number turns up in the dialog about a refused account.
  async function sendCode(method: string) {
    await open("MFAPage", {
      email: "ines@household.example",
      password: "Garden-gate7",
      mobileNumber: "6175550142",
      partnerPhone: "800-555-0100",
    });
    await tap("Select Delivery Method");
    await tap(method);
    await tap("Continue");
    await tap("Send Code");
  }

  async function submit(code: string) {
    type({ "Enter Code Here": code });
    await tap("Done");
  }

  const hasCodeField = () => screen.queryByPlaceholderText("Enter Code Here") !== null;

  beforeEach(() =>
    gateway.answers({
      SendMFA: { HasError: false, MFAAuthToken: "T" },
      ValidateMFA: { HasError: false },
      "connect/token": { error: "invalid_grant" }, // there is no such account
    }),
  );

  // The first pair matches but breaks the format, the second differs in upper and lower case
  // alone, and eight blanks count as an empty field.
  test.each([
    ["Gard-n7", "Gard-n7", /is in invalid format/],
    ["Garden-gate7", "garden-Gate7", /Passwords do not match/],
    [" ".repeat(8), " ".repeat(8), /Field is required/],
  ])("the passwords %s and %s aren't stored", async (password, repetition, message) => {
    await open("CreatePassword");
    type({ "Create Password": password, "Confirm Password": repetition });
    await tap("Continue");
    expect(screen.getByText(message)).toBeTruthy();
    expect(RegistrationStore.password).toBe("");
  });

  test("the security answers are there again, saved or not, and refused questions can be asked for again", async () => {
    gateway.answers({ GetSecurityQuestions: { HasError: true } });
    await open("SecurityQuestion", {}, { isFromRegistration: true });
    gateway.answers({ GetSecurityQuestions: { SecurityQuestionListByRegistrationType: [{ Value: "First pet?" }] } });
    await tap("Try Again");
    fireEvent.press(screen.getByTestId("first_question_text_field"));
    await tap("First pet?");
    fireEvent.changeText(screen.getByTestId("first_ans__text_field"), "Biscuit");
    // Nothing was saved before the page goes, so what the second opening shows must have been kept
    // outside the page while it was typed.
    screen.unmount();
    await open("SecurityQuestion", {}, { isFromRegistration: true });
    expect(screen.getByText("First pet?")).toBeTruthy();
    expect(screen.getByDisplayValue("Biscuit")).toBeTruthy();
  });

  // An empty answer isn't taken for success: the code's field stays away just as after an error.
  test.each([[{ HasError: true }], [{}]])("no code is asked for after the sending answered %j", async (answer) => {
    gateway.answers({ SendMFA: answer });
    await sendCode("Email");
    expect([...alerts(), hasCodeField()]).toEqual([generalError, false]);
  });

  // Code 111 gets an answer without a result and isn't counted, 222 is the first wrong one and 333
  // the second. Neither the change to a voice call nor the newly sent code in between sets the
  // count back.
  test("the second wrong code asks for a new one, whatever the method; an answer without a result doesn't count", async () => {
    await sendCode("Email");
    gateway.answers({ ValidateMFA: {} });
    await submit("111");
    gateway.answers({ ValidateMFA: { HasError: true, Errors: ["Invalid Secure or Hash code"] } });
    await submit("222");
    await tap("Email");
    await tap("Voice Call");
    expect(hasCodeField()).toBe(false);
    await tap("Send Code");
    await submit("333");
    expect(alerts()).toEqual([
      generalError,
      "Your Authentication Code is incorrect.",
      "You have exceeded maximum limit for entering verification code.",
    ]);
    expect(hasCodeField()).toBe(false);
    expect(gateway.requests("SendMFA")).toMatchObject([
      { MFAPreference: "0", Email: "ines@household.example" },
      { MFAPreference: "3", personalPhoneNo: "6175550142", originalMethod: "TFAPhone" },
    ]);
    expect(gateway.requests("CompleteRegistration")).toEqual([]);
  });

  // A request without an answer raises an alert and leaves the way open for another try. A refusal
  // raises none and shows the dialog with the partner's phone number; the `s` flag lets the
  // pattern run across its line breaks.
  test.each([
    ["breaks off can be tried again", {}, [generalError], 0],
    ["is refused can't", { CompleteRegistration: { Status: "Closed" } }, [], 1],
  ])("a creation that %s", async (_case, answers, told, dialogs) => {
    gateway.answers(answers);
    await sendCode("Email");
    await submit("123456");
    expect([page(), alerts()]).toEqual(["MFAPage", told]);
    expect(screen.queryAllByText(/problem creating your account.*800-555-0100/s)).toHaveLength(dialogs);
  });

  test("a creation that breaks off is recorded with its reason and without the person's secrets", async () => {
    await sendCode("Voice Call");
    await submit("123456");
    const records = device.telemetry.recorded.map(({ error }) => `${error}`);
    expect(records.at(-1)).toMatch(/Register User: ine\*@h\*+d\.example .*Network request failed/);
    expect(records.join()).not.toContain("Garden-gate7");
    expect(RegistrationStore).toMatchObject({ mfaVoiceCallNumber: "6175550142", mfaSmsNumber: "" });
  });

  // The account exists by now, so the refused token isn't logged as a failed registration. The
  // address is kept for the sign-in page, whereas the password is dropped.
  test("a new account whose first sign-in is refused leads to the sign-in, and its password is forgotten", async () => {
    gateway.answers({ CompleteRegistration: { Status: "OK" } });
    await sendCode("Email");
    await submit("123456");
    expect(navigator.getRootState()?.routes.at(-1)).toMatchObject({ name: "Login", params: { screen: "LoginEmail" } });
    expect(events()).not.toContain("RegisterUserFailed");
    expect(RegistrationStore).toMatchObject({ email: "ines@household.example", password: "" });
  });

  test("an account that is created after somebody else has begun to sign in opens nothing, and its data are forgotten", async () => {
    let arrive = (_answer: object) => {};
    // The answer is a promise that the test resolves itself through `arrive`, so the creation
    // stays pending while somebody else begins to sign in.
    gateway.answers({ CompleteRegistration: () => new Promise((resolve) => (arrive = resolve)) });
    await sendCode("Email");
    await submit("123456");
    AuthenticationStore.beginSignIn();
    RegistrationStore.email = "nora@household.example";
    arrive({ Status: "OK" });
    await settle();
    expect(page()).toBe("MFAPage");
    // The address belongs to the newer sign-in and has to survive the clearing of the late
    // account's data.
    expect(RegistrationStore).toMatchObject({ email: "nora@household.example", password: "", firstName: "" });
  });

  // The first plan doesn't require the number, so the empty field is accepted and the account is
  // requested. The other two require it and send nothing.
  test.each([
    [{ displayFullSSN: true, showSIN: true }, "Social Insurance Number", 1],
    [{ displayFullSSN: true, isSSNRequired: true }, "Full SSN", 0],
    [{ isSSNRequired: true }, "Last 4 Digits of SSN", 0],
  ])("the plan %j asks for the %s; left empty it sends %d requests", async (plan, placeholder, requests) => {
    gateway.answers({ CompleteRegistration: {} });
    await open("SSNAndDOBInfo", plan);
    expect(screen.getByPlaceholderText(placeholder)).toBeTruthy();
    // The explanation is offered just where the last four digits are asked for.
    expect(screen.queryAllByText(/^Why do we need/)).toHaveLength(placeholder.startsWith("Last") ? 1 : 0);
    fireEvent.press(screen.getByRole("button", { name: "Done" }));
    await settle();
    expect(gateway.requests("CompleteRegistration")).toHaveLength(requests);
  });
});
