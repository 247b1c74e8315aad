/*
 * Runs the creation of the account for whichever step comes last and holds the state of its
 * failure dialog. RegisterUtils does the work and reports back through two callbacks: one removes
 * the sign-up from the root navigation, the other opens the dialog.
 */
import { CommonActions } from "@react-navigation/native";
import { useScreenState } from "@/screen/useScreenState";
import { GlobalStore } from "@/stores/GlobalStore";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { CrashContexts } from "@/tables/CrashContexts";
import type { Navigation } from "@/tables/routes";
import { contactViaPhone } from "@/utils/links";
import { RegisterUtils } from "./RegisterUtils";

/** No way leads back from the sign-in's pages to the steps of an account that exists. */
function closeSignUp() {
  GlobalStore.rootNavigation?.dispatch((state) => {
    // The index has to be counted anew after the filter. From Onboarding, SignUp and Login two
    // routes remain, and index 1 points at Login.
    const routes = state.routes.filter(({ name }) => name !== "SignUp");
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });
}

/** The end of the last step, whichever that is. */
export function useAccountCreation(navigation: Navigation) {
  const { state, update, run } = useScreenState({ isRegistrationFailed: false });
  const { partnerPhone } = RegistrationStore;

  const handleCancelClick = () => {
    update({ isRegistrationFailed: false });
    GlobalStore.rootNavigation?.navigate("Onboarding", undefined, { pop: true });
  };

  const handleCallClick = () => {
    contactViaPhone(partnerPhone);
    // Calling ends the same way as cancelling: the dialog closes and the onboarding page opens.
    handleCancelClick();
  };

  return {
    processing: state.processing,
    async createAccount() {
      // The dialog opens only for a definite failure. An unanswered or uncertain try throws a
      // Refusal into run instead, and the person stays on the step.
      await run(CrashContexts.register.registerUser, () =>
        RegisterUtils.registerUser(navigation, closeSignUp, () => update({ isRegistrationFailed: true })),
      );
    },
    failureDialog: {
      isVisible: state.isRegistrationFailed,
      phone: partnerPhone,
      onCancel: handleCancelClick,
      onCall: handleCallClick,
    },
  };
}
