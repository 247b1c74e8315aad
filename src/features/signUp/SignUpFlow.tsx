import type { NavigatorScreenParams } from "@react-navigation/native";
import { AppConstants } from "@/config/AppConstants";
import { SecurityQuestionPage } from "@/features/account/SecurityQuestionPage";
import { NotAvailableYet } from "@/features/NotAvailableYet";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import type { Routes } from "@/tables/routes";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { titled } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";

type SignUpRoutes = {
  /** `accessCode`: a link has brought it. */
  SignUpLanding: { accessCode: string } | undefined;
  SubscriberServiceDetails: undefined;
  RegistrationInfo: undefined;
  BWDRegister: undefined;
  AccountInfo: undefined;
  CreatePassword: undefined;
  BillingAddress: undefined;
  PaymentMethod: undefined;
  ConfirmationScreen: undefined;
  MFAPage: undefined;
  SSNAndDOBInfo: undefined;
};
declare global {
  namespace ReactNavigation {
    interface RootParamList extends SignUpRoutes {
      SignUp: NavigatorScreenParams<SignUpRoutes & Pick<Routes, "SecurityQuestion">> | undefined;
    }
  }
}

const { medium } = AppConstants.maxFontSizeMultiplier;

/** Every step from an access code to the new account. */
export function SignUpFlow() {
  useLanguage();
  const { Common, Enrollment, subscriberDetails } = MessageConstants;
  const personalInformation = titled(Common.enrollmentTitle, medium);
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Screen name="SignUpLanding" component={NotAvailableYet} options={titled(Enrollment.accessCodeTitle)} />
      <Stack.Screen
        name="SubscriberServiceDetails"
        component={NotAvailableYet}
        options={titled(subscriberDetails.title)}
      />
      <Stack.Screen name="RegistrationInfo" component={NotAvailableYet} options={personalInformation} />
      <Stack.Screen name="BWDRegister" component={NotAvailableYet} options={personalInformation} />
      <Stack.Screen
        name="AccountInfo"
        component={NotAvailableYet}
        options={titled(Common.contactInformation, medium)}
      />
      <Stack.Screen name="CreatePassword" component={NotAvailableYet} options={titled(Common.security)} />
      <Stack.Screen name="SecurityQuestion" component={SecurityQuestionPage} options={titled(Common.security)} />
      <Stack.Screen name="BillingAddress" component={NotAvailableYet} options={titled(Common.billingAddress)} />
      <Stack.Screen name="PaymentMethod" component={NotAvailableYet} options={titled(Enrollment.payment.title)} />
      <Stack.Screen name="ConfirmationScreen" component={NotAvailableYet} options={titled(Common.confirmation)} />
      <Stack.Screen name="MFAPage" component={NotAvailableYet} options={titled(Common.authentication)} />
      <Stack.Screen name="SSNAndDOBInfo" component={NotAvailableYet} options={personalInformation} />
    </Stack.Navigator>
  );
}
