import { Directory, Paths } from "expo-file-system";
import { type TurboModule, TurboModuleRegistry } from "react-native";
import { os } from "./os";

export interface WebPages {
  /** Forgets the cookies and stored pages of all web views. On iOS they keep none, see `WebView`. */
  forget(): Promise<void>;
}

interface Networking extends TurboModule {
  /** Android has one cookie jar for the app's requests and its web views. */
  clearCookies(onDone: (hadCookies: boolean) => void): void;
}

/** Like all of the cache directory, the system itself may empty it at any moment. */
function deleteStoredPages() {
  const directory = new Directory(Paths.cache, "WebView");
  if (directory.exists) directory.delete();
}

export const webPages: WebPages = {
  async forget() {
    const networking = TurboModuleRegistry.getEnforcing<Networking>("Networking");
    const areCookiesGone = new Promise((resolve) => networking.clearCookies(resolve));
    if (os === "android") deleteStoredPages();
    await areCookiesGone;
  },
};
