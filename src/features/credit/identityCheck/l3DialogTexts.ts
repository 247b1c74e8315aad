/*
 * Chooses title, subheading and description from the dialog's state alone, so the same state gives
 * the same words.
 */
import { MessageConstants } from "@/i18n/MessageConstants";
import type { L3DialogState } from "./useL3DialogLogic";

/** What the dialog's card says. */
export function l3DialogTexts(state: L3DialogState, isAlertDetailFlow = false) {
  const { L3 } = MessageConstants;
  switch (state.card) {
    case "verified":
      return { title: L3.identityVerified, description: L3.thankyouText };
    case "failed":
      // `||` lets an empty message fall back to the standard text as well as a missing one.
      return { title: L3.verificationFailed, description: state.l3Message || L3.exceededTrials };
    case "tryAgain":
      return {
        title: state.timeOut ? L3.timeout : L3.verificationFailed,
        subHeading: state.isSingleQuestion ? L3.pleaseTryAgain : L3.answerQuestionAgain,
        description: state.l3Message || L3.failedText,
      };
    // Covers "start" and also "none". In the alert flow the title is left out and the subheading
    // names the person.
    default:
      return {
        title: isAlertDetailFlow ? undefined : L3.verifyIdentity,
        subHeading: isAlertDetailFlow
          ? `${L3.verifyIdentitySubHeadingForAlert} ${state.firstName} ${state.lastName}.`
          : L3.verifyIdentitySubHeading,
        description: L3.answerQuestion,
      };
  }
}
