import type { Unsubscribe } from "@/platform/listeners";
import { findNativeModule, nativeModule, onNativeEvent } from "./nativeModule";

/** What the VPN client reports, by platform. */
export interface VPNEvents {
  // Android
  VpnApiStatus: { state: string };
  VpnNetworkState: { state: string };
  VpnMgrErrorType: { state: string; error: string };
  /** `list` is the traffic. */
  VpnUsageStatus: { state: string; list: unknown };
  CancelVPN: undefined;
  // iOS
  VpnStateChanged: { state: string; location?: string; ipAddress?: string };
  ErrorReceived: { error: string };
}

/** The native VPN client. Any operation may fail. */
export interface VPNClient {
  /** Without the client nothing is up: what takes something down succeeds, all else fails. */
  isLinked(): boolean;
  /** iOS takes whether to connect on demand and answers whether the client is ready. */
  initializeVPNSDK(connectOnDemand?: boolean): Promise<boolean>;
  deactivateVpn(): Promise<void>;
  /** The client's own id of this device. */
  getDeviceId(): Promise<string>;
  /** Android is given 1 and answers with "VpnUsageStatus"; iOS answers whether it knows, and the traffic. */
  getUsageSession(kind?: number): Promise<[boolean, unknown] | undefined>;

  // Android
  /** The permissions that the client still lacks. */
  checkPermissions(): Promise<string[] | null>;
  /** Answers with "VpnApiStatus". */
  setupVPNAccount(userName: string, password: string): Promise<void>;
  /** Asks for the system's consent and connects: "VpnNetworkState" or "CancelVPN". */
  prepareStartProfile(): Promise<void>;
  /** Name of the current Wi-Fi network. */
  getSSID(): Promise<string>;
  getIpAddress(): Promise<string>;
  getServerName(): Promise<string>;
  /** The id by which the back end knows this device. */
  generateDeviceID(): Promise<string>;
  unbindService(): Promise<void>;

  // iOS
  /** The first element tells whether the client took the credentials; "VpnStateChanged" follows. */
  authenticateVpnFor(userName: string, password: string, connected: boolean): Promise<boolean[]>;
  /** Answers with "VpnStateChanged". */
  getVpnState(): Promise<void>;
  /** Whether the VPN's entry left the phone's settings. */
  removeConfiguration(): Promise<boolean>;

  on<Name extends keyof VPNEvents>(event: Name, listener: (data: VPNEvents[Name]) => void): Unsubscribe;
}

const name = "VPNModule";
const linked = () => findNativeModule<VPNClient>(name);
const native = () => nativeModule<VPNClient>(name);

export const VPNModule: VPNClient = {
  isLinked: () => Boolean(linked()),
  initializeVPNSDK: async (...option) => native().initializeVPNSDK(...option),
  deactivateVpn: async () => linked()?.deactivateVpn(),
  getDeviceId: async () => native().getDeviceId(),
  getUsageSession: async (...kind) => native().getUsageSession(...kind),
  checkPermissions: async () => native().checkPermissions(),
  setupVPNAccount: async (userName, password) => native().setupVPNAccount(userName, password),
  prepareStartProfile: async () => native().prepareStartProfile(),
  getSSID: async () => native().getSSID(),
  getIpAddress: async () => native().getIpAddress(),
  getServerName: async () => native().getServerName(),
  generateDeviceID: async () => native().generateDeviceID(),
  unbindService: async () => linked()?.unbindService(),
  authenticateVpnFor: async (...credentials) => native().authenticateVpnFor(...credentials),
  getVpnState: async () => native().getVpnState(),
  removeConfiguration: async () => linked()?.removeConfiguration() ?? true,
  on: (event, listener) => onNativeEvent(name, event, listener),
};
