/*
 * Wraps the flows and pages that can wait in `lateScreen`, each with a function that imports its
 * module. The `import()` stands inside the function, so the module is loaded when that is called
 * and not when this one is. A static import of the same module from code that runs at the start
 * would undo this.
 */
import { lateScreen } from "@/ui/views/lateScreen";

/** What the landing page doesn't need, so that the app starts as fast however much is in it. */

export const LoginFlow = lateScreen(async () => (await import("@/features/signin/LoginFlow")).LoginFlow);
/**
 * The modules use named exports, so each function picks its component out of the loaded module.
 */
export const SignUpFlow = lateScreen(async () => (await import("@/features/signUp/SignUpFlow")).SignUpFlow);
export const DrawerMenuFlow = lateScreen(async () => (await import("./DrawerMenuFlow")).DrawerMenuFlow);

export const CheckPinPage = lateScreen(async () => (await import("@/features/signin/pin/CheckPinPage")).CheckPinPage);
export const ForceUpgrade = lateScreen(
  async () => (await import("@/features/signin/session/ForceUpgrade")).ForceUpgrade,
);
export const BiometricAuthenticationPage = lateScreen(
  async () => (await import("@/features/signin/pin/BiometricAuthenticationPage")).BiometricAuthenticationPage,
);
export const PartnerContractChange = lateScreen(
  async () => (await import("@/features/signin/contractChange/PartnerContractChange")).PartnerContractChange,
);
export const SecurityQuestionPage = lateScreen(
  async () => (await import("@/features/account/SecurityQuestionPage")).SecurityQuestionPage,
);

export const VQAuthModalPage = lateScreen(
  async () => (await import("@/features/credit/identityCheck/VQAuthModalPage")).VQAuthModalPage,
);
export const L3QuestionsPage = lateScreen(
  async () => (await import("@/features/credit/identityCheck/L3QuestionsPage")).L3QuestionsPage,
);
export const OTPPage = lateScreen(async () => (await import("@/features/credit/identityCheck/OTPPage")).OTPPage);
