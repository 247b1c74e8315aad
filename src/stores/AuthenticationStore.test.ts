/*
 * Checks the sign-in store against the real account and registration stores, with the clock
 * replaced where time matters. The tests share those store instances, so state left by one step or
 * test carries over unless `beforeEach` clears it. They cover token expiry, device trust, the
 * answers to the biometric offer, and what a logout does with the refresh token.
 */
import { clock } from "@/platform/clock";
import { AccountStore } from "./AccountStore";
import { AuthenticationStore } from "./AuthenticationStore";
import { defaultAccountInformation } from "./accountRecords";
import { RegistrationStore } from "./RegistrationStore";

/**
 * The very objects the store works on, so the tests can prepare and inspect its content directly.
 */
const { biometricsDetailsArray, refreshToken, trustedDeviceArray } = AuthenticationStore;

/**
 * Fills both e-mail fields, because the store looks the user up by `primaryEmail` but files the
 * kept refresh token under `email`.
 */
const signInAs = async (email: string, memberShipNumber = "") => {
  const { _unifiedAccountInfo } = defaultAccountInformation;
  const _personalAccountInformation = { ..._unifiedAccountInfo._personalAccountInformation, primaryEmail: email };
  await AccountStore.accountInfo.set({
    ...defaultAccountInformation,
    _unifiedAccountInfo: { ..._unifiedAccountInfo, email, memberShipNumber, _personalAccountInformation },
  });
};
const enrolled = (email: string) => ({ email, neverAskAgain: false, enrolledInBiometrics: true });
const biometricUsers = async () => (await biometricsDetailsArray.get()).map(({ email }) => email);

// The last test turns `isSSOUser` on, which would change the key by which users are looked up.
beforeEach(async () => {
  await AccountStore.isSSOUser.clear();
  await biometricsDetailsArray.clear();
});

test("a token ends after its expiry, not at it", async () => {
  // Nothing has been stored yet: the token is empty and the default expiry lies in 1970. This has
  // to come before anything sets them.
  expect([await AuthenticationStore.exists(), await AuthenticationStore.isExpired()]).toEqual([false, true]);
  await AuthenticationStore.expiry.set(new Date("2030-01-01T00:00:00Z"));
  clock.now = () => Date.UTC(2030, 0, 1);
  expect(await AuthenticationStore.isExpired()).toBe(false);
  clock.now = () => Date.UTC(2030, 0, 1) + 1;
  expect(await AuthenticationStore.isExpired()).toBe(true);
});

test("a trusted device stays trusted, for the e-mail exactly as typed", async () => {
  RegistrationStore.email = "Nora@household.example";
  clock.now = () => 1;
  await AuthenticationStore.setDeviceTrusted(true);
  clock.now = () => 2;
  await AuthenticationStore.setDeviceTrusted(true);
  await AuthenticationStore.setDeviceTrusted(false);
  // The time is still 1, so the second call at time 2 added nothing, and the call with false
  // removed nothing.
  expect(await trustedDeviceArray.get()).toEqual([{ email: "Nora@household.example", mfaTimeStamp: 1 }]);
  expect(await AuthenticationStore.getDeviceTrustedWithEmail()).toBe(true);
  RegistrationStore.email = "nora@household.example";
  expect(await AuthenticationStore.getDeviceTrustedWithEmail()).toBe(false);
});

test("a new answer to the biometric offer replaces the user's old one, whatever the letter case", async () => {
  // The user's old entry sits in the middle, in capitals and with a token, so that its removal and
  // the new place at the end both show.
  await biometricsDetailsArray.set([
    enrolled("first@household.example"),
    { ...enrolled("NORA@household.example"), refreshToken: "old" },
    enrolled("last@household.example"),
  ]);
  await signInAs("nora@household.example");
  expect(await AuthenticationStore.isUserEnrolledInBiometrics()).toBe(true);
  // The argument is `neverAskAgain`, so true records a refusal and ends the enrolment.
  await AuthenticationStore.addUserInBiometrics(true);
  expect(await biometricsDetailsArray.get()).toEqual([
    enrolled("first@household.example"),
    enrolled("last@household.example"),
    { email: "nora@household.example", neverAskAgain: true, enrolledInBiometrics: false },
  ]);
  expect(await AuthenticationStore.isUserEnrolledInBiometrics()).toBe(false);
  expect(await AuthenticationStore.isBiometricsScreenToBeShown()).toBe(false);

  // Without an e-mail the user's key is empty, and both calls must leave the three entries alone.
  await signInAs("");
  await AuthenticationStore.addUserInBiometrics();
  await AuthenticationStore.removeUserFromBiometrics();
  expect(await biometricUsers()).toHaveLength(3);
});

test("a logout keeps the refresh token of a biometric user only, and not at the partner bank", async () => {
  // One entry is keyed by e-mail, the other by membership number, as for a user of the partner
  // bank.
  await biometricsDetailsArray.set([enrolled("nora@household.example"), enrolled("M-428")]);

  await signInAs("otis@household.example");
  await refreshToken.set("otis");
  await AuthenticationStore.clear();
  expect(await refreshToken.get()).toBe("");

  await signInAs("Nora@household.example");
  await refreshToken.set("nora");
  await AuthenticationStore.clear();
  expect(await refreshToken.get()).toBe("nora");
  const entry = await AuthenticationStore.getUserBiometricDetails("nora@household.example");
  expect(entry?.refreshToken).toBe("nora");

  // The token "nora" is still stored from the step before, so the empty value below shows that
  // this logout removed it. The key is now "M-428", and that entry goes as well.
  await signInAs("petra@household.example", "M-428");
  await AccountStore.isSSOUser.set(true);
  await AuthenticationStore.clear();
  expect(await refreshToken.get()).toBe("");
  expect(await biometricUsers()).toEqual(["nora@household.example"]);
});
