/*
 * Drives the logic hooks of the identity check without their views: the way in, the dialog, the
 * questions page and the passcode page. Each test sets store flags and gateway answers, renders a
 * hook through renderLogic, acts on its handlers and then compares state, requests and flags. The
 * pages are joined by callbacks in the navigation params, so a test of the dialog calls these in
 * place of the page, and a test of a page passes mocks. Stores are shared by the whole file, which
 * is why they are reset before each test.
 */
import { appState } from "@/platform/appState.web";
import { backButton } from "@/platform/backButton.web";
import { clock } from "@/platform/clock";
import { telemetry } from "@/platform/telemetry";
import { AccountStore } from "@/stores/AccountStore";
import { AlertStore } from "@/stores/AlertStore";
import { CreditStore } from "@/stores/CreditStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { observe } from "@/stores/observe";
import { resetCredit } from "@/test/creditSubscriber";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { CreditUtils } from "@/utils/CreditUtils";
import { markCheckLocked } from "./identityOutcomes";
import { l3DialogTexts } from "./l3DialogTexts";
import { formedQuestionData } from "./l3Questions";
import { type L3DialogProps, useL3DialogLogic } from "./useL3DialogLogic";
import { useL3QuestionsLogic } from "./useL3QuestionsLogic";
import { useOTPPageLogic } from "./useOTPPageLogic";
import { useVerifyIdentityLogic } from "./useVerifyIdentityLogic";

/**
 * Builds a question as the provider sends it. An option's id is the question's id and its index,
 * so "Fairport" below is "city-1".
 */
const question = (id: string, ...options: string[]) => ({
  "question-id": id,
  "question-text": `${id}?`,
  "question-number": "1",
  options: options.map((text, index) => ({ "option-id": `${id}-${index}`, "option-text": text })),
});
const questions = [question("city", "Elmira", "Fairport"), question("car", "Yes", "No")];
const said = (providerResponse: object, isValidSsn = true) => ({ isValidSsn, providerResponse });
/**
 * A function rather than a promise, so the rejection arises only when the gateway is asked. The
 * tables also compare it by identity.
 */
const broken = () => Promise.reject(new Error("down"));
/**
 * Reads the stores at the moment of the call, so it has to be called after the step under test.
 */
const flags = () => ({
  required: AccountStore.isL3FlowRequired,
  forAlerts: AlertStore.isL3FlowRequiredForAlerts,
  locked: AccountStore.isL3FlowLocked,
});
/**
 * The flags as beforeEach leaves them: the check has settled nothing yet.
 */
const stillOpen = { required: true, forAlerts: true, locked: false };
const passed = { required: false, forAlerts: false, locked: false };
/**
 * Locking clears the account's requirement but not the one for alerts, so `forAlerts` stays true
 * here, unlike after a pass.
 */
const locked = { required: false, forAlerts: true, locked: true };

/**
 * Counts the signals that the check has ended. The flag is raised and lowered again within one
 * signal, so only the change to true is counted.
 */
let ends = 0;
observe(AccountStore.l3Complete, "l3Complete", (isComplete) => {
  if (isComplete) ends += 1;
});

beforeEach(async () => {
  // The reset comes first: the flags below are set on top of it, and a signal raised during it
  // would not be counted.
  await resetCredit();
  ends = 0;
  Object.assign(AccountStore, { isValidAuthApiCalled: true, isL3FlowRequired: true, isSSNCheckCompleted: true });
  AlertStore.isL3FlowRequiredForAlerts = true;
});

describe("the way in", () => {
  const number = { SSN: "666010005", DOB: "12/31/1990", IsVQUser: false };

  test("asks for the consent once, and the parent bureau's subscriber for the number at each try", async () => {
    AccountStore.l3AuthProviderData = { isVQ: true };
    // Waits end at once, so the steps follow each other without real time passing.
    jest.spyOn(clock, "pause").mockResolvedValue();
    const screen = await renderLogic(useVerifyIdentityLogic);
    const steps = [screen.logic.l3State.step];
    // Records the step after each action, so the whole path can be compared as one string at the
    // end.
    const take = async (step: Parameters<typeof screen.act>[0]) => {
      await screen.act(step);
      steps.push(screen.logic.l3State.step);
    };
    await take((logic) => logic.handleAuthenticateButton());
    await take((logic) => logic.handleIAgreeButton());
    await take((logic) => logic.handleSSNCompleteFlow(number));
    // The number and birth date are held in the state because the page hands them on to the
    // questions flow.
    expect(screen.logic.l3State).toMatchObject({ ssnValue: number.SSN, dobValue: number.DOB });
    // With true the dismissal goes back to the number. Without it, as in the next line, it goes
    // back to the invitation.
    await take((logic) => logic.handleDismissL3Flow(true));
    await take((logic) => logic.handleDismissL3Flow());
    // The consent was given earlier in this test, so this press goes straight to the number.
    await take((logic) => logic.handleAuthenticateButton());
    // The lock is set before the dismissal, which then finds it in the stores and shows "locked"
    // instead of the invitation.
    markCheckLocked();
    await take((logic) => logic.handleDismissL3Flow());
    expect(steps.join(" ")).toBe("invitation consent number questions number invitation number locked");
    // Three dismissals give two ends, and the number is no longer held in the state afterwards.
    expect([ends, screen.logic.l3State.ssnValue]).toEqual([2, ""]);
  });

  test("of another bureau's subscriber with a known number leads straight to the questions", async () => {
    // Stands for a consent given earlier. With the number check completed in beforeEach too,
    // neither step remains before the questions.
    CreditStore.hasCreditL3TermsShown = true;
    const screen = await renderLogic(useVerifyIdentityLogic);
    await screen.act((logic) => logic.handleAuthenticateButton());
    expect(screen.logic.l3State.step).toBe("questions");
  });

  test("lets go of a subscriber whose number is refused", async () => {
    // The number is still to be given and no check is required yet, so the refusal is the first
    // thing to happen.
    Object.assign(AccountStore, { isL3FlowRequired: false, isSSNCheckCompleted: false });
    const tab = await renderLogic(useVerifyIdentityLogic);
    await tab.act((logic) => logic.handleSSNFlowFailed());
    // The tab stays in place with an error that can be retried, so no end is signalled.
    expect([tab.logic.l3State, ends]).toMatchObject([{ step: "none", hasError: true }, 0]);
    await tab.act((logic) => logic.onRefreshCall());
    expect(tab.logic.l3State).toMatchObject({ step: "number", hasError: false });
    const modal = await renderLogic(useVerifyIdentityLogic, { isDashboardModal: true });
    await modal.act((logic) => logic.handleSSNFlowFailed());
    // The modal has nothing to go back to and signals the end. The count was still 0 after the
    // tab's part, so this 1 is the modal's.
    expect([modal.logic.l3State.step, ends]).toEqual(["none", 1]);
  });

  test("follows what becomes of the check elsewhere, but not in the middle of it", async () => {
    CreditStore.hasCreditL3TermsShown = true;
    const screen = await renderLogic(useVerifyIdentityLogic);
    const steps = [screen.logic.l3State.step];
    // Lowers the flag after each status, because observers hear only of a change: raising a flag
    // that is still up would go unheard.
    const hear = async (status: string) => {
      await screen.act(() => CreditUtils.handleAuthenticateResponse({ "auth-status": status }));
      await screen.act(() => Object.assign(CreditStore.updateCreditTabs, { updateCreditTabs: false })); // by the Credit tab
      steps.push(screen.logic.l3State.step);
    };
    await hear("locked");
    await hear("not authenticated"); // the support lets her try again
    await screen.act((logic) => logic.handleAuthenticateButton());
    // Arrives while the questions are open, so the step stays "questions" although the same status
    // led to "locked" before.
    await hear("locked");
    expect(steps).toEqual(["invitation", "locked", "invitation", "questions"]);
  });

  test("with nothing to ask closes the modal, and leaves the tab empty", async () => {
    // Without a required check there is no step to show. The tab merely finishes loading, whereas
    // the modal signals the end to be closed.
    AccountStore.isL3FlowRequired = false;
    const tab = await renderLogic(useVerifyIdentityLogic);
    expect([tab.logic.l3State, ends]).toMatchObject([{ step: "none", finishedLoading: true }, 0]);
    await renderLogic(useVerifyIdentityLogic, { isDashboardModal: true });
    expect(ends).toBe(1);
  });
});

describe("the dialog", () => {
  // The answer is set before rendering, since outside the alert flow the dialog asks for the
  // questions without being pressed.
  const open = async (getAuthQuestion: unknown, props: Partial<L3DialogProps>) => {
    gateway.answers({ getAuthQuestion });
    const screen = await renderLogic(useL3DialogLogic, { ssnValue: "0", dobValue: "", ...props });
    // The params of the latest navigation. They hold the callbacks through which a page reports,
    // and are undefined while no page was opened.
    const page = () => screen.navigation.navigate.mock.lastCall?.[1];
    // Joins the card with the texts a subscriber would read, so a test covers the state and its
    // wording together.
    const shown = () => ({ card: screen.logic.l3DialogState.card, ...l3DialogTexts(screen.logic.l3DialogState) });
    return { screen, page, shown };
  };
  const general = { isFromCreditFlow: true };
  const parentBureau = { isFromCreditFlow: true, isVQCreditUser: true };
  // The two patterns differ in whether "Please try again." stands between the sentences. The
  // second can appear on the "tryAgain" card as well as on "failed".
  const retryText = /is incorrect\. Please try again\. If/;
  const lockedText = /is incorrect\. If/;

  // Columns are the props, the gateway's answer, the card, its description and the flags
  // afterwards. Questions that did arrive are dropped when the number is invalid or the status
  // says locked, and of these rows only "locked-not-enough-info" sets the lock.
  test.each([
    [parentBureau, {}, "tryAgain", retryText, stillOpen],
    [parentBureau, said({ questions: [] }), "tryAgain", retryText, stillOpen],
    [parentBureau, said({ questions }, false), "tryAgain", lockedText, stillOpen],
    [parentBureau, said({ questions, "auth-status": "locked-for-no-question" }), "tryAgain", lockedText, stillOpen],
    [parentBureau, said({ "auth-status": "locked-not-enough-info" }), "failed", lockedText, locked],
    [parentBureau, broken, "tryAgain", /Please try again\.$/, stillOpen],
    [general, said({ hasError: true, errors: ["No file"] }), "failed", /^No file$/, stillOpen],
    [general, {}, "tryAgain", /^Couldn.t get questions/, stillOpen],
    [general, broken, "tryAgain", /Please try again\. Error: down$/, stillOpen],
  ])("of %j opens no page at %p", async (props, answer, card, text, after) => {
    const { page, shown } = await open(answer, props);
    expect([page(), shown(), flags()]).toMatchObject([
      undefined,
      { card, description: expect.stringMatching(text) },
      after,
    ]);
    // Telemetry hears of a failed call, not of an answer that merely lacks questions.
    expect(telemetry.errors).toEqual(answer === broken ? ["VQ Get AuthQuestion"] : []);
  });

  // The earlier failures matter to the general check: two of them make the next one final. The
  // parent bureau's subscriber with two still gets another try, and a lock ends either check.
  test.each([
    [general, 1, false, "tryAgain"],
    [general, 2, false, "failed"],
    [general, 3, false, "tryAgain"],
    [general, 1, true, "failed"],
    [parentBureau, 2, false, "tryAgain"],
    [parentBureau, 0, true, "failed"],
  ])("of %j after %i tries (locked: %s) answers a failure with %s", async (props, tries, isLocked, card) => {
    // The tries are given as a list with one status each, so 2 becomes two entries and 0 an empty
    // list.
    const answer = said({ questions, numberOfTriesAttemptedStatus: Array(tries).fill("FAILED") });
    const { screen, page, shown } = await open(answer, props);
    expect(shown().card).toBe("none");
    // Set after the page has opened, which shows that the lock is looked up when the failure is
    // reported.
    if (isLocked) markCheckLocked();
    await screen.act(() => page().onSubmitAnswers(false));
    expect(shown().card).toBe(card);
  });

  test("of an alert waits for the subscriber, takes either key of an option, and keeps the title of a time-out", async () => {
    const { screen, page, shown } = await open(said({ questions }), { isAlertDetailFlow: true });
    // An alert shows its card first, and no request goes out until the button is pressed.
    expect([shown().card, gateway.requests("getAuthQuestion")]).toEqual(["start", []]);
    await screen.act((logic) => logic.verificationMyIdentityButtonPress());
    // These options carry only "option-id". Outside the parent bureau the other key is preferred,
    // and the value falls back to this one.
    expect(page().questionsData[0].options[1]).toEqual({ label: "Fairport", value: "city-1" });
    await screen.act(() => page().onTimeOut());
    await screen.act((logic) => logic.verificationMyIdentityButtonPress());
    await screen.act(() => page().onSubmitAnswers(false));
    // The second attempt ended with wrong answers, yet the title still tells of the time-out of
    // the first.
    expect(shown()).toMatchObject({ card: "tryAgain", title: "Time Out" });
  });

  test("of an alert takes a single question for that of the passcode, as the parent bureau's subscriber gets it", async () => {
    const { screen, page, shown } = await open(said({ questions: [question("send", "By text")] }), {
      isAlertDetailFlow: true,
    });
    await screen.act((logic) => logic.verificationMyIdentityButtonPress());
    // The number of questions decides the page: one leads to the passcode, two in the test before
    // led to the questions.
    expect(screen.navigation.navigate.mock.lastCall?.[0]).toBe("OTPPage");
    await screen.act(() => page().onSubmitOTP(false));
    expect(shown()).toMatchObject({ card: "tryAgain", subHeading: "Please try again." });
    await screen.act((logic) => logic.verificationMyIdentityButtonPress());
    await screen.act(() => page().onSubmitOTP(true));
    expect(shown().card).toBe("verified");
  });

  test("offers another try when its page was taken away without an outcome", async () => {
    const { screen, shown } = await open(said({ questions }), parentBureau);
    // Focus comes back without either callback having been called, which the dialog takes as an
    // unfinished attempt.
    await screen.navigation.blur().then(screen.navigation.focus);
    expect(shown().card).toBe("tryAgain");
  });

  test("that has gone while the questions were open still lets the check end", async () => {
    const { screen, page } = await open(said({ questions }), general);
    // The callback lives on in the page's params, so it must do its work without the dialog being
    // mounted.
    screen.unmount();
    await screen.act(() => page().onSubmitAnswers(true));
    expect(ends).toBe(1);
  });
});

describe("the questions page", () => {
  let now = 0;
  // Ends the wait the page is in. Each new pause replaces it, so only the latest wait can be
  // ended.
  let tick = () => {};
  const open = async (isVQUSer = false) => {
    // The page's time comes from `now`, in milliseconds, and moves only when a test moves it.
    now = 1_000_000;
    jest.spyOn(clock, "now").mockImplementation(() => now);
    jest.spyOn(clock, "pause").mockImplementation(
      () =>
        new Promise((end) => {
          tick = end;
        }),
    );
    const [onSubmitAnswers, onTimeOut] = [jest.fn(), jest.fn()];
    const questionsData = formedQuestionData(questions, true);
    const params = { questionsData, isVQUSer, ssnValue: "", dobValue: "", onSubmitAnswers, onTimeOut };
    const screen = await renderLogic(useL3QuestionsLogic, { route: { params } });
    // Moves the clock before running the step, so the page reads the new time when it wakes. As
    // `tick` is passed by value, each call hands over the wait that is current then.
    const pass = (seconds: number, then: () => void) => {
      now += seconds * 1000;
      return screen.act(then);
    };
    // Stops short of the last press of Next, which submits and is left to the test.
    const answerAll = async () => {
      await screen.act((logic) => logic.handleRadioButton(0));
      await screen.act((logic) => logic.onNextPress());
      await screen.act((logic) => logic.handleRadioButton(1));
    };
    // Reported answers, number of time-outs and number of times the page was left, in this order.
    const outcome = () => [
      onSubmitAnswers.mock.calls,
      onTimeOut.mock.calls.length,
      screen.navigation.goBack.mock.calls.length,
    ];
    return { screen, pass, answerAll, outcome };
  };
  // Goes through the background to the foreground without a tick, so the page has to work the
  // remaining time out from the clock.
  const comeBack = () => {
    appState.change("background");
    appState.change("active");
  };

  // The count runs for 120 seconds: 90 away leave 00:30, still not red, one more gives 00:29 in
  // red, and another 29 use it up. The return a second later must not report a second time-out.
  test("counts across the background, turns red, times out once and lets the PIN check in again", async () => {
    const { screen, pass, outcome } = await open();
    // While the page is open it takes the back press for itself and holds the flag up. Both are
    // given back on unmounting, as the last line checks.
    expect([GlobalStore.isIAPFlow, backButton.press()]).toEqual([true, true]);
    await pass(90, comeBack);
    expect(screen.logic.l3QuestionState).toMatchObject({ countDownTime: "00:30", showRedTimer: false });
    await pass(1, tick);
    expect(screen.logic.l3QuestionState).toMatchObject({ countDownTime: "00:29", showRedTimer: true });
    await pass(29, tick);
    await pass(1, comeBack);
    expect(outcome()).toEqual([[], 1, 1]);
    screen.unmount();
    expect([GlobalStore.isIAPFlow, backButton.press()]).toEqual([false, false]);
  });

  test("no longer counts once the answers are on their way", async () => {
    // Replaced by the resolver once the request is out, which lets the test keep the answer back
    // while time passes.
    let answer = (_answer: object) => {};
    gateway.answers({
      submitAuthQuestionAnswer: () =>
        new Promise((give) => {
          answer = give;
        }),
    });
    const { screen, pass, answerAll, outcome } = await open();
    await answerAll();
    // Both presses fall into one act, before a new render, so a guard that waits for rendered
    // state would let two requests through.
    await screen.act((logic) => void [logic.onNextPress(), logic.onNextPress()]);
    // Well past the 120 seconds, yet neither the return nor the next tick may time out while the
    // answer is awaited.
    await pass(200, comeBack);
    await pass(1, tick);
    await screen.act(() => answer(said({ status: "SUCCESS" })));
    expect(outcome()).toEqual([[[true]], 0, 1]);
    expect(gateway.requests("submitAuthQuestionAnswer")).toHaveLength(1);
  });

  // The second column holds the fields that only the general shape adds. The parent bureau's shape
  // has just the two ids.
  test.each([
    [true, {}],
    [false, { "question-number": "1", "option-choiceid": "city-1" }],
  ])("keeps the later answers while an earlier one is changed (parent bureau: %s)", async (isVQUSer, more) => {
    const { screen, answerAll } = await open(isVQUSer);
    await answerAll();
    await screen.act((logic) => logic.onBackPress());
    // Going back shows the first answer again, index 0. Changing it to 1 sends "city-1", while
    // "car-1" goes out without being chosen anew.
    expect(screen.logic.chosenOption).toBe(0);
    await screen.act((logic) => logic.handleRadioButton(1));
    await screen.act((logic) => logic.onNextPress());
    await screen.act((logic) => logic.onNextPress());
    const answers = [
      { "question-id": "city", "option-id": "city-1", ...more },
      expect.objectContaining({ "option-id": "car-1" }),
    ];
    expect(gateway.requests("submitAuthQuestionAnswer")).toEqual([
      expect.objectContaining({
        ssn: "0",
        "authentication-question-answer": { "postpone-activation": false, answers },
      }),
    ]);
  });

  // An answer without a status and a failed call both count as a failure that leaves the check
  // open. The page is left once in each case, whatever came of it.
  test.each([
    [said({ "auth-status": "Authenticated" }), true, passed],
    [said({ "auth-status": "locked" }), false, locked],
    [said({ "auth-status": "LOCKED" }), false, stillOpen],
    [{}, false, stillOpen],
    [broken, false, stillOpen],
  ])("reports %p as %s", async (submitAuthQuestionAnswer, success, after) => {
    gateway.answers({ submitAuthQuestionAnswer });
    const { screen, answerAll, outcome } = await open();
    await answerAll();
    await screen.act((logic) => logic.onNextPress());
    expect([outcome(), flags()]).toEqual([[[[success]], 0, 1], after]);
  });
});

describe("the passcode page", () => {
  // The delivery is found by the option's text, so the French wording has to be known as a call
  // just as the English one is known as a text.
  const byCall = "Envoyer le code numérique par communication vocale";
  const delivery = question("delivery", "Deliver passcode via Text Message", byCall);
  // Serves two purposes: after the choice of delivery it means that a code was sent, and after a
  // code it means that the code didn't match.
  const sent = said({
    "auth-status": "In Progress",
    questions: [question("code", "Passcode")],
    "number-of-attempts": 2,
  });
  // Brings the page to the point where a code has been asked for by call and typed in, but not
  // submitted.
  const open = async () => {
    const onSubmitOTP = jest.fn();
    const params = { questionsData: formedQuestionData([delivery], true), ssn: "1", dob: "", onSubmitOTP };
    const screen = await renderLogic(useOTPPageLogic, { route: { params } });
    gateway.answers({ verifyOTPAuthentication: sent });
    await screen.act((logic) => logic.handleOTPRequest("call"));
    await screen.act((logic) => logic.handleInputCode("11111"));
    return { screen, reports: onSubmitOTP.mock.calls };
  };

  test("knows a delivery in either language, and keeps code and error through a resend", async () => {
    const { screen } = await open();
    await screen.act((logic) => logic.handleSubmitOTP());
    gateway.answers({ SendNewVQOTPCode: sent });
    await screen.act((logic) => logic.handleResendOTPRequest());
    // The answer to the submit carried 2 attempts, hence "Attempt 2 of 3". The resend must clear
    // neither this text nor the code.
    expect(screen.logic.otpPageState).toMatchObject({
      inputCode: "11111",
      isResendOTP: true,
      otpErrorText: "Please reenter, passcode does not match.\nAttempt 2 of 3.",
    });
    // A resend names the delivery by the option's own text, in the language it came in, rather
    // than by its id.
    expect(gateway.requests("SendNewVQOTPCode")).toMatchObject([{ selectedOTPOptionText: byCall }]);
    await screen.act((logic) => logic.resetToVerifyYourIdentityView());
    await screen.act((logic) => logic.handleOTPRequest("text"));
    // The resend has its own call and is missing from this list: the call chosen in `open`, the
    // submitted code and the later choice of a text message remain.
    expect(gateway.requests("verifyOTPAuthentication")).toMatchObject(
      [
        { "question-id": "delivery", "option-id": "delivery-1" },
        { "question-id": "code", "option-id": "code-0", "user-input-answer": "11111" },
        { "question-id": "delivery", "option-id": "delivery-0" },
      ].map((answer) => ({ "authentication-question-answer": { answers: [answer] } })),
    );
  });

  // A failed call, an empty answer and an unknown status are treated alike: no code was sent.
  test.each([[broken], [{}], [said({ "auth-status": "odd" })]])(
    "says that no passcode was sent after %p, and can then be left",
    async (verifyOTPAuthentication) => {
      jest.spyOn(clock, "pause").mockResolvedValue();
      const { screen, reports } = await open();
      await screen.act((logic) => logic.resetToVerifyYourIdentityView());
      // Checked before the failure, so the way out seen further down is shown to come from it.
      expect(screen.logic.otpPageState.canGiveUp).toBe(false);
      gateway.answers({ verifyOTPAuthentication });
      await screen.act((logic) => logic.handleOTPRequest("text"));
      expect(device.alert.open).toMatchObject([{ message: "Something went wrong. Please try again!" }]);
      expect(screen.logic.otpPageState).toMatchObject({ isSubmitOtpView: false, canGiveUp: true });
      await screen.act((logic) => logic.handleGiveUp());
      // Giving up reports a failure once but settles nothing in the stores, so the check can be
      // taken up again.
      expect([reports, flags()]).toEqual([[[false]], stillOpen]);
    },
  );

  // Columns are the handler, the answer, the reports to the dialog, the flags and the telemetry.
  // An unknown status or an empty answer keeps the page open, while a provider response without a
  // status is reported as a failure. `as const` keeps the handler names literal, so they can index
  // the logic.
  test.each([
    ["handleSubmitOTP", said({ "auth-status": "authenticated" }), [[true]], passed, []],
    ["handleSubmitOTP", said({ "auth-status": "LOCKED" }), [[false]], locked, []],
    ["handleSubmitOTP", said({ "auth-status": "odd" }), [], stillOpen, []],
    ["handleSubmitOTP", {}, [], stillOpen, []],
    ["handleSubmitOTP", said({}), [[false]], stillOpen, ["Verify OTP Authentication"]],
    ["handleResendOTPRequest", said({ "auth-status": "locked" }), [[false]], locked, []],
    ["handleResendOTPRequest", broken, [], stillOpen, ["Send New VQ OTP Code"]],
  ] as const)("%s that gets %p reports %j", async (handler, answer, outcome, after, errors) => {
    jest.spyOn(clock, "pause").mockResolvedValue();
    const { screen, reports } = await open();
    const validateAuthentication = { "auth-status": "in progress" };
    gateway.answers({ verifyOTPAuthentication: answer, SendNewVQOTPCode: answer, validateAuthentication });
    await screen.act((logic) => logic[handler]());
    expect([reports, flags(), telemetry.errors]).toEqual([outcome, after, errors]);
    // The list of reports holds one entry or none, so its length is also the number of times the
    // page was left.
    expect(screen.navigation.goBack).toHaveBeenCalledTimes(outcome.length);
    expect(device.alert.open).toHaveLength(1 - outcome.length); // the dialog tells of an outcome, the page of the rest
    // Whatever the outcome, the page ends up ready for input again with the typed code kept.
    expect(screen.logic.otpPageState).toMatchObject({ processing: false, inputCode: "11111" });
  });
});
