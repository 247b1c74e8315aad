import * as LocalAuthentication from "expo-local-authentication";
import { os } from "./os";

export interface BiometricPrompt {
  description: string;
  cancelLabel: string;
  /** The button that iOS adds after a failed try: "" for none. */
  fallbackLabel: string;
}

export interface Biometrics {
  /** What the phone calls its sensor: "Face ID", "Touch ID" or "Biometrics". Fails when the user can't use it. */
  isSensorAvailable(): Promise<string>;
  /** Fails with an error whose name tells why: "UserCancel", "UserFallback" for the button of `fallbackLabel` and others. */
  authenticate(prompt: BiometricPrompt): Promise<void>;
  /** Closes a prompt that is still open (Android). */
  release(): void;
}

function failure(name: string) {
  return Object.assign(new Error(name), { name });
}

/** From "user_cancel" to "UserCancel". */
const inCapitals = (code: string) => code.replace(/(^|_)(\w)/g, (_, _gap, letter: string) => letter.toUpperCase());

export const biometrics: Biometrics = {
  async isSensorAvailable() {
    if (!(await LocalAuthentication.hasHardwareAsync())) throw failure("SensorNotSupported");
    if (!(await LocalAuthentication.isEnrolledAsync())) throw failure("SensorNotEnrolled");
    if (os === "android") return "Biometrics";
    const types = await LocalAuthentication.supportedAuthenticationTypesAsync();
    return types.includes(LocalAuthentication.AuthenticationType.FACIAL_RECOGNITION) ? "Face ID" : "Touch ID";
  },

  async authenticate({ description, ...labels }) {
    const answer = await LocalAuthentication.authenticateAsync({
      ...labels,
      promptMessage: description,
      disableDeviceFallback: true, // the app's own PIN is the other way in
    });
    if (!answer.success) throw failure(inCapitals(answer.error));
  },

  release() {
    if (os === "android") LocalAuthentication.cancelAuthenticate().catch(() => {});
  },
};
