/*
 * Draws a pressable title row with an arrow and, while the item is expanded, its body below. The
 * row holds no state: a press calls the caller, who has to pass the item again with `expanded`
 * changed. Styles are made here from the screen's orientation values and handed to the body, which
 * picks its form from the same props.
 */
import { useContext } from "react";
import { TouchableOpacity } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { getIconSize } from "@/utils/icons";
import { AccordionBody, type AccordionContent } from "./AccordionBody";
import { accordionStyles } from "./accordionStyles";

export interface ExpandableServicesProps extends AccordionContent {
  /**
   * Gets no index or item, so a caller with several rows binds that itself, as `Accordion` does.
   */
  onClickFunction: () => void;
}

/** A title that opens and closes what belongs to it. */
export function ExpandableServices(props: ExpandableServicesProps) {
  const { item, isFromBreachFAQ, isFromBreachDetails } = props;
  const { expanded } = item;
  const orientation = useContext(OrientationContext);
  const { scaleX, scaleFont } = orientation;
  // Made once per draw and used for both the header and the body.
  const styles = accordionStyles(orientation);
  const { collapseTextHint, expandTextHint, upArrowIconLabel, downArrowIconLabel } = AccessibilityConstants.Common;
  // The FAQ flag wins if both flags are set. For the header's box and the icon's size below, the
  // details flag alone decides.
  const titleStyle = isFromBreachFAQ
    ? styles.breachFAQTitleText
    : isFromBreachDetails
      ? styles.breachDetailsDrawerSectionText
      : styles.drawerSectionText;
  // A closed row unmounts its body, so anything the body's children remember is lost on closing.
  // The right margin is for a subcategory alone; summaries and payment histories get the full
  // width. Breach details go without the thin line that otherwise ends a row. The arrow's label
  // starts with a comma to set it apart from the title before it.
  return (
    <View enforceChildProperties>
      <TouchableOpacity
        activeOpacity={0.8}
        style={isFromBreachDetails ? styles.breachDetailsDrawerSectionHeader : styles.drawerSectionHeader}
        accessibilityRole="button"
        aria-expanded={expanded}
        accessibilityHint={expanded ? collapseTextHint : expandTextHint}
        testID={AutomationTestIds.expandView.expandServiceParent}
        onPress={props.onClickFunction}
      >
        <Text bold sectionHeaderTitle={!isFromBreachFAQ} style={titleStyle}>
          {`${item.categoryName} `}
        </Text>
        <AppThemeIcon
          materialIcon
          sectionHeaderTitle
          overrideIconColor={isFromBreachFAQ}
          name={expanded ? Icons.materialIcon.expandLess : Icons.materialIcon.expandMore}
          size={scaleFont(getIconSize(isFromBreachDetails ? 16 : 26, 30))}
          accessibilityLabel={`, ${expanded ? upArrowIconLabel : downArrowIconLabel}`}
          style={{ flex: 0.1, textAlign: "center" }}
        />
      </TouchableOpacity>
      {expanded && (
        <View enforceChildProperties viewStyle={{ marginRight: item.subcategory ? scaleX(15) : 0 }}>
          <AccordionBody {...props} styles={styles} />
        </View>
      )}
      {!isFromBreachDetails && <View placeholders viewStyle={{ width: "100%", height: 1 }} />}
    </View>
  );
}
