import { MessageConstants } from "@/i18n/MessageConstants";

/** What a sentence calls the phone's sensor. "Face ID" and "Touch ID" are the same in every language. */
export const sensorName = (biometryType: string) =>
  biometryType === "Biometrics" ? MessageConstants.Biometric.genericSensor : biometryType;
