import { AnalyticsManager } from "@/api/AnalyticsManager";
import { RegistrationApi } from "@/api/RegistrationApi";
import { AuthenticationService } from "@/features/signin/session/AuthenticationService";
import { logOutcome } from "@/features/signUp/signUpEvents";
import { attempt } from "@/screen/attempt";
import { silent } from "@/screen/notify";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { Navigation } from "@/tables/routes";
import { getMaskEmail } from "@/utils/masks";

const label = CrashContexts.register.registerUser;

/** Answers why no account was created, nothing when there is one. */
async function sendRegistration() {
  try {
    const answer = await RegistrationApi.registerUser();
    return answer.Status === "OK" ? undefined : JSON.stringify(answer);
  } catch (error) {
    return error instanceof Error ? error.message : String(error);
  }
}

function onRegistrationFailed(reason: string, onFailed?: () => void) {
  logOutcome(AnalyticsEvents.signup.registerUserFailed);
  const error = new Error(`${label}: ${getMaskEmail(RegistrationStore.email)} ${reason}`);
  AnalyticsManager.recordErrorOnCrashReport(error, label);
  onFailed?.();
}

/** Creates the account and signs its subscriber in. A sign-in that fails opens the e-mail step, and counts as done. */
async function registerUser(navigation: Navigation, onDone: () => void, onFailed: () => void) {
  const failure = await sendRegistration();
  if (failure !== undefined) return onRegistrationFailed(failure, onFailed);
  logOutcome(AnalyticsEvents.signup.registerUser);
  await attempt(label, () => RegistrationStore.clearBwdSignUp(), silent);
  const { email, password } = RegistrationStore;
  await AuthenticationService.authenticate(email, password, false, navigation);
  RegistrationStore.clearPersonalData();
  RegistrationStore.email = email; // the PIN and biometrics are set up for it
  onDone();
}

export const RegisterUtils = { registerUser, onRegistrationFailed };
