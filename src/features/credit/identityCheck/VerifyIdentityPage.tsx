/*
 * Renders the identity check as a series of steps, one at a time, as told by `step` from
 * useVerifyIdentityLogic. The page keeps no state of its own: presses and finished flows go back
 * to the hook's handlers, and the next step comes back as new state. The locked, invitation and
 * consent steps are children of LoadedPage, while the number and the questions are switched on
 * through its props. With `isDashboardModal` the same steps are laid out for a card.
 */
import { View as PlatformView, ScrollView } from "react-native";
import { LoadedPage } from "@/features/page/LoadedPage";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import { Colors } from "@/tables/Colors";
import { Button } from "@/ui/base/Button";
import { Text } from "@/ui/base/Text";
import { AlertDialog } from "@/ui/dialogs/AlertDialog";
import { useStyles } from "@/ui/theme/useStyles";
import { SpinnerView } from "@/ui/views/SpinnerView";
import { LockedNotice } from "./LockedNotice";
import { l3Style } from "./l3Style";
import { useVerifyIdentityLogic } from "./useVerifyIdentityLogic";

const testIds = AutomationTestIds.credit.l3;

/** The way into the bureau's identity check, as a tab of the Credit tab and as a modal over the dashboard. */
export function VerifyIdentityPage({ isDashboardModal }: { isDashboardModal?: boolean }) {
  const { l3State: state, ...logic } = useVerifyIdentityLogic({ isDashboardModal });
  // `isVQCanadaServicePresent` picks the SIN variant in two places, the number flow and the
  // consent text, so a change to one has to be matched in the other.
  const { step, isVQCreditUser, isVQCanadaServicePresent } = state;
  const { Common, Credit } = MessageConstants;
  // True for the steps "none", "consent", "number" and "questions", which put at most a spinner or
  // a dialog into the card. An error counts as content, so the card keeps its background behind
  // it.
  const isEmpty = step !== "invitation" && step !== "locked" && !state.hasError;
  return (
    <LoadedPage
      state={state}
      onRetry={logic.onRefreshCall}
      // The modal's card would look out, empty, from behind its dialogs.
      backgroundColor={isDashboardModal && isEmpty ? Colors.transparent : undefined}
      isFromCreditFlow
      showSSNFlow={step === "number"}
      showConfirmSSN={isVQCreditUser}
      showSINFlow={isVQCanadaServicePresent}
      SSNFlowCompleted={logic.handleSSNCompleteFlow}
      SSNFlowFailed={logic.handleSSNFlowFailed}
      showL3Flow={step === "questions"}
      isVQCreditUser={isVQCreditUser}
      ssnValue={state.ssnValue}
      dobValue={state.dobValue}
      l3FlowCompleted={logic.handleL3FlowCompleted}
      dismissL3Flow={logic.handleDismissL3Flow}
    >
      {(step === "number" || step === "questions") && <SpinnerView centred />}
      {step === "locked" && <LockedNotice persistentScrollbar={isDashboardModal} />}
      {step === "invitation" && (
        <Invitation
          isVQCreditUser={isVQCreditUser}
          isInCard={isDashboardModal}
          onPress={logic.handleAuthenticateButton}
        />
      )}
      {step === "consent" && (
        <AlertDialog
          isVisible
          longText
          creditDisclosureDialog
          title={Credit.l3TermsTitle}
          message={isVQCanadaServicePresent ? Credit.l3SinTermsText : Credit.l3TermsText}
          isSingleButton
          singleButtonText={Common.iAgree}
          singleButtonTestId={testIds.iAgreeButton}
          singleButtonAction={logic.handleIAgreeButton}
        />
      )}
    </LoadedPage>
  );
}

interface InvitationProps {
  isVQCreditUser: boolean;
  /** The modal's card is low and has no other way on: there the button stays in view. */
  isInCard?: boolean;
  onPress: () => void;
}

/**
 * The two kinds of subscriber differ in wording, test id and text style, but the press leads to
 * the same handler.
 */
function Invitation({ isVQCreditUser, isInCard, onPress }: InvitationProps) {
  const styles = useStyles(l3Style);
  const { Credit, L3 } = MessageConstants;
  // Serves as title, as accessibility label and as the end of the spoken hint, so what is read out
  // matches what is seen.
  const buttonText = isVQCreditUser ? Credit.authenticate : L3.verifyMyIdentity;
  // Built once and placed in one of two spots below, so that tab and card can't drift apart in
  // label or behaviour.
  const button = (
    <Button
      buttonPrimary
      center
      title={buttonText}
      titleStyle={styles.buttonTitle}
      containerStyle={isInCard && styles.cardButton}
      accessibilityLabel={buttonText}
      accessibilityHint={AccessibilityConstants.Common.doubleTapToTextHint + buttonText}
      testID={isVQCreditUser ? testIds.authenticateButton : testIds.verifyMyIdentityButton}
      onPress={onPress}
    />
  );
  // In the tab the button scrolls with the text. In the card it is a sibling after the ScrollView,
  // so long text scrolls while the button stays put.
  return (
    <>
      <ScrollView persistentScrollbar={isInCard} contentContainerStyle={[styles.content, isInCard && styles.centred]}>
        <PlatformView accessible style={isVQCreditUser && !isInCard && styles.spaceAbove}>
          <Text bold sectionTitle style={styles.title}>
            {isVQCreditUser ? Credit.vqCreditL3Header : L3.verifyIdentity}
          </Text>
          <Text style={isVQCreditUser ? styles.vqText : styles.text}>
            {isVQCreditUser ? Credit.vqCreditL3 : Credit.halvorixAndCreditL3}
          </Text>
        </PlatformView>
        {!isInCard && button}
      </ScrollView>
      {isInCard && button}
    </>
  );
}
