import { AppConstants } from "@/config/AppConstants";
import { ConfigService } from "@/config/ConfigService";
import { I18nService } from "@/i18n/I18nService";
import { Api } from "./Api";

/** The public service behind the security steps of sign-up. */
class Client extends Api {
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
