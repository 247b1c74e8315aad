/*
 * Draws a confirm or cancel button for the date picker, which passes in the text, the role and the
 * press handler. The cancel button is a rounded block with space below it, while the confirm
 * button has square corners and a thin line on top that parts it from what lies above.
 */
import { useContext } from "react";
import { StyleSheet, TouchableOpacity } from "react-native";
import type { DatePickerButtonProps } from "@/platform/components/DatePickerSheet";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Colors } from "@/tables/Colors";
import { Text } from "@/ui/base/Text";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { ThemeContext } from "@/ui/theme/ThemeContext";

/** One of the two buttons of a date field's wheels. */
export function DatePickerButton({ text, isCancel, onPress }: DatePickerButtonProps) {
  const { scaleY, scaleFont } = useContext(OrientationContext);
  // Any mode but "light" gets the black background; the blue of the text is the same in both.
  const { mode } = useContext(ThemeContext);
  return (
    <TouchableOpacity
      accessibilityRole={AppAccessibilityRole.button}
      accessibilityLabel={text}
      style={[
        styles.button,
        { backgroundColor: mode === "light" ? Colors.white : Colors.black },
        isCancel ? { borderRadius: 13, marginBottom: scaleY(10) } : styles.confirm,
      ]}
      onPress={onPress}
    >
      <Text semiBold={isCancel} style={{ textAlign: "center", color: Colors.lightModeBlue, fontSize: scaleFont(20) }}>
        {text}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { height: 57, justifyContent: "center" },
  confirm: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.gray500 },
});
