/*
 * Drives the credit screens through the test phone, from sign-in to what the user sees at the end.
 * Where a test needs another state of the identity check, it changes nora's record on the local
 * back end before she signs in. Each test also states which errors it expects, so an unexpected
 * one fails it.
 */
import { localBackEnd } from "@/test/localBackEnd";
import { phone } from "@/test/phone/phone";

test("without the bureau's fingerprint the check goes on by passcode, and then the scores show", async () => {
  localBackEnd.change("nora", { identityCheck: { state: "PENDING", by: "passcode" } });
  await phone.startSignedIn("nora");
  await phone.tap("credit_tabbar");
  await phone.tap("authenticate_button");
  await phone.tap("i_agree_button");
  await phone.type("ssn_text_field", "666010001");
  await phone.type("confirm_ssn_text_field", "666010001");
  await phone.tap("submit_ssn_button");
  await phone.tap("send_me_text_message_button");
  // Exactly one error is due by now: the session request fails on the token module, yet the flow
  // has gone on to the passcode.
  expect(phone.takeErrors()).toEqual([expect.stringMatching(/^Get VQ SessionID for Mobile: .*TokenModule/)]);

  // Leaving the app between asking for the code and typing it must not lose the passcode field.
  await phone.leaveAndComeBack();
  await phone.type("enter_otp_textfield", "12345");
  await phone.tap("verify_otp_button");
  await phone.tap("verification_success_continue_button");
  await phone.see("Veltrum credit score, 742");
});

test("the questions slide by against the clock", async () => {
  localBackEnd.change("nora", { identityCheck: { state: "not authenticated" } });
  await phone.startSignedIn("nora");
  await phone.tap("authenticate_button");
  await phone.tap("i_agree_button");
  await phone.type("ssn_text_field", "666010001");
  await phone.type("confirm_ssn_text_field", "666010001");
  await phone.tap("submit_ssn_button");
  // Next is disabled until an option is chosen, so the answer has to come first.
  await phone.tap("Lantern Savings Card");
  await phone.tap("Next");
  await phone.see("Question 2 of 4");
  // The last digit is left open: 01:59 down to 01:50 all match, so the seconds spent on the taps
  // don't matter.
  await phone.see(/^Time Left: 01:5/);
  expect(phone.takeErrors()).toHaveLength(1); // the fingerprint
});

test("the tracker, the report down to its payment grid and the lock open", async () => {
  await phone.startSignedIn("nora");
  await phone.tap("credit_tabbar");
  await phone.tap("credit_score_tracker_tabbar");
  await phone.see(/^credit score tracker chart/);
  await phone.tap("credit_lock_tabbar");
  await phone.see("Unlocked");
  await phone.tap("credit_report_tabbar");
  await phone.tap("Credit History");
  await phone.tap("Quarry Auto Finance");
  await phone.tap(/^Two Year Payment History/);
  // The pattern is tied to the end of the text alone, so whatever stands before the status is left
  // open.
  await phone.see(/ 30-60 days past due$/);
  expect(phone.takeErrors()).toEqual([]);
});
