import { ConfigService } from "@/config/ConfigService";
import { AccountStore } from "@/stores/AccountStore";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { Api } from "./Api";
import { createUserForCompleteRegistration, createUserWithPayment } from "./registrationRequests";

export interface MobileAppVersions {
  IsSuccess: boolean;
  mobileAppVersions?: {
    /** "IOS" or "ANDROID". */
    OS: string;
    /** Empty when every version will do. */
    ForceUpdateVersion: string;
    ForceUpdateMessage: string;
  }[];
}

/** The account routes of the registration service. They carry no identifier of the installation. */
class Client extends Api {
  /** `Status` "OK": the account exists. */
  registerUser = () => {
    const body = RegistrationStore.isPaymentIncluded ? createUserWithPayment() : createUserForCompleteRegistration();
    return this.postOnce<{ Status?: string }>("CompleteRegistration", body);
  };

  getForceUpdateInfo = (AppName: string) => this.post<MobileAppVersions>("GetMobileAppVersion", { AppName });

  /** Also keeps whether the partner has more than one language. */
  getPartnerLanguage = async (partnerId: number) => {
    const answer = await this.post<{ PartnerLanguageList?: unknown[] }>("GetPartnerLanguage", { partnerId });
    // An answer that doesn't tell leaves the account in its language.
    const { PartnerLanguageList: languages } = answer;
    if (languages) await AccountStore.takeRegion({ isTranslateAvailable: languages.length > 1 });
    AccountStore.noteLoaded("languages");
    return answer;
  };
}

export const RegistrationApi = new Client(() => {
  const { BaseUrl, RegisterUrl } = ConfigService.get().Api;
  return BaseUrl + RegisterUrl;
});
