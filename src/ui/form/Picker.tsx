/*
 * Shows a titled list of options in a modal layer that slides in. It is fully controlled: a press
 * on an option or on the close button only calls back, and the list stays until the caller changes
 * `pickerVisible`. Styles are computed from the orientation at each render, so the layout follows
 * a rotation.
 */
import { useContext } from "react";
import { FlatList, TouchableOpacity } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { windowSize } from "@/platform/windowSize";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { CommonStyles } from "@/ui/base/commonStyles";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { ModalLayer } from "@/ui/dialogs/ModalLayer";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { OrientationContext, type OrientationContextProperties } from "@/ui/theme/OrientationContext";

export interface PickerProps {
  /**
   * An empty or absent title is replaced by the general "select option" text, both in the heading
   * and as the name of the layer.
   */
  title?: string;
  dropDownArray?: string[];
  /** The caller hides the picker, after a choice too. */
  pickerVisible: boolean;
  /**
   * `position` is the zero-based index in `dropDownArray`, which tells apart two options with the
   * same text.
   */
  onSelect: (option: string, position: number) => void;
  /**
   * Called by the close button; a choice calls `onSelect` alone.
   */
  dismissPicker: () => void;
}

/**
 * Fixed minimums of 44 keep the press areas large enough on small screens: if `scaleY(50)` gives
 * 40, the header is still 44 high. The title and the close button share the header's width 8 to 1,
 * but the button never gets narrower than 44. `as const` keeps values such as "row" as literal
 * types, which the style props ask for.
 */
const pickerStyle = (orientation: OrientationContextProperties) => {
  const { isLandscape, scaleX, scaleY } = orientation;
  const common = CommonStyles(orientation);
  return {
    container: { flex: 1 },
    centerViewStyle: common.getCenterViewStyle(),
    modelViewStyle: common.getModelViewStyle(),
    separatorStyle: { width: "100%", height: scaleY(1) },
    title: common.getTitleStyle(18, isLandscape ? 0 : 1),
    subTitle: common.getSubTitleStyle(14, 1, false),
    titleContainer: { flex: 8, paddingVertical: 5, justifyContent: "center" },
    headerContainer: {
      marginHorizontal: scaleX(20),
      minHeight: Math.max(scaleY(50), 44),
      flexDirection: "row",
      alignItems: "center",
    },
    closeButton: { flex: 1, minWidth: 44, minHeight: 44, alignItems: "flex-end", justifyContent: "center" },
    option: { minHeight: 44, justifyContent: "center" },
    optionText: { marginHorizontal: scaleX(20), marginVertical: scaleY(12) },
  } as const;
};

/** A modal list of options. */
export function Picker({ title, dropDownArray = [], pickerVisible, onSelect, dismissPicker }: PickerProps) {
  const orientation = useContext(OrientationContext);
  // Sets how far down the box begins, a quarter of the height less 60: 140 in a window 800 high,
  // 40 in one 400 high.
  const { height } = windowSize.useWindowSize();
  const styles = pickerStyle(orientation);
  // Limits the growth of the heading only; no limit is passed to the options.
  const { small } = AppConstants.maxFontSizeMultiplier;
  const { closeButton, closeDropDownHint, selectDropDownHint } = AccessibilityConstants.Common;

  // The line is drawn between options only: with three of them, after indexes 0 and 1 but not
  // after 2.
  const drawOption = ({ item, index }: { item: string; index: number }) => (
    <>
      <TouchableOpacity
        accessibilityRole={AppAccessibilityRole.button}
        accessibilityHint={selectDropDownHint}
        style={styles.option}
        onPress={() => onSelect(item, index)}
      >
        <View enforceChildProperties viewStyle={styles.optionText}>
          <Text style={styles.subTitle}>{item}</Text>
        </View>
      </TouchableOpacity>
      {index < dropDownArray.length - 1 && <View placeholders viewStyle={[styles.separatorStyle, { opacity: 0.4 }]} />}
    </>
  );

  // The box may shrink (`flexShrink`), so a long list scrolls inside it instead of pushing it out
  // of the window. Hidden overflow clips the rows to the box. Keys are indexes, since options may
  // repeat.
  return (
    <ModalLayer visible={pickerVisible} name={title || MessageConstants.Common.selectOption} animationType="slide">
      <View opacityPalette enforceChildProperties viewStyle={styles.container}>
        <View enforceChildProperties viewStyle={[styles.centerViewStyle, { marginTop: height / 4 - 60 }]}>
          <View
            screenBackground
            enforceChildProperties
            viewStyle={[styles.modelViewStyle, { overflow: "hidden", flexShrink: 1 }]}
          >
            <View enforceChildProperties viewStyle={styles.headerContainer}>
              <View accessible enforceChildProperties viewStyle={styles.titleContainer}>
                <Text medium sectionTitle style={styles.title} maxFontSizeMultiplier={small}>
                  {title || MessageConstants.Common.selectOption}
                </Text>
              </View>
              <TouchableOpacity
                accessibilityRole={AppAccessibilityRole.imageButton}
                accessibilityLabel={closeButton}
                accessibilityHint={closeDropDownHint}
                style={styles.closeButton}
                onPress={dismissPicker}
              >
                <AppThemeIcon materialIcon name={Icons.materialIcon.close} size={orientation.scaleY(24)} />
              </TouchableOpacity>
            </View>
            <View placeholders viewStyle={[styles.separatorStyle, { height: orientation.scaleY(1.5) }]} />
            <FlatList data={dropDownArray} keyExtractor={(_option, index) => String(index)} renderItem={drawOption} />
          </View>
        </View>
      </View>
    </ModalLayer>
  );
}
