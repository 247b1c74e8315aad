import { Api, gatewayHost } from "./Api";

export interface CommunicationOption {
  /** "EMAIL", "SMS" or "Call". */
  methodType: string;
  /** Unmasked. */
  recepientAddress: string;
}

export interface CommunicationOptionsResult {
  isSuccess: boolean;
  communicationMethodList: CommunicationOption[];
}

export interface MfaSendResult {
  isSuccess: boolean;
  /** Names the code that was sent, and comes back with it. */
  mfaAuthToken: string;
}

export interface MfaValidateRequest {
  MFAAuthToken: string;
  SecureCode: string;
}

export interface MfaValidateResult {
  isSuccess: boolean;
  hasError: boolean;
}

/** The verification code of a password sign-in. */
class Client extends Api {
  getCommunicationOptions = () => {
    const endpoint = "api/communication/get-communication-options";
    return this.internalPost<CommunicationOptionsResult>({ endpoint });
  };

  /** 0: e-mail, 1: text message, 3: voice call. */
  generateSendMFA = (MFAPreference: number) => {
    const endpoint = "corvane:api/MFA/GenerateAndSendMFA";
    return this.internalPost<MfaSendResult>({ endpoint, body: { MFAPreference } });
  };

  validateMFA = (body: MfaValidateRequest) =>
    this.internalPost<MfaValidateResult>({ endpoint: "corvane:api/MFA/ValidateMFA", body });
}

export const MfaApi = new Client(gatewayHost);
