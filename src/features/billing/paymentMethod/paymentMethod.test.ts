/*
 * Tests the card rules on their own, then runs the logic of two billing screens against a gateway
 * with prepared answers. Every test starts from a fresh sign-in and a clock that stands in
 * mid-March 2026, which the expiry examples depend on. For the editor, open sets up partner and
 * answers, renders the logic and returns helpers that type, save and read the fields. Results are
 * read from the requests sent, the open alerts, the navigation calls and what the logic returns.
 */
import type { PaymentInfo } from "@/api/billingRequests";
import { cardScanner } from "@/platform/modules/cardScanner";
import { telemetry } from "@/platform/telemetry";
import { AccountStore } from "@/stores/AccountStore";
import type { PartnerDetails } from "@/stores/accountRecords";
import { defaultAccountInformation } from "@/stores/accountRecords";
import { GlobalStore } from "@/stores/GlobalStore";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { signInAfresh } from "@/test/signedInAccount";
import { typedField } from "@/test/typedField";
import { addBackSlash, findCardFault, readScannedCard } from "./cardRules";
import { useBWDBillingLogic } from "./useBWDBillingLogic";
import type { FieldGroup, FieldRow } from "./useFieldGroup";
import { useManagePaymentLogic } from "./useManagePaymentLogic";

const alerts = () => device.alert.open.map(({ message }) => message);
const generic = "Something went wrong. Please try again!";
/**
 * A request that gets no answer at all, so the caller can't know whether the server acted on it.
 */
const broken = () => Promise.reject(new TypeError("Network request failed"));
/**
 * Passes as it stands, with the current month as the earliest expiry allowed. The keys follow the
 * order of the payment rows, because a later test compares its values with the fields shown.
 */
const visa = {
  cardType: "Visa",
  nameOnCard: "Nora",
  cardNumber: "4111111111111111",
  expiry: "03/26",
  securityCode: "123",
};
/**
 * Holds just what differs from the Visa card, so spreading it over that one keeps the name and the
 * expiry.
 */
const amex = { cardType: "American Express", cardNumber: "378282246310005", securityCode: "1234" };

beforeEach(async () => {
  await signInAfresh();
  // A pause ends at once, so code that waits on the clock goes on without real time passing.
  device.clock.pause = async () => {};
  // Months count from 0 here, so 2 is March. The date is built in local time, as the expiry check
  // reads it.
  device.clock.now = () => new Date(2026, 2, 15).getTime();
});

// Each row changes the valid Visa card. Rows with two faults pin the order of the checks: an empty
// name comes before an empty number, a wrong number before an empty expiry, and that before an
// empty code. At the edges, "12/35" lies in the last year allowed, "01/36" just past it, and
// "02/26" one month too early.
test.each([
  [{}, undefined],
  [{ ...amex, expiry: "12/35" }, undefined],
  [{ nameOnCard: "", cardNumber: "" }, "Field is required"],
  [{ cardNumber: amex.cardNumber, expiry: "" }, "Please enter a valid card number of 16 numbers in length"],
  [{ cardType: amex.cardType }, "Please enter a valid card number of 15 numbers in length"],
  [{ expiry: "", securityCode: "" }, "Field is required"],
  [{ expiry: "122" }, "must contain a valid 2-digit\n month and 2-digit year"],
  ...["00/27", "13/27", "1/27"].map((expiry): [object, string] => [{ expiry }, "Enter valid month"]),
  [{ expiry: "12/2" }, "Enter valid year"],
  ...["02/26", "01/36", "05/25"].map((expiry): [object, string] => [{ expiry }, "Invalid expiry date"]),
  [{ securityCode: "1234" }, "must contain a valid 3-digit number"],
  [{ ...amex, securityCode: "123" }, "must contain a valid 4-digit number"],
])("in March 2026, a card with %j", (changes, message) => {
  expect(findCardFault({ ...visa, ...changes })?.message).toBe(message);
});

test("an expiry gets its slash with the fourth digit, and a scan gives only what it read whole", () => {
  // Three digits stay bare and the fourth brings the slash. "12/2" is four characters long too,
  // but has its slash already and is left alone.
  expect(["122", "1228", "12/2"].map(addBackSlash)).toEqual(["122", "12/28", "12/2"]);
  // The type isn't in the list, the name is empty and the month has no year, so the code is all
  // that remains.
  expect(readScannedCard({ cardType: "JCB", cardholderName: "", expiryMonth: 3, cvv: "012" })).toEqual({
    securityCode: "012",
  });
});

/** Draws fields that pass their own rules, and types into them. */
function typeInto<Name extends string>(
  group: FieldGroup<Name>,
  rows: FieldRow<Name>[],
  typed: Record<string, string> = {},
) {
  const fields = group.propsOf(rows);
  for (const [row, { name }] of rows.entries()) {
    const { ref, onValueChange } = fields[row] ?? {};
    // Hands the group a field to hold on to: isValid fails while none is drawn, so a form that
    // skips this step can't be saved.
    if (typeof ref === "function") ref(typedField(""));
    // An empty string counts as typed. A name that has no row is skipped without notice, so the
    // rows must already be the right ones.
    if (typed[name] !== undefined) onValueChange?.(typed[name], "");
  }
  return fields;
}
const shownIn = <Name extends string>(group: FieldGroup<Name>, rows: FieldRow<Name>[]) =>
  group.propsOf(rows).map(({ valueToShow }) => valueToShow);

describe("the editor", () => {
  // A record as the server gives it, with the type in its short form, a masked number and a
  // calling code in the phone. Each of these differs from what the fields show.
  const onFile = {
    paymentMethod: { selection: "CC", options: ["CC", "EFT"] },
    creditCard: {
      cardType: { selection: "AMEX" },
      nameOnCard: "Nora",
      cardNumber: "****0005",
      expDateMo: "11",
      expDateYr: "29",
      securityCode: "9876",
    },
    eft: null,
    billingAddress: {
      address1: "1 Main St",
      city: "Austin",
      state: { selection: "TX" },
      zipCode: "78701",
      phone: "+15855550100",
    },
  };
  const saves = () => gateway.requests("save-billing-info");

  async function open({ record = {}, country = "US", partnerId = 100, answers = {} } = {}) {
    // The logic reads the partner while it loads, so it has to be stored before the render.
    await AccountStore.partnerDetails.set({ partnerId } as PartnerDetails);
    // The account's city and phone differ from those on file, which tells the two sources of an
    // address apart. A test's own answers come last and replace these.
    gateway.answers({
      getAccountInformation: {
        _unifiedAccountInfo: { ...defaultAccountInformation._unifiedAccountInfo, country, city: "Salem", phone: "12" },
      },
      GetTermsConditions: { LegalDocuments: [{ Type: "EFT", Value: "<p>Terms</p>" }] },
      GetStates: {},
      "save-billing-info": { hasError: false },
      getPaymentMethodDetails: onFile,
      ...answers,
    });
    // Changes what the screen is opened with, but not what the gateway gives when the record is
    // read again.
    const paymentInfo = { ...onFile, ...record } as unknown as PaymentInfo;
    const screen = await renderLogic(useManagePaymentLogic, { route: { params: { paymentInfo } } });
    const type = (typed: Record<string, string>) =>
      screen.act(({ payment }) => typeInto(payment.group, payment.rows, typed));
    // Draws the address fields and presses the return key of the last one, which leads to the same
    // handler as the Save button. The payment fields are drawn by type alone.
    const save = () => screen.act(({ address }) => typeInto(address.group, address.rows).at(-1)?.onSubmitEditing?.());
    const shown = () => shownIn(screen.logic.payment.group, screen.logic.payment.rows);
    return { screen, type, save, shown };
  }

  // For "US" the calling code is taken off for display and put back on sending. A blank country
  // leaves the number unparsed, so it goes out as bare digits without the plus.
  test.each([
    ["US", "+15855550100"],
    [" ", "15855550100"],
  ])("sends a card with the phone as read for the country '%s'", async (country, Phone) => {
    const { screen, type, save, shown } = await open({ country });
    // Nothing goes out from an untouched form: the number and the expiry on file aren't carried
    // into the fields and must be typed.
    await save();
    expect([shown(), saves()]).toEqual([["Credit Card", "American Express", "Nora", "", "", "9876"], []]);
    await type({ cardNumber: amex.cardNumber, expiry: "04/30" });
    await save();
    // The type has turned from its full name back into the short form, and the expiry is split
    // into two values.
    expect(saves()).toEqual([
      {
        CreditCardDetails: {
          CardType: { Selection: "AMEX" },
          NameOnCard: "Nora",
          CardNumber: amex.cardNumber,
          ExpDateMo: "04",
          ExpDateYr: "30",
          SecurityCode: "9876",
        },
        BillingAddress: {
          Address1: "1 Main St",
          Address2: "",
          City: "Austin",
          State: { Selection: "TX" },
          ZipCode: "78701",
          Phone,
        },
        PaymentMode: { Selection: "CC" },
        eftDetails: null,
      },
    ]);
    expect(screen.navigation.goBack).toHaveBeenCalledTimes(1);
  });

  test("sends a first bank account, and only after the terms", async () => {
    const { screen, type, save } = await open();
    // The method is chosen in a step of its own, because the bank fields have rows only after the
    // logic has drawn again.
    await type({ method: "EFT" });
    await type({
      accountType: "Checking",
      nameOnAccount: "Nora",
      accountNumber: "7766",
      routingNumber: "000000518",
      bankName: "Lantern",
    });
    // Takes the contact's address, so "Salem" goes out below and not "Austin". Its phone "12" is
    // too short to be parsed and is sent as it is.
    await screen.act((logic) => logic.handleSwitchChange(true));
    await save();
    // For a bank account the save stops at the terms, with no request made; handleEFTSave is what
    // sends it.
    expect([saves(), screen.logic.paymentState.showTermsAndCondition]).toEqual([[], true]);
    await screen.act((logic) => logic.handleEFTSave());
    expect(saves()).toMatchObject([
      {
        eftDetails: {
          accountType: { selection: "Checking" },
          nameOnAccount: "Nora",
          accountNumber: "7766",
          routingNumber: { selection: "000000518" },
          bankName: { selection: "Lantern" },
        },
        BillingAddress: { City: "Salem", Phone: "12" },
        PaymentMode: { Selection: "EFT" },
        CreditCardDetails: null,
      },
    ]);
  });

  // One row is an answer that refuses, the other no answer at all. The messages differ, but both
  // times the page stays open.
  test.each([
    [{ hasError: true, errors: [] }, "Error in Saving Data"],
    [broken, generic],
  ])("keeps what was typed after %j, until a method is chosen", async (answer, message) => {
    const { screen, type, save, shown } = await open({ answers: { "save-billing-info": answer } });
    await type(visa);
    await save();
    expect([alerts(), screen.navigation.goBack.mock.calls, shown()]).toEqual([
      [message],
      [],
      ["Credit Card", ...Object.values(visa)],
    ]);
    // Choosing a method empties the number and the expiry, even if it is the one already chosen.
    await type({ method: "Credit Card" });
    expect(shown().slice(3, 5)).toEqual(["", ""]);
  });

  test("without an answer, a save counts as done only if the record shows something new", async () => {
    const answers = { "save-billing-info": broken };
    const { screen, type, save } = await open({ answers });
    // Ends in the same four digits and has the same name and expiry as the card on file. Only the
    // security code is new, so reading the record again proves nothing and the save counts as
    // failed.
    await type({ cardNumber: amex.cardNumber, expiry: "11/29", securityCode: "1111" });
    await save(); // The record shows no security code.
    expect([alerts(), screen.navigation.goBack.mock.calls.length]).toEqual([[generic], 0]);
    // The record now shows "12/30" where the one the screen opened with shows "11/29". That change
    // is the proof that the save arrived.
    gateway.answers({
      getPaymentMethodDetails: { ...onFile, creditCard: { ...onFile.creditCard, expDateMo: "12", expDateYr: "30" } },
    });
    await type({ expiry: "12/30" });
    await save();
    expect(screen.navigation.goBack).toHaveBeenCalledTimes(1);
  });

  test("takes a scan as the first card, without holding off the PIN check, and records a closed scanner", async () => {
    const { screen, type, shown } = await open({ record: { creditCard: null } });
    // Neither scan below gives a type, so this one has to be still there at the end.
    await type({ cardType: "Discover" });
    const scan = jest.spyOn(cardScanner, "scan").mockRejectedValueOnce(new Error("Closed"));
    // The flag is read while the scan runs: if it were set, the number would be missing from the
    // fields below.
    scan.mockImplementationOnce(async () => (GlobalStore.isIAPFlow ? {} : { cardNumber: "6011" }));
    // The first round meets the closed scanner and the second reads a number, so one failure
    // doesn't block the next try.
    for (let scans = 0; scans < 2; scans++) await screen.act(({ payment }) => payment.scanCard());
    expect([shown(), telemetry.errors]).toEqual([
      ["Credit Card", "Discover", "", "6011", "", ""],
      ["Scan Card on Manage Payment Page."],
    ]);
  });

  test("locks what a partner or the record leaves no choice in", async () => {
    const lockedIn = ({ screen }: Awaited<ReturnType<typeof open>>) =>
      screen.logic.payment.rows.filter(({ disabled }) => disabled).map(({ name }) => name);
    // For this partner the security code is locked as well, but just when the record holds one;
    // the next case empties it and the field opens.
    expect(lockedIn(await open({ partnerId: 474 }))).toEqual(["method", "cardType", "securityCode"]);
    const creditCard = { ...onFile.creditCard, securityCode: "" };
    expect(lockedIn(await open({ partnerId: 474, record: { creditCard } }))).toEqual(["method", "cardType"]);
    // A single option leaves nothing to choose, so the method is locked for the default partner
    // too.
    expect(lockedIn(await open({ record: { paymentMethod: { selection: "EFT", options: ["EFT"] } } }))).toEqual([
      "method",
    ]);
  });

  // Each row spoils one of the loads: no terms document, no account, no answer for the states. One
  // failure is enough for the page to report an error.
  test.each([{ GetTermsConditions: { LegalDocuments: [] } }, { getAccountInformation: {} }, { GetStates: broken }])(
    "doesn't open after %j",
    async (answers) => expect((await open({ answers })).screen.logic.paymentState.hasError).toBe(true),
  );
});

test("the second brand's form: a scan replaces what no save has passed, and the card goes out in its own body", async () => {
  gateway.answers({ "save-billing-info": { hasError: false }, getPaymentMethodDetails: {} });
  const paymentInfo = { creditCard: { nameOnCard: "Otis" } } as PaymentInfo;
  const screen = await renderLogic(useBWDBillingLogic, { route: { params: { paymentInfo } } });
  // None of this has passed a save. The scan keeps the chosen type but empties the code and the
  // zip, which is why both are typed again further down.
  await screen.act(({ card, rows }) =>
    typeInto(card, rows, { cardType: amex.cardType, securityCode: "1", billingZip: "14607" }),
  );
  jest.spyOn(cardScanner, "scan").mockResolvedValue({ cardNumber: amex.cardNumber, expiryMonth: 11, expiryYear: 2030 });
  await screen.act((logic) => logic.scanCard());
  expect(shownIn(screen.logic.card, screen.logic.rows)).toEqual([
    "Otis",
    amex.cardType,
    amex.cardNumber,
    "11/30",
    "",
    "",
  ]);
  // The return key of the last row runs the save. Number and expiry are still those of the scan.
  await screen.act(({ card, rows }) =>
    typeInto(card, rows, { securityCode: "1234", billingZip: "14607" }).at(-1)?.onSubmitEditing?.(),
  );
  const cardType = { options: [], selection: "AMEX", readOnly: true };
  expect(gateway.requests("save-billing-info")).toEqual([
    {
      creditCardDetails: {
        cardType,
        cardNumber: amex.cardNumber,
        nameOnCard: "Otis",
        expDateMo: "11",
        expDateYr: "30",
        securityCode: "1234",
        billingZip: "14607",
      },
      isBWDUser: false,
    },
  ]);
});
