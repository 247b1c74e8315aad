import { MessageConstants } from "@/i18n/MessageConstants";
import { deviceInfo } from "@/platform/deviceInfo";
import { os } from "@/platform/os";
import { RegistrationStore } from "@/stores/RegistrationStore";

export const isPlatformIOS = () => os === "ios";
export const isPlatformAndroid = () => os === "android";

export const getPhoneNumberKeypad = () => (os === "android" ? "phone-pad" : "numbers-and-punctuation");

/** Whether a code field offers the code of an incoming text message: iOS 12 and later do. */
export function isAutoFillCode(deliveryMethod: string) {
  return (
    os === "ios" &&
    Number.parseInt(deviceInfo.getSystemVersion(), 10) >= 12 &&
    deliveryMethod === MessageConstants.Enrollment.mfa.text &&
    !RegistrationStore.isMFAVerified
  );
}
