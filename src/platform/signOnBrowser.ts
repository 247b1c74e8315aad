import { openAuthSessionAsync } from "expo-web-browser";
import { Linking } from "react-native";
import { type SignOnBrowser, signOnFailure } from "./authorizationCode";
import type { Unsubscribe } from "./listeners";

/** The system's own sign-on page. A private one shares nothing with the browser, where the system offers that. */
export const systemBrowser =
  ({ isPrivate }: { isPrivate: boolean }): SignOnBrowser =>
  async (url, redirectUrl) => {
    const answer = await openAuthSessionAsync(url, redirectUrl, { preferEphemeralSession: isPrivate });
    if (answer.type !== "success") throw signOnFailure("UserCancel", "The sign-on page was closed");
    return answer.url;
  };

let stopWaiting: Unsubscribe = () => {};

/** Chrome on iOS. It doesn't tell when the user leaves it: the attempt then stays open until the next one. */
export const chrome: SignOnBrowser = (url, redirectUrl) =>
  new Promise((resolve, reject) => {
    stopWaiting();
    const subscription = Linking.addEventListener("url", (event) => {
      if (!event.url.startsWith(redirectUrl)) return;
      stopWaiting();
      resolve(event.url);
    });
    stopWaiting = () => subscription.remove();
    Linking.openURL(url.replace(/^http/, "googlechrome")).catch(reject);
  });
