import { AccountStore } from "@/stores/AccountStore";
import { CreditStore } from "@/stores/CreditStore";
import { type CreditAuthStatus, CreditUtils } from "@/utils/CreditUtils";
import type { GatewayClient } from "./Api";
import { useGatewayApi } from "./useApiClient";

export interface IdentityNumberRecord {
  /** The Canadian number too. */
  SSN: string;
  /** "MM/DD/YYYY", empty when it wasn't asked for. */
  DOB: string;
  /** The parent bureau runs the identity check. */
  IsVQUser: boolean;
}

/** The bureaus' credit service. */
export class CreditMonitoringApi {
  constructor(private readonly client: GatewayClient) {}

  getUserSsnL3FlowStatus = async () =>
    this.client.internalPost<CreditAuthStatus>({
      endpoint: "corvane:api/credit-monitoring/validateAuthentication",
      body: {
        IsVQUser: await CreditStore.isVQCreditFromService(),
        IsBWDUser: await AccountStore.isBwdUserLoggedIn(),
      },
    });

  /** `message` "OK" with "status-code" "200" when the number was taken. */
  enrollUserViaSSN = (body: IdentityNumberRecord) => {
    const endpoint = "corvane:api/credit-monitoring/EnrollUserInCSID";
    return this.client.internalPost<{ message: string; "status-code": string }>({ endpoint, body });
  };

  /** Whether the parent bureau runs the identity check. Asks for the status unless this sign-in has it already. */
  isVQAuthFlow = async () => {
    if (!AccountStore.isValidAuthApiCalled) {
      CreditUtils.handleAuthenticateResponse(await this.getUserSsnL3FlowStatus());
    }
    return AccountStore.l3AuthProviderData?.isVQ === true;
  };
}

export const useCreditMonitoringApi = () => useGatewayApi(CreditMonitoringApi);
