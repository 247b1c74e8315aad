/*
 * Registers the screens on which a plan is viewed, chosen and paid for, and declares their
 * parameters for React Navigation's global types. The chosen package is handed from screen to
 * screen as a parameter, together with flags that tell which flow the subscriber is in.
 */
import type { NavigatorScreenParams } from "@react-navigation/native";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import type { Routes } from "@/tables/routes";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { firstDrawerPage, titled } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import { ServicePaymentPage } from "./packages/charge/ServicePaymentPage";
import { PackageDetailsPage } from "./packages/details/PackageDetailsPage";
import type { ChosenPackage } from "./packages/packagePrices";
import { ManagePaymentPage } from "./paymentMethod/ManagePaymentPage";
import { ServicesMenuLandingPage } from "./ServicesMenuLandingPage";

type ServicesRoutes = {
  ServicesLanding: undefined;
  PackageDetails: {
    packageInfo: ChosenPackage;
    /** The package has just been paid for. */
    purchaseDone: boolean;
    /**
     * The optional flags are undefined when a caller leaves them out, which counts as false in a
     * plain condition.
     */
    isPurchaseFlow?: boolean;
    partnerId?: number;
    isCreditComplianceView?: boolean;
    displayPrice?: boolean;
    billingText?: string;
    isContractChangeFlow?: boolean;
  };
  ServicePayment: {
    /**
     * The same type that `PackageDetails` takes as `packageInfo`; the two names are not
     * interchangeable when navigating.
     */
    packageDetails: ChosenPackage;
    isPackageUpgradeDowngrade: boolean;
    isPurchaseFlow?: boolean;
    isContractChangeFlow?: boolean;
    isCreditComplianceView?: boolean;
  };
};
declare global {
  namespace ReactNavigation {
    interface RootParamList extends ServicesRoutes {
      /**
       * Three ways in: to a named screen of the stack, with the outcome of a purchase, or with
       * nothing. `ManagePayment` is registered here too, but its parameters are picked from
       * `Routes` rather than declared a second time.
       */
      Services:
        | NavigatorScreenParams<ServicesRoutes & Pick<Routes, "ManagePayment">>
        | { purchaseDone: boolean; activeIndex: number; message: string }
        | undefined;
    }
  }
}

export function ServicesStack() {
  // The titles are taken from `MessageConstants` during the render, so they change language only
  // when the stack renders again.
  useLanguage();
  const { service, billing } = MessageConstants.manageAccount;
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Screen
        name="ServicesLanding"
        component={ServicesMenuLandingPage}
        options={firstDrawerPage(MessageConstants.drawer.services)}
      />
      <Stack.Screen name="PackageDetails" component={PackageDetailsPage} options={titled(service.packageDetails)} />
      <Stack.Screen name="ServicePayment" component={ServicePaymentPage} options={titled(service.servicePayment)} />
      <Stack.Screen name="ManagePayment" component={ManagePaymentPage} options={titled(billing.managePayment)} />
    </Stack.Navigator>
  );
}
