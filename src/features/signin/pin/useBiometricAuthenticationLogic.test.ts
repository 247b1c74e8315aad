import { waitFor } from "@testing-library/react-native";
import { os } from "@/platform/os";
import { secureStore } from "@/platform/secureStore";
import { telemetry } from "@/platform/telemetry";
import { AccountStore } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { defaultAccountInformation } from "@/stores/accountRecords";
import { renderLogic } from "@/test/renderLogic";
import { useBiometricAuthenticationLogic } from "./useBiometricAuthenticationLogic";

const ivy = { email: "ivy@household.example", neverAskAgain: false, enrolledInBiometrics: true, refreshToken: "hers" };

beforeEach(async () => {
  device.reset();
  const account = structuredClone(defaultAccountInformation);
  account._unifiedAccountInfo._personalAccountInformation.primaryEmail = "nora@household.example";
  await AccountStore.accountInfo.set(account);
  await AuthenticationStore.biometricsDetailsArray.set([ivy]);
  await AuthenticationStore.isBiometricActionTaken.set(true);
});

const openPage = () => renderLogic(useBiometricAuthenticationLogic, { route: { params: { isFromCreatePin: true } } });
const dashboard = ["DrawerMenu", { screen: "Dashboard" }, { pop: true }];
const entries = () => AuthenticationStore.biometricsDetailsArray.get();
const answerTaken = () => AuthenticationStore.isBiometricActionTaken.get();

test.each([
  [
    "handleEnableBiometric",
    [ivy, { email: "nora@household.example", neverAskAgain: false, enrolledInBiometrics: true }],
  ],
  ["handleNotNowButton", [ivy]],
  [
    "handleDoNotAskAgainButton",
    [ivy, { email: "nora@household.example", neverAskAgain: true, enrolledInBiometrics: false }],
  ],
] as const)("%s keeps the answer beside those of other people and leads on", async (choice, stored) => {
  const screen = await openPage();
  expect([screen.logic.finishedLoading, await answerTaken()]).toEqual([true, false]);
  await screen.act((logic) => void logic[choice]());
  if (choice === "handleEnableBiometric" && os === "ios") {
    expect(screen.navigation.navigate).not.toHaveBeenCalled();
    await screen.act(() => jest.advanceTimersByTimeAsync(2000));
  }
  await waitFor(() => expect(screen.navigation.navigate).toHaveBeenCalledWith(...dashboard));
  expect([await entries(), await answerTaken()]).toEqual([stored, true]);
});

test("a cancelled prompt and a choice that can't be stored leave the three choices", async () => {
  const screen = await openPage();
  device.biometrics.authenticate = () => Promise.reject(new Error("cancelled"));
  await screen.act((logic) => void logic.handleEnableBiometric());
  await screen.act(() => jest.advanceTimersByTimeAsync(2000));
  expect(screen.logic.finishedLoading).toBe(true);
  jest.spyOn(secureStore, "set").mockRejectedValueOnce(new Error("locked"));
  await screen.act((logic) => logic.handleDoNotAskAgainButton());
  expect(screen.logic.finishedLoading).toBe(true);
  expect(telemetry.errors).toEqual(["Biometrics Page Enable Error", "Biometrics Page Error"]);
  expect(screen.navigation.navigate).not.toHaveBeenCalled();
});

test("a choice isn't taken while nobody knows whose it is", async () => {
  await AccountStore.accountInfo.set(defaultAccountInformation);
  const screen = await openPage();
  device.clock.pause = async () => {};
  await screen.act((logic) => void logic.handleEnableBiometric());
  await waitFor(() => expect(screen.logic.finishedLoading).toBe(true));
  expect(device.alert.open).toMatchObject([{ message: "Something went wrong. Please try again!" }]);
  expect([await entries(), await answerTaken()]).toEqual([[ivy], false]);
  expect(screen.navigation.navigate).not.toHaveBeenCalled();
});

test.each([
  ["fails", () => Promise.reject(new Error("SensorNotSupported")), true],
  ["has no type", async () => "", false],
])("nothing is asked when the sensor %s", async (_case, answer, isTaken) => {
  device.biometrics.isSensorAvailable = answer;
  const screen = await openPage();
  expect(screen.logic.finishedLoading).toBe(false);
  expect(screen.navigation.navigate).toHaveBeenCalledWith(...dashboard);
  expect([await entries(), await answerTaken()]).toEqual([[ivy], isTaken]);
});
