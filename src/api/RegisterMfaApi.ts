import { AppConstants } from "@/config/AppConstants";
import { ConfigService } from "@/config/ConfigService";
import { I18nService } from "@/i18n/I18nService";
import { Api } from "./Api";

export interface SendMFARequest {
  IsIronvaleFlow: true;
  PartnerID: number;
  RetailerID: string;
  PersonalCountry: string;
  MFAPreference: string;
  MFAPreferenceValue: string;
  originalMethod: string;
  /** One of the two is where the code goes. */
  Email?: string;
  personalPhoneNo?: string;
}

/** The public service behind the security steps of sign-up. */
class Client extends Api {
  sendMFA = (body: SendMFARequest) => this.post<{ HasError: boolean; MFAAuthToken?: string }>("SendMFA", body);

  /** `token` came with the code's sending. */
  validateMFA = (token: string, code: string) =>
    this.post<{ HasError: boolean; Errors?: string[] | null }>("ValidateMFA", {
      MFAAuthToken: token,
      SecureCode: code,
    });

  getRegistrationSecurityQuestions = () => {
    const { english, french } = AppConstants.language;
    const language = I18nService.getSelectedRegion() === "fr_CA" ? french : english;
    return this.post<{ HasError: boolean; SecurityQuestionListByRegistrationType: { Value: string }[] }>(
      "GetSecurityQuestions",
      {
        registrationType: ConfigService.isCorvaneBusinessApp() ? "Business" : "Consumer",
        UserType: "Corvane",
        languageIdForMobile: `${language.id}`,
      },
    );
  };
}

export const RegisterMfaApi = new Client(() => {
  const { BaseUrl, MfaService } = ConfigService.get().Api;
  return BaseUrl + MfaService;
});
