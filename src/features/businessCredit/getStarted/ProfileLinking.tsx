/*
 * Turns the status of a filed profile into four steps, and the share of the finished ones into a
 * percentage for the header and the bar. The steps are worked out again at each render from the
 * status alone, so the parent moves the progress on by passing another status. Only the bar's
 * filling is kept as state, for its animation.
 */
import { useEffect, useState } from "react";
import { View as PlatformView } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AccountStore } from "@/stores/AccountStore";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { CircleWithCheckMark } from "@/ui/views/CircleWithCheckMark";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { OpenCircle } from "@/ui/views/OpenCircle";
import { ProgressBar } from "@/ui/views/ProgressBar";
import { businessGetStartedStyle } from "./businessGetStartedStyle";

/**
 * Only the third step looks at the status. The first two are complete for any status and the last
 * for none, so two or three steps out of four are finished.
 */
function stepsOf(status: string) {
  const texts = MessageConstants.businessCredit;
  return [
    { title: texts.submitForm, text: texts.submitFormText, isComplete: true },
    { title: texts.businessVerification, text: texts.businessVerificationText, isComplete: true },
    {
      title: texts.creditVerification,
      text: texts.creditVerificationText,
      isComplete: status === AppConstants.CreditLinking.Submitted,
    },
    { title: texts.creditProfile, text: texts.creditProfileText, isComplete: false },
  ];
}

/** How far the bureau has got with a profile that was filed. */
export function ProfileLinking({ status }: { status: string }) {
  const styles = useStyles(businessGetStartedStyle);
  const { actionCompletedTextLabel, actionPendingTextLabel } = AccessibilityConstants.Common;
  const steps = stepsOf(status);
  // Two finished steps give 100 * 2 / 4 = 50, three give 75. It can't reach 100 while the last
  // step is fixed as incomplete.
  const percentageCompleted = Math.round((100 * steps.filter(({ isComplete }) => isComplete).length) / steps.length);
  // The bar starts empty, and grows.
  const [filled, setFilled] = useState(0);
  // Runs after the first render, so the bar is drawn at 0 and then at its percentage, while the
  // header shows the final number at once. The store's flag is lowered here too, because a render
  // should have no side effects.
  useEffect(() => {
    AccountStore.isGetStartedFirstInstance = false;
    setFilled(percentageCompleted);
  }, [percentageCompleted]);

  // The header and each step are single accessible elements, so a screen reader reads each as a
  // whole. The label says in words whether a step is done, which is otherwise seen only from its
  // mark and colour. Titles serve as keys and must differ from each other.
  return (
    <>
      <PlatformView accessible style={styles.progressHeader}>
        <Text bold style={styles.progressTitle}>
          {MessageConstants.businessCredit.businessCredit}
        </Text>
        <Text semiBold maxFontSizeMultiplier={AppConstants.maxFontSizeMultiplier.small} style={styles.percentage}>
          {`${percentageCompleted}% ${MessageConstants.Dashboard.letsGetStarted.complete}`}
        </Text>
      </PlatformView>
      <ProgressBar percentage={filled} />
      {steps.map(({ title, text, isComplete }) => (
        <PlatformView
          key={title}
          accessible
          accessibilityLabel={`${title.trim()}, ${isComplete ? actionCompletedTextLabel : actionPendingTextLabel}, ${text.trim()}`}
          style={styles.step}
        >
          {isComplete ? (
            <CircleWithCheckMark viewStyle={styles.mark} />
          ) : (
            <PlatformView style={styles.mark}>
              <OpenCircle />
            </PlatformView>
          )}
          <PlatformView style={styles.stepTexts}>
            <Text bold greenPalette={isComplete} style={styles.stepTitle}>
              {title.trim()}
            </Text>
            <Text style={styles.body}>{text.trim()}</Text>
          </PlatformView>
        </PlatformView>
      ))}
      <PlatformView style={styles.row}>
        <ListViewItemSeparator />
      </PlatformView>
    </>
  );
}
