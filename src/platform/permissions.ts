import { ActivityAction, startActivityAsync } from "expo-intent-launcher";
import { hasServicesEnabledAsync } from "expo-location";
import { type Permission, PermissionsAndroid, Platform } from "react-native";

export type PermissionAnswer = "granted" | "denied" | "never_ask_again";

/** Android's runtime permissions, by their names with or without "android.permission." in front. */
export interface Permissions {
  check(name: string): Promise<boolean>;
  request(name: string): Promise<PermissionAnswer>;
  /** Asks for all of them in one go; the answers come in the order of the names. */
  requestAll(names: string[]): Promise<PermissionAnswer[]>;
}

export interface LocationServices {
  areOn(): Promise<boolean>;
  /** The phone's page where the user switches them on. Ends when it is left. */
  openSettings(): Promise<void>;
}

/** First and last API level that knows the permission. Beyond them nothing needs it, yet the system would refuse it. */
const levels: Record<string, [number, number]> = {
  "android.permission.READ_EXTERNAL_STORAGE": [0, 32],
  "android.permission.WRITE_EXTERNAL_STORAGE": [0, 29],
  "android.permission.ACCESS_BACKGROUND_LOCATION": [29, Infinity],
  "android.permission.POST_NOTIFICATIONS": [33, Infinity],
};

const full = (name: string) => (name.includes(".") ? name : `android.permission.${name}`) as Permission;

function isNeeded(name: Permission) {
  const [first, last] = levels[name] ?? [0, Infinity];
  return first <= Number(Platform.Version) && Number(Platform.Version) <= last;
}

export const permissions: Permissions = {
  check: async (name) => !isNeeded(full(name)) || PermissionsAndroid.check(full(name)),

  async request(name) {
    const [answer = "denied"] = await permissions.requestAll([name]);
    return answer;
  },

  async requestAll(names) {
    const needed = names.map(full).filter(isNeeded);
    const answers = needed.length > 0 ? await PermissionsAndroid.requestMultiple(needed) : undefined;
    return names.map((name) => (isNeeded(full(name)) ? (answers?.[full(name)] ?? "denied") : "granted"));
  },
};

export const locationServices: LocationServices = {
  areOn: hasServicesEnabledAsync,
  openSettings: async () => void (await startActivityAsync(ActivityAction.LOCATION_SOURCE_SETTINGS)),
};
