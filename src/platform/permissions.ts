import { type Permission, PermissionsAndroid } from "react-native";

export type PermissionAnswer = "granted" | "denied" | "never_ask_again";

export interface Permissions {
  check(name: string): Promise<boolean>;
  request(name: string): Promise<PermissionAnswer>;
  /** Asks for all of them in one go; the answers in the order of the names. */
  requestAll(names: string[]): Promise<PermissionAnswer[]>;
}

export interface LocationServices {
  /** When location is switched off, asks the user to switch it on. Ends either way. */
  ask(texts: { message: string; accept: string; decline: string }): Promise<void>;
}

/** Android's runtime permissions, with or without their "android.permission." in front. */
const full = (name: string) => (name.includes(".") ? name : `android.permission.${name}`) as Permission;

export const permissions: Permissions = {
  check: (name) => PermissionsAndroid.check(full(name)),
  request: (name) => PermissionsAndroid.request(full(name)),
  async requestAll(names) {
    const answers = await PermissionsAndroid.requestMultiple(names.map(full));
    return names.map((name) => answers[full(name)]);
  },
};

export const locationServices: LocationServices = {
  async ask() {},
};
