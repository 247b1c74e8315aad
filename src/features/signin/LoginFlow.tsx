import type { NavigatorScreenParams } from "@react-navigation/native";
import type { PropsWithChildren } from "react";
import type { CommunicationOption } from "@/api/MfaApi";
import type { PartnerSSODetails } from "@/api/RegisterApi";
import { ChangePasswordPage } from "@/features/account/ChangePasswordPage";
import { MessageConstants } from "@/i18n/MessageConstants";
import { inBackground } from "@/screen/inBackground";
import { useLanguage } from "@/screen/useLanguage";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { Container } from "@/ui/base/Container";
import { SafeArea } from "@/ui/base/SafeArea";
import { navigationHeader } from "@/ui/headers/navigationHeader";
import { noBackButton, noHeader, titled } from "@/ui/headers/pageOptions";
import { Stack } from "@/ui/headers/Stack";
import { ForgotPasswordPage } from "./forgotPassword/ForgotPasswordPage";
import { LoginEmailPage } from "./login/LoginEmailPage";
import { LoginPassPage } from "./login/LoginPassPage";
import { MFASelectDeliveryMethod } from "./mfa/MFASelectDeliveryMethod";
import { VerifyMFACode } from "./mfa/VerifyMFACode";
import { CreatePinPage } from "./pin/CreatePinPage";
import { SSODetailsPage } from "./sso/SSODetailsPage";

type LoginRoutes = {
  /** `isPellmontFlow`: a link of the partner bank has opened the page. */
  LoginEmail: { isPellmontFlow?: boolean } | undefined;
  /** `isPasswordExpired`: a biometric sign-in has ended here, since only the password leads to a new one. */
  LoginPassword: { partnerId: number; isPasswordExpired: boolean };
  ForgotPassword: undefined;
  /** `isLoginFlow`: the sign-in that is under way waits for a new password. */
  ChangePassword: { isLoginFlow: boolean; isForcePasswordUpdate?: boolean };
  SSOPage: { ssoDetails?: PartnerSSODetails } | undefined;
  MFASelectDeliveryMethod: { communicationList: CommunicationOption[]; isForcePasswordUpdate: boolean };
  VerifyMFACode: {
    preference: number;
    /** The masked address that the code went to. */
    deliveryMethodValue: string;
    /** The user has chosen the way and can choose again. */
    fromCommunicationOptions: boolean;
    isForcePasswordUpdate: boolean;
  };
  CreatePin:
    | {
        /** Replaces the PIN of a user who is signed in. */
        isChangePin?: boolean;
        /** Came from the partner bank or the hosted identity service. */
        isSSOUser?: boolean;
      }
    | undefined;
};
/** These lie in the root stack, over whatever is open. */
type AccessRoutes = {
  /** `isChangePin`: asks a user in the settings for the old PIN before the new one. */
  CheckPin: { isChangePin?: boolean } | undefined;
  /** `isForceUpgrade` false: not this app is the matter but an announced outage. */
  ForceUpgrade: { isForceUpgrade?: boolean } | undefined;
  /** `isFromCreatePin`: the offer follows a new sign-in, not the PIN check. */
  BiometricAuthentication: { isFromCreatePin: boolean };
};
declare global {
  namespace ReactNavigation {
    interface RootParamList extends LoginRoutes, AccessRoutes {
      Login: NavigatorScreenParams<LoginRoutes> | undefined;
    }
  }
}

/** For pages without a `BaseContainer`: the notch would lie over their texts, the system's bar over a button. */
const besideNotch = ({ children }: PropsWithChildren) => (
  <Container screenBackground>
    <SafeArea style={{ flex: 1 }}>{children}</SafeArea>
  </Container>
);

/** Every screen between "Login" on the landing page and the PIN. */
export function LoginFlow() {
  useLanguage();
  const { Login, ForgotPassword } = MessageConstants;
  const login = titled(Login.title);
  const twoFactorAuthentication = titled(Login.twoFactorAuthentication);
  return (
    <Stack.Navigator
      screenOptions={navigationHeader}
      screenListeners={{ beforeRemove: () => inBackground(AuthenticationStore.leaveSignIn()) }}
    >
      <Stack.Screen name="LoginEmail" component={LoginEmailPage} options={login} layout={besideNotch} />
      <Stack.Screen name="LoginPassword" component={LoginPassPage} options={login} layout={besideNotch} />
      <Stack.Screen
        name="ForgotPassword"
        component={ForgotPasswordPage}
        options={titled(ForgotPassword.title)}
        layout={besideNotch}
      />
      <Stack.Screen
        name="ChangePassword"
        component={ChangePasswordPage}
        options={{ ...titled(ForgotPassword.resetPassword), ...noBackButton }}
      />
      <Stack.Screen name="SSOPage" component={SSODetailsPage} />
      <Stack.Screen
        name="MFASelectDeliveryMethod"
        component={MFASelectDeliveryMethod}
        options={twoFactorAuthentication}
        layout={besideNotch}
      />
      <Stack.Screen name="VerifyMFACode" component={VerifyMFACode} options={twoFactorAuthentication} />
      <Stack.Screen name="CreatePin" component={CreatePinPage} options={noHeader} />
    </Stack.Navigator>
  );
}
