import type { ParamListBase } from "@react-navigation/native";
import { createStackNavigator, type StackNavigationOptions } from "@react-navigation/stack";
import type { PropsWithChildren } from "react";
import { SafeAreaView } from "react-native-safe-area-context";
import { ChangePasswordPage } from "@/features/account/ChangePasswordPage";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useLanguage } from "@/screen/useLanguage";
import { Container } from "@/ui/base/Container";
import { renderHeaderTitle } from "@/ui/headers/HeaderTitle";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { ForgotPasswordPage } from "./forgotPassword/ForgotPasswordPage";
import { LoginEmailPage } from "./login/LoginEmailPage";
import { LoginPassPage } from "./login/LoginPassPage";
import type { LoginEmailProps } from "./login/useLoginEmailLogic";
import type { LoginPasswordProps } from "./login/useLoginPasswordLogic";
import { MFASelectDeliveryMethod } from "./mfa/MFASelectDeliveryMethod";
import type { MFASelectDeliveryMethodProps } from "./mfa/useMFASelectDeliveryMethodLogic";
import type { VerifyMFACodeProps } from "./mfa/useVerifyMFACodeLogic";
import { VerifyMFACode } from "./mfa/VerifyMFACode";
import { CreatePinPage } from "./pin/CreatePinPage";
import { SSODetailsPage } from "./sso/SSODetailsPage";

type ParamsOf<Props extends { route: { params?: object } }> = Props["route"]["params"];

interface Routes extends ParamListBase {
  LoginEmail: ParamsOf<LoginEmailProps>;
  LoginPassword: ParamsOf<LoginPasswordProps>;
  MFASelectDeliveryMethod: ParamsOf<MFASelectDeliveryMethodProps>;
  VerifyMFACode: ParamsOf<VerifyMFACodeProps>;
}

const Stack = createStackNavigator<Routes>();

/** For pages without a `BaseContainer`: sideways, the notch would lie over the start of their texts. */
const besideNotch = ({ children }: PropsWithChildren) => (
  <Container screenBackground>
    <SafeAreaView edges={["left", "right"]} style={{ flex: 1 }}>
      {children}
    </SafeAreaView>
  </Container>
);

const titled = (title: () => string, more?: StackNavigationOptions) => () => ({
  headerTitle: () => renderHeaderTitle(title()),
  ...more,
});
const login = titled(() => MessageConstants.Login.title);
const twoFactorAuthentication = titled(() => MessageConstants.Login.twoFactorAuthentication);

/** Every screen between "Login" on the landing page and the PIN. */
export function LoginFlow() {
  useLanguage();
  return (
    <Stack.Navigator initialRouteName="LoginEmail" screenOptions={navigationHeader}>
      <Stack.Screen name="LoginEmail" component={LoginEmailPage} options={login} layout={besideNotch} />
      <Stack.Screen name="LoginPassword" component={LoginPassPage} options={login} layout={besideNotch} />
      <Stack.Screen
        name="ForgotPassword"
        component={ForgotPasswordPage}
        options={titled(() => MessageConstants.ForgotPassword.title)}
        layout={besideNotch}
      />
      <Stack.Screen
        name="ChangePassword"
        component={ChangePasswordPage}
        options={titled(() => MessageConstants.ForgotPassword.resetPassword, { headerLeft: () => null })}
      />
      <Stack.Screen name="SSOPage" component={SSODetailsPage} />
      <Stack.Screen
        name="MFASelectDeliveryMethod"
        component={MFASelectDeliveryMethod}
        options={twoFactorAuthentication}
        layout={besideNotch}
      />
      <Stack.Screen name="VerifyMFACode" component={VerifyMFACode} options={twoFactorAuthentication} />
      <Stack.Screen name="CreatePin" component={CreatePinPage} options={{ headerShown: false }} />
    </Stack.Navigator>
  );
}
