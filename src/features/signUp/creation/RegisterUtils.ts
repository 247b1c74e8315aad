import { AnalyticsManager } from "@/api/AnalyticsManager";
import { AuthApi } from "@/api/AuthApi";
import { RegistrationApi } from "@/api/RegistrationApi";
import { Unanswered } from "@/api/Unanswered";
import { AuthenticationService } from "@/features/signin/session/AuthenticationService";
import { logOutcome } from "@/features/signUp/signUpEvents";
import { MessageConstants } from "@/i18n/MessageConstants";
import { attempt } from "@/screen/attempt";
import { carryOut } from "@/screen/carryOut";
import { silent } from "@/screen/notify";
import { Refusal, Uncertain, Unsaid } from "@/screen/Refusal";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { Navigation } from "@/tables/routes";
import { getMaskEmail } from "@/utils/masks";

const label = CrashContexts.register.registerUser;

/** Fails with the reason why there is no account. */
function sendRegistration() {
  const { email, password } = RegistrationStore;
  const send = async () => {
    const answer = await RegistrationApi.registerUser();
    if (answer.Status === "OK") return answer;
    throw new (answer.Status ? Refusal : Unsaid)(JSON.stringify(answer));
  };
  const isDone = () => AuthApi.isPasswordOf(email, password);
  return carryOut(label, send, { record: "account", isDone, isApart: true, isCostly: true });
}

function onRegistrationFailed(reason: string, onFailed?: () => void) {
  logOutcome(AnalyticsEvents.signup.registerUserFailed);
  const error = new Error(`${label}: ${getMaskEmail(RegistrationStore.email)} ${reason}`);
  AnalyticsManager.recordErrorOnCrashReport(error, label);
  onFailed?.();
}

/** But not the address of the sign-in that is under way, for which the PIN and biometrics are set up. */
function forgetPerson() {
  const { email } = RegistrationStore;
  RegistrationStore.clearPersonalData();
  RegistrationStore.email = email;
}

/**
 * Creates the account and signs its subscriber in. A sign-in that fails opens the e-mail step, and counts as done. Fails
 * itself for want of a connection: then nothing speaks against another try.
 */
async function registerUser(navigation: Navigation, onDone: () => void, onFailed: () => void) {
  const isLeft = AuthenticationStore.watchSignOut();
  try {
    await sendRegistration();
  } catch (error) {
    const reason = error instanceof Error ? error.message : String(error);
    const mayTryAgain = error instanceof Unanswered || error instanceof Uncertain;
    if (!mayTryAgain) return onRegistrationFailed(reason, onFailed);
    onRegistrationFailed(reason);
    throw new Refusal(error instanceof Uncertain ? reason : MessageConstants.Common.error);
  }
  logOutcome(AnalyticsEvents.signup.registerUser);
  await attempt(label, () => RegistrationStore.clearBwdSignUp(), silent);
  const isSignInDue = !isLeft();
  const { email, password } = RegistrationStore;
  if (isSignInDue) await AuthenticationService.authenticate(email, password, false, navigation);
  forgetPerson();
  if (isSignInDue) onDone();
}

export const RegisterUtils = { registerUser, onRegistrationFailed };
