/*
 * Draws a row of joined segments and reports which one was pressed. It holds no selection of its
 * own: that comes from the caller at each drawing, so a press changes nothing until the caller
 * passes a new index. The styles that depend on a segment's place in the row are worked out here,
 * while TabOption puts them in order and draws the segment.
 */
import { useContext } from "react";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { Colors } from "@/tables/Colors";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { ThemeContext } from "@/ui/theme/ThemeContext";
import { type SegmentLook, TabOption } from "./TabOption";
import { tabsStyles } from "./tabsStyles";

export interface SegmentedControlTabProps extends SegmentLook {
  /** The captions. No two are equal. */
  values: string[];
  /** The caller moves it in `onTabPress`. */
  selectedIndex?: number;
  /** Several segments may be selected: `selectedIndices`. */
  multiple?: boolean;
  /**
   * Read only with `multiple`; when absent, the first segment counts as selected.
   */
  selectedIndices?: number[];
  /**
   * Matched to `values` by place, as are the accessibility labels; a caption without a label of
   * its own is read out itself.
   */
  badges?: (string | number)[];
  onTabPress?: (index: number) => void;
  enabled?: boolean;
  accessible?: boolean;
  accessibilityLabels?: string[];
  borderRadius?: number;
  tabsContainerStyle?: StyleProp<ViewStyle>;
  tabsContainerDisableStyle?: StyleProp<ViewStyle>;
  /** All but the background. */
  tabStyle?: StyleProp<ViewStyle>;
  firstTabStyle?: StyleProp<ViewStyle>;
  lastTabStyle?: StyleProp<ViewStyle>;
  tabTextStyle?: StyleProp<TextStyle>;
}

/** Joined buttons of which one is selected, or with `multiple` several. */
export function SegmentedControlTab(props: SegmentedControlTabProps) {
  const { values, multiple, selectedIndex = 0, selectedIndices = [0], borderRadius = 5, enabled = true } = props;
  const theme = useContext(ThemeContext);
  const styles = tabsStyles(useContext(OrientationContext), theme);
  const last = values.length - 1;

  // The background follows the caller's `tabStyle` and so wins over it.
  const styleOf = (index: number): StyleProp<ViewStyle> => [
    props.tabStyle,
    // Neighbouring borders lie on each other.
    index > 0 && index < last && { marginLeft: -1 },
    { backgroundColor: theme.mode === "light" ? Colors.gray300 : Colors.gray600 },
  ];
  // With three captions the first gives up its right border and the last its left one, while the
  // middle one keeps both, so no line is drawn twice. A single caption is first and last at once:
  // it gets four round corners and keeps all its borders.
  const edgeStyleOf = (index: number): StyleProp<ViewStyle> => [
    index === 0 && [
      { borderTopLeftRadius: borderRadius, borderBottomLeftRadius: borderRadius },
      props.firstTabStyle,
      last > 0 && { borderRightWidth: 0 },
    ],
    index === last && [
      { borderTopRightRadius: borderRadius, borderBottomRightRadius: borderRadius },
      props.lastTabStyle,
      last > 0 && { borderLeftWidth: 0 },
    ],
  ];
  return (
    <View
      style={[
        styles.tabsContainerStyle,
        { borderRadius }, // its colour would show behind the round corners
        props.tabsContainerStyle,
        !enabled && (props.tabsContainerDisableStyle ?? { opacity: 0.6 }),
      ]}
    >
      {values.map((text, index) => (
        <TabOption
          key={text}
          text={text}
          isTabActive={multiple ? selectedIndices.includes(index) : selectedIndex === index}
          badge={props.badges?.[index]}
          enabled={enabled}
          accessible={props.accessible}
          accessibilityLabel={props.accessibilityLabels?.[index] || text}
          look={props}
          styles={styles}
          tabStyle={styleOf(index)}
          edgeStyle={edgeStyleOf(index)}
          tabTextStyle={props.tabTextStyle}
          onPress={() => {
            // With `multiple` a press on a selected segment is reported too, so that the caller
            // can unselect it; otherwise such a press does nothing.
            if (multiple || index !== selectedIndex) props.onTabPress?.(index);
          }}
        />
      ))}
    </View>
  );
}
