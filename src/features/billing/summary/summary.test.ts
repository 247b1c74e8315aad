/*
 * Tests the billing summary and the payment history through their hooks, without drawing the
 * pages. The gateway is given an answer, the hook is rendered and loads, and its state is
 * compared.
 */
import { I18nService } from "@/i18n/I18nService";
import { rebuildLocalisedTables } from "@/i18n/localisedTable";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { signInAfresh } from "@/test/signedInAccount";
import { useBillingInformationLogic } from "./useBillingInformationLogic";
import { usePaymentHistoryLogic } from "./usePaymentHistoryLogic";

// Each test starts from a new sign-in, so nothing depends on the test before it.
beforeEach(() => signInAfresh());

const card = { selection: "CC", name: "Credit Card" };
const row = (key: string, value: string) => ({ key, value });

// A method needs a selection and at least one detail. An empty card gives only the method's row,
// so hasMethod is false, while an account type that is there without a selection still gives a
// second row with "". A city without address1 makes no address. In the last case the missing
// address2 and phone leave their comma and line break behind.
test.each([
  [{}, { hasError: true }],
  [null, { hasError: true }],
  [{ paymentMethod: card, creditCard: {} }, { hasMethod: false }],
  [{ paymentMethod: { selection: "" }, eft: { accountNumber: "**17" } }, { hasMethod: false }],
  [
    { paymentMethod: { selection: "EFT", name: "" }, eft: { accountType: {} }, billingAddress: { city: "Austin" } },
    { hasMethod: true, billingInfoArray: [row("Payment Method", ""), row("Account Type", "")], billingAddress: "" },
  ],
  [
    {
      paymentMethod: card,
      creditCard: { cardNumber: "**11" },
      billingAddress: { address1: "1 Main St", city: "Austin", state: { selection: "TX" }, zipCode: "78701" },
    },
    {
      billingInfoArray: [row("Payment Method", "Credit Card"), row("Card Number", "**11")],
      billingAddress: "1 Main St, \nAustin, TX, 78701\n",
    },
  ],
])("the summary of %j", async (answer, expected) => {
  gateway.answers({ getPaymentMethodDetails: answer });
  // Only the named parts of the state are compared, so a case can leave out what it isn't about.
  expect((await renderLogic(useBillingInformationLogic)).logic.billingState).toMatchObject(expected);
});

test("the history tells a failure from no payments, and shows days and amounts as sent", async () => {
  const screen = await renderLogic(usePaymentHistoryLogic);
  const reload = (answer: object) => {
    gateway.answers({ getPaymentHistoryDetails: answer });
    return screen.act((logic) => logic.initialLoad());
  };
  // The first load ran before this test set an answer, and it ends in the general error.
  expect(screen.logic.paymentHistoryState.errorText).toBe("Something went wrong. Please try again!");
  await reload({});
  expect(screen.logic.paymentHistoryState.errorText).toBe("You do not yet have any payment history.");
  // An amount of 0 must show as "0" and not as blank, and a date of another form must come through
  // unchanged.
  await reload({
    paymentHistory: [
      { paymentMethod: "Visa", date: "2026-01-05 23:59:00", amount: 0 },
      { date: "last May", amount: "9.5" },
    ],
  });
  const shown = () => screen.logic.paymentArray.map((rows) => rows.map(({ value }) => value));
  expect(shown()).toEqual([
    ["Visa", "01/05/2026", "0"],
    ["", "last May", "9.5"],
  ]);
  I18nService.setRegionBasedOnLanguage("French");
  await screen.act(rebuildLocalisedTables);
  // Nothing was loaded again: the rows are made at each render, so the payment already held now
  // shows its day before its month.
  expect(shown()[0]).toEqual(["Visa", "05/01/2026", "0"]);
});
