import { getSaveBillingParameters, type PaymentInfo } from "./billingRequests";

const chosen = (selection: string) => ({ options: [], selection, readOnly: false });
const address = { address1: "12 Lantern Row", address2: "", city: "Fairport", state: chosen("NY"), zipCode: "14450" };
const payment: PaymentInfo = {
  paymentMethod: { selection: "CC", name: "Credit card", options: [] },
  creditCard: {
    cardType: chosen("American Express"),
    nameOnCard: "Nora Field",
    cardNumber: "378282246310005",
    expDateMo: "04",
    expDateYr: "31",
    securityCode: "1234",
  },
  eft: {
    accountType: chosen("Checking"),
    nameOnAccount: "Nora Field",
    accountNumber: "000111",
    routingNumber: chosen("000000042"),
    bankName: null,
    bankNameString: "Lantern Bank",
  },
  billingAddress: null,
};
const sentAddress =
  '"BillingAddress":{"Address1":"12 Lantern Row","Address2":"","City":"Fairport","State":{"Selection":"NY"},' +
  '"ZipCode":"14450","Phone":""},"PaymentMode":{"Selection":"CC"}';

test("a card replaces the payment method", () => {
  expect(JSON.stringify(getSaveBillingParameters(payment, true, { ...address, phone: null }))).toBe(
    '{"CreditCardDetails":{"CardType":{"Selection":"AMEX"},"NameOnCard":"Nora Field","CardNumber":"378282246310005",' +
      `"ExpDateMo":"04","ExpDateYr":"31","SecurityCode":"1234"},${sentAddress},"eftDetails":null}`,
  );
});

test("a bank account replaces it, with what was typed where there was nothing to choose", () => {
  expect(JSON.stringify(getSaveBillingParameters(payment, false, address))).toBe(
    '{"eftDetails":{"nameOnAccount":"Nora Field","routingNumber":{"selection":"000000042"},"accountNumber":"000111",' +
      `"bankName":{"selection":"Lantern Bank"},"accountType":{"selection":"Checking"}},${sentAddress},` +
      '"CreditCardDetails":null}',
  );
});
