/*
 * Draws a modal card whose content follows `card` from `useL3DialogLogic`: an offer to start or
 * try again, or the outcome, verified or failed. `l3DialogTexts` turns the same state into words,
 * and `drawActions` turns it into buttons. Presses go back to the hook's handlers, which change
 * the state and so the card; only dismissing a failed card calls the `dismissL3Flow` prop
 * directly.
 */
import { ActivityIndicator, View as PlatformView, ScrollView, TouchableOpacity } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import { Colors } from "@/tables/Colors";
import { Button, type ButtonProps } from "@/ui/base/Button";
import { SafeArea } from "@/ui/base/SafeArea";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { ModalLayer } from "@/ui/dialogs/ModalLayer";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { FontCap } from "@/ui/theme/FontCap";
import { useStyles } from "@/ui/theme/useStyles";
import { getL3DialogStyle } from "./getL3DialogStyle";
import { l3DialogTexts } from "./l3DialogTexts";
import { type L3DialogProps, useL3DialogLogic } from "./useL3DialogLogic";

/** The cards before and after a try at the bureau's identity check. The try itself runs on a page over this one. */
export function L3DialogPage(props: L3DialogProps) {
  const styles = useStyles(getL3DialogStyle);
  const { l3DialogState: state, ...logic } = useL3DialogLogic(props);
  const { card } = state;
  // This return must stay below the hooks, since React needs them called in the same order on each
  // render, also while no card is shown.
  if (card === "none") return null;
  const { Common, L3 } = MessageConstants;
  const spoken = AccessibilityConstants;
  const { title, subHeading, description } = l3DialogTexts(state, props.isAlertDetailFlow);
  // The two offers have a close button in the corner and their own description style. The outcome
  // cards lack the close button, so they are left through the buttons from `drawActions`.
  const offersTry = card === "start" || card === "tryAgain";

  // `more` is spread last, so a caller can replace a default such as the container style or the
  // hint. The extra arrow function around `onPress` keeps the press event from reaching handlers
  // as an argument.
  const button = (text: string, onPress: () => unknown, more?: ButtonProps) => (
    <Button
      buttonPrimary
      noMargin
      title={text}
      titleStyle={styles.buttonText}
      containerStyle={styles.button}
      accessibilityLabel={text}
      accessibilityHint={spoken.Common.doubleTapToTextHint + text}
      onPress={() => onPress()}
      {...more}
    />
  );
  // The order of the checks matters: the outcomes come before `processing`, so the spinner can
  // take the place of the try button but never of Continue, Dismiss or Call support.
  const drawActions = () => {
    if (card === "verified") {
      const testID = AutomationTestIds.credit.l3.verificationSuccessContinueButton;
      return button(Common.continue, logic.finalModalButtonPress, { testID });
    }
    if (card === "failed") {
      return (
        <PlatformView style={styles.buttonRow}>
          {button(Common.dismiss, props.dismissL3Flow, { containerStyle: styles.leftButton })}
          {button(L3.callSupport, logic.handleCallSupport, { containerStyle: styles.rightButton })}
        </PlatformView>
      );
    }
    // While this holds, the try button isn't drawn at all, so a second press can't start another
    // try.
    if (state.processing) {
      return (
        <ActivityIndicator
          accessibilityLabel={spoken.Common.loadingLabel}
          color={Colors.lightModeGreen}
          style={styles.spinner}
        />
      );
    }
    // The hint given here replaces the default one, which would only repeat the button's title
    // after the double-tap words.
    return button(card === "start" ? L3.verifyIdentity : L3.tryAgain, logic.verificationMyIdentityButtonPress, {
      accessibilityHint: spoken.Common.doubleTapToTextHint + spoken.Credit.startVerificationHint,
    });
  };

  // `visible` is constant: the modal goes away when the card becomes "none" and the page returns
  // null. A card whose title is null or undefined is named by its subheading. The badge is green
  // with a check mark for "verified" and orange with an exclamation icon for the others; its icon
  // is 0.6 of the badge's width.
  return (
    <ModalLayer visible name={title ?? subHeading} portraitOnly>
      <View opacityPalette enforceChildProperties viewStyle={styles.background}>
        <SafeArea style={styles.area}>
          <View dashboardSectionBackground enforceChildProperties viewStyle={styles.card} testID="dialog">
            <FontCap size="medium">
              <ScrollView contentContainerStyle={styles.content}>
                <View
                  greenPalette={card === "verified"}
                  orangePalette={card !== "verified"}
                  enforceChildProperties
                  viewStyle={styles.badge}
                >
                  <AppThemeIcon
                    materialIcon
                    overrideIconColor
                    oppositePalette
                    name={card === "verified" ? Icons.materialIcon.check : Icons.materialIcon.priorityHigh}
                    size={styles.badge.width * 0.6}
                  />
                </View>
                {!!title && (
                  <Text semiBold accessibilityRole={AppAccessibilityRole.header} style={styles.title}>
                    {title}
                  </Text>
                )}
                {!!subHeading && <Text style={styles.body}>{subHeading}</Text>}
                <Text style={offersTry ? styles.description : styles.body}>{description}</Text>
              </ScrollView>
              {drawActions()}
            </FontCap>
            {offersTry && (
              <TouchableOpacity
                accessibilityRole={AppAccessibilityRole.button}
                accessibilityLabel={Common.close}
                style={styles.close}
                onPress={logic.hideVerificationModel}
              >
                <AppThemeIcon materialIcon name={Icons.materialIcon.close} size={24} />
              </TouchableOpacity>
            )}
          </View>
        </SafeArea>
      </View>
    </ModalLayer>
  );
}
