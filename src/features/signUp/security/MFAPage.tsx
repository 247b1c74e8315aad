import { View as PlatformView } from "react-native";
import { DoneNote } from "@/features/signUp/creation/DoneNote";
import { StepButton } from "@/features/signUp/step/StepButton";
import { StepPage } from "@/features/signUp/step/StepPage";
import { signUpStyles } from "@/features/signUp/step/signUpStyles";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import { FieldTypes } from "@/tables/FieldTypes";
import type { PageProps } from "@/tables/routes";
import { Text } from "@/ui/base/Text";
import { TextLink } from "@/ui/base/TextLink";
import { CustomTextField } from "@/ui/form/CustomTextField";
import { useStyles } from "@/ui/theme/useStyles";
import { RenderRegistrationFailedAlertDialog } from "@/ui/views/RenderRegistrationFailedAlertDialog";
import { getPhoneNumberKeypad, isAutoFillCode } from "@/utils/runningPlatform";
import { deliveryMethods } from "./codeDelivery";
import { type MFAPageLogic, useMFAPageLogic } from "./useMFAPageLogic";

const testIds = AutomationTestIds.registration;

export function MFAPage(props: PageProps<"MFAPage">) {
  const styles = useStyles(signUpStyles);
  const logic = useMFAPageLogic(props);
  const { mfaConstants: texts, authenticationState: state, methodForm } = logic;
  const spoken = AccessibilityConstants.signUp.MFA;
  return (
    <StepPage processing={state.processing}>
      <Text sectionTitle style={styles.body}>
        {texts.subTitle}
      </Text>
      <CustomTextField
        ref={methodForm.fieldRef(0)}
        required
        isDropDown
        type="deliveryMethod"
        title={texts.textFieldHeader}
        titleStyle={styles.fieldTitle}
        placeholder={texts.placeholder}
        dropDownArray={deliveryMethods.map((method) => texts[method])}
        accessibilityLabel={spoken.mfaDeliveryTextField}
        testID={testIds.deliveryMethodTextField}
        onValueChange={logic.handleValueChange}
      />
      {state.showPhone && <Destination logic={logic} />}
      {state.showPhone && state.showCode && <CodeEntry logic={logic} />}
      {!state.showPhone && (
        <StepButton
          accessibilityHint={spoken.authCodeContinueButtonHint}
          testID={testIds.deliveryMethodContinueButton}
          onPress={methodForm.submit}
        />
      )}
      <RenderRegistrationFailedAlertDialog {...logic.creation.failureDialog} />
    </StepPage>
  );
}

function Destination({ logic }: { logic: MFAPageLogic }) {
  const styles = useStyles(signUpStyles);
  const { mfaConstants: texts, authenticationState: state, destinationForm } = logic;
  const spoken = AccessibilityConstants.signUp.MFA;
  return (
    <>
      {state.deliveryMethod === "email" ? (
        <Text style={styles.note}>{`${texts.email}: ${RegistrationStore.email}`}</Text>
      ) : (
        <CustomTextField
          key={state.deliveryMethod}
          ref={destinationForm.fieldRef(0)}
          required
          disabled={state.showCode}
          type={FieldTypes.phoneNumber}
          title={texts.phoneNumber}
          titleStyle={styles.fieldTitle}
          placeholder={texts.phonePlaceHolder}
          valueToShow={state.valueToDisplay}
          keyboardType={getPhoneNumberKeypad()}
          returnType="done"
          accessibilityLabel={spoken.mfaPhoneTextField}
          onSubmitEditing={destinationForm.submit}
        />
      )}
      <Text style={styles.note}>{texts.codeSubTitle}</Text>
      {!state.showCode && (
        <StepButton
          title={MessageConstants.Common.sendCode}
          accessibilityHint={spoken.mfaSendCodeButtonHint}
          testID={testIds.sendCodeButton}
          onPress={destinationForm.submit}
        />
      )}
    </>
  );
}

const buttonRow = {
  flexDirection: "row",
  alignItems: "center",
  justifyContent: "space-between",
  gap: 15,
  marginTop: 20,
} as const;

function CodeEntry({ logic }: { logic: MFAPageLogic }) {
  const styles = useStyles(signUpStyles);
  const { mfaConstants: texts, authenticationState: state, codeForm, isSsnDobScreenAvailable } = logic;
  const { Common } = MessageConstants;
  const spoken = AccessibilityConstants.signUp.MFA;
  const isCodeOffered = isAutoFillCode(texts[state.deliveryMethod]);
  return (
    <>
      <CustomTextField
        ref={codeForm.fieldRef(0)}
        required
        type="mfaCode"
        title={texts.code}
        titleStyle={styles.fieldTitle}
        placeholder={texts.codePlaceHolder}
        valueToShow={state.codeValue}
        keyboardType={isCodeOffered ? "number-pad" : "numeric"}
        textContentType={isCodeOffered ? "oneTimeCode" : undefined}
        returnType="done"
        accessibilityLabel={spoken.mfaCodeTextField}
        onValueChange={logic.mfaFieldUpdated}
        onSubmitEditing={codeForm.submit}
      />
      {!isSsnDobScreenAvailable && <DoneNote />}
      <PlatformView style={buttonRow}>
        <TextLink
          title={Common.resendCode}
          accessibilityLabel={spoken.mfaReSendCodeLinkLabel}
          accessibilityHint={spoken.mfaReSendCodeLinkHint}
          onPress={logic.handleResendCodeButton}
        />
        <StepButton
          noTopMargin
          title={isSsnDobScreenAvailable ? Common.submit : Common.done}
          accessibilityHint={isSsnDobScreenAvailable ? spoken.mfaSubmitButtonHint : spoken.mfaDoneButtonHint}
          testID={testIds.submitButton}
          onPress={codeForm.submit}
        />
      </PlatformView>
    </>
  );
}
