import { NavigationService } from "@/services/NavigationService";
import { RouteNames } from "@/tables/RouteNames";

export const openServices = () => NavigationService.navigate("Drawer", { screen: RouteNames.Drawer.ServiceStack });
