import { createHash, randomFillSync } from "node:crypto";
import { NativeModule } from "expo-modules-core";
import { Alert, type AlertButton, AppState, Linking, NativeModules, PermissionsAndroid, Platform } from "react-native";

const isIOS = Platform.OS === "ios";

/** The phone as each test finds it. */
const newHandset = () => ({
  hasPasscode: true,
  hasBiometrics: true,
  isRooted: false,
  /** The other apps, by the schemes that they open. */
  schemes: ["http", "https", "mailto", "tel", "sms"],
  /** The user's answer to each of Android's questions for a permission. */
  permission: "granted" as "granted" | "denied" | "never_ask_again",
  /** Those questions; what is asked in one go stands together. */
  asked: [] as string[],
  /** What the user does on a sign-on page: the address that leads back to the app, or nothing for closing it. */
  signOn: async (_page: string): Promise<string | undefined> => undefined,
  secrets: new Map<string, string>(),
  /** What web pages have left behind on Android. */
  cookies: [] as string[],
  /** The system's alerts that are open, the top one last. */
  alerts: [] as { text: string; buttons: AlertButton[] }[],
  /** What the app handed to other apps: addresses and files. */
  opened: [] as string[],
});

export const handset = newHandset();

/** The library's own disk in memory, which lacks Android's Downloads and the addresses for other apps. */
const disk = jest.requireActual("../../../node_modules/expo-file-system/mocks/FileSystem");
Object.defineProperty(disk.FileSystemFile.prototype, "contentUri", {
  get() {
    return this.uri.replace("file://", "content://app");
  },
});
disk.FileSystemFile.prototype.validatePath = function () {
  if (!isIOS && /[[\]|]/.test(this.uri)) throw new Error(`Illegal character in path: ${this.uri}`); // Java's words
};
const { createFile } = disk.FileSystemDirectory.prototype;
disk.FileSystemDirectory.prototype.createFile = function (name: string, type: string | null) {
  return createFile.call(this, encodeURIComponent(name), type); // as Android's `Uri.fromFile` does
};

export function resetHandset() {
  Object.assign(handset, newHandset());
  disk.__resetMockFileSystem();
  if (!isIOS) new disk.FileSystemDirectory("file:///sdcard/Download").create({ intermediates: true });
}

function systemEvent<Value>() {
  const listeners = new Set<(value: Value) => void>();
  return {
    listen(listener: (value: Value) => void) {
      listeners.add(listener);
      return { remove: () => listeners.delete(listener) };
    },
    send(value: Value) {
      for (const listener of [...listeners]) listener(value);
    },
  };
}

const appStates = systemEvent<string>();
const incomingLinks = systemEvent<{ url: string }>();

export const sendLink = (url: string) => incomingLinks.send({ url });

export function changeAppState(state: "active" | "inactive" | "background") {
  AppState.currentState = state;
  appStates.send(state);
}

const lostFocus = systemEvent<void>();

/** The user looks at the open apps: Android says so before it changes the app's state. */
export function lookAtOpenApps() {
  if (isIOS) changeAppState("inactive");
  else lostFocus.send();
}

/** A page that covers the app. Its last address arrives as a link, just before the app is in front again. */
async function signOnOutside(page: string) {
  changeAppState("background");
  const url = await handset.signOn(page);
  if (url) sendLink(url);
  changeAppState("active");
}

const canOpen = (url: string) => handset.schemes.includes(url.split(":")[0] ?? "");

Object.assign(AppState, {
  currentState: "active",
  addEventListener: (event: string, listener: () => void) =>
    event === "change" ? appStates.listen(listener) : event === "blur" ? lostFocus.listen(listener) : { remove() {} },
});
Object.assign(Linking, {
  addEventListener: (_event: string, listener: () => void) => incomingLinks.listen(listener),
  canOpenURL: async (url: string) => canOpen(url),
  async openURL(url: string) {
    if (!canOpen(url)) throw new Error(`Unable to open URL: ${url}`);
    handset.opened.push(url);
    if (url.startsWith("googlechrome")) void signOnOutside(url.replace("googlechrome", "http"));
  },
});
Alert.alert = (title, message, buttons = [{ text: "OK" }]) => {
  handset.alerts.push({ text: [title, message].filter(Boolean).join("\n"), buttons });
};
NativeModules.Networking.clearCookies = (onDone: (hadCookies: boolean) => void) =>
  onDone(handset.cookies.splice(0).length > 0);
if (!isIOS) {
  Object.defineProperty(Platform, "Version", { value: 35 });
  Object.assign(PermissionsAndroid, {
    check: async () => handset.permission === "granted",
    async requestMultiple(names: string[]) {
      handset.asked.push(names.map((name) => name.replace("android.permission.", "")).join(" and "));
      return Object.fromEntries(names.map((name) => [name, handset.permission]));
    },
  });
}

const nothing = async () => {};
const allowed = async () => ({ status: "granted", granted: true, canAskAgain: true, expires: "never" });
/** Only a module with a name is taken to send its own events. */
const end = <Members extends object>(members: Members) =>
  Object.assign(new NativeModule(), { __expo_module_name__: "Played" }, members);

/**
 * The Kotlin and Swift of Expo's libraries, by the names under which their JavaScript asks for them. Those that aren't
 * listed come from the libraries' own mocks. A test plays another answer with `jest.spyOn`, and an event with `emit`.
 */
export const nativeEnds = {
  ExpoApplication: end({
    applicationId: "com.corvane.mobile",
    nativeApplicationVersion: "6.0.0",
    androidId: "0123456789abcdef",
    getIosIdForVendorAsync: async () => "11111111-2222-3333-4444-555555555555",
    getInstallReferrerAsync: async () => "",
  }),
  ExpoCrypto: end({
    getRandomValues: (bytes: Uint8Array) => randomFillSync(bytes),
    digest: (algorithm: string, output: Uint8Array, data: Uint8Array) =>
      output.set(createHash(algorithm).update(data).digest()),
  }),
  ExpoDevice: end({
    isDevice: true,
    deviceType: 1,
    deviceName: "Household phone",
    modelName: isIOS ? "iPhone 15" : "Pixel 8",
    osName: isIOS ? "iOS" : "Android",
    osVersion: isIOS ? "18.1" : "15",
    platformApiLevel: isIOS ? null : 35,
    isRootedExperimentalAsync: async () => handset.isRooted,
  }),
  ExpoImageManipulator: end({
    manipulate() {
      const image = { saveAsync: async ({ format }: { format: string }) => ({ base64: format }) };
      const context = { resize: () => context, renderAsync: async () => image };
      return context;
    },
  }),
  ExponentImagePicker: end({
    getCameraPermissionsAsync: allowed,
    requestCameraPermissionsAsync: allowed,
    launchCameraAsync: async (): Promise<object> => ({ canceled: true, assets: null }),
    launchImageLibraryAsync: async (): Promise<object> => ({ canceled: true, assets: null }),
  }),
  ExpoIntentLauncher: end({
    async startActivity(action: string, { data }: { data?: string }) {
      handset.opened.push(data ?? action);
      return { resultCode: 0 };
    },
  }),
  ExpoLocalAuthentication: end({
    hasHardwareAsync: async () => true,
    isEnrolledAsync: async () => handset.hasBiometrics,
    getEnrolledLevelAsync: async () => (handset.hasPasscode ? (handset.hasBiometrics ? 3 : 1) : 0),
    supportedAuthenticationTypesAsync: async () => [2],
    authenticateAsync: async (): Promise<object> => ({ success: true }),
    cancelAuthenticate: nothing,
  }),
  ExpoLocation: end({ hasServicesEnabledAsync: async () => true }),
  ExpoNetwork: end({
    getNetworkStateAsync: async () => ({ type: "WIFI", isConnected: true, isInternetReachable: true }),
    getIpAddressAsync: async () => "192.0.2.7",
  }),
  ExpoSecureStore: end({
    getValueWithKeyAsync: async (key: string) => handset.secrets.get(key) ?? null,
    setValueWithKeyAsync: async (text: string, key: string) => void handset.secrets.set(key, text),
    deleteValueWithKeyAsync: async (key: string) => void handset.secrets.delete(key),
  }),
  ExpoSharing: end({ shareAsync: async (uri: string) => void handset.opened.push(uri) }),
  ExpoSplashScreen: end({ preventAutoHideAsync: async () => true, hide() {} }),
  ExpoWebBrowser: end(
    isIOS
      ? {
          async openAuthSessionAsync(page: string) {
            const url = await handset.signOn(page);
            return url ? { type: "success", url } : { type: "cancel" };
          },
        }
      : {
          async openBrowserAsync(page: string) {
            setImmediate(() => void signOnOutside(page));
            return { type: "opened" };
          },
        },
  ),

  ExpoBackgroundNotificationTasksModule: end({ registerTaskAsync: nothing }),
  ExpoBadgeModule: end({}),
  ExpoNotificationCategoriesModule: end({}),
  ExpoNotificationChannelGroupManager: end({}),
  ExpoNotificationChannelManager: end({
    getNotificationChannelAsync: async () => null,
    setNotificationChannelAsync: nothing,
  }),
  ExpoNotificationPermissionsModule: end({ getPermissionsAsync: allowed, requestPermissionsAsync: allowed }),
  ExpoNotificationPresenter: end({ dismissNotificationAsync: nothing, dismissAllNotificationsAsync: nothing }),
  ExpoNotificationScheduler: end({ scheduleNotificationAsync: async (id: string, _content: object) => id }),
  ExpoNotificationsEmitter: end({ getLastNotificationResponse: () => null, clearLastNotificationResponse() {} }),
  ExpoNotificationsHandlerModule: end({ handleNotificationAsync: nothing }),
  ExpoPushTokenManager: end({
    getDevicePushTokenAsync: async () => "push-token",
    unregisterForNotificationsAsync: nothing,
  }),
  ExpoTopicSubscriptionModule: end({}),
  NotificationsServerRegistrationModule: end({ getRegistrationInfoAsync: async () => null }),
};
