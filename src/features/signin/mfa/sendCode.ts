import { MfaApi } from "@/api/MfaApi";
import { AuthenticationService } from "@/features/signin/session/AuthenticationService";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Refusal } from "@/screen/Refusal";

export async function sendCode(preference: number) {
  const answer = await MfaApi.generateSendMFA(preference).catch(() => undefined);
  if (!answer?.isSuccess) throw new Refusal(MessageConstants.Common.error);
  AuthenticationService.mfaAuthToken = answer.mfaAuthToken;
}
