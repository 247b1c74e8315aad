/*
 * Shows on a sign-in up to the delivery choice that a failed sending keeps the user on that page,
 * where another method still works.
 */
import { localBackEnd } from "@/test/localBackEnd";
import { phone } from "@/test/phone/phone";
import { enterPassword } from "@/test/phone/signIn";

test("where a code can't be sent one way, another way can be taken", async () => {
  await phone.start();
  await enterPassword();
  // The refusal holds for one request only, so the second sending can succeed.
  localBackEnd.answer("GenerateAndSendMFA", { body: { isSuccess: false }, times: 1 });
  await phone.tap("mfa_delivery_continue_button");
  await phone.see("Something went wrong. Please try again!");
  await phone.tap(/^Text Message/);
  await phone.tap("mfa_delivery_continue_button");
  expect(phone.page()).toBe("VerifyMFACode");
  // E-mail (0) was preselected; the tap changed it to text message (1).
  expect(localBackEnd.requests("GenerateAndSendMFA")).toEqual([{ MFAPreference: 0 }, { MFAPreference: 1 }]);
});
