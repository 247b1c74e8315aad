import { VaultApi } from "@/api/VaultApi";
import {
  type MonitoringAsset,
  type MonitoringObject,
  type SocialMediaMonitor,
  socialNetworks,
} from "@/features/monitoring/MonitoringAsset";
import { getHeldAsset } from "@/features/monitoring/saveAssets";
import { attempt } from "@/screen/attempt";
import { silent } from "@/screen/notify";
import { VaultStore } from "@/stores/VaultStore";
import { CrashContexts } from "@/tables/CrashContexts";
import { listOrNone } from "@/utils/requiredList";

export async function getSocialMonitors() {
  const { data } = await VaultApi.getSocialMediaList<SocialMediaMonitor>();
  return listOrNone(data).filter(
    (monitor) => monitor["resource-name"] === "SocialMediaMonitoring" && monitor.category === "Social",
  );
}

/** Nothing where the services offer no social media. A failure leaves the four networks to connect. */
async function readSocialMedia() {
  let section: MonitoringAsset["socialMediaInformation"] = {};
  const read = async () => {
    if (!(await VaultStore.checkIsSocialMediaPresent())) {
      section = undefined;
      return;
    }
    const monitors = await getSocialMonitors();
    section = Object.fromEntries(socialNetworks.map((name) => [name, monitors.find(({ detail }) => detail === name)]));
  };
  await attempt(CrashContexts.vault.socialMedia, read, silent);
  return section;
}

export async function readMonitoredAssets(): Promise<MonitoringObject> {
  const asset = await getHeldAsset();
  const socialMediaInformation = await readSocialMedia();
  return { asset: { ...asset, ...(socialMediaInformation && { socialMediaInformation }) } };
}
