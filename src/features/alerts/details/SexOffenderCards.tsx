import { useNavigation } from "@react-navigation/native";
import { TouchableOpacity, View } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { HtmlTheme } from "@/ui/views/HtmlTheme";
import { RowArrow } from "@/ui/views/RowArrow";
import { getKeyValueArrayForMultipleSexOffenderAlert } from "./alertDetailRows";
import { alertDetailStyles } from "./alertDetailStyles";
import { Section } from "./KeyValueBoxes";

export function SexOffenderCards({ records }: { records: object[] }) {
  if (records.length === 0) return null;
  return (
    <Section title={MessageConstants.Alerts.detailSummary}>
      {records.map((record, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: cards are only ever added at the end
        <SexOffenderCard key={index} record={record} />
      ))}
    </Section>
  );
}

function SexOffenderCard({ record }: { record: object }) {
  const styles = useStyles(alertDetailStyles);
  const navigation = useNavigation();
  const { keyValueArray, keyValueToShow } = getKeyValueArrayForMultipleSexOffenderAlert(record);
  return (
    <TouchableOpacity
      accessibilityRole={AppAccessibilityRole.button}
      accessibilityHint={AccessibilityConstants.Common.doubleTapToOpenTextHint}
      style={[styles.borderStyle, styles.card]}
      onPress={() => navigation.navigate("SexOffenderDetails", { keyValueToRender: keyValueArray })}
    >
      <View style={styles.innerView}>
        {keyValueToShow.slice(0, 2).map(({ key, value }) => (
          <View key={key} style={styles.cardLine}>
            <Text semiBold style={styles.listKey}>
              {`${key.toUpperCase()}:`}
            </Text>
            <View style={styles.innerView}>
              <HtmlTheme source={value} style={styles.listValue} />
            </View>
          </View>
        ))}
      </View>
      <RowArrow />
    </TouchableOpacity>
  );
}
