/*
 * Lists four requirements for a password and marks each as met or pending. Everything is worked
 * out again from `password` at each render, so the marks follow the typing without any state. It
 * only displays, and reports nothing to its parent. The state is also spoken in each line's label,
 * since the colour of the circle alone can't be heard.
 */
import { useContext } from "react";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Colors } from "@/tables/Colors";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { CircleWithCheckMark } from "@/ui/views/CircleWithCheckMark";

/** What a new password still lacks, while it is being typed. Letters with accents count as letters here. */
export function PasswordChecklist({
  password,
  maxFontSizeMultiplier,
}: {
  password: string;
  maxFontSizeMultiplier?: number;
}) {
  const { scaleY, scaleFont } = useContext(OrientationContext);
  const { passwordValidationTitle, minimumLength, lowerUpperCase, atLeastNumber, atLeastSpecialChar } =
    MessageConstants.Validation;
  const { completedTextLabel, pendingTextLabel } = AccessibilityConstants.Common;
  // "abc1" meets only the number: it has 4 characters, equals its own lower case and has no
  // special character. "Abcdef1!" meets all four. Digits alone equal both of their cases, so they
  // fail the case test. A space, a slash or a backslash doesn't count as special. The texts double
  // as React keys below and must differ from one another.
  const requirements = [
    { text: minimumLength, isMet: password.length >= 8 },
    { text: lowerUpperCase, isMet: password !== password.toUpperCase() && password !== password.toLowerCase() },
    { text: atLeastNumber, isMet: /[0-9]/.test(password) },
    { text: atLeastSpecialChar, isMet: /[*@!#%&()^~{}$\-_+=[\]|;:'<,>.?"]/.test(password) },
  ];
  return (
    <View sectionBackground enforceChildProperties viewStyle={{ borderRadius: 10, padding: 10, marginTop: scaleY(10) }}>
      <Text bold sectionBackground style={{ fontSize: scaleFont(12) }} maxFontSizeMultiplier={maxFontSizeMultiplier}>
        {`${passwordValidationTitle}\n`}
      </Text>
      {requirements.map(({ text, isMet }) => (
        <View key={text} enforceChildProperties viewStyle={{ flexDirection: "row", gap: 10, marginTop: scaleY(5) }}>
          <CircleWithCheckMark
            customColor={isMet ? undefined : Colors.gray500}
            viewStyle={{ justifyContent: "center" }}
          />
          <Text
            style={{ fontSize: scaleFont(14), flex: 1 }}
            maxFontSizeMultiplier={maxFontSizeMultiplier}
            accessibilityLabel={`${text} ${isMet ? completedTextLabel : pendingTextLabel}`}
          >
            {text}
          </Text>
        </View>
      ))}
    </View>
  );
}
