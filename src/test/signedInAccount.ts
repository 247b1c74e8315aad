import { ConfigService } from "@/config/ConfigService";
import { accountStores } from "@/features/signin/session/accountStores";
import { buildSettings } from "@/platform/buildSettings";
import { AccountStore } from "@/stores/AccountStore";
import { defaultAccountInformation, defaultServiceSections } from "@/stores/accountRecords";
import { clearAll } from "@/stores/PersistedValue";
import { gateway } from "@/test/gateway";

export const setAccount = (changes: object) =>
  AccountStore.accountInfo.set({
    ...defaultAccountInformation,
    _unifiedAccountInfo: { ...defaultAccountInformation._unifiedAccountInfo, ...changes },
  });

/** Switches on what is named; groups are replaced as a whole. */
export const setSections = (sections: object) =>
  AccountStore.serviceSections.set({ ...defaultServiceSections, ...sections });

/** A sign-in without switches, banners and steps. */
export async function signInAfresh(brand: "myCorvane" | "corvaneBusiness" = "myCorvane") {
  device.reset();
  buildSettings.FLAVOR = brand;
  ConfigService.get();
  await clearAll(...accountStores, AccountStore.accountInfo);
  gateway.answers({ getAlertMessageBanner: {}, getAlertsForConsolidatedUser: [] });
}
