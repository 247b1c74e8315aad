/*
 * Asks for the existing PIN, either to unlock the app with a greeting or, when isChangePin is set,
 * as the old PIN before a change. useCheckPinLogic holds the digits; PinRow receives only their
 * count and reports keys back through handleDigit and handleBackspace. While the phone's prompt is
 * open, the row and the link for a forgotten PIN are taken out of the tree, so logic.pinRow has no
 * handle to focus then.
 */
import { BaseContainer } from "@/features/page/BaseContainer";
import { ErrorText } from "@/features/signin/form/ErrorText";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { KeyboardAwareScrollView } from "@/platform/components/KeyboardAwareScrollView";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import type { PageProps } from "@/tables/routes";
import { Text } from "@/ui/base/Text";
import { TextLink } from "@/ui/base/TextLink";
import { useStyles } from "@/ui/theme/useStyles";
import { SpinnerPage } from "@/ui/views/SpinnerPage";
import { checkPinStyles } from "./checkPinStyles";
import { PartnerLogo } from "./PartnerLogo";
import { PinRow } from "./PinRow";
import { useCheckPinLogic } from "./useCheckPinLogic";

/** Keeps the app of a signed-in user locked until the PIN or the phone's sensor lets them in. */
export function CheckPinPage(props: PageProps<"CheckPin">) {
  const styles = useStyles(checkPinStyles);
  const logic = useCheckPinLogic(props);
  // A partner's logo needs lightImageUrl to appear, even in the dark theme, and is left out when
  // the old PIN is asked for.
  const { isChangePin, isPromptOpen, partnerLogo, isWrong } = logic;
  // The spoken label of the link drops the last three characters of forgotPinTitle, so each
  // translation must end in three that needn't be read out.
  const { oldPin, checkPinHello, checkPinSubTitle, incorrectPin, forgotPinTitle } = MessageConstants.Pin;
  // The parts are joined without separators, so the messages must bring their own spaces. The
  // subtitle goes while the prompt is open, as there are no boxes to type into.
  const greeting = checkPinHello + logic.firstName + (isPromptOpen ? "" : checkPinSubTitle);

  if (logic.processing) return <SpinnerPage />;
  return (
    <BaseContainer finishedLoading={logic.finishedLoading} fromPinScreen>
      <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.container}>
        {!isChangePin && partnerLogo?.lightImageUrl && <PartnerLogo logo={partnerLogo} styles={styles} />}
        <Text sectionTitle bold accessibilityRole={AppAccessibilityRole.header} style={styles.title}>
          {isChangePin ? oldPin : greeting}
        </Text>
        {!isPromptOpen && (
          <PinRow
            ref={logic.pinRow}
            filled={logic.digits.length}
            isWrong={isWrong}
            accessibilityLabel={AccessibilityConstants.pin.checkPinTextFieldLabel}
            onDigit={logic.handleDigit}
            onBackspace={logic.handleBackspace}
          />
        )}
        <ErrorText bold text={isWrong && incorrectPin} style={styles.errorTitle} />
        {!isChangePin && !isPromptOpen && (
          <TextLink
            title={forgotPinTitle}
            align="center"
            containerStyle={styles.link}
            accessibilityLabel={forgotPinTitle.slice(0, -3)}
            accessibilityHint={AccessibilityConstants.pin.forgotPinLinkHint}
            onPress={logic.forgotYourPin}
          />
        )}
      </KeyboardAwareScrollView>
    </BaseContainer>
  );
}
