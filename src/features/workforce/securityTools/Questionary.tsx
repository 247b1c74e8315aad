import { ScrollView, View } from "react-native";
import { BaseContainer } from "@/features/page/BaseContainer";
import { SectionTitle } from "@/features/workforce/SectionTitle";
import { workforceStyles } from "@/features/workforce/workforceStyles";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Button } from "@/ui/base/Button";
import { Text } from "@/ui/base/Text";
import { useAnnouncement } from "@/ui/base/useAnnouncement";
import { Loader } from "@/ui/dialogs/Loader";
import { RadioButton } from "@/ui/form/RadioButton";
import { Fonts } from "@/ui/theme/fonts";
import { useStyles } from "@/ui/theme/useStyles";
import { type QuestionaryProps, useQuestionaryLogic } from "./useQuestionaryLogic";

const optionStyle = { fontFamily: Fonts.OpenSansRegular };

/** One question at a time, with one answer each. Nothing is sent before the last. */
export function Questionary(props: QuestionaryProps) {
  const styles = useStyles(workforceStyles);
  const { questionaryState: state, question, answer, isLast, ...logic } = useQuestionaryLogic(props);
  const { Common, securityTools } = MessageConstants;
  useAnnouncement(state.position > 0 && question ? question.text : "");
  return (
    <BaseContainer finishedLoading hasError={!question}>
      {question && (
        // Each question begins at the top, with nothing chosen.
        <ScrollView key={state.position} contentContainerStyle={styles.page}>
          <View style={styles.block}>
            <Text subTabTitle style={styles.label}>
              {`${Common.question} ${state.position + 1} ${Common.of} ${props.questions.length}`}
            </Text>
            <SectionTitle>{question.text}</SectionTitle>
            <RadioButton
              data={question.options}
              initialState={answer}
              styling={{ size: styles.body.fontSize }}
              labelStyle={optionStyle}
              onSelect={logic.handleChoice}
            />
          </View>
          <Button
            buttonPrimary
            noExternalMargin
            disabled={answer === undefined}
            title={isLast ? securityTools.finish : securityTools.next}
            titleStyle={styles.body}
            onPress={logic.handleNextTap}
          />
        </ScrollView>
      )}
      <Loader loaderVisible={state.processing} />
    </BaseContainer>
  );
}
