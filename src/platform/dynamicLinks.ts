import { Linking } from "react-native";
import type { Unsubscribe } from "./listeners";

export interface DynamicLinks {
  /** The link that opened the app. */
  initial(): Promise<string | null>;
  onLink(listener: (url: string) => void): Unsubscribe;
  /** Also those of the app's own schemes, by which a page in the browser hands back to the app. */
  onAnyLink(listener: (url: string) => void): Unsubscribe;
}

/** A sign-on page comes back to the app by a scheme of the app's own: that is no link. */
const isLink = (url: string) => /^https?:/i.test(url);

export const dynamicLinks: DynamicLinks = {
  async initial() {
    const url = await Linking.getInitialURL();
    return url && isLink(url) ? url : null;
  },

  onLink: (listener) => dynamicLinks.onAnyLink((url) => isLink(url) && listener(url)),

  onAnyLink(listener) {
    const subscription = Linking.addEventListener("url", ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
