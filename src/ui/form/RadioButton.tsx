/*
 * Draws a group of radio buttons that works in two ways. In a group of one choice the component
 * remembers the chosen `value` itself, starting from `initialState`. With `multipleRadio` the
 * marks come from each item's `selected`, so the caller must update `data` after a press for the
 * change to show. In both cases a press goes through `choose`, which stores the choice and then
 * reports it.
 */
import { useContext, useEffect, useState } from "react";
import { type StyleProp, type TextStyle, TouchableOpacity, type ViewStyle } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { Fonts } from "@/ui/theme/fonts";
import { OrientationContext } from "@/ui/theme/OrientationContext";

export interface RadioItem {
  label: string;
  /** What a group of one choice selects and reports. */
  value?: string;
  /** What a group with `multipleRadio` reports. */
  id?: string;
  /** With `multipleRadio`: shown as chosen. */
  selected?: boolean;
}

export interface RadioButtonProps {
  data: RadioItem[];
  /**
   * Gets the item's `id` with `multipleRadio`, its `value` otherwise, or "" when the item lacks
   * the one asked for.
   */
  onSelect: (chosen: string) => void;
  /**
   * Not just the first state: a later change of it moves the selection, even after the user has
   * chosen.
   */
  initialState?: string;
  /** The caller marks what is chosen. */
  multipleRadio?: boolean;
  /**
   * The font size of the label; the icon is 10 larger, so 14 gives an icon of 24.
   */
  styling: { size: number };
  labelStyle?: StyleProp<TextStyle>;
  /** Draws "method: address" in two styles. */
  showDifferentLabelStyle?: boolean;
  flexDirection?: "row" | "column";
  /**
   * Space to the right of the first item, 20 by default; unused when separators are shown.
   */
  containerRightMargin?: number;
  showSeparator?: boolean;
  separatorStyle?: StyleProp<ViewStyle>;
  maxFontSizeMultiplier?: number;
}

export function RadioButton(props: RadioButtonProps) {
  const { data, onSelect, initialState, multipleRadio, showSeparator, containerRightMargin = 20 } = props;
  const { size } = props.styling;
  const isRow = props.flexDirection === "row";
  const { scaleX, scaleY } = useContext(OrientationContext);
  // Until `initialState` is applied, or if there is none, an item whose value is "valueOne" shows
  // as chosen.
  const [selected, setSelected] = useState("valueOne");
  // Runs only when the value changes, so a parent that renders again with the same one doesn't
  // undo the user's choice. Undefined leaves the selection alone.
  useEffect(() => {
    if (initialState !== undefined) setSelected(initialState);
  }, [initialState]);

  const choose = ({ id, value }: RadioItem) => {
    const chosen = (multipleRadio ? id : value) ?? "";
    setSelected(chosen);
    onSelect(chosen);
  };
  const labelStyle: StyleProp<TextStyle> = [
    { fontFamily: Fonts.OpenSansBold, marginLeft: scaleX(15), marginTop: scaleY(6), fontSize: size },
    props.labelStyle,
  ];
  // "SMS: 555" is split at the colon into "SMS" and " 555"; the first part is drawn semi-bold with
  // its colon put back, the second is trimmed and keeps the label's own style.
  const drawLabel = (label: string) => {
    const [method, address = ""] = label.split(":");
    return (
      <Text
        maxFontSizeMultiplier={props.maxFontSizeMultiplier}
        style={[{ paddingRight: scaleX(2), flexShrink: 1, minWidth: 0 }, labelStyle]}
      >
        {props.showDifferentLabelStyle ? (
          <>
            <Text style={{ fontFamily: Fonts.OpenSansSemiBold }}>{`${method}: `}</Text>
            {address.trim()}
          </>
        ) : (
          label
        )}
      </Text>
    );
  };

  return (
    <View
      enforceChildProperties
      role="radiogroup"
      viewStyle={
        isRow
          ? { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: scaleX(10) }
          : { flexDirection: "column" }
      }
    >
      {data.map((item, index) => {
        // Only a strict `true` marks an item in a multiple group; there the stored `selected` has
        // no part in the drawing.
        const isChosen = multipleRadio ? item.selected === true : selected === item.value;
        const isFirst = index === 0;
        // The label is the key, so labels in a group must differ. In a column the items after the
        // first get 5 above them, and with separators the first does too; in a row none does, as
        // `columnGap` spaces them.
        return (
          <View
            key={item.label}
            enforceChildProperties
            viewStyle={{
              marginRight: isFirst && !showSeparator ? containerRightMargin : 0,
              marginTop: (isFirst && !showSeparator) || isRow ? 0 : 5,
            }}
          >
            <TouchableOpacity
              style={{ flexDirection: "row", alignItems: "center", minHeight: 44 }}
              accessibilityRole={AppAccessibilityRole.radio}
              aria-checked={isChosen}
              accessibilityHint={
                isChosen
                  ? AccessibilityConstants.Common.radioButtonHintSelected
                  : AccessibilityConstants.Common.radioButtonHint
              }
              onPress={() => choose(item)}
            >
              <AppThemeIcon
                materialIcon
                overrideIconColor
                sectionHeaderTitle
                size={size + 10}
                style={{ marginTop: scaleY(6) }}
                name={isChosen ? Icons.materialIcon.radioButtonChecked : Icons.materialIcon.radioButtonUnChecked}
              />
              {drawLabel(item.label)}
            </TouchableOpacity>
            {showSeparator && <View placeholders viewStyle={props.separatorStyle} />}
          </View>
        );
      })}
    </View>
  );
}
