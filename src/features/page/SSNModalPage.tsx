import { View as PlatformView, StyleSheet } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { KeyboardAwareScrollView } from "@/platform/components/KeyboardAwareScrollView";
import { windowSize } from "@/platform/windowSize";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import { Button } from "@/ui/base/Button";
import { CommonStyles } from "@/ui/base/commonStyles";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { Loader } from "@/ui/dialogs/Loader";
import { ModalLayer } from "@/ui/dialogs/ModalLayer";
import { CustomTextField } from "@/ui/form/CustomTextField";
import { FontCap } from "@/ui/theme/FontCap";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { type IdentityNumberProps, useSSNModalLogic } from "./useSSNModalLogic";

/** Asks for the number under which the credit bureau knows the subscriber. There is no way around it. */
export function SSNModalPage({ title, ...props }: IdentityNumberProps & { title: string }) {
  const logic = useSSNModalLogic(props);
  const { fields, typed } = logic;
  const styles = useStyles((orientation) => identityNumberStyles(orientation, fields.length, logic.keyboardShown));
  const { Common, ssn } = MessageConstants;
  const subtitle = !props.showConfirmSSN ? ssn.subTitle : props.showSINFlow ? ssn.sinSubTitle : ssn.ssnSubTitle;

  return (
    <ModalLayer visible name={title} portraitOnly>
      <View opacityPalette enforceChildProperties viewStyle={styles.background}>
        <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.area}>
          <View dashboardSectionBackground enforceChildProperties viewStyle={styles.card} testID="dialog">
            <FontCap size="medium">
              <Text bold sectionHeaderTitle accessibilityRole={AppAccessibilityRole.header} style={styles.title}>
                {title}
              </Text>
              <Text sectionTitle style={styles.subtitle}>
                {subtitle}
              </Text>
              {fields.map(({ holds, ...field }, row) => (
                <PlatformView key={holds} style={[styles.field, row > 0 && styles.nextField]}>
                  <CustomTextField
                    {...field}
                    ref={logic.fieldRef(row)}
                    bold
                    isTitleNotCaps
                    sectionTitle
                    autoCapitalize="none"
                    autoCorrectType={false} // a keyboard learns nothing here
                    valueToShow={typed[row] ?? ""}
                    onValueChange={(text) => logic.handleTyping(row, text)}
                    onSubmitEditing={() => logic.handleTextInputSubmitButton(row)}
                    titleStyle={styles.fieldTitle}
                  />
                </PlatformView>
              ))}
            </FontCap>
            <Button
              buttonPrimary
              center
              title={Common.submit}
              containerStyle={styles.button}
              titleStyle={styles.buttonText}
              accessibilityLabel={Common.submit}
              accessibilityHint={AccessibilityConstants.Common.doubleTapToTextHint + Common.submit}
              testID={AutomationTestIds.credit.l3.submitSSNButton}
              onPress={logic.handleContinueButton}
            />
          </View>
        </KeyboardAwareScrollView>
        <Loader loaderVisible={logic.processing} />
      </View>
    </ModalLayer>
  );
}

function identityNumberStyles(orientation: OrientationContextProperties, fieldCount: number, keyboardShown: boolean) {
  const { isLandscape, scaleX, scaleY, scaleFont } = orientation;
  const { width, height } = windowSize.current();
  const common = CommonStyles(orientation);
  const top = height / 3 - (fieldCount > 2 ? 100 : 60) - (keyboardShown ? 150 : 0);
  return StyleSheet.create({
    background: { flex: 1 },
    area: { alignItems: "center", paddingTop: Math.max(top, 20), paddingBottom: 20 },
    card: { ...common.getModelViewStyle(), width: width - 60, paddingBottom: 15 },
    title: {
      ...common.getTitleStyle(16, 15),
      marginHorizontal: scaleX(20),
      marginBottom: scaleY(isLandscape ? 5 : 15),
    },
    subtitle: { fontSize: scaleFont(12), marginHorizontal: scaleX(20), marginBottom: isLandscape ? 15 : 20 },
    field: { marginHorizontal: scaleX(20), marginBottom: scaleY(5) },
    nextField: { marginTop: scaleY(10) },
    fieldTitle: common.getInputTitleStyle(12),
    button: { marginTop: 20 },
    buttonText: { fontSize: scaleFont(isLandscape ? 18 : 14) },
  });
}
