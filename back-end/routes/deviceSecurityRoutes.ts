import { anything, type GatewayRoutes, given, number, oneOf, text } from "../route";

const mostVpnDevices = 5;

export const deviceSecurityRoutes: GatewayRoutes = {
  "corvane:api/MobileVPN/GetVPNAccountDetails": given(
    { DeviceId: text, Action: oneOf("ACTIVE", ""), SSID: text },
    ({ account: { vpn } }, { DeviceId, Action }) => {
      const isDeviceLimitExceeded = vpn.devices.length >= mostVpnDevices && !vpn.devices.includes(DeviceId);
      if (Action === "ACTIVE" && !isDeviceLimitExceeded) vpn.devices = [...new Set([...vpn.devices, DeviceId])];
      const { username, password, token } = vpn;
      return { username, password, token, isDeviceLimitExceeded, hasError: false };
    },
  ),

  "corvane:api/MobileVPN/RemoveVPNDevice": given(
    { DeviceId: text, Token: text, VPNId: text },
    ({ account: { vpn } }, { DeviceId }) => {
      vpn.devices = vpn.devices.filter((id) => id !== DeviceId);
      return { hasError: false };
    },
  ),

  "corvane:api/MobileVPN/InsertVPNSessionDetails": given(
    {
      NukeUserId: oneOf(0),
      DeviceId: text,
      SessionId: oneOf(null),
      VirtualLoation: text,
      VirtualIP: text,
      Traffic: anything,
      Savings: oneOf(0),
      AdsBlocked: oneOf(null),
      StartTimestamp: oneOf(null),
      EndTimestamp: oneOf(null),
      Duration: number,
      SessionStatus: oneOf("ACTIVE", "INACTIVE"),
    },
    ({ account: { vpn } }, session) => {
      vpn.sessions.push(session);
    },
  ),
};
