import { View as PlatformView } from "react-native";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Text } from "@/ui/base/Text";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { isCreditSafe } from "@/utils/businessBureaus";
import type { BureauProps } from "./BureauProps";
import { BusinessButton } from "./BusinessButton";
import { dateToShow } from "./bureauValues";

interface RefreshRowProps extends BureauProps {
  /** The report's date as the bureau sent it. */
  lastRefresh: string;
  hasButton: boolean;
  buttonHint: string;
  onRefresh: () => unknown;
}

const refreshRowStyles = ({ scaleX, scaleY, scaleFont }: OrientationContextProperties) =>
  ({
    row: { flexDirection: "row", alignItems: "center", columnGap: scaleX(10), marginBottom: scaleY(10) },
    date: { flex: 1, fontSize: scaleFont(14), textAlign: "center" },
    buttonBox: { flex: 1, flexDirection: "row", justifyContent: "flex-end" },
  }) as const;

/** When the report was made, and the button that orders a new one. */
export function RefreshRow({ creditType, lastRefresh, hasButton, buttonHint, onRefresh }: RefreshRowProps) {
  const styles = useStyles(refreshRowStyles);
  const { creditLastRefreshed, dunLastRefreshed } = MessageConstants.businessCredit;
  return (
    <PlatformView style={styles.row}>
      <Text sectionTitle style={styles.date}>
        {`${isCreditSafe(creditType) ? creditLastRefreshed : dunLastRefreshed} ${dateToShow(lastRefresh)}`}
      </Text>
      <PlatformView style={styles.buttonBox}>
        {hasButton && (
          <BusinessButton
            title={MessageConstants.Credit.refreshReport}
            accessibilityHint={buttonHint}
            onPress={onRefresh}
          />
        )}
      </PlatformView>
    </PlatformView>
  );
}
