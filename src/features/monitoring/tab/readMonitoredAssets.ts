import { VaultApi } from "@/api/VaultApi";
import {
  type MonitoringAsset,
  type MonitoringObject,
  type SocialMediaMonitor,
  socialNetworks,
} from "@/features/monitoring/MonitoringAsset";
import { attempt } from "@/screen/attempt";
import { silent } from "@/screen/notify";
import { VaultStore } from "@/stores/VaultStore";
import { CrashContexts } from "@/tables/CrashContexts";

/** Nothing where the services offer no social media. A failure leaves the four networks to connect. */
async function readSocialMedia() {
  let section: MonitoringAsset["socialMediaInformation"] = {};
  const read = async () => {
    if (!(await VaultStore.checkIsSocialMediaPresent())) {
      section = undefined;
      return;
    }
    const { data } = await VaultApi.getSocialMediaList<SocialMediaMonitor>();
    const monitors = (data ?? []).filter(
      (monitor) => monitor["resource-name"] === "SocialMediaMonitoring" && monitor.category === "Social",
    );
    section = Object.fromEntries(socialNetworks.map((name) => [name, monitors.find(({ detail }) => detail === name)]));
  };
  await attempt(CrashContexts.vault.socialMedia, read, silent);
  return section;
}

export async function readMonitoredAssets(): Promise<MonitoringObject> {
  const answer = await VaultApi.getMonitoringAssetList<Partial<MonitoringObject>>();
  const socialMediaInformation = await readSocialMedia();
  if (!answer.asset) throw new Error("The answer holds no monitored assets");
  return { ...answer, asset: { ...answer.asset, ...(socialMediaInformation && { socialMediaInformation }) } };
}
