import { MfaApi } from "@/api/MfaApi";
import { Refusal } from "@/app/screen/Refusal";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AuthenticationService } from "../AuthenticationService";

export async function sendCode(preference: number) {
  const answer = await MfaApi.generateSendMFA(preference).catch(() => undefined);
  if (!answer?.isSuccess) throw new Refusal(MessageConstants.Common.error);
  AuthenticationService.mfaAuthToken = answer.mfaAuthToken;
}
