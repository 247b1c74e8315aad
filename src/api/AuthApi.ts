import { ConfigService } from "@/config/ConfigService";
import { http } from "@/platform/http";
import { AuthenticationStore } from "@/stores/AuthenticationStore";

export interface TokenResponse {
  access_token: string;
  /** Its claims carry the second brand's token. */
  id_token?: string;
  refresh_token?: string;
  /** Lifetime of the access token in seconds. */
  expires_in: number;
  error?: string;
  /** "UserLockedOut" for a locked account. */
  error_description?: string;
}

/**
 * The token service's own no: the identifier and the password don't go together, the account is locked or the refresh
 * token has ended.
 */
export class SignInRefused extends Error {}

/** Too slow a request, or too many: that says nothing about who asks. */
const statusesOfNoVerdict = [408, 429];

const namesError = ({ error }: TokenResponse) => typeof error === "string" && error !== "";

/** Any other answer is one of a service out of order, or of a server on the way to it. */
const isVerdict = (status: number, answer: TokenResponse) =>
  status < 500 && !statusesOfNoVerdict.includes(status) && namesError(answer);

/** The client of the token service. It stores no token: that's for those who ask for one. */
class AuthClient {
  /** `maskedEmail` stands for the address in the text of a failure. */
  validateLoginDetails(email: string, password: string, maskedEmail: string) {
    const grant = { grant_type: "password", username: email, password };
    return this.getToken(grant, `Login Failed Login: ${maskedEmail}`);
  }

  /**
   * Whether the account is there and has this password: the look for a change of either whose answer was lost. It signs
   * nobody in. Fails when the service doesn't tell, as for a locked account.
   */
  async isPasswordOf(email: string, password: string) {
    const { errorDescription } = AuthenticationStore;
    try {
      return !(await this.validateLoginDetails(email, password, "")).error;
    } catch (error) {
      const isWrong = error instanceof SignInRefused && AuthenticationStore.errorDescription !== "UserLockedOut";
      if (!isWrong) throw error;
      return false;
    } finally {
      AuthenticationStore.errorDescription = errorDescription;
    }
  }

  getRefreshToken(refreshToken: string) {
    const grant = { grant_type: "refresh_token", refresh_token: refreshToken };
    return this.getToken(grant, "Login failed RefreshFlow", true);
  }

  validatePellmontLoginDetails(token: string, partnerId: number) {
    const grant = { grant_type: "delegation", token, partnerid: `${partnerId}`, sourcetype: "mobile" };
    return this.getToken({ ...grant, delegationtype: "sso" }, "Login failed SSOFlow");
  }

  private async getToken(grant: Record<string, string>, failure: string, isPatient = false): Promise<TokenResponse> {
    const { Issuer, ClientId, ClientSecret, Scopes } = ConfigService.get().Authentication;
    const form = { client_id: ClientId, client_secret: ClientSecret, scope: Scopes, ...grant };
    const fields = Object.entries(form).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
    const headers = { "Content-Type": "application/x-www-form-urlencoded" };
    const request = { method: "POST", headers, body: fields.join("&"), isPatient } as const;
    const response = await http.request(`${Issuer}/connect/token`, request);
    const answer = (await response.json()) as TokenResponse;
    if (response.status < 200 || response.status >= 300) {
      AuthenticationStore.errorDescription = answer.error_description ?? "";
      // The user must not hear that the password is wrong.
      if (!isVerdict(response.status, answer)) throw new Error(`The token service is out of order: ${response.status}`);
      throw new SignInRefused(`${failure} Response: ${JSON.stringify(answer)}`);
    }
    if (!namesError(answer) && !(typeof answer.access_token === "string" && answer.access_token))
      throw new Error("The token service answered without an access token");
    return answer;
  }
}

export const AuthApi = new AuthClient();
