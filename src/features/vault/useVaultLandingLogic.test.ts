import { AppConstants } from "@/config/AppConstants";
import { ConfigService } from "@/config/ConfigService";
import { telemetry } from "@/platform/telemetry";
import { redirectToMonitoringTabForVault } from "@/services/redirectToMonitoringTabForVault";
import { AccountStore } from "@/stores/AccountStore";
import { VaultStore } from "@/stores/VaultStore";
import { renderLogic } from "@/test/renderLogic";
import { useVaultLandingLogic, type VaultPages } from "./useVaultLandingLogic";

const pages: VaultPages = {
  monitorLanding: () => "personal",
  businessMonitorLanding: () => "business",
  myInfoLanding: () => "wallet",
  passwordLanding: () => "passwords",
  documentsLanding: () => "documents",
  imagesLanding: () => "images",
};

function allow({ showMonitoring = true, ...switches }: Record<string, boolean> = {}) {
  const all = { showVault: true, showPassword: true, showLostWallet: true, showDocuments: true, showImages: true };
  return AccountStore.serviceSections.set({ vault: { ...all, ...switches, monitoring: { showMonitoring } } } as never);
}

async function openLanding() {
  const screen = await renderLogic(() => useVaultLandingLogic(pages));
  const shownPage = () => screen.logic.vaultLandingState.sceneRoute[screen.logic.indexSelected]?.routeValue();
  return { screen, shownPage };
}

beforeEach(async () => {
  device.reset();
  jest.restoreAllMocks();
  await VaultStore.clear();
});

test.each([
  { switches: {}, section: "passwordIndex", page: "passwords" },
  { switches: { showMonitoring: false }, section: "passwordIndex", page: "passwords" },
  { switches: { showPassword: false }, section: "lostWalletIndex", page: "wallet" },
  { switches: { showMonitoring: false, showPassword: false }, section: "lostWalletIndex", page: "wallet" },
] as const)("a get-started step opens its own section, with $switches: $page", async ({ switches, section, page }) => {
  await allow(switches as Record<string, boolean>);
  AccountStore.redirectToVaultForGetStarted = true;
  AccountStore.vaultIndexScreenForGetStarted = AppConstants.VaultIndex[section];
  VaultStore.redirectToMonitoringTab = true;
  const { shownPage } = await openLanding();
  expect(shownPage()).toBe(page);
  expect([AccountStore.redirectToVaultForGetStarted, VaultStore.redirectToMonitoringTab]).toEqual([false, true]);
  expect(telemetry.screens).toEqual([]);
});

test("the business edition monitors the business", async () => {
  await allow();
  jest.spyOn(ConfigService, "isCorvaneBusinessApp").mockReturnValue(true);
  expect((await openLanding()).shownPage()).toBe("business");
});

test("the monitoring link makes the pages anew and opens the first", async () => {
  await allow();
  const { screen, shownPage } = await openLanding();
  await screen.act((logic) => logic.handleScreenEventForVaultTab(4));
  expect(telemetry.screens).toMatchObject([{ screen_name: "Images" }]);
  await screen.navigation.blur();
  await screen.navigation.focus();
  expect([shownPage(), screen.logic.vaultLandingState.loadCount]).toEqual(["images", 1]);

  await screen.navigation.blur();
  await redirectToMonitoringTabForVault();
  expect(screen.navigation.navigate).toHaveBeenCalledWith("Vault", { screen: "VaultLanding", pop: true });
  await screen.navigation.focus();
  expect([shownPage(), screen.logic.vaultLandingState.loadCount]).toEqual(["personal", 2]);
});

test("a get-started step moves a landing that exists, and doesn't mislead the next monitoring link", async () => {
  await allow();
  const { screen, shownPage } = await openLanding();
  AccountStore.redirectToVaultForGetStarted = true;
  AccountStore.vaultIndexScreenForGetStarted = 2;
  await screen.navigation.blur().then(screen.navigation.focus);
  expect([shownPage(), screen.logic.vaultLandingState.loadCount]).toEqual(["wallet", 1]);

  await redirectToMonitoringTabForVault();
  await screen.navigation.blur().then(screen.navigation.focus);
  expect(shownPage()).toBe("personal");
});

test.each(["showVault", "showMonitoring"])("without %s the monitoring link does nothing", async (name) => {
  await allow({ [name]: false });
  const { screen } = await openLanding();
  await redirectToMonitoringTabForVault();
  expect(screen.navigation.navigate).not.toHaveBeenCalled();
  expect([VaultStore.redirectToMonitoringTab, VaultStore.isVaultTabNeedsToReload]).toEqual([false, false]);
});
