import { localBackEnd } from "@/test/localBackEnd";
import { phone } from "@/test/phone/phone";

test("the checks stand over the page that an unlock returns to, one after the other, and each asks once", async () => {
  await phone.startSignedIn();
  await phone.openFromMenu("Handset Threat Guard");
  localBackEnd.change("nora", {
    hasNewTerms: true,
    identityCheck: { number: "", birthDateKnown: true, state: "none" },
  });
  await phone.leaveAndComeBack();
  expect(phone.shows("Accept & Continue")).toBe(false);
  await phone.unlock();
  const page = phone.page();
  await phone.tap("Accept & Continue");
  await phone.see("Enter Social Security Number");
  expect([phone.page(), phone.shows("Accept & Continue")]).toEqual([page, false]);

  localBackEnd.change("nora", { identityCheck: { number: "666010001" } });
  await phone.leaveAndComeBack();
  await phone.unlock();
  await phone.settle(2000);
  expect([phone.page(), phone.shows("Enter Social Security Number")]).toEqual([page, false]);
  expect(localBackEnd.requests("acceptTermsConditions")).toHaveLength(1);
});

test("an unlock leaves the user's own identity check where it is, and its end leads on to the phone's scan", async () => {
  localBackEnd.change("nora", { identityCheck: { state: "PENDING", by: "passcode" } });
  await phone.startSignedIn();
  const scans = () => localBackEnd.requests("SaveMobileScanData").length;
  await phone.until("the first scan", () => scans() === 1 || undefined);
  await phone.tap("credit_tabbar");
  await phone.tap("authenticate_button");
  await phone.tap("i_agree_button");
  await phone.leaveAndComeBack();
  await phone.unlock();
  await phone.type("ssn_text_field", "666010001");
  await phone.type("confirm_ssn_text_field", "666010001");
  await phone.settle(2000);
  expect(scans()).toBe(1);
  await phone.tap("submit_ssn_button");
  await phone.tap("send_me_text_message_button");
  await phone.type("enter_otp_textfield", "12345");
  await phone.tap("verify_otp_button");
  await phone.tap("verification_success_continue_button");
  await phone.until("the next scan", () => scans() === 2 || undefined);
  expect([phone.page(), phone.takeErrors().length]).toEqual(["CreditLanding", 1]); // the bureau's fingerprint
});
