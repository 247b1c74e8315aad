/*
 * Shows one question with its options as radio buttons, the time left above and a single button
 * below. `useL3QuestionsLogic` holds the position, the chosen option and the clock. A choice goes
 * to `handleRadioButton` and comes back as `chosenOption`, which enables the button; `onNextPress`
 * then handles the step, also on the last question, where the button reads Submit.
 */
import { View as PlatformView, ScrollView } from "react-native";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AnimatedView, type Motion, useReducedMotion } from "@/platform/components/AnimatedView";
import { os } from "@/platform/os";
import { windowSize } from "@/platform/windowSize";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import type { PageProps } from "@/tables/routes";
import { Button } from "@/ui/base/Button";
import { Container } from "@/ui/base/Container";
import { SafeArea } from "@/ui/base/SafeArea";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { Loader } from "@/ui/dialogs/Loader";
import { RadioButton } from "@/ui/form/RadioButton";
import { backArrow } from "@/ui/headers/BackArrow";
import { useHeader } from "@/ui/headers/useHeader";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { useL3QuestionsLogic } from "./useL3QuestionsLogic";

/**
 * The question starts one window width to the right and moves into place in half a second: on a
 * window 390 wide, from 390 to 0. The width is read when this is called, so it has to be a
 * function and not a constant.
 */
const slideIn = (): Motion => ({
  animationName: {
    from: { transform: [{ translateX: windowSize.current().width }] },
    to: { transform: [{ translateX: 0 }] },
  },
  animationDuration: "500ms",
});

/** The bureau's questions, one at a time and against the clock. */
export function L3QuestionsPage(props: PageProps<"L3QuestionsPage">) {
  const styles = useStyles(l3QuestionsStyles);
  const { l3QuestionState: state, questionsData, activeIndex, chosenOption, ...logic } = useL3QuestionsLogic(props);
  // Questions slide in only when reached by Next, and not if the user has asked for reduced
  // motion. The hook must stand first: after `&&` it would be skipped whenever `cameByNext` is
  // false, which breaks React's order of hooks.
  const slides = !useReducedMotion() && logic.cameByNext;
  const { Common, L3, securityTools } = MessageConstants;
  // `activeIndex` counts from 0 and the subtitle from 1, so index 1 of four reads "Question 2 of
  // 4". On the first question `left` is false and there is no back arrow.
  useHeader({
    title: L3.verifyYourIdentity,
    subtitle: `${Common.question} ${activeIndex + 1} ${Common.of} ${questionsData.length}`,
    left: activeIndex > 0 && backArrow(logic.onBackPress),
  });
  // With no question at this index, as with an empty list, the page still draws, with no text and
  // no options.
  const { "question-text": text, options = [] } = questionsData[activeIndex] ?? {};
  // Compared with undefined because the first option is 0, which a plain truth test would take for
  // no answer.
  const isUnanswered = chosenOption === undefined;

  // An option's id is its position written as text, turned back by `Number` on selection, so two
  // options with the same label stay distinct. The key on the scroll view mounts it anew for each
  // question, which puts it back at the top and lets the animation run again.
  return (
    <Container screenBackground>
      <SafeArea style={styles.page}>
        <View
          redPalette={state.showRedTimer}
          sectionBackground={!state.showRedTimer}
          enforceChildProperties
          viewStyle={styles.timerBar}
        >
          <Text semiBold oppositePalette={state.showRedTimer} role="timer" style={styles.timer}>
            {`${L3.timeLeft}: ${state.countDownTime}`}
          </Text>
        </View>
        <ScrollView key={activeIndex} contentContainerStyle={styles.questionArea}>
          <AnimatedView style={slides ? styles.slideIn : undefined}>
            <Text semiBold sectionHeaderTitle accessibilityRole={AppAccessibilityRole.header} style={styles.question}>
              {text}
            </Text>
            <RadioButton
              multipleRadio
              data={options.map(({ label }, at) => ({ label, id: `${at}`, selected: at === chosenOption }))}
              onSelect={(id) => logic.handleRadioButton(Number(id))}
              styling={{ size: styles.option.fontSize }}
              labelStyle={styles.option}
              showSeparator
              separatorStyle={styles.separator}
            />
          </AnimatedView>
        </ScrollView>
        <PlatformView style={styles.buttonArea}>
          <Button
            buttonPrimary
            noMargin
            title={logic.isLastQuestion ? Common.submit : securityTools.next}
            titleStyle={styles.buttonTitle}
            disabled={isUnanswered}
            onPress={logic.onNextPress}
          />
        </PlatformView>
        <Loader loaderVisible={state.processing} />
      </SafeArea>
    </Container>
  );
}

/**
 * Digits of equal width keep the clock from shifting as it counts. The cast makes `fontVariant` a
 * writable tuple, as `as const` alone would make it readonly. The hidden overflow clips the
 * question while it is still sliding in from the side.
 */
const l3QuestionsStyles = ({ isLandscape, pageMargin, scaleX, scaleY, scaleFont }: OrientationContextProperties) =>
  ({
    page: { flex: 1 },
    slideIn: slideIn(),
    timerBar: { padding: scaleY(isLandscape ? 10 : 7) },
    timer: { fontSize: scaleFont(12), textAlign: "center", fontVariant: ["tabular-nums"] as ["tabular-nums"] },
    questionArea: { paddingHorizontal: pageMargin, paddingVertical: scaleX(12), overflow: "hidden" },
    question: { fontSize: scaleFont(isLandscape ? 12 : 16), marginVertical: scaleY(10) },
    option: { fontSize: scaleFont(14) },
    separator: { height: 1, marginTop: scaleY(10) },
    buttonArea: { paddingHorizontal: pageMargin, paddingVertical: os === "android" ? scaleY(12) : scaleY(5) },
    buttonTitle: { fontSize: scaleFont(14) },
  }) as const;
