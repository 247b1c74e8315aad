import type { NavigatorScreenParams } from "@react-navigation/native";
import { NotAvailableYet } from "@/features/NotAvailableYet";
import type { ContractPackage } from "@/features/signin/contractChange/usePartnerContractChangeLogic";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import type { Routes } from "@/tables/routes";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstDrawerPage, titled } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import { PackageDetailsPage } from "./packages/PackageDetailsPage";
import { ServicePaymentPage } from "./packages/ServicePaymentPage";
import { ManagePaymentPage } from "./paymentMethod/ManagePaymentPage";

type ServicesRoutes = {
  ServicesLanding: undefined;
  PackageDetails: undefined;
  ServicePayment: {
    packageDetails: ContractPackage;
    isPackageUpgradeDowngrade: boolean;
    isContractChangeFlow?: boolean;
  };
};
declare global {
  namespace ReactNavigation {
    interface RootParamList extends ServicesRoutes {
      Services:
        | NavigatorScreenParams<ServicesRoutes & Pick<Routes, "ManagePayment">>
        | { purchaseDone: boolean; activeIndex: number; message: string }
        | undefined;
    }
  }
}

export function ServicesStack() {
  useLanguage();
  const { service, billing } = MessageConstants.manageAccount;
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Screen
        name="ServicesLanding"
        component={NotAvailableYet}
        options={firstDrawerPage(MessageConstants.drawer.services)}
      />
      <Stack.Screen name="PackageDetails" component={PackageDetailsPage} options={titled(service.packageDetails)} />
      <Stack.Screen name="ServicePayment" component={ServicePaymentPage} options={titled(service.servicePayment)} />
      <Stack.Screen name="ManagePayment" component={ManagePaymentPage} options={titled(billing.managePayment)} />
    </Stack.Navigator>
  );
}
