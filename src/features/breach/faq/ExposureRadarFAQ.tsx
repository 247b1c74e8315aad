/*
 * Lists the FAQ as titled sections of entries that open on a tap. A section's `key` must be its
 * position in `breachFAQDataArray`, written as a string: "0" gives the first title its tighter
 * spacing, and `Number(section.key)` is the index by which the logic finds the tapped entry.
 */
import { SectionList } from "react-native";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { ExpandableServices } from "@/ui/views/ExpandableServices";
import { breachFAQStyle } from "./breachFAQStyle";
import { useExposureRadarFAQLogic } from "./useExposureRadarFAQLogic";

export function ExposureRadarFAQ() {
  const styles = useStyles(breachFAQStyle);
  const { breachFAQDataArray, onPress } = useExposureRadarFAQLogic();
  // `categoryName` serves as the key of an entry, so it must differ from the others in its
  // section.
  return (
    <SectionList
      sections={breachFAQDataArray}
      keyExtractor={({ categoryName }) => categoryName}
      showsVerticalScrollIndicator={false}
      stickySectionHeadersEnabled={false}
      contentContainerStyle={styles.container}
      renderSectionHeader={({ section: { key, title } }) => (
        <Text
          bold
          sectionHeaderTitle
          accessibilityRole={AppAccessibilityRole.header}
          style={[styles.titleTextStyle, key === "0" && styles.firstTitle]}
        >
          {title}
        </Text>
      )}
      renderItem={({ item, index, section }) => (
        <ExpandableServices isFromBreachFAQ item={item} onClickFunction={() => onPress(Number(section.key), index)} />
      )}
    />
  );
}
