/*
 * Opens the details of a listed breach, marked as not reached from an alert, so that going back
 * returns here.
 */
import type { BreachRow } from "@/stores/BreachStore";
import type { Navigation } from "@/tables/routes";

export function openBreachDetails(navigation: Pick<Navigation, "navigate">, { breach_ID, organization }: BreachRow) {
  navigation.navigate("BreachDetails", {
    selectedBreachId: breach_ID,
    selectedBreachName: organization,
    isFromAlertDetail: false,
  });
}
