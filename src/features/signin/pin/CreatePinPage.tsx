/*
 * Lets the user type a new PIN and then repeat it, with one PinRow for each entry.
 * useCreatePinLogic keeps both texts, and the first argument of handleDigit and handleBackspace,
 * "pin" or "confirmation", tells it which one a key belongs to. The second row is mounted once
 * isPinEntered is set, and asks for the keyboard as it mounts. The first row doesn't compete for
 * it: with four digits filled it looks for a box at index 4, finds none and does nothing.
 */
import { AppConstants } from "@/config/AppConstants";
import { BaseContainer } from "@/features/page/BaseContainer";
import { ErrorText } from "@/features/signin/form/ErrorText";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { KeyboardAwareScrollView } from "@/platform/components/KeyboardAwareScrollView";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import type { PageProps } from "@/tables/routes";
import { Text } from "@/ui/base/Text";
import { TextLink } from "@/ui/base/TextLink";
import { FontCap } from "@/ui/theme/FontCap";
import { useStyles } from "@/ui/theme/useStyles";
import { SpinnerPage } from "@/ui/views/SpinnerPage";
import { createPinStyles } from "./createPinStyles";
import { PinRow } from "./PinRow";
import { useCreatePinLogic } from "./useCreatePinLogic";

/**
 * Limits how far the system's font setting can enlarge the two titles, so that both grow alike.
 */
const { medium } = AppConstants.maxFontSizeMultiplier;

/** The user chooses the PIN, as the last step of a sign-in or in place of the old one. */
export function CreatePinPage(props: PageProps<"CreatePin">) {
  const styles = useStyles(createPinStyles);
  // There is one isWrong for both entries: it turns the boxes of both rows red and shows the error
  // text beneath them.
  const { processing, pin, confirmation, isPinEntered, isWrong, handleDigit, handleBackspace, handleClearPin } =
    useCreatePinLogic(props);
  const { enterPin, reTypePin, incorrectPin, clearPin } = MessageConstants.Pin;
  // Both rows are announced with the same createPinTextFieldLabel; only their test ids tell them
  // apart.
  const { createPinEnterPinTextLabel, createPinTextFieldLabel } = AccessibilityConstants.pin;
  // Drops the last character of the visible title for screen readers, so a translation has to end
  // in one that can go. The result is also appended directly to doubleTapToTextHint, which must
  // therefore end in a space.
  const clearPinLabel = clearPin.slice(0, -1);

  // The spinner replaces the whole tree, rows included. BaseContainer is always told that loading
  // has finished, so this is the page's only waiting state.
  if (processing) return <SpinnerPage />;
  return (
    <BaseContainer finishedLoading fromPinScreen>
      <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.container}>
        <Text
          sectionTitle
          bold
          maxFontSizeMultiplier={medium}
          accessibilityRole={AppAccessibilityRole.header}
          accessibilityLabel={createPinEnterPinTextLabel}
          style={styles.title}
        >
          {enterPin}
        </Text>
        <PinRow
          filled={pin.length}
          isWrong={isWrong}
          accessibilityLabel={createPinTextFieldLabel}
          testID={AutomationTestIds.login.pinValueRadio}
          onDigit={(digit) => handleDigit("pin", digit)}
          onBackspace={() => handleBackspace("pin")}
        />
        {isPinEntered && (
          <>
            <Text
              sectionTitle
              bold
              accessibilityRole={AppAccessibilityRole.header}
              maxFontSizeMultiplier={medium}
              style={styles.title}
            >
              {reTypePin}
            </Text>
            <PinRow
              filled={confirmation.length}
              isWrong={isWrong}
              accessibilityLabel={createPinTextFieldLabel}
              testID={AutomationTestIds.login.pinValueReEnterRadio}
              onDigit={(digit) => handleDigit("confirmation", digit)}
              onBackspace={() => handleBackspace("confirmation")}
            />
          </>
        )}
        <ErrorText bold text={isWrong && incorrectPin} style={styles.errorTitle} />
        {pin !== "" && (
          <FontCap size="larger">
            <TextLink
              title={clearPin}
              align="center"
              containerStyle={styles.link}
              accessibilityLabel={clearPinLabel}
              accessibilityHint={AccessibilityConstants.Common.doubleTapToTextHint + clearPinLabel}
              onPress={handleClearPin}
            />
          </FontCap>
        )}
      </KeyboardAwareScrollView>
    </BaseContainer>
  );
}
