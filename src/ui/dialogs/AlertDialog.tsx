/*
 * Draws a dialog with a title, a body and one or two buttons. The typed text and the chosen index
 * live here, not in `DialogBody`, which shows them and reports changes back. A press on the single
 * or the right button hands the current value to the caller's action; the left button hands over
 * nothing. Visibility comes from the caller alone.
 */
import { useContext, useEffect, useState } from "react";
import { TouchableOpacity } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useEdgeInsets } from "@/platform/useEdgeInsets";
import { windowSize } from "@/platform/windowSize";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import type { AlertDialogProps } from "./AlertDialogProps";
import { alertDialogStyles, placeDialog } from "./alertDialogStyles";
import { DialogBody } from "./DialogBody";
import { ModalLayer } from "./ModalLayer";

/** A button's text says what is answered, its hint what that does. */
function hintOf(buttonText: string) {
  const { Common, VPN } = MessageConstants;
  const words = [
    [Common.ok, Common.dismiss],
    [Common.close, Common.dismiss],
    [Common.iAgree, Common.accept],
    [Common.yes, Common.accept],
    [Common.confirmRemoveText, Common.remove],
    [Common.confirmText, Common.delete],
    [Common.no, Common.reject],
    [Common.settings, Common.openSettings],
    [VPN.notAllow, Common.deny],
  ];
  // The first row with this text decides. A label outside the list stands for itself: "Retry" is
  // announced with "Retry" after the general hint.
  const word = words.find(([text]) => text === buttonText)?.[1] ?? buttonText;
  return `${AccessibilityConstants.Common.doubleTapToTextHint} ${word}`;
}

export function AlertDialog(props: AlertDialogProps) {
  // The empty default list lets a dropdown without entries still answer, with an empty string.
  const { isVisible = false, title, isEditable, isDropdown, dropDownArray = [], maxFontSizeMultiplier } = props;
  const orientation = useContext(OrientationContext);
  const styles = alertDialogStyles(orientation, props.isFromBreach);
  // `area` may be absent; the dialog's box then stands directly in the container.
  const { area, box } = placeDialog(props, windowSize.useWindowSize(), orientation, useEdgeInsets());
  // The choice outlives the dialog's closing.
  const [chosenIndex, choose] = useState(0);
  // What was typed outlives the PIN check, which takes the field away, but not the dialog's closing.
  const [typedText, setTypedText] = useState<string>();
  // Clears at each opening, so the field starts from `textValue` again. While the dialog stays
  // open, a new `textValue` doesn't replace what was typed.
  useEffect(() => {
    if (isVisible) setTypedText(undefined);
  }, [isVisible]);
  // Undefined means untouched. With a `textValue` of "Home", a field that the user has emptied
  // holds "" and stays empty, because `??` passes over only null and undefined; `||` would bring
  // "Home" back.
  const text = typedText ?? props.textValue ?? "";

  // The index is kept across closings, so it can lie beyond a list that has since become shorter:
  // index 3 of two entries gives "".
  const getValue = () => (isDropdown ? (dropDownArray[chosenIndex] ?? "") : text);

  // Half of the dialog's width doesn't hold a long word in the largest letters.
  const buttonFontCap =
    maxFontSizeMultiplier ?? (props.isSingleButton ? undefined : AppConstants.maxFontSizeMultiplier.small);
  // `text` is the button's label here and hides the typed text of the same name. The inner text
  // isn't accessible by itself, so a screen reader meets one element with label and hint.
  const drawButton = (text: string, onPress: () => void, testID?: string) => (
    <TouchableOpacity
      style={styles.buttonStyle}
      accessibilityRole={AppAccessibilityRole.button}
      accessibilityLabel={text}
      accessibilityHint={hintOf(text)}
      testID={testID}
      onPress={onPress}
    >
      <Text link semiBold accessible={false} style={styles.buttonTextStyle} maxFontSizeMultiplier={buttonFontCap}>
        {text}
      </Text>
    </TouchableOpacity>
  );
  // One element used twice, above and below the body. An editable dialog or one without a title
  // has neither line.
  const separator = !!title && !isEditable && <View placeholders viewStyle={styles.separatorStyle} />;
  const { ok, cancel } = MessageConstants.Common;
  // The button actions are closures made anew at each render, so `getValue` reads the text and
  // choice that are on display when the button is pressed. An action that wasn't given makes its
  // press do nothing.
  const content = (
    <View sectionBackground enforceChildProperties viewStyle={box} testID="dialog">
      {!!title && (
        <View enforceChildProperties viewStyle={styles.titleContainer}>
          <Text
            medium
            sectionTitle
            accessibilityRole={AppAccessibilityRole.header}
            style={styles.title}
            maxFontSizeMultiplier={maxFontSizeMultiplier}
          >
            {title}
          </Text>
        </View>
      )}
      {separator}
      <DialogBody
        dialog={props}
        styles={styles}
        text={text}
        onType={setTypedText}
        chosenIndex={chosenIndex}
        onChoose={choose}
      />
      {separator}
      <View enforceChildProperties viewStyle={styles.buttonRow}>
        {props.isSingleButton ? (
          drawButton(
            props.singleButtonText ?? ok,
            () => props.singleButtonAction?.(getValue()),
            props.singleButtonTestId,
          )
        ) : (
          <>
            {drawButton(props.leftButtonText ?? cancel, () => props.leftButtonAction?.())}
            <View placeholders viewStyle={{ width: 1 }} />
            {drawButton(props.rightButtonText ?? ok, () => props.rightButtonAction?.(getValue()))}
          </>
        )}
      </View>
    </View>
  );
  // An empty title gives way to the message as the layer's name, and an empty or null message to
  // undefined.
  return (
    <ModalLayer
      visible={isVisible}
      name={title || props.message || undefined}
      overPinCheck={props.overPinCheck}
      animationType="slide"
      portraitOnly
    >
      <View opacityPalette enforceChildProperties viewStyle={styles.container}>
        {area ? (
          <View enforceChildProperties viewStyle={area}>
            {content}
          </View>
        ) : (
          content
        )}
      </View>
    </ModalLayer>
  );
}
