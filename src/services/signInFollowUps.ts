import { AnalyticsManager } from "@/api/AnalyticsManager";
import { RegisterApi } from "@/api/RegisterApi";
import { VpnApi } from "@/api/VpnApi";
import { AppConstants } from "@/config/AppConstants";
import { buildSettings } from "@/platform/buildSettings";
import { deviceInfo } from "@/platform/deviceInfo";
import { VPNModule } from "@/platform/modules/VPNModule";
import { os } from "@/platform/os";
import { inBackground } from "@/screen/inBackground";
import { AccountStore } from "@/stores/AccountStore";
import type { CampaignData } from "@/stores/accountRecords";
import { VpnStore } from "@/stores/VpnStore";
import { CrashContexts } from "@/tables/CrashContexts";

/** Tells the registration service what led a partner bank's customer to the app. */
export async function handleLogicForSSOUser() {
  if (!(await AccountStore.isSSOUser.get()) || !AccountStore.isFromPellmontLink) return;
  const campaignData = await campaignOfPartnerBank(await AccountStore.persistedAppGuid.get());
  if (campaignData) RegisterApi.saveCampaignData(campaignData);
}

async function campaignOfPartnerBank(AppGuid: string): Promise<CampaignData | undefined> {
  if (os === "ios") {
    return {
      ProviderToken: buildSettings.STORE_PROVIDER_TOKEN,
      CampaignToken: "PellmontBank",
      MediaToken: "8",
      IronvaleId: AccountStore.memberId,
      Source: AppConstants.AppSource.iOS,
      AppGuid,
    };
  }
  const referrer = await deviceInfo.getInstallReferrer();
  return referrer ? AccountStore.handleCampaignDataForAndroid(AppGuid, referrer) : undefined;
}

/** Prepares the VPN of a subscriber who has it, without connecting. */
export async function handleLogicForVPN() {
  try {
    if (!VPNModule.isLinked() || !(await VpnStore.isVPNPresent())) return;
    const networkName = os === "android" ? await startAndroidClient() : "";
    if (os === "ios") await startIosClient();
    inBackground(() => VpnApi.getVpnAccountDetails(false, networkName));
  } catch (error) {
    AnalyticsManager.recordErrorOnCrashReport(error, CrashContexts.VPN.initializeSDKFailed);
  }
}

/** Gives the name of the Wi-Fi network, "" when it can't be read. */
async function startAndroidClient() {
  const record = (error: unknown) =>
    AnalyticsManager.recordErrorOnCrashReport(error, CrashContexts.VPN.initializeSDKFailedAndroid);
  try {
    if (!VpnStore.isVpnInitialized) {
      VPNModule.initializeVPNSDK().catch((error) => {
        VpnStore.isVpnInitialized = false;
        record(error);
      });
      VpnStore.isVpnInitialized = true;
    }
    return await VPNModule.getSSID();
  } catch (error) {
    record(error);
    return "";
  }
}

/** iOS asks for a VPN profile, so the client waits until the user has chosen. */
async function startIosClient() {
  const option = await VpnStore.iosVPNOptionSelectedValue.get();
  if (typeof option === "boolean") VpnStore.isVpnInitialized = await VPNModule.initializeVPNSDK(option);
}
