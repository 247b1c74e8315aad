import { NavigationService } from "@/services/NavigationService";
import type { PageProps } from "@/tables/routes";

/** Never run. The type check fails once it lets one of these through, as one loosely typed list of routes would. */
export function wrongRoutes({ navigation }: PageProps<"LoginEmail">) {
  // @ts-expect-error a misspelt name
  navigation.navigate("LoginPasword", { partnerId: 1, isPasswordExpired: false });
  // @ts-expect-error a missing parameter
  navigation.navigate("LoginPassword", { partnerId: 1 });
  // @ts-expect-error a page of another stack
  navigation.navigate("Vault", { screen: "AlertsLanding" });
  // @ts-expect-error a misspelt name, from outside the screens
  NavigationService.navigate("Alert");
  // @ts-expect-error a misspelt page of the drawer
  NavigationService.navigate("Drawer", { screen: "Service" });
}
