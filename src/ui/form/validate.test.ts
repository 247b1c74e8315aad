/*
 * Checks the validation rules through `validate`, as forms use them, rather than pattern by
 * pattern. A table lists values that each kind of field takes and refuses. Further tests cover the
 * time a hostile-looking long text takes, the field name before a message and the change of
 * language. The last one changes a language shared by the whole module and puts it back.
 */
import { I18nService } from "@/i18n/I18nService";
import { rebuildLocalisedTables } from "@/i18n/localisedTable";
import { validate } from "./validate";

// Each row has the kind, the values that pass and the values that fail. `accountName` has no rule,
// so nothing could stand in its last list.
test.each([
  ["email", ["a@b.co", "o'neil+x@mail.example.com", "é_1@b-c.de"], ["a@b", "a b@c.de", "@b.co", "a@b..co", "a.@b.co"]],
  ["loginUsername", ["jane.doe-1"], ["jane doe", "jane@doe"]],
  ["password", ["Passw0rd!", 'aB3"5678'], ["Passw0rd", "Pasw0r!", "PASSW0RD!", "Ünw0rd!!", "Passw0rd!\n"]],
  ["mfaCode", ["123", "123456"], ["12", "1234567", "12345a"]],
  ["firstName", ["Anne-Marie O'Neil", "Zoë O’Neil"], ["R2D2", "Anne_Marie"]],
  ["middleInitial", ["É"], ["AB", "1"]],
  ["ssn", ["", "1234"], ["123", "12345"]],
  ["fullSin", ["", "123456789"], ["12345678", "123-456-789"]],
  ["passport", ["A1234"], ["A12", "A 1234"]],
  ["streetNumber", ["12 Rue de l'Église #3, B.", "1/2 Côte d’Abraham"], ["Main & 3rd"]],
  ["city", ["Winston-Salem", "Coeur d'Alene", "Coeur d’Alene", "Saint-Jérôme", "St. Louis"], ["Area 51"]],
  ["institutionName", ["Caisse Érable", "Mill & Pond (2)"], ["Mill/Pond"]],
  ["businessName", ["Café d’Hiver, Inc."], ["Café_Hiver"]],
  ["firstLastBank", ["Maëlle Foyer"], ["M. Foyer"]],
  ["NameOnAccount", ["Maëlle Foyer"], ["Maëlle 2"]],
  ["cardHolderName", ["Noël B. O’Neil"], ["Noël 2"]],
  ["zipCode", ["12345", "123456789", "12345-6789"], ["1234", "12345-678"]],
  ["phoneNumber", ["(212)5550100"], ["212-555-0100", "212 5550100"]],
  ["companyDomainName", ["", "example.com", "a-b.example.museum"], ["www.example.com", "example", "-a.com"]],
  ["employeeIdNumber", ["", "12-3456789", "123456789"], ["1234-56789"]],
  ["CardNumber", ["123456789012345", "1234567890123456"], ["12345678901234", "12345678901234567"]],
  ["pin", ["", "1", "1234"], ["12345", "a"]],
  ["customerServicePhoneNumber", ["", "(212) 555-0100", "212.555.0100"], ["1 212 555 0100"]],
  ["fax", ["", "1-212-555-0100", "(212) 5550100"], ["112-555-0100"]],
  ["itemName", ["Safe 1"], ["two\nlines"]],
  ["passwordNotes", ["two\nlines", "x".repeat(500)], ["x".repeat(501)]],
  ["ExpirationDate", ["", "02/29"], ["2/29", "02/2029"]],
  ["RoutingNumber", ["123456789"], ["12345678", "1234567890"]],
  ["BankName", ["Smith & Sons-Bank", "Caisse Érable"], ["Bank 1"]],
  ["onlyNumber", ["100", "99.50"], ["1,000", ".5"]],
  ["accountName", ["anything at all"], []],
])("what a field of the kind %s takes and refuses", (type, good, bad) => {
  // Runs both lists together and keeps what passes. Equality with `good` then proves two things at
  // once, and a failure names the values that went to the wrong side.
  const taken = [...good, ...bad].filter((value) => validate(type, value) === undefined);
  expect(taken).toEqual(good);
});

// Neither text has an "@", so the pattern has to give up on each. A pattern that could split the
// dashes in many ways would try them all first.
test("a long run of dashes is refused at once", () => {
  const start = process.cpuUsage(); // not the time of day: a busy machine makes a test wait
  expect(validate("email", `a${"-".repeat(60)}`)).toBe("Please enter a valid email address");
  expect(validate("loginEmail", `a${"-a".repeat(5000)}`)).toBe("Please enter a valid email address");
  // `cpuUsage` counts in microseconds, so the division gives milliseconds: both checks together
  // get less than half a second.
  expect(process.cpuUsage(start).user / 1000).toBeLessThan(500);
});

test("a text without a caret follows the name of the field", () => {
  // The key is split before its capital and put in lower case, which makes "Login username" of
  // `loginUsername`.
  expect(validate("loginUsername", "a b")).toBe("Login username Please enter valid email address or username");
  expect(validate("loginUsername", "a b", false)).toBe("Please enter valid email address or username");
});

// The table holds finished texts, so each change of language needs a rebuild before `validate`
// shows it. English is back before the comparison, so that a failure here doesn't leave later
// tests in French.
test("the texts follow the language", () => {
  I18nService.setRegionBasedOnLanguage("French");
  rebuildLocalisedTables();
  const french = validate("email", "a");
  I18nService.setRegionBasedOnLanguage("English");
  rebuildLocalisedTables();
  expect([french, validate("email", "a")]).toEqual([
    "Veuillez saisir une adresse courriel valide",
    "Please enter a valid email address",
  ]);
});
