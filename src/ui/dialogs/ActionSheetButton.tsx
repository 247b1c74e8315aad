/*
 * Draws one choice of an action sheet, either a text or a component that brings its own height.
 */
import { type StyleProp, type TextStyle, TouchableHighlight, View, type ViewStyle } from "react-native";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import type { ActionSheetStyles } from "./actionSheetStyles";
import type { ActionSheetOption } from "./useActionSheetLogic";

interface ActionSheetButtonProps {
  /**
   * A string, or an object with `component` and `height`.
   */
  option: ActionSheetOption;
  hint: string;
  styles: ActionSheetStyles;
  boxStyle?: StyleProp<ViewStyle>;
  textStyle: StyleProp<TextStyle>;
  buttonHeight: number;
  underlayColor: string;
  maxFontSizeMultiplier?: number;
  onPress: () => void;
}

export function ActionSheetButton({ option, hint, styles, boxStyle, textStyle, ...rest }: ActionSheetButtonProps) {
  // Decides the height too: a text's box may grow with large letters, a component's is fixed.
  // Either comes last in the style array and so wins over `boxStyle`. `TouchableHighlight` takes
  // exactly one child, hence the `View` around the component.
  const isText = typeof option === "string";
  return (
    <TouchableHighlight
      activeOpacity={1}
      underlayColor={rest.underlayColor}
      style={[styles.buttonContainer, boxStyle, isText ? { minHeight: rest.buttonHeight } : { height: option.height }]}
      accessibilityRole={AppAccessibilityRole.button}
      accessibilityHint={isText ? `${hint} ${option}` : hint}
      onPress={rest.onPress}
    >
      {isText ? (
        <Text style={[styles.buttonTitle, textStyle]} maxFontSizeMultiplier={rest.maxFontSizeMultiplier}>
          {option}
        </Text>
      ) : (
        <View>{option.component}</View>
      )}
    </TouchableHighlight>
  );
}
