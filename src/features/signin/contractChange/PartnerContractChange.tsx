/*
 * Sets up a stack of its own for a partner's contract change: the page that explains the change,
 * plus the billing pages a subscriber may need to go on paying. The route types are merged into
 * React Navigation's global list, so that `navigate` calls and page props are checked against
 * them. Titles are read while rendering, after `useLanguage`.
 */
import type { NavigatorScreenParams } from "@react-navigation/native";
import type { ContractChangeDetails } from "@/api/useServicesApi";
import { ServicePaymentPage } from "@/features/billing/packages/charge/ServicePaymentPage";
import { PackageDetailsPage } from "@/features/billing/packages/details/PackageDetailsPage";
import { ManagePaymentPage } from "@/features/billing/paymentMethod/ManagePaymentPage";
import { I18nService } from "@/i18n/I18nService";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import type { Routes } from "@/tables/routes";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { noBackButton, titled } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import { PartnerContractChangePage } from "./PartnerContractChangePage";

type ContractChangeRoutes = {
  /**
   * The params may be missing, so the page has to cope without any details.
   */
  PartnerContractChange: { partnerContractChange: ContractChangeDetails } | undefined;
};
declare global {
  namespace ReactNavigation {
    // Extending puts the page's own route into the root list as well, while `ContractChange`
    // describes the nested navigator. The three billing routes are picked from `Routes`, which
    // keeps their params in one place.
    interface RootParamList extends ContractChangeRoutes {
      ContractChange:
        | NavigatorScreenParams<
            ContractChangeRoutes & Pick<Routes, "ServicePayment" | "PackageDetails" | "ManagePayment">
          >
        | undefined;
    }
  }
}

export function PartnerContractChange() {
  useLanguage();
  const { service, billing } = MessageConstants.manageAccount;
  // Without an `initialRouteName` the stack opens on its first screen, so `PartnerContractChange`
  // has to stay on top of this list.
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Screen
        name="PartnerContractChange"
        component={PartnerContractChangePage}
        options={{ ...titled(I18nService.get("pages.contractChange.title")), ...noBackButton }}
      />
      <Stack.Screen name="ServicePayment" component={ServicePaymentPage} options={titled(service.servicePayment)} />
      <Stack.Screen name="PackageDetails" component={PackageDetailsPage} options={noBackButton} />
      <Stack.Screen name="ManagePayment" component={ManagePaymentPage} options={titled(billing.managePayment)} />
    </Stack.Navigator>
  );
}
