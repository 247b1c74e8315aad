import { Fragment } from "react";
import { LoadedPage } from "@/features/page/LoadedPage";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { SecurityQuestionData } from "@/i18n/SecurityQuestionData";
import { KeyboardAwareScrollView } from "@/platform/components/KeyboardAwareScrollView";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import type { PageProps } from "@/tables/routes";
import { Button } from "@/ui/base/Button";
import { CommonStyles } from "@/ui/base/commonStyles";
import { Text } from "@/ui/base/Text";
import { CustomTextField } from "@/ui/form/CustomTextField";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { useSecurityQuestionLogic } from "./useSecurityQuestionLogic";

export function SecurityQuestionPage(props: PageProps<"SecurityQuestion">) {
  const styles = useStyles(securityQuestionStyles);
  const { questionState: state, form, ...logic } = useSecurityQuestionLogic(props);
  const { Common, SecurityQuestion } = MessageConstants;
  const { ManageAccount, signUp } = AccessibilityConstants;
  const { questionDropDownHint, securityQuestionMenuSaveButtonHint } = ManageAccount.securityQues;
  const { firstQuestionTextField, secondQuestionTextField, thirdQuestionTextField, questionAnsSaveButton } =
    AutomationTestIds.registration;
  const questionTestIds = [firstQuestionTextField, secondQuestionTextField, thirdQuestionTextField];

  return (
    <LoadedPage state={state} onRetry={logic.initialLoad} fromPinScreen={logic.isBeforeOtherChecks}>
      <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.container}>
        {!props.route.params?.isTitleInHeader && (
          <Text bold sectionTitle accessibilityRole={AppAccessibilityRole.header} style={styles.title}>
            {SecurityQuestion.title.toUpperCase()}
          </Text>
        )}
        <Text style={styles.description}>{SecurityQuestion.description}</Text>
        {[0, 1, 2].map((position) => {
          const row = 2 * position;
          const question = SecurityQuestionData.textFieldsData[row];
          const { key: answerKey, ...answer } = SecurityQuestionData.textFieldsData[row + 1] ?? {};
          return (
            <Fragment key={question?.key}>
              <CustomTextField
                titleStyle={styles.inputTitle}
                ref={form.fieldRef(row)}
                required
                isDropDown
                isTitleNotCaps
                title={question?.title}
                type="text"
                placeholder={SecurityQuestion.question}
                dropDownArray={logic.questionsLeft}
                valueToShow={state.chosen[position] ?? ""}
                accessibilityHint={questionDropDownHint}
                testID={questionTestIds[position]}
                onValueChange={(text) => {
                  logic.chooseQuestion(position, text);
                  logic.keepDraft(row, text);
                }}
              />
              <CustomTextField
                key={answerKey}
                titleStyle={styles.inputTitle}
                {...answer}
                ref={form.fieldRef(row + 1)}
                valueToShow={state.keptAnswers[position]}
                last={position === 2}
                autoCapitalize="none"
                autoCorrectType={false}
                onValueChange={(text) => logic.keepDraft(row + 1, text)}
                onSubmitEditing={() => form.handleReturnKey(row + 1)}
              />
            </Fragment>
          );
        })}
        <Button
          buttonPrimary
          noExternalMargin
          title={Common.save}
          titleStyle={styles.buttonText}
          testID={questionAnsSaveButton}
          accessibilityHint={
            logic.isFromRegistration
              ? signUp.securityQuestion.securityQuestionSaveButtonHint
              : securityQuestionMenuSaveButtonHint
          }
          onPress={form.submit}
        />
      </KeyboardAwareScrollView>
    </LoadedPage>
  );
}

function securityQuestionStyles(orientation: OrientationContextProperties) {
  const { isLandscape, scaleY, scaleFont } = orientation;
  const common = CommonStyles(orientation);
  const size = isLandscape ? 18 : 14;
  return {
    container: common.getContainerStyle(isLandscape ? 30 : 15),
    title: { fontSize: scaleFont(size) },
    description: { fontSize: scaleFont(size), marginVertical: scaleY(10) },
    inputTitle: common.getInputTitleStyle(isLandscape ? 14 : 12, true),
    buttonText: common.getFontSizeStyle(size),
  };
}
