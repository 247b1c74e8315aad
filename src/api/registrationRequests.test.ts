import { RegistrationStore } from "@/stores/RegistrationStore";
import { createUserForCompleteRegistration, createUserWithPayment } from "./registrationRequests";

/** What a person with this entered sends. */
function requestWith(entered: Partial<typeof RegistrationStore>) {
  const initial = { ...RegistrationStore };
  Object.assign(RegistrationStore, entered);
  const request = createUserWithPayment();
  Object.assign(RegistrationStore, initial);
  return request;
}

const firm = { packageCode: "PLUS", packagePrice: 12, BWDUserID: "u", BWDOfferID: "o", partnerId: 100 };

test("a sign-up for the first brand tells nothing of the second", () => {
  expect(requestWith({ ...firm, BreachCodeType: "IVX" })).toMatchObject({
    BWDUserID: null,
    isIronvaleFlow: true,
    PartnerID: "100",
    bwdDetails: { monitorPrimaryEmail: "False", BWDOrderId: null, BWDOfferId: null, TosCheck: null },
    SubscriberInfo: { PartnerID: 100 },
    PackageOfferDetails: { PackageCode: "PLUS", packagePrice: 12 },
  });
});

test("a sign-up for the second brand names no package", () => {
  expect(requestWith({ ...firm, BreachCodeType: "BWD" })).toMatchObject({
    BWDUserID: "u",
    isIronvaleFlow: false,
    bwdDetails: { monitorPrimaryEmail: "True", BWDOrderId: "", BWDOfferId: "o", TosCheck: true },
    PackageOfferDetails: { PackageCode: "", packagePrice: 0 },
  });
});

test.each([
  [{ mobileNumber: "5855550101" }, { Phone: "+15855550101" }],
  [{ mobileNumber: "+15855550101" }, { Phone: "+15855550101" }],
  [{ mobileNumber: "" }, { Phone: "" }],
  [{ country: "" }, { Country: "US" }],
  [{ country: "CA" }, { Country: "CA" }],
  [{ dob: "12/31/1990", displayDOB: false }, { DateOfBirth: "" }],
  [{ dob: "12/31/1990", displayDOB: true }, { DateOfBirth: "12/31/1990" }],
  [
    { ssn: "1234", isSSNRequired: true },
    { SSN: "", ChekcSSN: "", SSN4Digits: "1234" },
  ],
  [
    { ssn: "1234", isSSNRequired: false },
    { SSN: "", ChekcSSN: "", SSN4Digits: null },
  ],
  [
    { ssn: "666010001", isSSNRequired: true, displayFullSSN: true },
    { SSN: "666010001", ChekcSSN: "666010001", SSN4Digits: null },
  ],
])("%j is sent as %j", (entered, sent) => {
  expect(requestWith(entered).SubscriberInfo).toMatchObject(sent);
});

test("the keys go out in the server's order and spelling, the bank account last", () => {
  const bank = { bankName: "Bank", billingFirstLastName: "Nora Field", billingState: "NY", paymentType: "EFT" };
  const request = requestWith({ ...bank, subscriptionType: "MONTHLY", accountType: "Checking", routingNumber: "42" });
  expect(Object.keys(createUserForCompleteRegistration())).toEqual(Object.keys(request).slice(0, -1));
  expect(Object.keys(request.SubscriberInfo).join()).toBe(
    "FirstName,MiddleInitial,LastName,Email,DateOfBirth,SSN,ChekcSSN,SSN4Digits,Address1,Address2,City,State,Zip," +
      "Country,Phone,SMSNumber,Password,MfaSmsNumber,MfaVoiceCallNumber,PartnerID,BusinessName," +
      "BusinessEmailDomainName,NoOfEmployees",
  );
  expect(JSON.stringify(request.BillingInformation)).toBe(
    '{"BillingAddress":{"Address1":"","Address2":"","City":"",' +
      '"State":{"Options":null,"Selection":"NY","ReadOnly":true},"ZipCode":"","Country":""},' +
      '"EFTDetails":{"accountNumber":"","accountType":{"options":null,"selection":"Checking","readOnly":true},' +
      '"bankName":{"options":null,"selection":"Bank","readOnly":true},"nameOnAccount":"Nora Field",' +
      '"routingNumber":{"options":null,"selection":"42","readOnly":true}},"CreditCardDetails":null,' +
      '"PaymentMode":{"options":null,"Selection":"EFT","Name":"","SubscriptionType":"MONTHLY"}}',
  );
});
