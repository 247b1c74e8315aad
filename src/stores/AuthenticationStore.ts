import { clock } from "@/platform/clock";
import { AccountStore } from "./AccountStore";
import { GlobalStore } from "./GlobalStore";
import { clearAll, PersistedValue, SecretValue } from "./PersistedValue";
import { RegistrationStore } from "./RegistrationStore";

export interface TrustedDeviceEntry {
  /** As the user typed it. */
  email: string;
  /** Milliseconds since 1970. */
  mfaTimeStamp: number;
}

/** How a user answered the offer of biometric sign-in on this device. */
export interface BiometricsDetailsEntry {
  /** The user's key, see `getUserValueForBiometrics`. Letter case doesn't count. */
  email: string;
  neverAskAgain: boolean;
  enrolledInBiometrics: boolean;
  refreshToken?: string;
}

const isSameUser = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();

/** What an earlier owner of the new address has left here goes. */
async function moveEntry<Entry extends { email: string }>(
  list: PersistedValue<Entry[]>,
  oldEmail: string,
  email: string,
) {
  const entries = await list.get();
  const moved = entries.findLast((entry) => isSameUser(entry.email, oldEmail));
  if (!moved) return;
  const others = entries.filter((entry) => !isSameUser(entry.email, oldEmail) && !isSameUser(entry.email, email));
  await list.set([...others, { ...moved, email }]);
}

/** What the device knows about signing in. */
class Store {
  readonly accessToken = new SecretValue("accessToken", "");
  readonly idToken = new SecretValue("idToken", "");
  readonly refreshToken = new SecretValue("refreshToken", "");
  /** When the access token ends. */
  readonly expiry = new PersistedValue<Date | string>("expiry", new Date(0));
  /** The refresh token was sent, and no answer has come: the service may have used it up. */
  readonly isRenewalOpen = new PersistedValue("isRenewalOpen", false);
  readonly authenticationPin = new SecretValue("authenticationPin", "");
  /** Since the last unlock. Outlives the app's run, else ending the app would give new tries. */
  readonly wrongPins = new PersistedValue("wrongPins", 0);
  readonly userLoggedIn = new PersistedValue("isUserLoggedIn", false);
  /** The sign-in was a full one, not the PIN check. */
  readonly fromLoggedIn = new PersistedValue("isFromLoggedIn", false);
  readonly trustedDeviceArray = new PersistedValue<TrustedDeviceEntry[]>("TrustedDevice", []);
  readonly biometricsDetailsArray = new SecretValue<BiometricsDetailsEntry[]>("BiometricsDetails", []);
  readonly isBiometricActionTaken = new PersistedValue("isBiometricActionTaken", false);
  /** The second brand's token. */
  readonly bwdAuthToken = new SecretValue("bwdAuthToken", "");

  /** Since the app has started: logouts, and sign-ins that were left or replaced. */
  private signOuts = 0;
  showDeviceLimitExceed = false;
  /** Why the token service last refused: "UserLockedOut" for a locked account. */
  errorDescription = "";
  isUserLinkedToMultiplePartners = false;
  isUsername = false;
  isRemember = false;
  incorrectApp = false;
  isBiometricFlowForLogin = false;

  /**
   * For what takes its time: answers whether the user has signed out since, or has left the sign-in. Somebody else may be
   * signed in then.
   */
  watchSignOut() {
    const before = this.signOuts;
    return () => this.signOuts !== before;
  }

  /** A new sign-in takes the place of the one before, which may still be waiting for an answer. */
  beginSignIn() {
    this.signOuts += 1;
    return this.watchSignOut();
  }

  /** For a page on the road to the PIN that closes. Once the user is in, those pages close without a consequence. */
  async leaveSignIn() {
    if (!(await this.getUserLoggedIn())) this.signOuts += 1;
  }

  async exists() {
    return (await this.accessToken.get()) !== "";
  }

  async isExpired() {
    const expiry = await this.expiry.get();
    return clock.now() > new Date(expiry).getTime();
  }

  setAuthenticationPin(pin: string) {
    return this.authenticationPin.set(pin);
  }

  getAuthenticationPin() {
    return this.authenticationPin.get();
  }

  /** Answers how many there are now. */
  async countWrongPin() {
    const wrongPins = (await this.wrongPins.get()) + 1;
    await this.wrongPins.set(wrongPins).catch(() => {}); // This run of the app remembers it all the same.
    return wrongPins;
  }

  setUserLoggedIn(isLoggedIn: boolean) {
    return this.userLoggedIn.set(isLoggedIn);
  }

  getUserLoggedIn() {
    return this.userLoggedIn.get();
  }

  setFromLoggedIn(isFromLoggedIn: boolean) {
    return this.fromLoggedIn.set(isFromLoggedIn);
  }

  getFromLoggedIn() {
    return this.fromLoggedIn.get();
  }

  setIsBiometricActionTaken(isTaken: boolean) {
    return this.isBiometricActionTaken.set(isTaken);
  }

  async isEmailTrusted() {
    const entries = await this.trustedDeviceArray.get();
    return entries.some(({ email }) => email === RegistrationStore.email);
  }

  getDeviceTrustedWithEmail() {
    return this.isEmailTrusted();
  }

  /** Never ends a trust. */
  async setDeviceTrusted(isTrusted: boolean) {
    if (!isTrusted || (await this.getDeviceTrustedWithEmail())) return;
    const entry = { email: RegistrationStore.email, mfaTimeStamp: clock.now() };
    await this.trustedDeviceArray.set([...(await this.trustedDeviceArray.get()), entry]);
  }

  /** The signed-in user's key in the biometric list: the e-mail, at the partner bank the membership number. */
  async getUserValueForBiometrics() {
    const account = (await AccountStore.accountInfo.get())?._unifiedAccountInfo;
    const isBankUser = await AccountStore.isPellmontUserLoggedIn();
    return (isBankUser ? account?.memberShipNumber : account?._personalAccountInformation?.primaryEmail) ?? "";
  }

  async getUserBiometricDetails(key: string) {
    const entries = await this.biometricsDetailsArray.get();
    return entries.find(({ email }) => isSameUser(email, key));
  }

  async isUserEnrolledInBiometrics(key?: string) {
    const entry = await this.getUserBiometricDetails(key ?? (await this.getUserValueForBiometrics()));
    return entry?.enrolledInBiometrics ?? false;
  }

  async isBiometricsScreenToBeShown() {
    const account = (await AccountStore.accountInfo.get())?._unifiedAccountInfo;
    const entry = await this.getUserBiometricDetails(account?._personalAccountInformation?.primaryEmail ?? "");
    return !entry || (!entry.enrolledInBiometrics && !entry.neverAskAgain);
  }

  /** The new answer replaces an earlier one, with its refresh token. */
  async addUserInBiometrics(neverAskAgain = false) {
    const email = await this.getUserValueForBiometrics();
    if (email === "") return;
    await this.removeUserFromBiometrics(email);
    const entry = { email, neverAskAgain, enrolledInBiometrics: !neverAskAgain };
    await this.biometricsDetailsArray.set([...(await this.biometricsDetailsArray.get()), entry]);
    await this.isBiometricActionTaken.set(true);
  }

  async removeUserFromBiometrics(key?: string) {
    const user = key ?? (await this.getUserValueForBiometrics());
    const entries = await this.biometricsDetailsArray.get();
    const removed = entries.find(({ email }) => isSameUser(email, user));
    if (user === "" || !removed) return;
    await this.biometricsDetailsArray.set(entries.filter((entry) => entry !== removed));
  }

  /** For a user whose e-mail address has changed: the new one signs in here as the old one did. */
  async moveUser(oldEmail: string, email: string) {
    if (oldEmail === email) return;
    await moveEntry(this.biometricsDetailsArray, oldEmail, email);
    await moveEntry(this.trustedDeviceArray, oldEmail, email);
    if (isSameUser(await GlobalStore.email.get(), oldEmail)) await GlobalStore.email.set(email);
  }

  async updateRefreshTokenForBiometricsUser(key: string, refreshToken: string) {
    const entries = await this.biometricsDetailsArray.get();
    await this.biometricsDetailsArray.set(
      entries.map((entry) => (isSameUser(entry.email, key) ? { ...entry, refreshToken } : entry)),
    );
  }

  /** For a renewal that a logout has overtaken: it has used up the token that was kept for biometric sign-in. */
  async replaceKeptRefreshToken(usedUp: string, refreshToken: string) {
    const owner = (await this.biometricsDetailsArray.get()).find((entry) => entry.refreshToken === usedUp);
    if (owner) await this.updateRefreshTokenForBiometricsUser(owner.email, refreshToken);
  }

  /** An enrolled user's token stays for the next biometric sign-in, except at the partner bank. */
  async handleRefreshToken() {
    let isKept = false;
    try {
      if (await AccountStore.isPellmontUserLoggedIn()) {
        await this.removeUserFromBiometrics();
      } else if (await this.isUserEnrolledInBiometrics()) {
        const account = (await AccountStore.accountInfo.get())?._unifiedAccountInfo;
        await this.updateRefreshTokenForBiometricsUser(account?.email ?? "", await this.refreshToken.get());
        isKept = true;
      }
    } finally {
      if (!isKept) await this.refreshToken.clear();
    }
  }

  /** Comes before `AccountStore.clear()`, which empties what the refresh token's step reads. */
  async clear() {
    this.signOuts += 1;
    await clearAll(
      this.accessToken,
      { clear: () => this.handleRefreshToken() },
      this.bwdAuthToken,
      this.idToken,
      this.expiry,
      this.isRenewalOpen,
      this.authenticationPin,
      this.wrongPins,
      this.userLoggedIn,
      this.fromLoggedIn,
      this.isBiometricActionTaken,
    );
  }
}

export const AuthenticationStore = new Store();
