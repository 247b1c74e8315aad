import { AnalyticsManager } from "@/api/AnalyticsManager";
import { ConfigService } from "@/config/ConfigService";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useFocus } from "@/screen/useFocus";
import { useReload } from "@/screen/useReload";
import { useScreenState } from "@/screen/useScreenState";
import { AccountStore } from "@/stores/AccountStore";
import { VaultStore } from "@/stores/VaultStore";
import { CrashContexts } from "@/tables/CrashContexts";
import type { SceneRoute } from "@/ui/views/CustomTabView";
import { openServices } from "./openServices";

export type VaultPages = Record<
  | "monitorLanding"
  | "businessMonitorLanding"
  | "myInfoLanding"
  | "passwordLanding"
  | "documentsLanding"
  | "imagesLanding",
  SceneRoute["routeValue"]
>;

const noTabs: SceneRoute[] = [];

async function handleSceneRouteLogic(pages: VaultPages): Promise<SceneRoute[]> {
  const { vault } = await AccountStore.serviceSections.get();
  const { monitoring, password, lostWallet, documents, images } = MessageConstants.Vault;
  const monitoringPage = ConfigService.isCorvaneBusinessApp() ? pages.businessMonitorLanding : pages.monitorLanding;
  const sections = [
    { isShown: vault?.monitoring?.showMonitoring, title: monitoring, page: monitoringPage },
    { isShown: vault?.showPassword, title: password, page: pages.passwordLanding },
    { isShown: vault?.showLostWallet, title: lostWallet.title, page: pages.myInfoLanding },
    { isShown: vault?.showDocuments, title: documents, page: pages.documentsLanding },
    { isShown: vault?.showImages, title: images, page: pages.imagesLanding },
  ];
  return sections
    .filter(({ isShown }) => isShown)
    .map(({ title, page }) => ({ key: title, value: title, routeValue: page }));
}

/** Answers the title of the section that a get-started step leads to. A section before it may be missing. */
function takeGetStartedRedirect() {
  if (!AccountStore.redirectToVaultForGetStarted) return undefined;
  AccountStore.redirectToVaultForGetStarted = false;
  const { monitoring, password, lostWallet } = MessageConstants.Vault;
  return [monitoring, password, lostWallet.title][AccountStore.vaultIndexScreenForGetStarted];
}

const placeOf = (title: string, sections: SceneRoute[]) => sections.findIndex(({ key }) => key === title);

function takeMonitoringRedirect() {
  if (!VaultStore.redirectToMonitoringTab) return undefined;
  VaultStore.redirectToMonitoringTab = false;
  return 0;
}

export function useVaultLandingLogic(pages: VaultPages) {
  // `loadCount` tells the pages of one load from those of the next, also when the spinner was too short to be drawn.
  const { state, load, update } = useScreenState({ sceneRoute: noTabs, indexSelected: 0, loadCount: 0 });

  const initialLoad = () =>
    load(CrashContexts.screen.load, async (show) => {
      // Of two requests the second waits for the next load.
      const step = takeGetStartedRedirect();
      const monitoringPlace = step === undefined ? takeMonitoringRedirect() : undefined;
      const sceneRoute = await handleSceneRouteLogic(pages);
      const redirect = step === undefined ? monitoringPlace : placeOf(step, sceneRoute);
      show(({ indexSelected, loadCount }) => ({
        sceneRoute,
        indexSelected: redirect ?? indexSelected,
        loadCount: loadCount + 1,
      }));
    });
  useReload(VaultStore, "isVaultTabNeedsToReload", initialLoad);

  // A get-started step asks for no load. Left waiting for one, it would win over a later link to the monitoring.
  useFocus(() => {
    const step = takeGetStartedRedirect();
    if (step !== undefined) update(({ sceneRoute }) => ({ indexSelected: placeOf(step, sceneRoute) }));
  });

  const handleScreenEventForVaultTab = (index: number) => {
    update({ indexSelected: index });
    const tab = state.sceneRoute[index];
    if (tab) AnalyticsManager.logScreen(tab.key);
  };

  return {
    vaultLandingState: state,
    indexSelected: Math.max(Math.min(state.indexSelected, state.sceneRoute.length - 1), 0),
    handleScreenEventForVaultTab,
    onButtonPress: openServices,
  };
}
