/*
 * Pins the rules by which values reach the user: phone numbers, masks, score bands, file names,
 * groups, icons, dialogs and links. Most checks call a function with a row of inputs and compare
 * the whole row of results. Where a rule depends on the account, the sign-up or the device, the
 * test sets the store or the fake `device` first. Expectations that contain `os` differ between
 * iOS and Android.
 */
import { MessageConstants } from "@/i18n/MessageConstants";
import { os } from "@/platform/os";
import { AccountStore } from "@/stores/AccountStore";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { getAge, isAgeLessThan18 } from "./dates";
import { presentAlert } from "./dialogs";
import { getDocumentType, getFileType, safeFileName } from "./fileTypes";
import { groupArrayByKey } from "./groupArrayByKey";
import { getHeaderFontIconSize, getIconSize } from "./icons";
import { contactViaEmail, contactViaPhone, contactViaSMS, openUrl } from "./links";
import { getMaskEmail, getMaskedValue, getMaskUsername, transform } from "./masks";
import { getPhoneNumberWithoutCountryCallingToDisplay } from "./nationalPhoneNumber";
import { formatPhone, isPhoneNumberValid } from "./phoneNumbers";
import { isAutoFillCode } from "./runningPlatform";
import { getScoreDataOutOfHundred, getScoreDataOutOfTen, getScoreValues } from "./scoreBands";

// Tests below replace functions of the device and read the alerts and links it has recorded, so
// each begins with a reset one.
beforeEach(() => device.reset());

describe("phone numbers", () => {
  const tenDigits = "Required in a valid 10 digit format";
  const sevenToFifteen = "Required in a valid 7 to 15 digit format";

  // The columns are the account's international support and country, the same two for the sign-up,
  // and the messages for 9, 10 and 16 digits. An empty message means valid. Taiwan without
  // international support still needs ten digits.
  test.each([
    ["a partner of the United States alone", false, "TW", false, "", [tenDigits, "", tenDigits]],
    ["an international account in Canada", true, "CA", false, "", [tenDigits, "", tenDigits]],
    ["an international account without a country", true, "", false, "", [tenDigits, "", tenDigits]],
    ["an international account elsewhere", true, "TW", false, "", ["", "", sevenToFifteen]],
    ["a sign-up from Canada", false, "TW", true, "CA", [tenDigits, "", tenDigits]],
    ["a sign-up without a country yet", false, "", true, "", ["", "", sevenToFifteen]],
  ])("of %s", (_who, isAccountInternational, country, isSignUpInternational, countrySelected, messages) => {
    Object.assign(AccountStore, { isSupportInternational: isAccountInternational, country });
    Object.assign(RegistrationStore, { isSupportInternational: isSignUpInternational, countrySelected });
    const results = [9, 10, 16].map((length) => isPhoneNumberValid("5".repeat(length)));
    expect(results).toEqual(messages.map((message) => ({ isValid: message === "", message })));
  });

  test("are shown in groups while they are typed, and without the calling code", () => {
    // Hyphens that were typed don't count, and digits after the tenth are dropped.
    const typed = ["", "5", "5550", "555010", "5550100", "555-010-0100-99"].map(formatPhone);
    expect(typed).toEqual(["", "(5", "(555) 0", "(555) 010", "(555) 010-0", "(555) 010-0100"]);
    AccountStore.countryCode = "CA";
    const shown = ["+14165550123", "(416) 555-0123", "n/a", ""].map(getPhoneNumberWithoutCountryCallingToDisplay);
    expect(shown).toEqual(["4165550123", "4165550123", "n/a", ""]);
  });
});

test("personal values are masked by what they are", () => {
  const { personalInfo, additionalInformation } = MessageConstants.Vault.monitored;
  // Each row holds title, value and shown text. The title picks the mask; without one the last
  // four characters stay, so "5550100123" gets six asterisks before "0123". Values too short for
  // their mask come back whole.
  const masked = [
    [personalInfo.ssn, "123456789", "XXX-XX-6789"],
    [personalInfo.ssn, "6789", "XXX-XX-6789"],
    [personalInfo.ssn, "789", "789"],
    [personalInfo.sin, "123456789", "XXX-XXX-789"],
    [personalInfo.nid, "123456789", "XXX XXX 789 "],
    [additionalInformation.motherMaidenName, "Lovelace", "*****ace"],
    [undefined, "5550100123", "******0123"],
    [undefined, "123", "123"],
    [undefined, "", ""],
  ] as const;
  expect(masked.map(([title, value]) => getMaskedValue(value, title))).toEqual(masked.map(([, , shown]) => shown));
  expect(transform("123456789", true)).toBe("6789");
  // The last four characters are masked, except the underscore: "ce_7" turns into "**_*".
  expect(["ada", "ada-love", "lovelace_7"].map(getMaskUsername)).toEqual(["ada", "ada-****", "lovela**_*"]);
});

test("an e-mail address stays recognisable; what isn't one is only masked for error records", () => {
  const addresses = ["lovelace@example.co.uk", "ada@ab.com", "", "ada.lovelace"];
  // The name keeps its first three characters, the domain its first and its last four:
  // "example.co.uk" becomes "e", eight asterisks and "o.uk".
  expect(addresses.map((address) => getMaskEmail(address))).toEqual([
    "lov*****@e********o.uk",
    "ada@ab.com",
    "",
    "ada.lovelace",
  ]);
  // The second argument asks for a mask even where the text is no address.
  expect(["ada.lovelace", "ada"].map((name) => getMaskEmail(name, true))).toEqual(["ada.l****@***.**", "ada"]);
});

test("a band of scores reaches up to its limit", () => {
  // 600 is still "Very Poor" and 601 already "Poor": a limit belongs to the band below it.
  const credit = [600, 601, 657, 719, 780, 781, Number.NaN].map((score) => getScoreValues(score).lenderText);
  expect(credit).toEqual(["Very Poor", "Poor", "Poor", "Fair", "Good", "Excellent", "Excellent"]);
  const safety = [0, 49, 50, 89.5, 90, 101].map((score) => getScoreDataOutOfHundred(score).riskCategory);
  const [least, slightly, most] = ["Least Protected", "Slightly Protected", "Most Protected"];
  expect(safety).toEqual([least, least, slightly, least, most, least]);
  const risk = [0, 3, 4, 6.5, 10].map((score) => getScoreDataOutOfTen(score).riskSeverity);
  expect(risk).toEqual(["Low Risk", "Low Risk", "Moderate Risk", "Low Risk", "High Risk"]);
  // The flag changes the colour for the same score.
  expect([getScoreDataOutOfTen(1, true).riskColor, getScoreDataOutOfTen(1).riskColor]).toEqual(["#00810F", "#67D995"]);
});

test("a file name can't be a path", () => {
  const names = ["../../a.pdf", "..\\a\u0000.pdf", "..", "", "report.v2.PDF"];
  expect(names.map(safeFileName)).toEqual([".._.._a.pdf", ".._a_.pdf", "file", "file", "report.v2.PDF"]);
  // Without a dot the whole name, in lower case, is the type.
  expect(["report.v2.PDF", "Makefile", ""].map(getDocumentType)).toEqual(["pdf", "makefile", ""]);
  expect(["PDF", "odp", "png", ""].map(getFileType)).toEqual(["PDF", "PPT", "", ""]);
});

test("groups come in the order of years, then of occurrence", () => {
  // "constructor" is a property that plain objects inherit; as a year it must still start a group
  // of its own.
  const list = ["2023", "constructor", "2019", "April", "2023"].map((year, id) => ({ id, year }));
  // JavaScript lists keys that are whole numbers first, in ascending order, and the others as they
  // were added.
  expect(Object.keys(groupArrayByKey(list, "year"))).toEqual(["2019", "2023", "constructor", "April"]);
  expect(groupArrayByKey(list, "year")["2023"]).toEqual([list[0], list[4]]);
  expect(Object.keys(groupArrayByKey(undefined, "length"))).toEqual([]);
});

test("icons grow with the texts up to their limit, and are larger on tablets", () => {
  device.windowSize.change({ fontScale: 1.5 });
  // 14 × 1.5 = 21 stays below the limit of 22, while 16 × 1.5 = 24 is cut to it. Without a limit
  // given, 30 ends at 25.
  expect([getIconSize(14, 22), getIconSize(16, 22), getIconSize(30)]).toEqual([21, 22, 25]);
  device.deviceInfo.isTablet = () => true;
  expect([getHeaderFontIconSize(true), getHeaderFontIconSize(false)]).toEqual([26, 52]);
});

test("only iOS 12 and later fills in a code that comes as a text message", () => {
  const offers = (version: string, method = "Text Message") => {
    device.deviceInfo.getSystemVersion = () => version;
    return isAutoFillCode(method);
  };
  expect([offers("12.0"), offers("11.4"), offers("18.1", "Email")]).toEqual([os === "ios", false, false]);
});

describe("dialogs and links", () => {
  // Dialogs without a title wait 100 ms before they open, so the fake timers have to pass that
  // point before the open alerts are read.
  const messages = async () => {
    await jest.advanceTimersByTimeAsync(100);
    return device.alert.open.map(({ message }) => message);
  };

  test("a dialog that may be left has a second button on iOS alone", () => {
    presentAlert("Title", undefined, undefined, undefined, true);
    const [shown] = device.alert.open;
    expect(shown).toMatchObject({ title: "Title", message: "", cancelable: true });
    expect(shown?.buttons?.map(({ text }) => text)).toEqual(os === "ios" ? ["Ok", "Cancel"] : ["Ok"]);
  });

  test.each([
    ["arbor.example/login?a=b ", "https://arbor.example/login?a=b"],
    ["arbor.example:8080", "https://arbor.example:8080"],
    ["javascript:steal()", "https://javascript:steal()"],
    [" http://arbor.example ", "http://arbor.example"],
    ["érable.example", "https://érable.example"],
    ["tel:8005550100", "tel:8005550100"],
  ])("%s is opened as %s", async (address, opened) => {
    openUrl(address);
    expect(await messages()).toEqual([]);
    expect(device.links.calls.at(-1)).toEqual({ name: "open", arguments: [opened] });
  });

  test("an address that can't be opened is named, and the failure too", async () => {
    openUrl("unknown://page");
    // Both dialogs stay open, in the order in which they were shown.
    expect(await messages()).toEqual([
      "Cannot Open URL unknown://page",
      "An error occurred: No app opens this address",
    ]);
  });

  test("mail, phone and text message get what each platform's apps read", async () => {
    contactViaEmail("help@example.com", "M1");
    contactViaPhone("800 555");
    contactViaSMS("800555", "M1");
    contactViaSMS("", "M1");
    // Only iOS gets the body percent-encoded; Android gets the line breaks and spaces as they are.
    const body = os === "ios" ? "%0A%0A%0A%0A--MemberId%3A%20M1" : "\n\n\n\n--MemberId: M1";
    // Four contacts were tried but three links opened: the empty number leads to the dialog
    // checked below instead.
    expect(device.links.calls.map((call) => call.arguments[0])).toEqual([
      `mailto:help@example.com?body=${body}`,
      os === "ios" ? "tel:800%20555" : "tel:800 555",
      `sms:800555${os === "ios" ? "&" : "?"}body=${body}`,
    ]);
    expect(await messages()).toEqual(["Phone number not valid"]);
  });
});

test.each([
  getPhoneNumberWithoutCountryCallingToDisplay,
  isPhoneNumberValid,
  getAge,
  isAgeLessThan18,
  getDocumentType,
  getFileType,
])("%p takes a field that the server left out for an empty text", (rule) => {
  // `toEqual` takes NaN as equal to NaN, which `getAge` needs here, since it has no number for an
  // empty date.
  expect([rule(null), rule(undefined)]).toEqual([rule(""), rule("")]);
});
