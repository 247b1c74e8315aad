/*
 * Starts the app with an expired token and lets the token service fail in different ways. Failures
 * that say nothing about the session must leave the user signed in, whereas a refusal ends the
 * session with an alert.
 */
import { MessageConstants } from "@/i18n/MessageConstants";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { localBackEnd } from "@/test/localBackEnd";
import { store } from "@/test/openAccount";
import { phone } from "@/test/phone/phone";

const token = "connect/token";
/**
 * The epoch lies in the past for every run, so the stored token counts as expired from the start.
 */
const expiry = new Date(0);

test.each([
  ["is out of order", { status: 503, body: { error: "busy" } }],
  ["can't be reached", { drop: true }],
  ["hides behind a hotel's sign-in page", { body: "<html>Welcome</html>" }],
])("a token service that %s signs nobody out, and the next request renews the token", async (_case, answer) => {
  localBackEnd.answer(token, answer);
  await phone.startSignedIn("nora", { stored: { expiry } });
  expect([await AuthenticationStore.isExpired(), phone.page()]).toEqual([true, "HomeLanding"]);
  localBackEnd.answer(token);
  // Opening the alerts causes the request that renews the token, now that the service answers
  // again.
  await phone.tap("Alerts");
  expect([await AuthenticationStore.isExpired(), phone.page()]).toEqual([false, "AlertsLanding"]);
  expect(phone.takeErrors()).toContainEqual(expect.stringMatching(/^Refresh Token/));
});

test("a refusal that follows a lost answer signs out, and says so", async () => {
  localBackEnd.answer(token, { lost: true, times: 1 });
  // Stores the session by hand and starts plainly, because this start ends at Onboarding instead
  // of signed in.
  await store({ ...localBackEnd.returningUser("nora").stored, expiry });
  await phone.start();
  await phone.answerAlert(MessageConstants.Login.sessionEnded);
  expect([await AuthenticationStore.exists(), phone.page()]).toEqual([false, "Onboarding"]);
  expect(localBackEnd.requests(token)).toHaveLength(4);
  phone.takeErrors();
});
