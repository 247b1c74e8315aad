import * as LocalAuthentication from "expo-local-authentication";
import { biometrics } from "./biometrics";
import { os } from "./os";

jest.mock("expo-local-authentication");
const phone = jest.mocked(LocalAuthentication);

test.each([
  ["user_cancel", "UserCancel"],
  ["lockout", "Lockout"],
] as const)("a prompt that ends with %s fails with the name %s", async (error, name) => {
  phone.authenticateAsync.mockResolvedValue({ success: false, error });
  const labels = { cancelLabel: "Annuler", fallbackLabel: "Saisir le NIP" };
  await expect(biometrics.authenticate({ description: "Confirm", ...labels })).rejects.toMatchObject({ name });
  expect(phone.authenticateAsync).toHaveBeenLastCalledWith(expect.objectContaining(labels));
});

test("a sensor without an enrolled finger or face counts as none", async () => {
  phone.hasHardwareAsync.mockResolvedValue(true);
  phone.isEnrolledAsync.mockResolvedValue(false);
  await expect(biometrics.isSensorAvailable()).rejects.toMatchObject({ name: "SensorNotEnrolled" });
  phone.isEnrolledAsync.mockResolvedValue(true);
  phone.supportedAuthenticationTypesAsync.mockResolvedValue([2]);
  expect(await biometrics.isSensorAvailable()).toBe(os === "ios" ? "Face ID" : "Biometrics");
});
