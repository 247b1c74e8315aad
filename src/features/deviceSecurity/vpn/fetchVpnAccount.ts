import { VpnApi } from "@/api/VpnApi";

/** Stores the VPN account. An answer without credentials is no account, whatever else it says. */
export async function fetchVpnAccount(activate: boolean, networkName: string) {
  const { isDeviceLimitExceeded, hasError, username, password } = await VpnApi.getVpnAccountDetails(
    activate,
    networkName,
  );
  return { isDeviceLimitExceeded, isUsable: !hasError && Boolean(username && password) };
}
