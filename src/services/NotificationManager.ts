import { AnalyticsManager } from "@/api/AnalyticsManager";
import { RegisterApi } from "@/api/RegisterApi";
import { AppConstants } from "@/config/AppConstants";
import { clock } from "@/platform/clock";
import { deviceInfo } from "@/platform/deviceInfo";
import { dynamicLinks } from "@/platform/dynamicLinks";
import { os } from "@/platform/os";
import { type PushMessage, push } from "@/platform/push";
import { inBackground } from "@/screen/inBackground";
import { AccountStore } from "@/stores/AccountStore";
import { AlertStore } from "@/stores/AlertStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { markChange } from "@/utils/changes";
import { LocalNotificationService } from "./LocalNotificationService";
import { NavigationService } from "./NavigationService";

const start = (step: () => Promise<unknown>) =>
  step().catch((error) => AnalyticsManager.recordErrorOnCrashReport(error));

let isListening = false;

/** Android can make the app's window anew, and navigation with it, while these go on listening. */
async function listen() {
  if (isListening) return;
  isListening = true;
  push.onMessage(showMessage);
  push.onTokenRefresh((token) => void start(() => takeToken(token)));
  dynamicLinks.onLink((url) => void start(() => handleLink(url)));
  await start(LocalNotificationService.configureNotificationService);
}

/** Runs when navigation stands. Its steps don't wait for one another, and none fails towards the caller. */
async function initialOperation() {
  await LocalNotificationService.createChannel();
  await Promise.all([
    start(settlePushPermission),
    start(async () => handleLink(await dynamicLinks.initial())),
    listen(),
  ]);
}

/**
 * The question may cover the app while the start-up checks run: it doesn't count as a system dialog, which would keep
 * the first PIN check away.
 */
async function settlePushPermission() {
  const isAllowed = (permission: string) => permission === "granted" || permission === "provisional";
  const hasPermission = isAllowed(await push.permission()) || isAllowed(await push.requestPermission());
  await GlobalStore.notificationPopupDismissed.set(true);
  await openPendingPellmontFlow();
  if (!hasPermission) return;
  // A simulator never gets a token of its own.
  if (os === "ios" && (await deviceInfo.isEmulator())) GlobalStore.setFcmToken("iOS_Simulator");
  let token = "";
  try {
    token = await push.getToken();
  } finally {
    const { notificationAllowed } = AnalyticsEvents.notification;
    AnalyticsManager.logActionEvent(
      AnalyticsCategories.PushNotification,
      notificationAllowed,
      token ? "yesyes" : "yesno",
    );
  }
  await takeToken(token);
}

async function takeToken(token: string) {
  GlobalStore.setFcmToken(token);
  await openPendingPellmontFlow();
}

/** The system shows no message that arrives while the app is open. */
function showMessage({ notification, data }: PushMessage) {
  markChange(() => {
    AlertStore.isAlertDetailUpdated = true;
  });
  if (!notification || !data) return;
  const id = `push ${clock.now()}`; // a notification takes the place of an earlier one with its id
  inBackground(LocalNotificationService.showNotification(id, notification.title, notification.body, data));
}

async function handleLink(url: string | null) {
  if (!url) return;
  await storeCampaign(url);
  if (await AuthenticationStore.getUserLoggedIn()) {
    if (!url.includes("MONITOR")) return;
    AccountStore.isNotificationTap = true;
    NavigationService.openAlerts();
  } else if (/pellmont/i.test(url)) {
    await startPellmontFlow();
  } else {
    handleAccessCodeFlow(url);
  }
}

const parametersOf = (url: string) => new URLSearchParams(url.split("#")[0]?.split("?")[1]);

/** An iOS campaign's link tells what led to the installation; on Android the store does. */
async function storeCampaign(url: string) {
  const parameters = parametersOf(url);
  const [ProviderToken, CampaignToken, MediaToken] = ["pt", "ct", "mt"].map((name) => parameters.get(name));
  if (os !== "ios" || !ProviderToken || !CampaignToken || !MediaToken) return;
  const campaignData = {
    ProviderToken,
    CampaignToken,
    MediaToken,
    IronvaleId: "",
    Source: AppConstants.AppSource.iOS,
    AppGuid: await AccountStore.persistedAppGuid.get(),
  };
  await AccountStore.campaignData.set(campaignData);
  RegisterApi.saveCampaignData(campaignData);
}

/** The partner bank's customers begin at its sign-on, once nothing covers the screen. */
async function startPellmontFlow() {
  const canOpen = (await GlobalStore.notificationPopupDismissed.get()) && !NavigationService.isLocked();
  if (canOpen) await showLoginScreenForPellmontFlow();
  else await GlobalStore.pellmontFlowPending.set(true);
}

async function openPendingPellmontFlow() {
  if (!(await GlobalStore.pellmontFlowPending.get()) || NavigationService.isLocked()) return;
  if (await AuthenticationStore.getUserLoggedIn()) await GlobalStore.pellmontFlowPending.clear();
  else await showLoginScreenForPellmontFlow();
}

async function showLoginScreenForPellmontFlow() {
  await GlobalStore.pellmontFlowPending.clear();
  const target = { screen: "LoginEmail", params: { isPellmontFlow: true }, pop: true } as const;
  if (GlobalStore.rootNavigation) GlobalStore.rootNavigation.navigate("Login", target, { pop: true });
  else NavigationService.navigate("Login", target);
}

/** Opens sign-up with the access code that a link carries as `id`. */
function handleAccessCodeFlow(url: string) {
  const accessCode = parametersOf(url).get("id");
  if (!accessCode || GlobalStore.hideRegistrationFlow || NavigationService.isLocked()) return;
  NavigationService.navigate("SignUp", { screen: "SignUpLanding", params: { accessCode }, pop: true });
}

export const NotificationManager = { initialOperation, showLoginScreenForPellmontFlow, handleAccessCodeFlow };
