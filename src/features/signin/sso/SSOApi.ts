import { Api } from "@/api/Api";
import type { SSOValidationRequest } from "@/api/RegisterApi";
import { ConfigService } from "@/config/ConfigService";

/** The partners' sign-on service. */
class Client extends Api {
  /** Enrols whoever signs on for the first time. */
  validateSSOToken(body: SSOValidationRequest) {
    return this.postOnce<object>("ValidateAndProcesSSOEnrollment", body); // the server's spelling
  }
}

export const SSOApi = new Client(() => {
  const { BaseUrl, SSOService } = ConfigService.get().Api;
  return BaseUrl + SSOService;
});
