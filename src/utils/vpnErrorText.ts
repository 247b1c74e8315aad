import { MessageConstants } from "@/i18n/MessageConstants";
import { VpnStore } from "@/stores/VpnStore";

/** What the user reads when the VPN fails on iOS. Nothing for a network that fails while no connection is up. */
export function vpnErrorText(error: string) {
  const { VPN } = MessageConstants;
  switch (error) {
    case "DeviceLimitReachedError":
      return VPN.deviceLimitMessage;
    case "WrongCredentialError":
      return VPN.incorrectCred;
    case "NetworkError":
      return VpnStore.vpnConnected.isVPNConnected ? VPN.networkError : undefined;
    case "ConfigurationError":
      return VPN.configMessage;
    case "ConnectionError":
      return VPN.connectionIssue;
    case "NeedUserCredentialsError":
      return VPN.sameInstance;
    default:
      return VPN.error;
  }
}
