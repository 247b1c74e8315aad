/*
 * Leads a dialog through an identity check: it fetches the questions, opens the page that fits
 * them and turns the reported outcome into a card. The answer is read in one of two ways, chosen
 * by isVQCreditUser, and both end in showCard or openPage. These two share awaitsOutcome: opening
 * a page sets it and showing a card clears it, so a return of focus with the flag still set means
 * that the page went without reporting.
 */
import { useEffect, useRef } from "react";
import { type IdentityCheckAnswer, type L3Question, useCreditMonitoringApi } from "@/api/useCreditMonitoringApi";
import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { buttonTaps } from "@/screen/buttonTaps";
import { inBackground } from "@/screen/inBackground";
import { silent } from "@/screen/notify";
import { useFocus } from "@/screen/useFocus";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import { AccountStore } from "@/stores/AccountStore";
import { CreditStore } from "@/stores/CreditStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { Destination } from "@/tables/routes";
import { contactViaPhone } from "@/utils/links";
import { unbroken } from "@/utils/phoneNumbers";
import { markCheckLocked, signalEndOfCheck } from "./identityOutcomes";
import { formedQuestionData } from "./l3Questions";

export interface L3DialogProps {
  isFromCreditFlow?: boolean;
  isAlertDetailFlow?: boolean;
  /** The parent bureau or the second brand runs the check: each try begins with the identity number. */
  isVQCreditUser?: boolean;
  /** "0" when none was typed. */
  ssnValue: string;
  dobValue: string;
  l3FlowCompleted: () => void;
  /**
   * Called with true to begin another try from the number, and with nothing when the dialog is
   * closed for good.
   */
  dismissL3Flow: (retry?: boolean) => void;
}

export interface L3DialogState {
  /** None while the questions are on their way or being answered. */
  card: "none" | "start" | "tryAgain" | "verified" | "failed";
  /** Takes the place of the card's own text. */
  l3Message: string;
  /** Stays once a try has run out of time. */
  timeOut: boolean;
  /** The last try was one by passcode. */
  isSingleQuestion: boolean;
  firstName: string;
  lastName: string;
}

const { Status } = AppConstants.Credit;
const lockingStatuses: unknown[] = [Status.locked, Status.lockedNotEnoughInfo];
const refusingStatuses: unknown[] = [Status.noQuestion, Status.lockedForNoQuestion];
const logTap = buttonTaps(AnalyticsCategories.CreditAuth);

/**
 * Put together at each call, so the text carries the partner's phone number as the store holds it
 * at that moment.
 */
const withSupportPhone = (lead: string) =>
  lead + unbroken(AccountStore.partnerPhone) + MessageConstants.L3.l3ErrorText2;
const retryText = () => withSupportPhone(MessageConstants.L3.l3ErrorText1);
const lockedText = () => withSupportPhone(MessageConstants.L3.l3ErrorTextLocked);

const readAccount = async () => (await AccountStore.accountInfo.get())?._unifiedAccountInfo;

export function useL3DialogLogic(props: L3DialogProps) {
  const { isFromCreditFlow = false, isVQCreditUser = false, ssnValue, dobValue, dismissL3Flow } = props;
  // In these two cases mounting already asks for the questions, so no start card waits for a
  // press.
  const startsAtOnce = isFromCreditFlow || isVQCreditUser;
  const { getL3QuestionsAndAnswerSet } = useCreditMonitoringApi();
  const { state, update, run } = useScreenState<L3DialogState>({
    card: startsAtOnce ? "none" : "start",
    l3Message: "",
    timeOut: false,
    isSingleQuestion: false,
    firstName: "",
    lastName: "",
  });
  const isMounted = useRef(true);
  const awaitsOutcome = useRef(false);

  const showCard = (card: L3DialogState["card"], l3Message = "") => {
    // The page reports before it goes back. With the flag cleared here, the focus that returns
    // afterwards doesn't replace this card with the text for a failed fetch.
    awaitsOutcome.current = false;
    update({ card, l3Message });
    // The Credit tab may have been rebuilt meanwhile, without this dialog. The check has ended all the same.
    if (!isMounted.current && isFromCreditFlow) inBackground(signalEndOfCheck);
  };
  const onTimeOut = () => {
    update({ timeOut: true });
    showCard("tryAgain");
  };

  const openPage = (...destination: Destination<"L3QuestionsPage" | "OTPPage">) => {
    update({ card: "none" });
    awaitsOutcome.current = true;
    GlobalStore.rootNavigation?.navigate(...destination);
  };
  // A page that opened beneath the PIN check is taken away with it, and never reports.
  useFocus(() => {
    if (awaitsOutcome.current) showCard("tryAgain", MessageConstants.L3.getQuestionsFailed);
  });

  // A missing answer or response becomes an empty object and so ends like an answer without
  // questions, on the tryAgain card. An error outranks questions that came with it; if it brings
  // no text, the default of showCard leaves the card its own.
  const handleGeneralAnswer = (answer: IdentityCheckAnswer | null, dob: string) => {
    const { hasError, errors, questions, numberOfTriesAttemptedStatus: tries } = answer?.providerResponse ?? {};
    if (hasError) return showCard("failed", errors?.[0]);
    if (!questions?.length) return showCard("tryAgain", MessageConstants.L3.getQuestionsFailed);
    // The parent bureau's only question is how to send a passcode. An alert doesn't know which bureau it is.
    if (props.isAlertDetailFlow && questions.length === 1) return openPasscodePage(questions);
    update({ isSingleQuestion: false });
    openPage("L3QuestionsPage", {
      questionsData: formedQuestionData(questions, false),
      isVQUSer: false,
      ssnValue: "0",
      dobValue: dob,
      onTimeOut,
      onSubmitAnswers: (success) => {
        // The tries came with these questions, while the lock is read only now. After a wrong
        // answer, exactly two tries, or a lock in the credit flow, lead to the failed card; one
        // try and no lock lead to tryAgain.
        const isOver = tries?.length === 2 || (isFromCreditFlow && AccountStore.isL3FlowLocked);
        showCard(success ? "verified" : isOver ? "failed" : "tryAgain");
      },
    });
  };

  // The lock is read when the outcome arrives, so one that was set while the page was open still
  // counts.
  const handleVQOutcome = (success: boolean) =>
    success ? showCard("verified") : showCard(AccountStore.isL3FlowLocked ? "failed" : "tryAgain", retryText());

  // Both ways of reading an answer can end here, but the outcome goes through handleVQOutcome in
  // either case, even for an alert.
  const openPasscodePage = (questions: L3Question[]) => {
    update({ isSingleQuestion: true });
    const questionsData = formedQuestionData(questions, true);
    openPage("OTPPage", { questionsData, ssn: ssnValue, dob: dobValue, onSubmitOTP: handleVQOutcome });
  };

  // The order of the tests matters. A locking status comes first, since it has to mark the lock
  // whatever else the answer holds; then the number must have been accepted; only then do the
  // questions count. One question opens the passcode page, two or more open the page with
  // questions.
  const handleVQAnswer = (answer: IdentityCheckAnswer | null) => {
    if (!answer?.providerResponse) return showCard("tryAgain", retryText());
    const { "auth-status": status, questions } = answer.providerResponse;
    if (lockingStatuses.includes(status)) {
      if (status === Status.lockedNotEnoughInfo) CreditStore.isL3FlowLockedForNotEnoughInfo = true;
      markCheckLocked();
      return showCard("failed", lockedText());
    }
    // Only a plain true lets the number through: a missing isValidSsn is treated like false.
    if (answer.isValidSsn !== true || refusingStatuses.includes(status)) return showCard("tryAgain", lockedText());
    if (!questions?.length) return showCard("tryAgain", retryText());

    if (questions.length === 1) return openPasscodePage(questions);
    update({ isSingleQuestion: false });
    const questionsData = formedQuestionData(questions, true);
    const outcomes = { onSubmitAnswers: handleVQOutcome, onTimeOut };
    openPage("L3QuestionsPage", { questionsData, isVQUSer: true, ssnValue, dobValue, ...outcomes });
  };

  const getQuestionsSet = (dob: string) => {
    const step = async () => {
      const language = (await readAccount())?._languagePreference?.code || AppConstants.language.english.code;
      const answer = await getL3QuestionsAndAnswerSet(isVQCreditUser ? ssnValue : "0", dob, language);
      // The dialog may have been closed during the request. A late answer must not open a page
      // then.
      if (!isMounted.current) return;
      if (isVQCreditUser) handleVQAnswer(answer);
      else handleGeneralAnswer(answer, dob);
    };
    // The card tells of the failure, and the error is thrown on so that run receives it as well.
    const showFailure = (error: unknown) => {
      const { getQuestionsFailed } = MessageConstants.L3;
      update({ card: "tryAgain", l3Message: isVQCreditUser ? getQuestionsFailed : `${getQuestionsFailed} ${error}` });
      throw error;
    };
    return run(CrashContexts.creditFlow.vqGetAuthQuestion, () => step().catch(showFailure), silent);
  };

  const initialLoad = useLatest(async () => {
    if (props.isAlertDetailFlow) {
      const { firstName = "", lastName = "" } = (await readAccount())?._personalAccountInformation ?? {};
      update({ firstName, lastName });
    }
    if (startsAtOnce) await getQuestionsSet(dobValue);
  });
  useEffect(() => {
    // Set again here and not only in useRef, because an effect that is run a second time would
    // otherwise find the false left by its own cleanup.
    isMounted.current = true;
    inBackground(initialLoad());
    return () => {
      isMounted.current = false;
      CreditStore.isL3Instance = false; // Nothing is left to show on the way back.
    };
  }, []);

  return {
    l3DialogState: state,
    // The typed number belongs to one try, so a VQ user is sent back to type it again. The others
    // get new questions at once, without a date of birth.
    verificationMyIdentityButtonPress: () => (isVQCreditUser ? dismissL3Flow(true) : getQuestionsSet("")),
    hideVerificationModel: async () => {
      if (!(await AccountStore.isBwdUserLoggedIn())) {
        GlobalStore.rootNavigation?.navigate("DrawerMenu", { screen: "Dashboard" }, { pop: true });
      }
      dismissL3Flow();
    },
    finalModalButtonPress: () => {
      logTap(AnalyticsEvents.Credit.Auth.verifyIdentity);
      props.l3FlowCompleted();
    },
    handleCallSupport: () => {
      logTap(AnalyticsEvents.Credit.Auth.l3Failed);
      contactViaPhone(AccountStore.partnerPhone);
    },
  };
}
