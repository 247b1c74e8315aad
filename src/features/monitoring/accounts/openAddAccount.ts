/*
 * Logs the tap on an add button and opens the add form with the given parameters.
 */
import { logMonitoringTap } from "@/features/monitoring/logMonitoringTap";
import { MonitoringType } from "@/features/monitoring/MonitoringType";
import type { Navigation, Routes } from "@/tables/routes";

export function openAddAccount(navigation: Pick<Navigation, "navigate">, params: Routes["AddCreditCardBankAccount"]) {
  // Every type other than the card type is logged as a bank account.
  const isCard = params.monitoringType === MonitoringType.CreditDebitCard;
  logMonitoringTap(isCard ? "addMonitorCreditCard" : "addMonitorBankAccount");
  navigation.navigate("AddCreditCardBankAccount", params);
}
