import { View } from "react-native";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Text } from "@/ui/base/Text";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";

const noDataFoundStyles = ({ scaleX, scaleFont }: OrientationContextProperties) =>
  ({
    area: { flex: 1, justifyContent: "center", alignItems: "center", padding: scaleX(15) },
    text: { fontSize: scaleFont(14), textAlign: "center" },
  }) as const;

/** What a list of the vault shows without entries. After a failed load it mustn't say that there are none. */
export function NoDataFound({ errorText }: { errorText?: string }) {
  const styles = useStyles(noDataFoundStyles);
  return (
    <View accessible style={styles.area}>
      <Text sectionTitle style={styles.text}>
        {errorText || MessageConstants.Common.noDataFound}
      </Text>
    </View>
  );
}
