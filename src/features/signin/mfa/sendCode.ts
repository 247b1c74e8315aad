import { MfaApi } from "@/api/MfaApi";
import { Refusal } from "@/app/screen/Refusal";
import { MessageConstants } from "@/i18n/MessageConstants";

/** Answers the token that goes back with the code. */
export async function sendCode(preference: number) {
  const answer = await MfaApi.generateSendMFA(preference).catch(() => undefined);
  if (!answer?.isSuccess) throw new Refusal(MessageConstants.Common.error);
  return answer.mfaAuthToken;
}
