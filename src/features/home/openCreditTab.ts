import { ConfigService } from "@/config/ConfigService";
import { CreditStore } from "@/stores/CreditStore";
import type { Navigation } from "@/tables/routes";

/** Returns to the Credit tab's first page, which differs by edition. */
export function openCreditTab(navigation: Pick<Navigation, "navigate">) {
  const businessPage = CreditStore.isCreditSelectPresent ? "BusinessCreditLanding" : "BusinessCreditTabPage";
  const screen = ConfigService.isCorvaneBusinessApp() ? businessPage : "CreditLanding";
  navigation.navigate("Credit", { screen, pop: true });
}
