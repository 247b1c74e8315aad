import { type SignOnBrowser, signOnFailure } from "./authorizationCode";

/** The window's address, once it is back on a page of this app. */
function addressOf(page: Window) {
  try {
    return page.location.href;
  } catch {
    return "";
  }
}

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** A window of its own; the sign-on ends when it comes back to this app's address. */
export const signOnPopup: SignOnBrowser = async (url, redirectUrl) => {
  const page = window.open(url, "_blank", "popup,width=480,height=720");
  if (!page) throw signOnFailure("Blocked", "The browser blocks the sign-on window; allow it for this page");
  while (!page.closed) {
    const address = addressOf(page);
    if (address.startsWith(redirectUrl)) {
      page.close();
      return address;
    }
    await pause(50);
  }
  throw signOnFailure("UserCancel", "The sign-on page was closed");
};
