/*
 * Runs the real back end on a local port and checks it through its HTTP answers. Most scenarios
 * change something through one endpoint and read it back through others, so they guard the
 * agreement between pages and not just single routes. One server is shared by the file and reset
 * before each test, which then gets a fresh session for nora; tests that need another user sign in
 * themselves. Requests within a scenario are mostly awaited one after another, because later
 * answers depend on earlier changes.
 */
import { articles } from "../seed/articles";
import { startBackEnd } from "../server";
import { testClient } from "../testClient";

/**
 * Filled by the hooks below, so these can be used inside tests but not while the file is being
 * loaded.
 */
let backEnd: Awaited<ReturnType<typeof startBackEnd>>;
let client: ReturnType<typeof testClient>;
let nora: Awaited<ReturnType<typeof client.signIn>>;

beforeAll(async () => {
  // Port 0 lets the system pick a free port. The fixed day makes expected dates such as 03/15/2024
  // independent of when the tests run.
  backEnd = await startBackEnd({ port: 0, checksMarks: true, today: "2024-03-15" });
  client = testClient(backEnd);
});
beforeEach(async () => {
  // The reset comes before the sign-in, so the session is opened on the fresh state and changes by
  // an earlier test don't carry over.
  backEnd.reset();
  nora = await client.signIn("nora");
});
// The returned promise makes the runner wait until the server has closed.
afterAll(() => backEnd.close());

/** The answer's body; a body that is the route's own text is filled in. */
const ask = async (session: typeof nora, endpoint: string, ...body: [] | [unknown]) => {
  // The endpoint is sent with the "corvane:" prefix, but a route's own text in the body goes
  // without it: "route" for "a/b" becomes "api/a/b". A call without a body passes none on.
  const prefixed = `corvane:api/${endpoint}`;
  const answer = await session(prefixed, ...(body[0] === "route" ? [`api/${endpoint}`] : body));
  // A refusal fails here, at the request that caused it, and not later on a missing field. Answers
  // that report failure by another field, such as IsSuccess, still pass.
  expect(answer.body.error).toBeUndefined();
  return answer.body;
};

test("an alert moves as the lists and the breach pages name its states", async () => {
  // The id is looked for inside the longer alertID. If no alert contains it, find gives undefined
  // and the test fails on reading alertStatus.
  const listed = async (id: string) => {
    const request = { statusList: null, categoryList: ["CREDIT"], forActiveServicesOnly: false };
    const alerts = await ask(nora, "alerts/getAlertsForConsolidatedUser", request);
    return alerts.find(({ alertID }: { alertID: string }) => alertID.includes(id)).alertStatus;
  };
  const update = (alertId: string, status: string) =>
    ask(nora, "alerts/updateAlertItem", {
      alertItemRequest: [{ isBWDAlert: false, alertId, status, serviceType: null }],
    });
  // The state before any update, which comes out as NEW.
  const seen = [await listed("5100")];
  // Each update is read back before the next one is sent, so the order of this list is the order
  // of the expected pairs.
  for (const status of ["NEW", "MINE", "NOT_MINE", "NOT_MINE_RESOLVED"]) {
    await update("5100", status);
    // Breach 202 shows the same alert, but with the status as it was sent.
    const { alertItemRequest } = await ask(nora, "exposurelens/getPremiumBreachesById", { id: "202" });
    seen.push(`${await listed("5100")} ${alertItemRequest[0].status}`);
  }
  // The list has names of its own: after MINE is sent it says ARCHIVED, while the breach page says
  // MINE. Sending NEW makes the list say VIEWED, not NEW.
  expect(seen).toEqual(["NEW", "VIEWED NEW", "ARCHIVED MINE", "OPENCASE NOT_MINE", "RESOLVEDCASE NOT_MINE_RESOLVED"]);
  const good = await listed("5109");
  await update("5109", "GOOD_ALERT");
  // A good alert has its own pair of states: sending GOOD_ALERT moves the list from GOOD_ALERT to
  // GOOD_ALERT_MINE.
  expect([good, await listed("5109")]).toEqual(["GOOD_ALERT", "GOOD_ALERT_MINE"]);
  // An unknown alert is reported by isIVXSuccess in a normal answer, so it passes the error check
  // in ask.
  expect((await update("1", "MINE")).isIVXSuccess).toBe(false);
});

test("a saved and an acted-on breach change the score on every page", async () => {
  // Reads the score from two endpoints at once, so each comparison also proves that they agree.
  const score = async () => [
    (await ask(nora, "exposurelens/getBreachSummaryDetails", "route")).customerBreachScore,
    (await ask(nora, "exposurelens/getScoreAndFactors", "route")).body.normalizedScore,
  ];
  expect(await score()).toEqual([83, 83]);
  // One screen names breaches by numbers, another by texts.
  await ask(nora, "exposurelens/deletePremiumBreachesByBreachId", { BreachIDs: ["203"], Source: 1 });
  // Removing breach 203 adds 4 points: 83 becomes 87.
  expect(await score()).toEqual([87, 87]);
  // Completing the action adds 3 more, giving 90. The id is sent here as a number, above as a
  // text.
  await ask(nora, "exposurelens/createCompletedAction", { fiActionQueueId: [9011], id: 11, name: "" });
  expect(await score()).toEqual([90, 90]);
});

describe("monitored data", () => {
  // Fetches the list anew each time, so the assertions see what was stored and not what was sent.
  const read = async () => (await ask(nora, "secureMonitoring/getMonitoringAssetList", {})).asset;
  const save = (asset: object) => ask(nora, "secureMonitoring/manageMonitoredAssets", { asset });

  test("e-mails arrive as a whole list, passports as changes", async () => {
    // Kept from before the changes, both to be sent back in full and to compare with at the end.
    const { personalInformation, additionalInformation } = await read();
    const [main] = [personalInformation["primary-email-address"]];
    // The action on the primary e-mail makes the section count. The additional list names one
    // address, which replaces the earlier extras, and the null ssn must leave the held number
    // alone.
    await save({
      personalInformation: {
        ...personalInformation,
        "primary-email-address": { ...main, action: "UPDATE" },
        "additional-emails-address": [{ email: "new@household.example", action: "ADD" }],
        ssn: null,
      },
    });
    const gone = additionalInformation["passport-primary"];
    // This personal section has no action on its primary e-mail, so "Nobody" must be ignored. The
    // primary passport is deleted through the additional list, where changes to passports are
    // read.
    await save({
      personalInformation: { ...personalInformation, "first-name": "Nobody" },
      additionalInformation: { "additional-passports": [{ ...gone, action: "DELETE" }] },
    });
    const after = await read();
    const extra = after.personalInformation["additional-emails-address"];
    // Exactly one address is left, which shows that extras not sent again are dropped.
    expect(extra.map(({ email }: { email: string }) => email)).toEqual(["new@household.example"]);
    // The ssn survived the null, and the first name survived the section without an action.
    expect(after.personalInformation).toMatchObject({ ssn: personalInformation.ssn, "first-name": "Nora" });
    // With the first passport gone, the next one in the list has become the primary.
    expect(after.additionalInformation["passport-primary"].passport).toBe("X0000018");
  });

  test("a card that is watched already is refused, and none is kept in full", async () => {
    // Sends the full number, as a user would type it.
    const add = (number: string) =>
      save({ creditCardInformation: { "monitor-creditcard": { "credit-card": number, action: "ADD" } } });
    expect(await add("378282246310005")).toEqual({ hasError: false, errors: [] });
    // The second attempt is refused although the stored form is shortened, because the new number
    // is shortened before it is compared. The message starts with the label of the kind.
    expect((await add("378282246310005")).errors[0]).toContain("Card");
    // These are the leading eleven of the fifteen digits, all but the last four; they must not
    // turn up anywhere in the answer.
    expect(JSON.stringify(await read())).not.toContain("37828224631");
  });
});

test("a package change shows in services, sections, the package list and the payments", async () => {
  const isBWDUser = false;
  // The fields are the same for each change apart from the package code; more can override or add
  // to them.
  const change = (packageCode: string, more = {}) =>
    ask(nora, "userServices/UpgradeDowngradePackages", {
      packageCode,
      packageId: "11",
      packagePrice: 9.95,
      subscriptionType: "MONTHLY",
      ironvaleId: "70100001",
      changeType: "CHANGE",
      salesTax: "0.8",
      ClientApplication: "mob",
      ...more,
    });
  // The price sent as the number 9.95 comes back in the text as dollars.
  expect((await change("CORV-ESSENTIAL")).billingText).toContain("$9.95");
  const sections = await ask(nora, "accountInfo/GetSectionsToDisplay", { isBWDUser });
  // The sections follow the new package: VPN and credit are hidden while the lost wallet stays.
  expect(sections).toMatchObject({ showVPN: false, credit: { showCredit: false }, vault: { showLostWallet: true } });
  const list = { isBWDUser, languageIdForMobile: "1" };
  const { PackageInformation } = await ask(nora, "userServices/get-packages-upgrade-downgrade", list);
  // Collects the active packages instead of looking up one, so an old package left active would
  // fail the test too.
  const active = PackageInformation.filter(({ IsActive }: { IsActive: boolean }) => IsActive);
  expect(active.map(({ PackageCode }: { PackageCode: string }) => PackageCode)).toEqual(["CORV-ESSENTIAL"]);
  const { paymentHistory } = await ask(nora, "paymentInfo/getPaymentHistoryDetails", "route");
  // The newest payment comes first. Its amount is price plus tax, 9.95 + 0.8 = 10.75, and it is
  // dated at noon of the fixed day.
  expect(paymentHistory[0]).toEqual({
    paymentMethod: "Visa ending in 1111",
    date: "2024-03-15 12:00:00",
    amount: "10.75",
  });

  // The partner's cancellation spells the same keys with capitals.
  await ask(nora, "userServices/UpgradeDowngradePackages", {
    PackageCode: "CORV-ESSENTIAL",
    PackageId: "11",
    PackagePrice: "9.95",
    SubscriptionType: "MONTHLY",
    IronvaleId: "70100001",
    ChangeType: "PARTNERCANCEL",
    ClientApplication: "mob",
  });
  // The cancellation leaves no active service, so the list is empty and not missing.
  const services = await ask(nora, "userServices/Get-User-Active-Service-Details", { isBWDUser });
  expect(services.userServiceDTO).toEqual([]);
});

test("of a new payment card the last digits stay, in each form of the request", async () => {
  const details = () => ask(nora, "paymentInfo/getPaymentMethodDetails", { isBWDUser: false });
  // The first form of the request spells its keys with capitals and wraps choices in a Selection;
  // the answers use small first letters.
  const card = {
    NameOnCard: "N",
    CardNumber: "5555555555554444",
    ExpDateMo: "01",
    ExpDateYr: "30",
    SecurityCode: "987",
  };
  const address = { Address1: "1 A", Address2: "", City: "B", State: { Selection: "NY" }, ZipCode: "14450", Phone: "" };
  await ask(nora, "billing-info/save-billing-info", {
    CreditCardDetails: { CardType: { Selection: "Mastercard" }, ...card },
    BillingAddress: address,
    PaymentMode: { Selection: "CC" },
    eftDetails: null,
  });
  // Read back through another endpoint, since the save's own answer wouldn't prove what is kept.
  const saved = await details();
  // Twelve stars and the last four digits are shown. The code sent was 987 but 123 comes back, so
  // the one typed in isn't returned.
  expect(saved.creditCard).toMatchObject({ cardNumber: "************4444", securityCode: "123", expDateYr: "30" });
  expect(saved.billingAddress).toMatchObject({ address1: "1 A", state: { selection: "NY" } });
  // The second form has small first letters, puts the card type inside the card and leaves out the
  // billing address.
  await ask(nora, "billing-info/save-billing-info", {
    creditCardDetails: {
      cardType: { selection: "AMEX" },
      cardNumber: "378282246310005",
      nameOnCard: "N",
      billingZip: "1",
    },
    isBWDUser: true,
  });
  // This number has fifteen digits, yet the mask is again twelve stars and four digits, so it
  // doesn't reveal the length.
  expect((await details()).creditCard).toMatchObject({
    cardNumber: "************0005",
    cardType: { selection: "AMEX" },
  });
});

test("the first bureau says the same beside the others as alone", async () => {
  // One service covers a single bureau and the other three; the rest of the request is the same.
  const services = ["SVCLVL-VQ-DCRDRPT-SCORE", "SVCLVL-VQ-MCRDRPT-3B-SCORE"].map((code) => ({ "service-code": code }));
  // The requests run side by side, which is fine because they just read. Promise.all keeps the
  // order of the codes.
  const scores = services.map(async (service) => {
    const request = { IsVQUser: true, IsBWDUser: false, ...service };
    // The first entry is the bureau that both services share.
    return (await ask(nora, "credit-monitoring/getCreditScoreData", request)).scores[0]["risk-score"];
  });
  expect(await Promise.all(scores)).toEqual(["742", "742"]);
});

test("a refreshed credit file has a new score, report and next day", async () => {
  const request = { IsVQUser: true, IsBWDUser: false, "service-code": "SVCLVL-VQ-DCRDRPT-SCORE" };
  // Read before the refresh, because afterwards the old update date can't be had from this
  // endpoint.
  const before = await ask(nora, "credit-monitoring/getCreditScoreData", request);
  const after = await ask(nora, "credit-monitoring/refreshVQCreditReport", request);
  // The next update was due on 14 March. After a refresh on the fixed day, 15 March, it is the day
  // after that.
  expect([before["next-update-date"], after["next-update-date"]]).toEqual(["03/14/2024", "03/16/2024"]);
  const tracker = await ask(nora, "credit-monitoring/GetCreditScoreTracker", { IsVQUser: true });
  // The tracker runs from old to new, so the refreshed score has to be its last point.
  expect(tracker.creditScoreHistory.at(-1).score).toBe(after.scores[0]["risk-score"]);
  // The history runs from new to old. The entry after the latest is skipped and the third one
  // serves as the past report.
  const [latest, , older] = await ask(nora, "credit-monitoring/GetCreditHistory", { IsVQUser: true });
  expect(latest.alertDate).toBe("03/15/2024");
  const past = { isVQUser: true, "alert-id": older.alertID, "service-code": older.serviceCode };
  const report = await ask(nora, "credit-monitoring/getCreditReportData", past);
  // Asking with an alert id must give the report of that day and not the refreshed one.
  expect(report.creditMonitorScoreDTO["update-date"]).toBe(older.alertDate);
});

test("the third wrong passcode locks the identity check", async () => {
  const ivy = await client.signIn("ivy");
  // Returns the status and the attempt count in one text, so a whole series of tries can be
  // compared at a glance.
  const enter = async (code: string) => {
    const answer = { "question-id": "passcode", "option-id": "passcode-1", "user-input-answer": code };
    const { providerResponse } = await ask(ivy, "credit-monitoring/verifyOTPAuthentication", {
      IsVQUser: true,
      "authentication-question-answer": { "postpone-activation": false, answers: [answer] },
      ssn: "0",
      vqTrustedSessionId: "",
      dob: "",
    });
    return `${providerResponse["auth-status"]} ${providerResponse["number-of-attempts"]}`;
  };
  // The awaits inside the array run in order, one try at a time. The count is 2 after the first
  // wrong code and 4 with the third, which locks; the right code then changes neither the status
  // nor the count.
  expect([await enter("1"), await enter("2"), await enter("3"), await enter(client.codes.passcode)]).toEqual([
    "in progress 2",
    "in progress 3",
    "locked 4",
    "locked 4",
  ]);
});

test("limits: a kind is off when nothing of it is active", async () => {
  // Called again after the change, so the second check sees stored values.
  const read = () => ask(nora, "financial-account/get-alert-preference", "route");
  const purchases = (await read()).data.filter(
    (one: Record<string, string>) => one["setting-type"] === "LARGE_PURCHASE",
  );
  // The starting point: the setting is active, so its kind isn't off. Both flags are texts, "1"
  // and "0".
  expect(purchases[0]).toMatchObject({ "monitor-name": "Global", active: "1", off: "0" });
  // Switches off each large-purchase setting in one request, since a single active one would keep
  // the kind on.
  const settings = purchases.map((one: Record<string, string>) => ({
    "alert-setting-id": one["setting-id"],
    active: "0",
    value: 250,
    type: one["setting-type"],
    "monitor-id": one["monitor-id"],
  }));
  await ask(nora, "financial-account/setAlertPreferences", { "alert-if-duplicate": false, "alert-settings": settings });
  // With none active, off turns to "1". The limit was sent as the number 250 and comes back as
  // text.
  expect((await read()).data[0]).toMatchObject({ "setting-value": "250", active: "0", off: "1" });
});

test("the aggregator's address links an account once", async () => {
  // The answer holds an address that is opened without the session.
  const { widgetUrl } = await ask(nora, "mx/account/A4/reconnect", "route");
  // Posts the form that the page at this address would send, straight to the server and outside
  // the gateway.
  const press = () => fetch(widgetUrl.url, { method: "POST", body: new URLSearchParams({ action: "link" }) });
  // The presses follow each other. The first links the account and uses the address up, so the
  // second finds nothing.
  expect([(await press()).status, (await press()).status]).toEqual([200, 404]);
  const { data } = await ask(nora, "financial-account/account-summary", "route");
  // The link has taken effect in the account list: no account is disconnected any more.
  expect(data.some(({ isDisconnected }: { isDisconnected: boolean }) => isDisconnected)).toBe(false);
});

test("each article and each bank has a picture of its own", async () => {
  const { data } = await ask(nora, "financial-account/account-summary", "route");
  const banks: string[] = data.map(({ smallLogoUrl }: { smallLogoUrl: string }) => smallLogoUrl);
  // A bank picture that is tested beside those of nora's accounts. It must not be among them, or
  // the count below would be too high.
  const linkable = `${backEnd.url}/pictures/bank-I9.png`;
  // Accounts at the same bank share a logo, so repeated addresses are removed before the pictures
  // are counted.
  const addresses = [
    ...new Set(banks),
    linkable,
    ...articles.map(({ id }) => `${backEnd.url}/pictures/article-${id}.png`),
  ];
  const answers = await Promise.all(addresses.map((address) => fetch(address)));
  // Comparing with an empty list makes a failing run show which answers were bad.
  expect(answers.filter(({ ok }) => !ok)).toEqual([]);
  // The bytes become hex text because a Set compares texts by content but buffers by identity.
  const pictures = await Promise.all(
    answers.map(async (answer) => Buffer.from(await answer.arrayBuffer()).toString("hex")),
  );
  // Fewer different pictures than addresses would mean that two of them look the same.
  expect(new Set(pictures).size).toBe(addresses.length);
  // The encoded slash keeps ".." within one path segment, so fetch doesn't resolve it and the
  // server itself has to refuse the step out of the folder.
  expect((await fetch(`${backEnd.url}/pictures/..%2Flogos%2F100.png`)).status).toBe(404);
});

test("a phone scan is dated by New York's clocks, day and hour, and an empty one doesn't hide it", async () => {
  const results = async () =>
    (await ask(nora, "mobDevice/GetMobileScanResult", { DeviceType: "ANDROID", Language: "EN" }))
      .mobileScanDetailsResponse;
  // The newest scan comes first; it is kept to compare with after the empty save.
  const [latest] = await results();
  expect(latest.scanDate).toBe("03/14/2024 09:05:00 AM");
  const save = (mobileScanDataRequest: object[]) =>
    ask(nora, "mobDevice/SaveMobileScanData", {
      deviceType: "ANDROID",
      mobileScanDataRequest,
      latitude: 0,
      longitude: 0,
      iPAddress: "",
      deviceID: "",
    });
  await save([]);
  // A scan without results must not become the newest one and hide the real one.
  expect((await results())[0]).toEqual(latest);
  // Sends back one earlier result, so the new scan can be told apart by its length.
  await save(latest.mobileScanResultResponse.slice(0, 1));
  const [saved] = await results();
  expect(saved.mobileScanResultResponse).toHaveLength(1);
  // The saved time is read as if it were GMT and compared with the real clock, since the fixed day
  // doesn't set the time of a scan. At 14:05 GMT in summer the scan says 10:05, which gives 4;
  // rounding absorbs the seconds lost in between.
  const hoursBehind = Math.round((Date.now() - Date.parse(`${saved.scanDate} GMT`)) / 3_600_000);
  // New York is four hours behind GMT in summer and five in winter, so the test passes all year.
  expect([4, 5]).toContain(hoursBehind);
});

test("employees stay within the seats", async () => {
  const bruno = await client.signIn("bruno");
  // Lowers the seats directly on the server, so the limit is reached without adding employees
  // first.
  backEnd.change("bruno", { seats: 4 });
  const { EmployeeList, LicenseAvailable } = await ask(bruno, "SmallBusinessEmployee/GetEmployeeDetails", {
    status: "Tous",
  });
  // Six employees are listed though there are four seats, and none is free.
  expect([EmployeeList.length, LicenseAvailable]).toEqual([6, 0]);
  // The listed employee is sent back with an action, the way the save expects it.
  const reactivated = { ...EmployeeList[5], Action: "REACTIVATE" };
  const save = (employee: object) =>
    ask(bruno, "SmallBusinessEmployee/SaveEmployeeDetails", { EmployeeList: [employee], Source: "Mobile" });
  // Refused while no seat is free. The refusal is in IsSuccess, so ask lets it through.
  expect((await save(reactivated)).IsSuccess).toBe(false);
  // Cancelling one employee frees a seat, and the very same request then succeeds.
  await save({ ...EmployeeList[0], Action: "CANCEL" });
  expect((await save(reactivated)).IsSuccess).toBe(true);
});

test("a business is unlinked, searched for, and linked", async () => {
  const bruno = await client.signIn("bruno");
  // Starts from a business without a link to this bureau, so the search and the registration are
  // really needed.
  backEnd.change("bruno", { bureaus: { CREDITSAFE: { state: "unlinked" } } });
  const bureau = { CreditProvider: "CREDITSAFE" };
  const path = "SmallBusinessCreditReport";
  // Reports come as a list even for one bureau. The refusal stands in the report's own Errors and
  // not in the answer's error.
  const [refused] = await ask(bruno, `${path}/GetBusinessCreditReport`, bureau);
  expect(refused.Errors[0]).toMatch(/^Failed to retrieve business credit report : No company is being monitored/);
  const wanted = { Name: "Quarry Lane Bakery", City: "Fairport", State: "NY", SearchLimit: "10", ...bureau };
  const { Companies } = await ask(bruno, `${path}/SearchCompany`, wanted);
  // The search calls the key Id and the registration CompanyId, so it is taken out and renamed
  // while the other fields pass through unchanged.
  const { Id, ...company } = Companies[0];
  const BusinessInfoList = [{ CompanyId: Id, ...company, ...bureau }];
  await ask(bruno, `${path}/RegisterBusinessForCreditMonitoring`, { BusinessInfoList });
  const [report] = await ask(bruno, `${path}/GetBusinessCreditReport`, bureau);
  // The report exists right after the registration and is dated with the fixed day.
  expect(report).toMatchObject({ IsSuccess: true, CreatedDate: "03/15/2024" });
});

test("a sign-up, sent twice, makes one account that can sign in", async () => {
  // Used again as the user name when the new account signs in.
  const email = "new@household.example";
  const request = {
    BWDUserID: null,
    isIronvaleFlow: true,
    UserType: "ziz",
    PartnerID: "100",
    bwdDetails: { monitorPrimaryEmail: "False", BWDOrderId: null, BWDOfferId: null, TosCheck: null },
    NotificationPreference: {
      TextAlerts: false,
      EmailIdentityNotification: false,
      PushNotification: false,
      EmailNotification: false,
    },
    SubscriberInfo: {
      FirstName: "New",
      MiddleInitial: "",
      LastName: "Person",
      Email: email,
      DateOfBirth: "12/31/1990",
      SSN: "666010099",
      ChekcSSN: "666010099",
      SSN4Digits: null,
      Address1: "1 Mill Street",
      Address2: "",
      City: "Fairport",
      State: "NY",
      Zip: "14450",
      Country: "US",
      Phone: "+15855550199",
      SMSNumber: "",
      Password: "Household-9",
      MfaSmsNumber: "",
      MfaVoiceCallNumber: "",
      PartnerID: 100,
      BusinessName: "",
      BusinessEmailDomainName: "",
      NoOfEmployees: "",
    },
    EnrollmentDetails: {
      IronvaleId: "",
      SubrPk: "",
      ProvisionalId: "HOME",
      SubscriberType: "CONSUMER",
      EnrollmentType: "PROVISIONAL",
      PaymentType: "",
    },
    PackageOfferDetails: {
      PackageCode: "CORV-PLUS",
      OfferCode: "",
      ProgramSegment: "",
      GroupID: "",
      packagePrice: 17.95,
      SMBLicenseLimit: "",
    },
    SecurityQuestionAnswer: [{ question: "In what city were you born?", answer: "Fairport" }],
  };
  // Posted outside the gateway and without a session, as the person has no account yet.
  const complete = (body: object) => client.post("/PublicAPIV3/CorvaneRegistration/rest/CompleteRegistration", body);
  // The second request is sent after the first is answered and must get the same OK, so a repeated
  // submission isn't an error for the sender.
  expect([(await complete(request)).body, (await complete(request)).body]).toEqual([
    { Status: "OK" },
    { Status: "OK" },
  ]);
  // The same body under another PartnerID is turned down, so the OK above isn't given to just
  // anything.
  expect((await complete({ ...request, PartnerID: "536" })).body.Status).not.toBe("OK");
  // Signing in with the password from the request proves that the account was really stored.
  const { body: tokens } = await client.grant({ grant_type: "password", username: email, password: "Household-9" });
  const { body } = await client.gateway(tokens.access_token)("api/accountInfo/getAccountInformation");
  // The phone was sent as "+15855550199" and is shown without the country code; the account is
  // dated with the fixed day.
  expect(body._unifiedAccountInfo).toMatchObject({ phone: "5855550199", accountCreationDate: "03/15/2024" });
});
