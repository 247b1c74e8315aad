/*
 * Checks the row builders on small records: which identity numbers appear, what the end of an
 * address is called, which passport becomes the main one and how a credit bureau is worded.
 * Country and international support are read from AccountStore while the rows are built, so the
 * tests set them first.
 */
import { AccountStore } from "@/stores/AccountStore";
import {
  getListForAdditionalInfo,
  getListForAddress,
  getListForCreditBureau,
  getListForPersonalInformation,
} from "./monitoringListBuilders";
import { getValueToShow } from "./rowTexts";

const [ssn, sin, nid] = ["Social Security Number", "Social Insurance Number", "National Identification Number"];
const heldSin = { "monitoring-sin": { sin: "046454286" } };

// With Canada and a held SIN, an account without international support still gets just the empty
// SSN row. With support, the held SIN suffices; in Germany it stays and an empty national number
// follows.
test.each([
  { international: false, country: "CA", held: heldSin, rows: [`${ssn} `] },
  { international: true, country: "CA", held: { ssn: "123456789" }, rows: [`${ssn} XXX-XX-6789`, `${sin} `] },
  { international: true, country: "CA", held: heldSin, rows: [`${sin} XXX-XXX-286`] },
  { international: true, country: "DE", held: heldSin, rows: [`${sin} XXX-XXX-286`, `${nid} `] },
])("identity numbers in $country, international: $international", ({ international, country, held, rows }) => {
  Object.assign(AccountStore, { isSupportInternational: international, country });
  // The first four rows are name, e-mail, phone and date of birth.
  const numbers = getListForPersonalInformation(held, { showPersonalInfo: true, showSSN: true }).slice(4);
  expect(numbers.map((row) => `${row.title} ${getValueToShow(row)}`)).toEqual(rows);
  // The switches passed in lack showNationalId, so that row alone is hidden.
  expect(numbers.map(({ isShow }) => isShow)).toEqual(numbers.map(({ title }) => title !== nid));
});

test.each([
  [false, "CA", "State|Zip Code"],
  [true, "", "State|Zip Code"],
  [true, "CA", " Province|Postal Code"],
  [true, "DE", "Region|Postal Code"],
])("international: %s, an address in '%s' ends in %s", (international, country, titles) => {
  AccountStore.isSupportInternational = international;
  const rows = getListForAddress({ "address-country": country }, { showAddress: true });
  expect(rows.slice(3).map(({ title }) => title)).toEqual(titles.split("|"));
});

// The main passport is missing, unwatched, or watched but empty. OLD2 is an unwatched extra and
// must not be chosen before P.
test.each([undefined, { passport: "OLD1" }, { passport: "", "is-monitored": true }])(
  "the first watched extra takes the place of the main passport %j",
  (main) => {
    const watched = (passport: string) => ({ passport, "monitor-id": 123, "is-monitored": true });
    const section = {
      "passport-primary": main,
      "additional-passports": [{ passport: "OLD2" }, watched("P"), watched("Q")],
    };
    const before = structuredClone(section);
    expect(getListForAdditionalInfo(section)[1]).toMatchObject({
      value: "P",
      monitorId: "123",
      recordId: "",
      additionalPassports: [{ passport: "Q" }],
      isShow: false,
    });
    // The promoted extra is taken from a filtered copy; the record itself must keep its list.
    expect(section).toEqual(before);
  },
);

test("a business's bureau is Dun & Bradstreet unless it is Creditsafe", () => {
  const numbers = { "business-credit-safe-number": "US-1", "business-duns-number": "00-2" };
  const shown = ["CREDITSAFE", ""].map((provider) => getListForCreditBureau(numbers, provider)[0]?.value);
  expect(shown).toEqual(["Credit Safe - US-1", "Dun & Bradstreet - 00-2"]);
});
