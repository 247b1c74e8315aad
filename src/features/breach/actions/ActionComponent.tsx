import { TouchableOpacity, View } from "react-native";
import type { BreachAction } from "@/api/useBreachApi";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { CircleWithCheckMark } from "@/ui/views/CircleWithCheckMark";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { OpenCircle } from "@/ui/views/OpenCircle";
import { RowArrow } from "@/ui/views/RowArrow";
import { breachActionStyles } from "./breachActionStyles";

interface ActionComponentProps {
  entry: BreachAction;
  /** Only an open action has it. */
  onPress?: (entry: BreachAction) => void;
}

/** A row of the action plan. */
export function ActionComponent({ entry, onPress }: ActionComponentProps) {
  const styles = useStyles(breachActionStyles);
  const spoken = AccessibilityConstants.exposureRadar;
  const row = { accessible: true, accessibilityLabel: entry.action.name, style: styles.actionListView };
  const name = (
    <Text bold greenPalette={!onPress} style={styles.name}>
      {entry.action.name}
    </Text>
  );
  return (
    <>
      {onPress ? (
        <TouchableOpacity
          {...row}
          accessibilityRole={AppAccessibilityRole.button}
          accessibilityHint={spoken.actionPlanItemTextHint}
          onPress={() => onPress(entry)}
        >
          <OpenCircle overrideIconColor placeholders style={styles.mark} />
          {name}
          <RowArrow />
        </TouchableOpacity>
      ) : (
        <View {...row} accessibilityHint={spoken.actionPlanCompletedItemHint}>
          <CircleWithCheckMark customSize={styles.checkMarkSize} viewStyle={styles.checkMark} />
          {name}
        </View>
      )}
      <ListViewItemSeparator />
    </>
  );
}
