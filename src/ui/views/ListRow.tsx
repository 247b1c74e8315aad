import type { ReactNode } from "react";
import { type AccessibilityRole, type StyleProp, type TextStyle, TouchableOpacity, View } from "react-native";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { leastTouchSize } from "@/ui/base/commonStyles";
import { Text } from "@/ui/base/Text";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { ListViewItemSeparator } from "./ListViewItemSeparator";
import { RowArrow } from "./RowArrow";

export interface ListRowProps {
  icon?: ReactNode;
  /** A text, parts of which may be texts with a look of their own. */
  title: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  subtitle?: string;
  /** At the right end; below the title where both don't fit in a line. */
  value?: string;
  /** A sign of the row's state, before the arrow. */
  mark?: ReactNode;
  /** A switch or a button in the arrow's place. A finger and a screen reader reach it by itself. */
  control?: ReactNode;
  /** Makes the row a button, with an arrow. */
  onPress?: () => void;
  /** No separator follows. */
  last?: boolean;
  /** Of a row with `onPress`; a button when absent. */
  accessibilityRole?: AccessibilityRole;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  testID?: string;
  /** Takes nothing from the box around it. */
  override?: boolean;
}

const listRowStyles = ({ scaleX, scaleFont }: OrientationContextProperties) => {
  const line = { flexDirection: "row", alignItems: "center", columnGap: scaleX(10) } as const;
  return {
    line,
    content: { ...line, flex: 1, minHeight: leastTouchSize, paddingVertical: scaleX(10) },
    texts: { ...line, flex: 1, flexWrap: "wrap", justifyContent: "space-between" },
    names: { maxWidth: "100%" },
    text: { fontSize: scaleFont(14) },
    subtitle: { fontSize: scaleFont(12) },
  } as const;
};

/** One line of a list. It has no side margins: the page or the card gives them. */
export function ListRow({ icon, title, subtitle, value, mark, control, onPress, last, ...props }: ListRowProps) {
  const styles = useStyles(listRowStyles);
  const { accessibilityRole = AppAccessibilityRole.button, accessibilityLabel, accessibilityHint, testID } = props;
  const box = { accessible: true, accessibilityLabel, accessibilityHint, testID, style: styles.content };
  const content = (
    <>
      {icon}
      <View style={styles.texts}>
        <View style={styles.names}>
          <Text style={[styles.text, props.titleStyle]}>{title}</Text>
          {!!subtitle && (
            <Text subTabTitle style={styles.subtitle}>
              {subtitle}
            </Text>
          )}
        </View>
        {!!value && (
          <Text semiBold style={styles.text}>
            {value}
          </Text>
        )}
      </View>
      {mark}
      {onPress && !control && <RowArrow />}
    </>
  );
  return (
    <View>
      <View style={styles.line}>
        {onPress ? (
          <TouchableOpacity {...box} accessibilityRole={accessibilityRole} onPress={() => onPress()}>
            {content}
          </TouchableOpacity>
        ) : (
          <View {...box}>{content}</View>
        )}
        {control}
      </View>
      {!last && <ListViewItemSeparator />}
    </View>
  );
}
