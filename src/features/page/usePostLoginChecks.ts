import { useNavigation } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { AccountApi } from "@/api/AccountApi";
import { type IdentityNumberRecord, useCreditMonitoringApi } from "@/api/useCreditMonitoringApi";
import { useServicesApi } from "@/api/useServicesApi";
import { AppConstants } from "@/config/AppConstants";
import { ConfigService } from "@/config/ConfigService";
import { usePhoneScanCheck } from "@/features/deviceSecurity/scan/usePhoneScanCheck";
import { VAZIdariz } from "@/platform/modules/VAZIdariz";
import { os } from "@/platform/os";
import { notRefused } from "@/screen/accepted";
import { attempt } from "@/screen/attempt";
import { buttonTaps } from "@/screen/buttonTaps";
import { carryOut } from "@/screen/carryOut";
import { inBackground } from "@/screen/inBackground";
import { silent } from "@/screen/notify";
import { useChange } from "@/screen/useChange";
import { useFocus } from "@/screen/useFocus";
import { loadAccount } from "@/services/accountParts";
import { AccountStore } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { CreditStore } from "@/stores/CreditStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { HtgScanStore } from "@/stores/HtgScanStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { Destination } from "@/tables/routes";
import { CreditUtils } from "@/utils/CreditUtils";
import { isCountryUS } from "@/utils/countries";
import { pagesWithCheck } from "./useBaseContainerLogic";
import { useNumberSubmission } from "./useNumberSubmission";

const labels = CrashContexts.dashboard;
const logTap = buttonTaps(AnalyticsCategories.Dashboard);

/** One pass through the checks. Once it is over, whatever it waits for never comes. */
class Run {
  private isEnded = false;
  private readonly isSignedOut = AuthenticationStore.watchSignOut();

  end() {
    this.isEnded = true;
  }

  /** `step` mustn't fail. */
  wait<Result>(step: Promise<Result>) {
    return new Promise<Result>((resolve) => {
      void step.then((result) => {
        if (!this.isEnded && !this.isSignedOut()) resolve(result);
      });
    });
  }

  /** What a check finds out. One that fails finds nothing: the next one still gets its turn. */
  async ask<Answer>(label: string, question: () => Promise<Answer>) {
    let answer: Answer | undefined;
    const step = async () => {
      answer = await question();
    };
    await this.wait(attempt(label, step, silent));
    return answer;
  }
}

async function findUpdatedTerms() {
  const { isTermsAndConditionUpdated, legalDocuments } = await AccountApi.getUpdatedTermsAndConditions();
  return isTermsAndConditionUpdated ? legalDocuments?.[0]?.value?.replaceAll("<br>", "") : undefined;
}

/** Who signs in elsewhere has no questions here. */
async function areSecurityQuestionsMissing() {
  if ((await AccountStore.isSSOUser.get()) || (await AccountStore.isAuth0SSOUser.get())) return false;
  if (await AccountStore.isBwdUserLoggedIn()) return false;
  const email = (await AccountStore.accountInfo.get())?._unifiedAccountInfo?.email ?? "";
  const { selectedSecurityQuestion, securityQuestions } = await AccountApi.getAllSecurityQuestionInfo(email);
  if (selectedSecurityQuestion === undefined) return false;
  // The page that asks for them can't be left: it must have questions to offer.
  return !selectedSecurityQuestion?.length && securityQuestions?.length > 0;
}

const isDisclosureDue = async () =>
  os === "android" &&
  VAZIdariz.isLinked() &&
  (await HtgScanStore.isMobileScanPresent()) &&
  !(await AccountStore.getDisclosureAcceptedWithMemberId());

const openScreen = (...destination: Destination) => GlobalStore.rootNavigation?.navigate(...destination);

/**
 * What a user may have to settle before going on, one thing after the other, once after each sign-in and unlock. A check
 * that opens a dialog or a screen leaves the next one to that one's button.
 */
export function usePostLoginChecks() {
  const { getPartnerContractChange } = useServicesApi();
  const { getUserSsnL3FlowStatus } = useCreditMonitoringApi();
  const submitNumber = useNumberSubmission();
  const { performHtgScan, ...phoneScan } = usePhoneScanCheck();
  const [updatedTerms, setUpdatedTerms] = useState("");
  const [showSSNModal, setShowSSNModal] = useState(false);
  const [showDisclosureDialog, setShowDisclosureDialog] = useState(false);
  /** Outlives the dialog, which an unlock takes away until it turns out to be due still. */
  const numberDraft = useRef<Record<number, string>>({});
  const [firstRun] = useState(() => new Run());
  const current = useRef(firstRun);
  /** What the user has answered and the back end may not know yet. */
  const answer = useRef(Promise.resolve(true));
  const navigation = useNavigation();
  /** The check that the user's own page has held up. */
  const heldUp = useRef<() => Promise<unknown>>(undefined);

  /**
   * Nothing opens over the PIN check, whose end starts the checks anew, nor over another page above the frame or a page's
   * own identity check: there the user may be settling the same. Once it is left, the check is made again.
   */
  const isHeldUp = (check: () => Promise<unknown>) => {
    const isFree = navigation.isFocused() && pagesWithCheck.count === 0;
    heldUp.current = isFree ? undefined : check;
    return !isFree;
  };
  const goOn = () => {
    const check = heldUp.current;
    if (check && !isHeldUp(check)) inBackground(check());
  };
  useChange(pagesWithCheck, "count", goOn);

  const begin = async () => {
    current.current.end();
    const run = new Run();
    current.current = run;
    heldUp.current = undefined;
    setUpdatedTerms("");
    setShowSSNModal(false);
    setShowDisclosureDialog(false);
    await run.wait(answer.current); // else it would be asked for again
    await run.wait(loadAccount(["account", "sections"])); // the country, and whether there is a scan
    await checkUpdatedTerms(run);
  };

  const checkUpdatedTerms = async (run: Run) => {
    const terms = await run.ask(labels.updatedTerms, findUpdatedTerms);
    if (!terms) return checkContract(run);
    setUpdatedTerms(terms);
  };

  const acceptTermsAndConditions = async () => {
    const run = current.current;
    logTap(AnalyticsEvents.dashboard.acceptTerms);
    setUpdatedTerms("");
    const accept = async () => notRefused(await AccountApi.acceptUpdatedTermsAndConditions());
    const isDone = async () => (await AccountApi.getUpdatedTermsAndConditions()).isTermsAndConditionUpdated === false;
    const acceptance = attempt(labels.acceptTerms, () => carryOut(labels.acceptTerms, accept, { isDone }));
    answer.current = acceptance;
    if (await run.wait(acceptance)) await checkContract(run);
  };

  const checkContract = async (run: Run) => {
    const details = await run.ask(labels.contractChange, async () =>
      (await AccountStore.isBwdUserLoggedIn()) ? undefined : getPartnerContractChange(),
    );
    const { complete, cancel } = AppConstants.ContractStatus;
    if (details?.ContractStatus !== complete && details?.ContractStatus !== cancel) return checkSecurityQuestions(run);
    if (isHeldUp(() => checkContract(run))) return;
    openScreen("ContractChange", { screen: "PartnerContractChange", params: { partnerContractChange: details } });
  };

  const checkSecurityQuestions = async (run: Run) => {
    if (!(await run.ask(labels.contractChange, areSecurityQuestionsMissing))) return checkIdentity(run);
    if (isHeldUp(() => checkSecurityQuestions(run))) return;
    openScreen("SecurityQuestion", { isFromRegistration: false, performNextStep: () => checkIdentity(run) });
  };

  const checkIdentity = async (run: Run) => {
    if (ConfigService.isCorvaneBusinessApp()) return checkDisclosure(run);
    const found = await run.ask(labels.validateVQAuth, async () => ({
      status: await getUserSsnL3FlowStatus(),
      sections: await AccountStore.serviceSections.get(),
      isBwdUser: await AccountStore.isBwdUserLoggedIn(),
    }));
    // Unknown isn't missing: the dialog for the number has no way out, and what is typed there replaces the one on file.
    if (!found?.status) return checkDisclosure(run);
    CreditUtils.handleAuthenticateResponse(found.status, found.sections.credit?.isCanada);
    if (isHeldUp(() => checkIdentity(run))) return;
    if (CreditStore.showAuthenticatePopUpOnDashboard) return openScreen("VQAuthModalPage");
    const isNumberMissing = !AccountStore.isSSNCheckCompleted && isCountryUS(AccountStore.country) && !found.isBwdUser;
    if (!isNumberMissing) return checkDisclosure(run);
    setShowSSNModal(true);
  };

  /** A number that wasn't accepted is asked for again after the next unlock. */
  const handleSSNContinueButton = async (record: IdentityNumberRecord) => {
    const submission = submitNumber(record);
    answer.current = submission;
    await submission;
    numberDraft.current = {};
    setShowSSNModal(false);
  };

  const checkDisclosure = async (run: Run) => {
    const isDue = await run.wait(isDisclosureDue().catch(() => false));
    setShowDisclosureDialog(isDue);
    if (!isDue) await performHtgScan();
  };

  const handleDisclosureDialog = async () => {
    setShowDisclosureDialog(false);
    await AccountStore.setDisclosureAccepted(true);
    await performHtgScan();
  };

  /** Asked for by the end of the bureau's identity check, and by the business edition's dashboard when it opens. */
  const handleDisclosureRequest = () => {
    if (!AccountStore.disclosureDialog.isFirstCall) return;
    AccountStore.disclosureDialog.isFirstCall = false;
    inBackground(checkDisclosure(current.current));
  };
  useChange(AccountStore.disclosureDialog, "isFirstCall", handleDisclosureRequest);

  // The frame comes to the front at the end of each sign-in and unlock.
  useFocus(() => {
    if (GlobalStore.checkUpdatedTermsCondition) {
      GlobalStore.setCheckUpdatedTermsCondition(false);
      inBackground(begin());
    }
    goOn();
    handleDisclosureRequest();
  });
  useEffect(() => () => current.current.end(), []);

  // The bureau's identity check has ended: it lies over the signed-in frame and leaves the next check to it.
  useChange(AccountStore.l3Complete, "l3Complete", (isComplete) => {
    if (!isComplete) return;
    HtgScanStore.showHtgScanPopup = true;
    GlobalStore.rootNavigation?.navigate("DrawerMenu", { screen: "Dashboard" }, { pop: true });
  });

  return {
    updatedTerms,
    showSSNModal,
    numberDraft: numberDraft.current,
    showDisclosureDialog,
    acceptTermsAndConditions,
    handleSSNContinueButton,
    handleDisclosureDialog,
    ...phoneScan,
  };
}
