import type { Navigation } from "@/tables/routes";

/** Leaves the flow for the dashboard. The tab that it was opened in returns to its first page. */
export function closeFlow(navigation: Navigation & { popToTop(): void }) {
  navigation.popToTop();
  // On its first page the flow's own stack passes this on to the one around it.
  navigation.popToTop();
  navigation.navigate("Home", { screen: "HomeLanding", pop: true });
}
