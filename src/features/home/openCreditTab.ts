import { ConfigService } from "@/config/ConfigService";
import type { Navigation } from "@/tables/routes";

/** Returns to the Credit tab's first page, which differs by edition. */
export function openCreditTab(navigation: Pick<Navigation, "navigate">) {
  const screen = ConfigService.isCorvaneBusinessApp() ? "BusinessCreditLanding" : "CreditLanding";
  navigation.navigate("Credit", { screen, pop: true });
}
