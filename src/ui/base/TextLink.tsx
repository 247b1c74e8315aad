import { type StyleProp, type TextStyle, TouchableOpacity, type ViewStyle } from "react-native";
import { shrinkToFit } from "@/platform/shrinkToFit";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { leastTouchSize } from "./commonStyles";
import { Text } from "./Text";

export interface TextLinkProps {
  title: string;
  onPress: () => void;
  /** Where it stands in a column, no wider than its text. Without one, its box decides. */
  align?: "left" | "center" | "right";
  bold?: boolean;
  /** The text shrinks rather than wraps. */
  singleLine?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  testID?: string;
  /** Takes nothing from the box around it. */
  override?: boolean;
}

const textLinkStyles = ({ scaleFont }: OrientationContextProperties) =>
  ({
    // Shrinks, so that a control beside it keeps its place however long the text is.
    area: { minHeight: leastTouchSize, minWidth: leastTouchSize, justifyContent: "center", flexShrink: 1 },
    left: { alignSelf: "flex-start" },
    center: { alignSelf: "center" },
    right: { alignSelf: "flex-end" },
    title: { fontSize: scaleFont(14) },
  }) as const;

const oneLine = { numberOfLines: 1, ref: shrinkToFit };

/** A link that stands by itself. One within a sentence is a `Text` with the flag `link`. */
export function TextLink({ title, align, bold, titleStyle, containerStyle, ...props }: TextLinkProps) {
  const styles = useStyles(textLinkStyles);
  return (
    <TouchableOpacity
      accessibilityRole={AppAccessibilityRole.link}
      accessibilityLabel={props.accessibilityLabel}
      accessibilityHint={props.accessibilityHint}
      testID={props.testID}
      style={[styles.area, align && styles[align], containerStyle]}
      onPress={() => props.onPress()}
    >
      <Text
        link
        bold={bold}
        {...(props.singleLine && oneLine)}
        style={[styles.title, { textAlign: align }, titleStyle]}
      >
        {title}
      </Text>
    </TouchableOpacity>
  );
}
