import { makeAutoObservable, observable, observableRef } from "mobx";
import { buildSettings } from "@/platform/buildSettings";
import { clock } from "@/platform/clock";
import type { Navigation } from "@/tables/routes";
import { PersistedValue } from "./PersistedValue";

/** Milliseconds. Whoever holds the phone after that may be somebody else. */
const longestAbsence = 5 * 60_000;

/** What belongs to the app itself, not to an account: nothing clears it. */
class Store {
  isFirstRun = false;
  /** "active", "inactive" or "background". */
  applicationState = "inactive";
  fcmToken = "";
  scanDevice = false;
  /** Android's user is asked for the location once in a run. */
  wasLocationAsked = false;
  checkUpdatedTermsCondition = false;
  /** The server hasn't said yet which version it requires. */
  checkForceUpdate = true;
  shouldUpdateApp = false;
  forceUpdateMessage = "";
  /** Word-processor files, PDF, spreadsheets, presentations; empty shows them all. */
  filterTypeArray: boolean[] = [];
  /** The landing page's, from which every page of the root stack is reached. */
  rootNavigation: Navigation | null = null;
  showBusinessPopup = false;
  keepOldBiometricFlow = false;

  readonly pellmontFlowPending = new PersistedValue("isPellmontFlowPending", false);
  readonly notificationPopupDismissed = new PersistedValue("notificationPopupDismissed", false);
  readonly isRemember = new PersistedValue("isRemember", false);
  readonly email = new PersistedValue("email", "");

  readonly logOut = observable({ logOutSuccess: false });
  readonly checkPin = observable({
    /** Each change, in either direction, asks the PIN check to offer biometrics again. */
    showAuthentication: false,
    isAuthenticationInitiated: false,
    isAuthenticationCancelled: false,
    checkPinShown: false,
    /** From the moment a signed-in user leaves the app until the PIN check has gone, or turns out not to be due. */
    isLocked: false,
  });

  /** Milliseconds since 1970, as is `leftAt`, which stays infinite while the app is in front. */
  private iapFlowEnds = 0;
  private leftAt = Infinity;
  private isSignUpHidden: boolean | undefined = undefined;

  constructor() {
    makeAutoObservable(
      this,
      { isIAPFlow: false, filterTypeArray: observableRef, rootNavigation: observableRef },
      { autoBind: true },
    );
  }

  /** Begins as the build says. */
  get hideRegistrationFlow() {
    return this.isSignUpHidden ?? buildSettings.HIDE_SIGN_UP;
  }

  set hideRegistrationFlow(isHidden: boolean) {
    this.isSignUpHidden = isHidden;
  }

  setFirstRun(isFirstRun: boolean) {
    this.isFirstRun = isFirstRun;
  }

  setApplicationState(applicationState: string) {
    this.applicationState = applicationState;
    this.leftAt = applicationState === "active" ? Infinity : Math.min(this.leftAt, clock.now());
  }

  /** The system or another app is in front for a moment: coming back doesn't ask for the PIN. */
  get isIAPFlow() {
    // A clock that was set back tells nothing of the time away.
    const absence = this.leftAt === Infinity ? 0 : Math.abs(clock.now() - this.leftAt);
    return clock.now() < this.iapFlowEnds && absence < longestAbsence;
  }

  /** `longest`, in milliseconds, is for what may end untold. No timer could lower the flag while the user is away. */
  setIAPFlow(isIAPFlow: boolean, longest = Infinity) {
    this.iapFlowEnds = isIAPFlow ? clock.now() + longest : 0;
  }

  setFcmToken(fcmToken: string) {
    this.fcmToken = fcmToken;
  }

  setScanDevice(scanDevice: boolean) {
    this.scanDevice = scanDevice;
  }

  setCheckUpdatedTermsCondition(checkUpdatedTermsCondition: boolean) {
    this.checkUpdatedTermsCondition = checkUpdatedTermsCondition;
  }

  setFilterTypeArray(filterTypeArray: boolean[]) {
    this.filterTypeArray = filterTypeArray;
  }
}

export const GlobalStore = new Store();
