/*
 * Draws a sheet with an optional title and message, a scrolling list of options and a separate
 * cancel button. `useActionSheetLogic` holds the visibility, position and height limits, and is
 * told the sheet's layout; this component only draws them. An option's press goes to `hide` with
 * its index, while the back action, the overlay and the cancel button share `cancel`.
 */
import type { ReactNode } from "react";
import { Animated, ScrollView, View } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useEdgeInsets } from "@/platform/useEdgeInsets";
import { Colors } from "@/tables/Colors";
import { Text } from "@/ui/base/Text";
import { ActionSheetButton } from "./ActionSheetButton";
import { type ActionSheetStyles, defaultStyles, squareTop } from "./actionSheetStyles";
import { ModalLayer } from "./ModalLayer";
import { type ActionSheetProps, sizesOf, useActionSheetLogic } from "./useActionSheetLogic";

/**
 * Gives `false` without a size. Style arrays skip that, so the font size of the earlier styles
 * stands.
 */
const sized = (fontSize?: number) => fontSize !== undefined && { fontSize };

/** Choices at the bottom edge of the screen. */
export function ActionSheet(props: ActionSheetProps) {
  // With -1 no index matches in the list below and `options[-1]` is undefined, so all options are
  // listed and no cancel button is drawn.
  const { options, cancelButtonIndex = -1, title, message, maxFontSizeMultiplier } = props;
  const { tintColor = Colors.lightModeBlue, warnColor = Colors.lightModeRed } = props;
  const sheet = useActionSheetLogic(props);
  const sizes = sizesOf(props);
  const { bottom, left, right } = useEdgeInsets();
  // The merge is shallow: a caller's `title` style replaces the default `title` whole, so it must
  // bring along each property it wants to keep.
  const styles: ActionSheetStyles = { ...defaultStyles, ...props.styles };
  const { selectDropDownHint, doubleTapToTextHint } = AccessibilityConstants.Common;
  // A title may also be an element, which can't serve as a spoken name. That case and an empty
  // string both fall through to the general text.
  const name = (typeof title === "string" && title) || MessageConstants.Common.selectOption;
  const cancelOption = options[cancelButtonIndex];
  // Goes to the listed options and the cancel button alike, so the two kinds differ just in hint,
  // box, text style and press.
  const shared = {
    styles,
    buttonHeight: sizes.buttonHeight,
    underlayColor: props.buttonUnderlayColor ?? Colors.gray200,
    maxFontSizeMultiplier,
  };

  // A string becomes one element for a screen reader. Any other content gets a plain box without
  // `accessible`, which would merge its parts into one and put a button inside out of reach.
  const drawMessage = (content: ReactNode, boxStyle: object, textStyle: object) =>
    typeof content === "string" ? (
      <View accessible style={boxStyle}>
        <Text style={textStyle} maxFontSizeMultiplier={maxFontSizeMultiplier}>
          {content}
        </Text>
      </View>
    ) : (
      <View style={boxStyle}>{content}</View>
    );

  // The bottom padding is the larger of the inset and 10: an inset of 34 gives 34, none gives 10.
  // The list skips the cancel option instead of filtering it out first, so indexes stay those of
  // `options`: with the cancel option at 0, the first listed one still reports 1 and is compared
  // as 1 with `destructiveButtonIndex`. The cancel button stands outside the scroll view and so
  // stays in place while a long list scrolls.
  return (
    <ModalLayer visible={sheet.visible} name={name} onBack={sheet.cancel}>
      {/* Not margins: the overlay covers the whole screen. */}
      <View style={[styles.wrapper, { paddingBottom: Math.max(bottom, 10), paddingLeft: left, paddingRight: right }]}>
        {/* Not a button: the keyboard and a screen reader have the sheet's own. */}
        <View
          style={styles.overlay}
          onStartShouldSetResponder={() => true}
          onResponderRelease={sheet.cancel}
          testID="overlay"
        />
        <Animated.View
          style={[styles.backdrop, sheet.heightLimits, { transform: [{ translateY: sheet.sheetPositionY }] }]}
          onLayout={sheet.handleLayout}
          testID="sheet"
        >
          {!!title && drawMessage(title, [styles.title, { minHeight: sizes.titleHeight }], styles.titleText)}
          {!!message &&
            drawMessage(
              message,
              [styles.message, { minHeight: sizes.messageHeight }, !!title && squareTop],
              styles.messageText,
            )}
          <ScrollView
            alwaysBounceVertical={false}
            style={[
              styles.optionsContainer,
              title || message ? squareTop : { borderTopLeftRadius: 10, borderTopRightRadius: 10 },
            ]}
            contentContainerStyle={styles.options}
          >
            {options.map(
              (option, index) =>
                index !== cancelButtonIndex && (
                  <ActionSheetButton
                    // biome-ignore lint/suspicious/noArrayIndexKey: the position is what an option is known by
                    key={index}
                    {...shared}
                    option={option}
                    hint={props.optionHint ?? selectDropDownHint}
                    textStyle={[
                      { color: index === props.destructiveButtonIndex ? warnColor : tintColor },
                      sized(props.buttonFontSize),
                    ]}
                    onPress={() => sheet.hide(index)}
                  />
                ),
            )}
          </ScrollView>
          {!!cancelOption && (
            <ActionSheetButton
              {...shared}
              option={cancelOption}
              hint={doubleTapToTextHint}
              boxStyle={[styles.cancelButton, { marginTop: sizes.cancelMargin }]}
              textStyle={[styles.cancelTitle, { color: tintColor }, sized(props.cancelButtonSize)]}
              onPress={sheet.cancel}
            />
          )}
        </Animated.View>
      </View>
    </ModalLayer>
  );
}
