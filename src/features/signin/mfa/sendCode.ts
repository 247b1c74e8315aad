import { MfaApi } from "@/api/MfaApi";
import { SignedOutError } from "@/api/SignedOutError";
import { AuthenticationService } from "@/features/signin/session/AuthenticationService";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Refusal } from "@/screen/Refusal";

/** For `catch`: a request that brought no answer, unless the user has left the sign-in meanwhile. */
export function noAnswer(error: unknown) {
  if (error instanceof SignedOutError) throw error;
  return undefined;
}

export async function sendCode(preference: number) {
  const answer = await MfaApi.generateSendMFA(preference).catch(noAnswer);
  if (!answer?.isSuccess) throw new Refusal(MessageConstants.Common.error);
  AuthenticationService.mfaAuthToken = answer.mfaAuthToken;
}
