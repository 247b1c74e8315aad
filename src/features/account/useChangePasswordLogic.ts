import { AuthApi } from "@/api/AuthApi";
import { useServicesApi } from "@/api/useServicesApi";
import { useNewPasswordForm } from "@/features/signin/form/useNewPasswordForm";
import { AuthenticationService } from "@/features/signin/session/AuthenticationService";
import { MessageConstants } from "@/i18n/MessageConstants";
import { accepted } from "@/screen/accepted";
import { carryOut } from "@/screen/carryOut";
import { inBackground } from "@/screen/inBackground";
import { useFocus } from "@/screen/useFocus";
import { useScreenState } from "@/screen/useScreenState";
import { AccountStore } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { presentAlert } from "@/utils/dialogs";

export function useChangePasswordLogic({ navigation, route }: PageProps<"ChangePassword" | "AccountPassword">) {
  const { isLoginFlow = false } = route.params ?? {};
  const { saveChangedPassword, getPersonalInfoFromConsolidation } = useServicesApi();
  const { state, update, run } = useScreenState({
    /** Who signs on through the hosted identity service has no password here yet. */
    hasPassword: true,
    trustedDevice: false,
  });

  const readSignOn = async () => {
    const isSignedOnElsewhere = (await AccountStore.isSSOUser.get()) && (await AccountStore.isAuth0SSOUser.get());
    update({ hasPassword: !isSignedOnElsewhere });
  };
  useFocus(() => inBackground(readSignOn));

  /** The side menu then has what only a user with a password needs. */
  const becomeOrdinaryUser = async () => {
    navigation.navigate("Home");
    await getPersonalInfoFromConsolidation(false, false).catch(() => {});
    AccountStore.ssoUser.isConvertToNormal = true;
  };

  const goOn = () => {
    if (state.hasPassword) navigation.navigate("Home");
    else {
      const params = { isFromRegistration: false, performNextStep: becomeOrdinaryUser };
      GlobalStore.rootNavigation?.navigate("SecurityQuestion", params);
    }
  };

  const handleSave = async ([typedPassword = "", newPassword = "", confirmPassword = ""]: string[]) => {
    const { changePassword } = MessageConstants;
    const { email, password } = AuthenticationService;
    const { saveChangedPassword: label } = CrashContexts.sideMenu.accountPasswordPage;
    const isChanged = await run(label, async () => {
      const current = isLoginFlow ? { oldPassword: password, email } : { oldPassword: typedPassword };
      const hint = isLoginFlow ? undefined : `${changePassword.incorrectOldPassword} ${AccountStore.partnerPhone}`;
      const send = async () => accepted(await saveChangedPassword({ ...current, newPassword, confirmPassword }), hint);
      await carryOut(label, send, {
        isApart: true,
        isDone: async () =>
          AuthApi.isPasswordOf(
            isLoginFlow ? email : (await AccountStore.accountInfo.get())._unifiedAccountInfo.email,
            newPassword,
          ),
      });
      if (!isLoginFlow) return;
      inBackground(AuthenticationStore.setDeviceTrusted(state.trustedDevice));
      await AuthenticationService.authenticate(email, newPassword, false, navigation);
    });
    if (!isChanged) return;
    for (const field of form.drawnFields()) field.setEmptyValue(); // the page stays open under the next ones
    if (!isLoginFlow) presentAlert(changePassword.changePassword, changePassword.passChange, undefined, goOn);
  };
  const form = useNewPasswordForm(2, MessageConstants.changePassword.passValidation, handleSave);

  return {
    isLoginFlow,
    isPasswordAsked: !isLoginFlow && state.hasPassword,
    changePasswordState: state,
    form,
    handleSwitchChange: (trustedDevice: boolean) => update({ trustedDevice }),
  };
}
