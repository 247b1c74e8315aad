/*
 * Draws the page on which the user picks one of the offered ways to receive a code and asks for it
 * to be sent. State and handlers come from the logic hook; the component itself keeps only a ref
 * to its scroll view. A pick goes through the radio group into `chosen`, the button starts the
 * request, and a message that comes back shows above the choices. The loader lies outside the
 * scroll view, so it doesn't scroll with the content.
 */
import { useEffect, useRef } from "react";
import { ScrollView } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { ErrorText } from "@/features/signin/form/ErrorText";
import { loginCommonStyles } from "@/features/signin/form/loginCommonStyles";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import type { PageProps } from "@/tables/routes";
import { Button } from "@/ui/base/Button";
import { Container } from "@/ui/base/Container";
import { CommonStyles } from "@/ui/base/commonStyles";
import { Text } from "@/ui/base/Text";
import { Loader } from "@/ui/dialogs/Loader";
import { RadioButton } from "@/ui/form/RadioButton";
import { Fonts } from "@/ui/theme/fonts";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { useMFASelectDeliveryMethodLogic } from "./useMFASelectDeliveryMethodLogic";

/**
 * Limits on how far the system's text size may enlarge the labels: `medium` for the radio entries,
 * `larger` for the button.
 */
const { medium, larger } = AppConstants.maxFontSizeMultiplier;

/** The user chooses how the verification code comes. */
export function MFASelectDeliveryMethod(props: PageProps<"MFASelectDeliveryMethod">) {
  const styles = useStyles(codeDeliveryStyles);
  const logic = useMFASelectDeliveryMethodLogic(props);
  // `chosen` is a number, but the radio group compares texts, so it is turned into one below: 1
  // becomes "1". `processing` comes from `useScreenState`, not from the fields that the hook sets
  // up.
  const { errorMessage, chosen, processing } = logic.codeDeliveryState;
  const { mfaFirstHeading, mfaSecondHeading, mfaDeliveryQuestion } = MessageConstants.Login;
  const page = useRef<ScrollView>(null);
  // The logic hook empties the message before each request, so the same failure twice in a row
  // still changes the value and scrolls up again. The emptying itself doesn't scroll.
  useEffect(() => {
    // In large letters the button lies a screen below the message.
    if (errorMessage) page.current?.scrollTo({ y: 0 });
  }, [errorMessage]);
  return (
    <Container screenBackground>
      <ScrollView ref={page} contentContainerStyle={styles.view}>
        <ErrorText text={errorMessage} style={styles.errorText} />
        <Text style={styles.text}>{`${mfaFirstHeading} ${mfaSecondHeading}`}</Text>
        <Text style={styles.text}>{mfaDeliveryQuestion}</Text>
        <RadioButton
          data={logic.communicationData}
          onSelect={logic.handleRadioButton}
          initialState={`${chosen}`}
          showDifferentLabelStyle
          containerRightMargin={0}
          styling={styles.radio}
          labelStyle={styles.radioLabel}
          maxFontSizeMultiplier={medium}
        />
        <Button
          buttonPrimary
          center
          title={MessageConstants.Common.continue}
          titleStyle={styles.buttonText}
          testID={AutomationTestIds.login.mfaDeliveryContinueButton}
          accessibilityHint={AccessibilityConstants.login.mfaDeliveryContinueButtonHint}
          maxFontSizeMultiplier={larger}
          onPress={logic.generateSendMFAAndNavigate}
        />
      </ScrollView>
      <Loader loaderVisible={processing} />
    </Container>
  );
}

function codeDeliveryStyles(orientation: OrientationContextProperties) {
  const { isLandscape, scaleY, scaleFont } = orientation;
  const common = CommonStyles(orientation);
  // Error text and button title share this size, which goes to the common helpers as it is; the
  // other sizes are scaled here.
  const size = isLandscape ? 18 : 14;
  return {
    view: common.getContainerStyle(isLandscape ? 30 : 15),
    errorText: { ...loginCommonStyles.getErrorTextStyle(orientation, size), marginBottom: scaleY(10) },
    text: { fontSize: scaleFont(15), marginBottom: scaleY(10) },
    radio: { size: scaleFont(14) },
    radioLabel: { fontSize: scaleFont(14), fontFamily: Fonts.OpenSansRegular },
    buttonText: common.getFontSizeStyle(size),
  };
}
