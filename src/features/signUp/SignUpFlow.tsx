/*
 * Lays out the sign-up as one stack of pages with a common header, and declares which parameters
 * its steps take. The access code's page is registered first, so the flow starts there unless
 * another state is given. The order of the other screens doesn't fix a path: the pages decide
 * where to go next. The plan's options are a function, so whether its back button is left out is
 * decided from the code's type when the options are worked out, not when the stack is set up.
 */
import type { NavigatorScreenParams } from "@react-navigation/native";
import { AppConstants } from "@/config/AppConstants";
import { SecurityQuestionPage } from "@/features/account/SecurityQuestionPage";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import type { Routes } from "@/tables/routes";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { noBackButton, titled } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import { SignUpLandingPage } from "./accessCode/SignUpLandingPage";
import { AccountInfoPage } from "./address/AccountInfoPage";
import { BillingAddressPage } from "./address/BillingAddressPage";
import { SSNAndDOBInfoPage } from "./creation/SSNAndDOBInfoPage";
import { ConfirmationPage } from "./payment/ConfirmationPage";
import { PaymentMethodPage } from "./payment/PaymentMethodPage";
import { BWDRegisterPage } from "./person/BWDRegisterPage";
import { RegistrationInfoPage } from "./person/RegistrationInfoPage";
import { SubscriberServiceDetailsPage } from "./plan/SubscriberServiceDetailsPage";
import { isBwdCode } from "./planRules";
import { CreatePasswordPage } from "./security/CreatePasswordPage";
import { MFAPage } from "./security/MFAPage";

/**
 * A name here has to match the `name` of a screen below, since navigation finds a step by that
 * text.
 */
type SignUpRoutes = {
  /** `accessCode`: a link has brought it. */
  SignUpLanding: { accessCode: string } | undefined;
  SubscriberServiceDetails: undefined;
  RegistrationInfo: undefined;
  /** `accessCode`: as it was typed. */
  BWDRegister: { accessCode: string };
  AccountInfo: { isFromLogin: boolean };
  CreatePassword: undefined;
  BillingAddress: undefined;
  PaymentMethod: undefined;
  ConfirmationScreen: undefined;
  MFAPage: undefined;
  SSNAndDOBInfo: undefined;
};
/**
 * Extends React Navigation's global list, so that hooks and refs without a type argument know
 * these names and check their parameters.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends SignUpRoutes {
      /**
       * The security questions are shared with the account pages, so their parameters are taken
       * from `Routes` and not declared again. `undefined` allows opening the flow without naming a
       * step.
       */
      SignUp: NavigatorScreenParams<SignUpRoutes & Pick<Routes, "SecurityQuestion">> | undefined;
    }
  }
}

const { medium } = AppConstants.maxFontSizeMultiplier;

/** Every step from an access code to the new account. */
export function SignUpFlow() {
  useLanguage();
  // Read while drawing and not once when the module loads, so that the titles follow a change of
  // language.
  const { Common, Enrollment, subscriberDetails } = MessageConstants;
  // One options object serves the three steps that ask about the person, which keeps their headers
  // alike.
  const personalInformation = titled(Common.enrollmentTitle, medium);
  return (
    <Stack.Navigator screenOptions={navigationHeader}>
      <Stack.Screen name="SignUpLanding" component={SignUpLandingPage} options={titled(Enrollment.accessCodeTitle)} />
      <Stack.Screen
        name="SubscriberServiceDetails"
        component={SubscriberServiceDetailsPage}
        options={() => ({ ...titled(subscriberDetails.title), ...(isBwdCode() && noBackButton) })}
      />
      <Stack.Screen name="RegistrationInfo" component={RegistrationInfoPage} options={personalInformation} />
      <Stack.Screen name="BWDRegister" component={BWDRegisterPage} options={personalInformation} />
      <Stack.Screen
        name="AccountInfo"
        component={AccountInfoPage}
        options={titled(Common.contactInformation, medium)}
      />
      <Stack.Screen name="CreatePassword" component={CreatePasswordPage} options={titled(Common.security)} />
      <Stack.Screen name="SecurityQuestion" component={SecurityQuestionPage} options={titled(Common.security)} />
      <Stack.Screen name="BillingAddress" component={BillingAddressPage} options={titled(Common.billingAddress)} />
      <Stack.Screen name="PaymentMethod" component={PaymentMethodPage} options={titled(Enrollment.payment.title)} />
      <Stack.Screen name="ConfirmationScreen" component={ConfirmationPage} options={titled(Common.confirmation)} />
      <Stack.Screen name="MFAPage" component={MFAPage} options={titled(Common.authentication)} />
      <Stack.Screen name="SSNAndDOBInfo" component={SSNAndDOBInfoPage} options={personalInformation} />
    </Stack.Navigator>
  );
}
