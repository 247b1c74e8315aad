import { loadAccount } from "@/features/account/accountRecord";
import { buttonTaps } from "@/screen/buttonTaps";
import { inBackground } from "@/screen/inBackground";
import { useReload } from "@/screen/useReload";
import { useScreenState } from "@/screen/useScreenState";
import { redirectToMonitoringTabForVault } from "@/services/redirectToMonitoringTabForVault";
import { AccountStore } from "@/stores/AccountStore";
import { defaultAccountInformation } from "@/stores/accountRecords";
import { VaultStore } from "@/stores/VaultStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import type { ContactSectionName } from "./contactSections";

const logTap = buttonTaps(AnalyticsCategories.SideMenu);
const { editPersonalInfo, editAddress, editEmail, editPhone } = AnalyticsEvents.manageAccount.contactInfo;
const cardEvents = { name: editPersonalInfo, address: editAddress, email: editEmail, phone: editPhone };

export function useContactInfoLogic({ navigation }: PageProps<"ContactInfoLanding">) {
  const { state, update, load, openEntry } = useScreenState({
    account: defaultAccountInformation._unifiedAccountInfo,
    isVaultPromptShown: false,
  });

  const initialLoad = useReload(AccountStore, "reloadContactInfoPage", ({ isOnShow: keepContent }) => {
    if (VaultStore.showMonitoringRedirectionPopUp) update({ isVaultPromptShown: true });
    VaultStore.showMonitoringRedirectionPopUp = false;
    return load(CrashContexts.ContactInfo.initialLoad, async (show) => show({ account: await loadAccount() }), {
      keepContent,
    });
  });

  const handleCardTap = (section: ContactSectionName) => {
    logTap(cardEvents[section]);
    return openEntry(() => navigation.navigate("ManageContact", { section }));
  };

  const closeVaultPrompt = () => update({ isVaultPromptShown: false });

  const handleGoToVault = () => {
    closeVaultPrompt();
    inBackground(redirectToMonitoringTabForVault());
  };

  return { contactInfoState: state, initialLoad, handleCardTap, closeVaultPrompt, handleGoToVault };
}
