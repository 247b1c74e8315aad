/*
 * Takes one subscriber from the first sign-in to the logout under each of several network
 * troubles. `reach` starts the trouble anew for every step and repeats the tap until the expected
 * page is open, allowing a failure only if the user is told in time. Two ways of repair are kept
 * apart: `reconnect` brings back the network, `recover` also resets the server's answers. The end
 * compares what is shown and stored with an undisturbed run.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { accountRoutes } from "@/test/accountRoutes";
import { localBackEnd } from "@/test/localBackEnd";
import { network } from "@/test/network";
import { handset, nativeEnds } from "@/test/phone/nativeEnds";
import { phone } from "@/test/phone/phone";

const token = "connect/token";

/** What is asked for on the way in. */
const routes = [
  "ValidateIfEmailExist",
  token,
  "IsMobileDeviceLimitExceeded",
  "get-communication-options",
  "GenerateAndSendMFA",
  "MFA/ValidateMFA",
  ...accountRoutes,
  "GetMobileAppVersion",
  "IsMobileUserTokenValid",
  "validateAuthentication",
];

const reachability: { emit(event: string, value: object): void } = nativeEnds.ExpoNetwork;
const tellConnected = (isConnected: boolean) => act(() => reachability.emit("onNetworkStateChanged", { isConnected }));

/**
 * Kept so that `recover` can cancel it; a timer left from one step would otherwise end the trouble
 * of the next.
 */
let recovery: ReturnType<typeof setTimeout> | undefined;
/**
 * Leaves the routes' prepared answers alone, so a server that fails goes on failing after the
 * network is back.
 */
const reconnect = () => {
  network.isSwallowing = false;
  network.instead = undefined;
  tellConnected(true);
};
/**
 * The full reset: without a second argument, `answer` puts a route back to its regular reply.
 */
const recover = () => {
  clearTimeout(recovery);
  reconnect();
  for (const route of routes) localBackEnd.answer(route);
};

/** Each begins anew with each tap of the journey. */
const troubles: Record<string, () => unknown> = {
  "a token service that is down for ten seconds": () => {
    localBackEnd.answer(token, { status: 503 });
    recovery = setTimeout(recover, 10_000);
  },
  "a network that swallows every request until the user has noticed": () => {
    network.isSwallowing = true;
  },
  "airplane mode until the user has noticed": () => {
    network.instead = () => Promise.reject(new TypeError("The Internet connection appears to be offline."));
    // `network.instead` is read when the timer fires. If `reconnect` has cleared it within the 250
    // ms, this reports a connection and not a false loss.
    setTimeout(() => tellConnected(!network.instead), 250); // the phone notices it later
  },
  "a hotel's sign-in page in the place of every answer": () => {
    const page = "<!doctype html><title>Wi-Fi</title><form>Your room: <input></form>";
    // The status is 200, so only the content shows that this is no answer from the server.
    network.instead = async () => new Response(page, { headers: { "Content-Type": "text/html" } });
  },
  "routes that all fail three times": () => {
    // Each route counts its own failures, so a step that needs several routes can take several
    // tries for each.
    for (const route of routes) localBackEnd.answer(route, { status: 500, times: 3 });
  },
};

/** Whoever is told of a failure can try again. */
function isTold() {
  const { error, noInternet } = MessageConstants.Common;
  return handset.alerts.length > 0 || phone.shows(error) || phone.shows(noInternet);
}

const readHome = async () => {
  await phone.tap("Home");
  return phone.textsOnShow();
};

test.each(Object.entries(troubles))("%s keeps nobody out or waiting, and leaves nothing behind", async (_, begin) => {
  /** Taps until `page` is there. Each time the page or the reason why not has to come within ten seconds. */
  const reach = async (page: string, tap: () => Promise<unknown>) => {
    // Clears what the last step left before the new trouble begins. In the other order the trouble
    // would be gone at once.
    recover();
    begin();
    // The page is checked before each tap, so one that opened during the last `settle` isn't
    // tapped again.
    for (let tries = 1; phone.page() !== page; tries += 1) {
      const tapped = Date.now();
      await tap();
      await phone.until(`${page}, or why not`, () => phone.page() === page || isTold());
      // Compared as one list so that a failure names the page. The fifteenth try fails, as does an
      // answer after more than ten seconds.
      expect([page, tries < 15, Date.now() - tapped <= 10_000]).toEqual([page, true, true]);
      // Old alerts would make `isTold` true at once on the next try.
      handset.alerts.splice(0);
      reconnect();
      await phone.settle();
    }
  };
  const { enterCodePlaceholder, logoutMessage } = MessageConstants.Login;

  await phone.start();
  await phone.tap("login_button");
  await phone.type("email_textField", "nora@household.example");
  await reach("LoginPassword", () => phone.tap("email_button"));
  await phone.type("password_textField", "Household-1");
  await reach("MFASelectDeliveryMethod", () => phone.tap("login_continue_button"));
  await reach("VerifyMFACode", () => phone.tap("mfa_delivery_continue_button"));
  await phone.type(enterCodePlaceholder, "123456");
  await reach("CreatePin", () => phone.tap("mfa_submit_button"));
  await phone.typePin("pin_value");
  await reach("BiometricAuthentication", () => phone.typePin("pin_value_re_enter"));
  await reach("HomeLanding", () => phone.tap(/^Not now$/i));
  await reach("CheckPin", () => phone.restart());
  await reach("HomeLanding", () => phone.unlock());

  recover();
  await phone.leaveAndComeBack();
  await phone.unlock();
  await phone.settle(4000); // what was swallowed is asked for again by itself
  // Home after all the troubles has to read the same as after the restart below, which nothing
  // disturbs.
  const home = await readHome();
  await phone.restart();
  await phone.unlock();
  expect(home).toEqual(await readHome());

  // Vault comes last because the next steps go on from its page.
  for (const tab of ["Alerts", "Credit", "Support", "Vault"]) await reach(`${tab}Landing`, () => phone.tap(tab));
  await phone.tap("Lost Wallet");
  fireEvent.press(screen.getByHintText("double tap on this button to open the category list screen"));
  await phone.tap("Passport");
  await phone.type(/^First Name/, "Nora");
  await phone.type(/^Last Name/, "Household");
  await phone.type(/^Passport Number/, "X55502");
  await phone.pickDate(/^Expiration date/i, "2031-03-04");
  await AuthenticationStore.expiry.set(new Date(0)); // the change needs a new token first
  await reach("VaultLanding", () => phone.tap("save"));
  const { wallet } = localBackEnd.account("nora");
  // Other kinds of records lack this field, hence the check with `in`.
  const added = wallet.filter(({ record }) => "passportNumber" in record && record.passportNumber === "X55502");
  // The array must have exactly one element, so repeated saving may not add the document twice.
  expect(added).toMatchObject([{ record: { expiryDate: "03/04/2031" } }]);

  await reach("Onboarding", async () => {
    await phone.openFromMenu("Logout");
    await phone.answerAlert(logoutMessage, "Yes");
  });
  phone.takeErrors();
});
