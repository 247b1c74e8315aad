/*
 * Draws the panel of first steps: a heading with the percentage, a progress bar, one row per step
 * and a link that puts the panel away. It keeps no state itself. The steps come in through the
 * props, `useGetStartedLogic` derives the percentage and the handlers from them, and each row asks
 * `isCompleted` whether its step is done.
 */
import { View as PlatformView, TouchableOpacity } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { GetStartedFlow } from "@/stores/accountRecords";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { TextLink } from "@/ui/base/TextLink";
import { FontCap } from "@/ui/theme/FontCap";
import { useStyles } from "@/ui/theme/useStyles";
import { CircleWithCheckMark } from "@/ui/views/CircleWithCheckMark";
import { EmptyCircle } from "@/ui/views/EmptyCircle";
import { ProgressBar } from "@/ui/views/ProgressBar";
import { getStartedStyles } from "./getStartedStyles";
import { type GetStartedProps, isCompleted, useGetStartedLogic } from "./useGetStartedLogic";

/**
 * The heading is one `accessible` element, so a screen reader speaks title and percentage
 * together, with the comma as a pause. A row's key joins id and name, which keeps rows apart when
 * only one of the two differs.
 */
export function GetStarted(props: GetStartedProps) {
  const styles = useStyles(getStartedStyles);
  const { percentageCompleted, isFinished, onClickSkip, onClickGetStartedItem } = useGetStartedLogic(props);
  const { title, complete, hide, skip } = MessageConstants.Dashboard.letsGetStarted;
  const spoken = AccessibilityConstants.Common;
  // The word changes once all is done, but the link calls the same handler either way.
  const linkText = isFinished ? hide : skip;
  return (
    <PlatformView style={styles.panel}>
      <FontCap size="small">
        <PlatformView accessible style={styles.heading}>
          <Text accessibilityLabel={`${title}, `} style={styles.title}>
            {title}
          </Text>
          <Text semiBold style={styles.percentage}>{`${percentageCompleted}%\n${complete}`}</Text>
        </PlatformView>
      </FontCap>
      <ProgressBar percentage={percentageCompleted} />
      {props.allFlowsArray.map((step) => (
        <StepRow key={`${step.flowId} ${step.flowName}`} step={step} onPress={() => onClickGetStartedItem(step)} />
      ))}
      <TextLink
        bold
        align="right"
        title={linkText}
        titleStyle={styles.link}
        accessibilityHint={spoken.tapToTextHint + linkText + spoken.thisSectionTextLabel}
        onPress={() => onClickSkip(true)}
      />
    </PlatformView>
  );
}

/**
 * A done step is disabled and loses its link role, so it is announced as completed and not as
 * something to tap.
 */
function StepRow({ step, onPress }: { step: GetStartedFlow; onPress: () => void }) {
  const styles = useStyles(getStartedStyles);
  const { actionCompletedTextLabel, actionPendingTextLabel } = AccessibilityConstants.Common;
  const isDone = isCompleted(step);
  // A missing description becomes an empty text, which keeps "undefined" out of the row and its
  // spoken label.
  const description = step.flowDescription?.trim() ?? "";
  return (
    <TouchableOpacity
      style={styles.step}
      disabled={isDone}
      accessibilityRole={isDone ? undefined : AppAccessibilityRole.link}
      accessibilityLabel={`${description}, ${isDone ? actionCompletedTextLabel : actionPendingTextLabel}`}
      onPress={onPress}
    >
      {isDone ? <CircleWithCheckMark /> : <EmptyCircle />}
      <Text bold style={styles.description}>
        {description}
      </Text>
    </TouchableOpacity>
  );
}
