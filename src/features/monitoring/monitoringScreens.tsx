import { Stack } from "@/ui/headers/Stack";
import { AddCreditAndBankAccountPage } from "./accounts/AddCreditAndBankAccountPage";
import { ViewCreditBankAccountPage } from "./accounts/ViewCreditBankAccountPage";
import { MonitoringDetailPage } from "./detail/MonitoringDetailPage";
import type { MonitoringObject } from "./MonitoringAsset";
import type { MonitoringRow } from "./MonitoringRow";
import type { MonitoringType } from "./MonitoringType";

interface SectionParams {
  monitoringObject: MonitoringObject;
  monitoringType: MonitoringType;
  arrayToDisplay: MonitoringRow[];
}

export interface BankCounts {
  bankAccountCount: number;
  iBankAccountCount: number;
}

/** Their parameters hold identity, card and account numbers: never log or store them, and give them no web address. */
export type MonitoringRoutes = {
  MonitoringDetail: SectionParams;
  AddCreditCardBankAccount: Partial<Omit<SectionParams, "arrayToDisplay">> & BankCounts;
  ViewCreditCardBankAccount: Partial<SectionParams & BankCounts>;
};
declare global {
  namespace ReactNavigation {
    interface RootParamList extends MonitoringRoutes {}
  }
}

/** Monitoring is a part of the Vault tab, so its pages lie in that stack. */
export const monitoringScreens = (
  <Stack.Group>
    <Stack.Screen name="MonitoringDetail" component={MonitoringDetailPage} />
    <Stack.Screen name="AddCreditCardBankAccount" component={AddCreditAndBankAccountPage} />
    <Stack.Screen name="ViewCreditCardBankAccount" component={ViewCreditBankAccountPage} />
  </Stack.Group>
);
