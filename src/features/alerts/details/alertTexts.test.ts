import type { AlertDetailEntry } from "@/api/useAlertsApi";
import { I18nService } from "@/i18n/I18nService";
import { rebuildLocalisedTables } from "@/i18n/localisedTable";
import { MessageConstants } from "@/i18n/MessageConstants";
import {
  getBreachKeyValues,
  getKeyValueArrayForMultipleSexOffenderAlert,
  getNegativeDataAlertValues,
} from "./alertDetailRows";
import { getAlertHelp } from "./alertHelp";

const breachRows = (alertBreachDetails: object) => getBreachKeyValues({ alertBreachDetails } as AlertDetailEntry, []);

test("a breach's rows follow the order of the answer, and leave out what is empty", () => {
  const actionList = { actionList: [{ name: "Lock" }, { name: "Read" }] };
  expect(breachRows({ breachId: 1, actionList, score: 7, organizationName: "Clinic" })).toEqual([
    { key: "How Do I Protect My Self?", value: "• Lock\n\n• Read" },
    { key: "Breach Risk Rating", value: "7     High Risk (7 of 10)" },
    { key: "Breached Organization", value: "Clinic" },
  ]);
  expect(breachRows({ organizationName: "", actionList: null, score: 11 })).toEqual([
    { key: "Breach Risk Rating", value: "11 " },
  ]);
  expect([3, 4, 6].map((score) => breachRows({ score })[0]?.value.match(/\w+ Risk/)?.[0])).toEqual([
    "Low Risk",
    "Moderate Risk",
    "Moderate Risk",
  ]);
});

test.each([
  ["French", "Risque élevé (7 sur 10)"],
  ["English", "High Risk (7 of 10)"],
])("a breach's risk is told in %s", (language, told) => {
  I18nService.setRegionBasedOnLanguage(language);
  rebuildLocalisedTables();
  expect(breachRows({ score: 7 })[0]?.value).toContain(told);
});

test("an offender's record keeps the fields that hold a text", () => {
  const record = { Age: 40, "Address 1": "1 Main St", Name: "", Photo: null, Offense: "Listed" };
  const { keyValueArray, keyValueToShow } = getKeyValueArrayForMultipleSexOffenderAlert(record);
  expect([keyValueArray, keyValueToShow].map((rows) => rows.map(({ key }) => key))).toEqual([
    ["Address 1", "Offense"],
    ["Address 1"],
  ]);
});

test.each([
  ["DFA|", "DFA|1234.5", ["$", "$1,234.50"], "Derogatory Filing Amount(DFA)"],
  ["DFA|1", "DFC|1234", ["$1.00", "1234"], "Derogatory Filing Count(DFC)"],
  ["DFC|2", "DFA|1|2", ["2"], "Derogatory Filing Count(DFC)"],
  ["5", "other|6", ["6"], undefined],
])("negative data from %s to %s", (previous, next, values, term) => {
  const { rows, texts } = getNegativeDataAlertValues([
    { key: "Previous Value", value: previous },
    { key: "New Value", value: next },
    { key: "Other", value: "DFA|9" },
  ]);
  expect([rows.map(({ value }) => value), texts?.term]).toEqual([values, term]);
});

describe("the help", () => {
  const helpFor = (serviceType: string, content = "<p>Advice</p>", type = "", showCreditLock = true) =>
    getAlertHelp({ serviceType, type }, content, showCreditLock);

  test("is chosen by the first rule that applies", () => {
    const { negativeDataWhatShouldIdo, creditActivityAlertWhatShouldIdo } = MessageConstants.Alerts;
    expect(helpFor("PullAttemptWhileFrozen", "Advice", "Negative data")).toMatchObject({ link: "creditLock" });
    expect(helpFor("PullAttemptWhileLocked", "Advice", "", false)).toEqual({ html: "Advice" });
    expect(helpFor("CreditActivityAlert", "Advice", "Negative data")).toEqual({ html: negativeDataWhatShouldIdo });
    expect(helpFor("CreditActivityAlert")).toEqual({ html: creditActivityAlertWhatShouldIdo });
  });

  test("of a transaction ends in its link, without markup", () => {
    expect(helpFor("SVC-FTM-MX", "<p>Buy &amp; pay.</p><p></p><p>See the Transactions page.</p><p></p>")).toEqual({
      runs: ["Buy & pay.\n\nSee the ", "Transactions page."],
      link: "transactions",
    });
  });

  test("of a record links the vault's first mention, if there is one", () => {
    expect(helpFor("SVC-COAMON", "<p>Your <b>Rerodure Duzod</b>, the Rerodure Duzod</p>")).toEqual({
      runs: ["Your ", "Rerodure Duzod", ", the Rerodure Duzod"],
      link: "vault",
    });
    expect(helpFor("SVC-PUBMON", "<p>Votre chambre forte</p>")).toMatchObject({ runs: ["Votre chambre forte"] });
  });
});
