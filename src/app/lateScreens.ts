import { lateScreen } from "@/ui/views/lateScreen";

/** What the landing page doesn't need, so that the app starts as fast however much is in it. */

const notAvailableYet = async () => (await import("./NotAvailableYet")).NotAvailableYet;

export const LoginFlow = lateScreen(async () => (await import("@/features/signin/LoginFlow")).LoginFlow);
export const SignUpFlow = lateScreen(notAvailableYet);
export const DrawerMenuFlow = lateScreen(async () => (await import("./DrawerMenuFlow")).DrawerMenuFlow);

export const CheckPinPage = lateScreen(async () => (await import("@/features/signin/pin/CheckPinPage")).CheckPinPage);
export const ForceUpgrade = lateScreen(
  async () => (await import("@/features/signin/session/ForceUpgrade")).ForceUpgrade,
);
export const BiometricAuthenticationPage = lateScreen(
  async () => (await import("@/features/signin/pin/BiometricAuthenticationPage")).BiometricAuthenticationPage,
);
export const PartnerContractChangePage = lateScreen(
  async () => (await import("@/features/signin/contractChange/PartnerContractChangePage")).PartnerContractChangePage,
);
export const SecurityQuestionPage = lateScreen(
  async () => (await import("@/features/account/SecurityQuestionPage")).SecurityQuestionPage,
);

export const VQAuthModalPage = lateScreen(async () => (await import("./NotAvailableYet")).IdentityCheckNotAvailableYet);
export const L3QuestionsPage = lateScreen(notAvailableYet);
export const OTPPage = lateScreen(notAvailableYet);
export const ServicePaymentPage = lateScreen(notAvailableYet);
export const PackageDetailsPage = lateScreen(notAvailableYet);
export const ManagePaymentPage = lateScreen(notAvailableYet);
