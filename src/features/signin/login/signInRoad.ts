import type { EmailCheckResult } from "@/api/RegisterApi";
import { AppConstants } from "@/config/AppConstants";
import { ConfigService } from "@/config/ConfigService";
import { MessageConstants } from "@/i18n/MessageConstants";

type SSO = NonNullable<EmailCheckResult["SSO"]>;

export type SignInRoad =
  /** The business app only lets its own accounts in. */
  | { by: "wrongApp" }
  | { by: "hostedSignOn" }
  | { by: "password"; hasSeveralPartners: boolean }
  /** The account can't sign in here. The message is for the user. */
  | { by: "none"; message: string };

/** How an account signs in, by what the registration service knows of its e-mail address. */
export function signInRoad({ MobileAppToUse, ssoAuthType, Errors, SSO }: EmailCheckResult): SignInRoad {
  const { businessNameToCompare } = AppConstants.appDetails.appName;
  if (ConfigService.isCorvaneBusinessApp() && MobileAppToUse && MobileAppToUse !== businessNameToCompare) {
    return { by: "wrongApp" };
  }
  const { authType, responseErrorSubStr } = AppConstants.Larkhaven;
  if (ssoAuthType === authType && !Errors?.[0]?.includes(responseErrorSubStr)) return { by: "hostedSignOn" };
  const message = SSO && whyRefused(SSO);
  if (message) return { by: "none", message };
  return { by: "password", hasSeveralPartners: !!SSO && !SSO.IsSSOUser && SSO.PartnerId.length > 1 };
}

function whyRefused({ IsSSOUser, IsBusinessUser, PartnerId, Errors }: SSO) {
  const { pellmontBankPartnerId } = AppConstants.partnerID;
  if (IsSSOUser && PartnerId.includes(pellmontBankPartnerId)) return MessageConstants.Login.ssoUserMessage;
  const firstError = Errors?.[0];
  return IsBusinessUser || (IsSSOUser && firstError) ? firstError || MessageConstants.Common.error : undefined;
}
