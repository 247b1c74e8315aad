/*
 * Keeps the scan results and VPN devices that the mobile app reports, and reads them back. Scans
 * of all accounts share one list in the world, newest first, while VPN devices and sessions hang
 * on the account itself. Saving a scan puts it in front, and reading filters by member and device
 * type without changing that order.
 */
import { anything, type GatewayRoutes, given, list, notes, number, oneOf, record, text, writes } from "../route";
import { now } from "../tokens";
import { slashedMoment } from "../world";

const mostVpnDevices = 5;

/**
 * Records are stored as they arrive and returned unchanged by `GetMobileScanResult`, so a change
 * of this shape alters both the request and the later answer.
 */
const scanRecord = record({
  scanElement: text,
  scanName: text,
  scanHeader: text,
  scanDescription: text,
  additionalData: text,
  scanValue: number,
  scanValueTag: oneOf(0),
  lastCalculatedTimestamp: text,
  deviceType: text,
});

/** Sweden writes "2024-03-15 09:30:00". */
const newYorkClock = new Intl.DateTimeFormat("sv", {
  timeZone: "America/New_York",
  dateStyle: "short",
  timeStyle: "medium",
});

export const deviceSecurityRoutes: GatewayRoutes = {
  "corvane:api/mobDevice/GetMobileScanResult": given(
    { DeviceType: oneOf("ANDROID", "IOS"), Language: oneOf("EN", "FR") },
    ({ account, world }, { DeviceType }) => ({
      mobileScanDetailsResponse: world.scans
        .filter(({ memberId, device }) => memberId === account.memberId && device.type === DeviceType)
        .map(({ at, records }) => ({ scanDate: slashedMoment(at), mobileScanResultResponse: records })),
    }),
  ),

  "corvane:api/mobDevice/SaveMobileScanData": writes(
    given(
      {
        deviceType: oneOf("ANDROID", "IOS"),
        mobileScanDataRequest: list(scanRecord),
        latitude: oneOf(0),
        longitude: oneOf(0),
        iPAddress: text,
        deviceID: text,
      },
      ({ account, world }, { deviceType, mobileScanDataRequest, iPAddress, deviceID }) => {
        // An empty scan would hide the latest result.
        if (mobileScanDataRequest.length === 0) return;
        // Goes in front because readers take the list as newest first. The time is New York wall
        // time without an offset: "2024-03-15 09:30:00" becomes "2024-03-15T09:30:00".
        world.scans.unshift({
          memberId: account.memberId,
          device: { id: deviceID, name: account.devices.at(-1)?.name ?? "Phone", type: deviceType },
          ipAddress: iPAddress,
          at: newYorkClock.format(now()).replace(" ", "T"),
          records: mobileScanDataRequest,
        });
      },
    ),
  ),

  "corvane:api/MobileVPN/GetVPNAccountDetails": notes(
    given({ DeviceId: text, Action: oneOf("ACTIVE", ""), SSID: text }, ({ account: { vpn } }, { DeviceId, Action }) => {
      // With five devices listed, a sixth is refused while any of the five may still connect. With
      // four, a new one fits and becomes the fifth.
      const isDeviceLimitExceeded = vpn.devices.length >= mostVpnDevices && !vpn.devices.includes(DeviceId);
      // An empty action only reads the account. The set keeps a device that connects again from
      // taking a second place.
      if (Action === "ACTIVE" && !isDeviceLimitExceeded) vpn.devices = [...new Set([...vpn.devices, DeviceId])];
      const { username, password, token } = vpn;
      return { username, password, token, isDeviceLimitExceeded, hasError: false };
    }),
  ),

  "corvane:api/MobileVPN/RemoveVPNDevice": notes(
    given({ DeviceId: text, Token: text, VPNId: text }, ({ account: { vpn } }, { DeviceId }) => {
      // Frees a place under the limit; an id that isn't listed leaves the devices as they are.
      vpn.devices = vpn.devices.filter((id) => id !== DeviceId);
      return { hasError: false };
    }),
  ),

  "corvane:api/MobileVPN/InsertVPNSessionDetails": notes(
    given(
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
        // Appends each report as its own entry, so an ACTIVE and a later INACTIVE one for the same
        // device stay two.
        vpn.sessions.push(session);
      },
    ),
  ),
};
