import { useEffect, useState } from "react";
import { AccountApi } from "@/api/AccountApi";
import { type IdentityNumberRecord, useCreditMonitoringApi } from "@/api/useCreditMonitoringApi";
import { useServicesApi } from "@/api/useServicesApi";
import { AppConstants } from "@/config/AppConstants";
import { ConfigService } from "@/config/ConfigService";
import { usePhoneScanCheck } from "@/features/deviceSecurity/scan/usePhoneScanCheck";
import { useWhileOpen } from "@/features/signin/pin/useWhileOpen";
import { MessageConstants } from "@/i18n/MessageConstants";
import { VAZIdariz } from "@/platform/modules/VAZIdariz";
import { os } from "@/platform/os";
import { notRefused } from "@/screen/accepted";
import { attempt } from "@/screen/attempt";
import { buttonTaps } from "@/screen/buttonTaps";
import { carryOut, saysNothing } from "@/screen/carryOut";
import { inBackground } from "@/screen/inBackground";
import { silent } from "@/screen/notify";
import { Refusal } from "@/screen/Refusal";
import { useChange } from "@/screen/useChange";
import { useFocus } from "@/screen/useFocus";
import { useLatest } from "@/screen/useLatest";
import { NavigationService } from "@/services/NavigationService";
import { AccountStore } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { CreditStore } from "@/stores/CreditStore";
import { DeviceStore } from "@/stores/DeviceStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { HtgScanStore } from "@/stores/HtgScanStore";
import { VaultStore } from "@/stores/VaultStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { Destination } from "@/tables/routes";
import { CreditUtils } from "@/utils/CreditUtils";
import { isCountryUS } from "@/utils/countries";

export interface PostLoginChecksProps {
  /** The phone scan is due as soon as the screen is there, without waiting for the other checks. */
  showHtgScan?: boolean;
  /** Asks for the identity number. */
  showSSNFlow?: boolean;
  /** The number is typed twice and only handed over: whoever asks for it sends it. */
  showConfirmSSN?: boolean;
  /** With `showConfirmSSN`: the Canadian number. */
  showSINFlow?: boolean;
  /** The number was accepted. */
  SSNFlowCompleted?: (record: IdentityNumberRecord) => unknown;
  /** The number wasn't accepted, and the user has been told. */
  SSNFlowFailed?: () => unknown;
  /** Opens the bureau's identity check. */
  showVQAuthFlow?: boolean;
  /** Shows the identity check's dialog, before a request for the number. */
  showL3Flow?: boolean;
  /** The dialog lies over an alert's details, and first asks the subscriber to start. */
  isFromAlertDetail?: boolean;
  /** The dialog follows the invitation of the Credit tab or the dashboard, and starts at once. */
  isFromCreditFlow?: boolean;
  /** These three are for the dialog. */
  isVQCreditUser?: boolean;
  ssnValue?: string;
  dobValue?: string;
  /** The subscriber has passed the check. */
  l3FlowCompleted?: () => unknown;
  /** The dialog has ended without a pass. With `retry` the subscriber wants to begin again at the number. */
  dismissL3Flow?: (retry?: boolean) => unknown;
}

const labels = CrashContexts.dashboard;
const logTap = buttonTaps(AnalyticsCategories.Dashboard);

async function findUpdatedTerms() {
  const { isTermsAndConditionUpdated, legalDocuments } = await AccountApi.getUpdatedTermsAndConditions();
  return isTermsAndConditionUpdated ? legalDocuments?.[0]?.value?.replaceAll("<br>", "") : undefined;
}

/** Who signs in elsewhere has no questions here. */
async function areSecurityQuestionsMissing() {
  if ((await AccountStore.isSSOUser.get()) || (await AccountStore.isAuth0SSOUser.get())) return false;
  if (await AccountStore.isBwdUserLoggedIn()) return false;
  const email = (await AccountStore.accountInfo.get())?._unifiedAccountInfo?.email ?? "";
  const { selectedSecurityQuestion } = await AccountApi.getAllSecurityQuestionInfo(email);
  // The page that asks for them can't be left, and an answer that says nothing would give it no questions to offer.
  return selectedSecurityQuestion !== undefined && !selectedSecurityQuestion?.length;
}

const isDisclosureDue = async () =>
  os === "android" &&
  VAZIdariz.isLinked() &&
  (await HtgScanStore.isMobileScanPresent()) &&
  !(await AccountStore.getDisclosureAcceptedWithMemberId());

/**
 * What a user may have to settle before going on, one thing after the other, once after each sign-in and unlock. A check
 * that opens a dialog or a screen leaves the next one to that one's button.
 */
export function useBaseContainerLogic(props: PostLoginChecksProps) {
  const { showL3Flow = false, showSSNFlow = false, showVQAuthFlow = false, showConfirmSSN = false } = props;
  const { getPartnerContractChange } = useServicesApi();
  const { getUserSsnL3FlowStatus, enrollUserViaSSN, isVQAuthFlow } = useCreditMonitoringApi();
  const { performHtgScan, ...phoneScan } = usePhoneScanCheck();
  // The screen outlasts a logout while the drawer asks whether the user is switching accounts.
  const [isSignedOut] = useState(() => AuthenticationStore.watchSignOut());
  const whileOpen = useWhileOpen(isSignedOut);
  const [updatedTerms, setUpdatedTerms] = useState("");
  const [showSSNModal, setShowSSNModal] = useState(false);
  const [showL3Modal, setShowL3Modal] = useState(false);
  const [showDisclosureDialog, setShowDisclosureDialog] = useState(false);

  /** What a check finds out. One that fails finds nothing: the next one still gets its turn. */
  const ask = async <Answer>(label: string, question: () => Promise<Answer>) => {
    let answer: Answer | undefined;
    const step = async () => {
      answer = await question();
    };
    await whileOpen(attempt(label, step, silent));
    return answer;
  };

  /** Nothing opens over the PIN check; its end starts the checks anew. */
  const openScreen = (...destination: Destination) => {
    if (!NavigationService.isLocked()) GlobalStore.rootNavigation?.navigate(...destination);
  };

  const checkUpdatedTerms = async () => {
    const terms = await ask(labels.updatedTerms, findUpdatedTerms);
    if (!terms) return checkContract();
    setUpdatedTerms(terms);
  };

  const acceptTermsAndConditions = async () => {
    logTap(AnalyticsEvents.dashboard.acceptTerms);
    setUpdatedTerms("");
    const accept = async () => notRefused(await AccountApi.acceptUpdatedTermsAndConditions());
    const isDone = async () => (await AccountApi.getUpdatedTermsAndConditions()).isTermsAndConditionUpdated === false;
    const isAccepted = await attempt(labels.acceptTerms, () => carryOut(labels.acceptTerms, accept, { isDone }));
    if (isAccepted) await checkContract();
  };

  const checkContract = async () => {
    const details = await ask(labels.contractChange, async () =>
      (await AccountStore.isBwdUserLoggedIn()) ? undefined : getPartnerContractChange(),
    );
    const { complete, cancel } = AppConstants.ContractStatus;
    if (details?.ContractStatus !== complete && details?.ContractStatus !== cancel) return checkSecurityQuestions();
    openScreen("ContractChange", { screen: "PartnerContractChange", params: { partnerContractChange: details } });
  };

  const checkSecurityQuestions = async () => {
    if (!(await ask(labels.contractChange, areSecurityQuestionsMissing))) return checkIdentity();
    openScreen("SecurityQuestion", { isFromRegistration: false, performNextStep: checkIdentity });
  };

  const checkIdentity = async () => {
    if (ConfigService.isCorvaneBusinessApp()) return checkDisclosure();
    const isCheckDue = await ask(labels.validateVQAuth, async () => {
      const status = await getUserSsnL3FlowStatus();
      const { credit } = await AccountStore.serviceSections.get();
      CreditUtils.handleAuthenticateResponse(status, credit?.isCanada);
      return CreditStore.showAuthenticatePopUpOnDashboard;
    });
    if (isIdentityCheckShown()) return;
    if (isCheckDue) return openIdentityCheck();
    // Without a connection nothing is known of the number, and none could be sent.
    const isNumberMissing =
      DeviceStore.internetConnection.isConnected &&
      !AccountStore.isSSNCheckCompleted &&
      isCountryUS(AccountStore.country) &&
      !(await AccountStore.isBwdUserLoggedIn());
    if (!isNumberMissing) return checkDisclosure();
    setShowSSNModal(true);
  };

  /** An unlock in the middle of the identity check starts the checks anew: they must leave it where it is. */
  const isIdentityCheckShown = useLatest(() => showL3Flow || showSSNFlow);

  const openIdentityCheck = () => {
    setShowSSNModal(false);
    setShowL3Modal(false);
    openScreen("VQAuthModalPage");
  };

  const checkDisclosure = async () => {
    const isDue = await isDisclosureDue().catch(() => false);
    setShowDisclosureDialog(isDue);
    if (!isDue) await performHtgScan();
  };

  const handleDisclosureDialog = async () => {
    setShowDisclosureDialog(false);
    await AccountStore.setDisclosureAccepted(true);
    await performHtgScan();
  };

  const submitNumber = async (record: IdentityNumberRecord) => {
    const submit = async () => {
      const answer = await enrollUserViaSSN({ ...record, IsVQUser: await isVQAuthFlow() });
      const { message, "status-code": code } = answer;
      const isRefused = message !== "OK" || code !== AppConstants.Credit.StatusCode.success;
      if (isRefused && !saysNothing(answer)) throw new Refusal(MessageConstants.Common.error);
      return answer;
    };
    await carryOut(labels.submitSSN, submit, {
      // It is asked for only while the bureau has none.
      isDone: async () => !CreditUtils.isNumberMissing(await getUserSsnL3FlowStatus()),
      onFoundLater: () => {
        AccountStore.isSSNCheckCompleted = true;
      },
      reload: () => {
        VaultStore.isVaultUpdated = true;
      },
    });
  };

  /** A number that wasn't accepted is asked for again after the next unlock. */
  const handleSSNContinueButton = async (record: IdentityNumberRecord) => {
    const isAccepted = showConfirmSSN || (await attempt(labels.submitSSN, () => submitNumber(record)));
    AccountStore.isSSNCheckCompleted = isAccepted;
    setShowSSNModal(false);
    if (isAccepted) props.SSNFlowCompleted?.(record);
    else props.SSNFlowFailed?.();
  };

  const handleOpening = useLatest(() => {
    if (!props.showHtgScan) return;
    GlobalStore.setScanDevice(true);
    inBackground(checkDisclosure());
  });
  useEffect(() => handleOpening(), []);

  useFocus(() => {
    if (showSSNFlow && !showL3Flow && !AccountStore.isSSNCheckCompleted) setShowSSNModal(true);
    if (!GlobalStore.checkUpdatedTermsCondition || (props.isFromAlertDetail && props.isFromCreditFlow)) return;
    // At once: of all the screens that are there, one runs the checks.
    GlobalStore.setCheckUpdatedTermsCondition(false);
    inBackground(checkUpdatedTerms());
  });

  const handleRequest = useLatest(() => {
    if (showVQAuthFlow) openIdentityCheck();
    if (showL3Flow) setShowL3Modal(true);
    if (showL3Flow || showSSNFlow) setShowSSNModal(!showL3Flow);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change is a new request
  useEffect(() => handleRequest(), [showL3Flow, showSSNFlow, showVQAuthFlow]);

  // The bureau's identity check has ended: it lies over the signed-in frame and leaves the next check to it.
  useChange(AccountStore.l3Complete, "l3Complete", (isComplete) => {
    if (!isComplete) return;
    HtgScanStore.showHtgScanPopup = true;
    GlobalStore.rootNavigation?.navigate("DrawerMenu", { screen: "Dashboard" }, { pop: true });
  });
  useChange(AccountStore.disclosureDialog, "isFirstCall", (isFirstCall) => {
    if (!isFirstCall || !AccountStore.disclosureDialog.isFirstCall) return;
    AccountStore.disclosureDialog.isFirstCall = false;
    inBackground(checkDisclosure());
  });

  return {
    updatedTerms,
    showSSNModal: showSSNModal && !ConfigService.isCorvaneBusinessApp(),
    showL3Modal,
    hideL3Modal: () => setShowL3Modal(false),
    showDisclosureDialog,
    acceptTermsAndConditions,
    handleSSNContinueButton,
    handleDisclosureDialog,
    ...phoneScan,
  };
}
