/*
 * Draws the line that stands for a breach: name and risk rating on the left, date on the right.
 * Rating and date are left out when there is nothing to show, and the name then takes the room.
 * The rating is a component of its own, which picks its colour by score and theme.
 */
import { useContext } from "react";
import { View } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { BreachRow } from "@/stores/BreachStore";
import { DeviceStore } from "@/stores/DeviceStore";
import { Text } from "@/ui/base/Text";
import { FontCap } from "@/ui/theme/FontCap";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { ThemeContext } from "@/ui/theme/ThemeContext";
import { useStyles } from "@/ui/theme/useStyles";
import { displayDate } from "@/utils/dates";
import { getScoreDataOutOfTen } from "@/utils/scoreBands";

interface BreachComponentProps {
  selectedBreach: BreachRow;
  /** A search result doesn't tell its risk. */
  isFromBreachSearch?: boolean;
}

/**
 * The outer view fills the row it is put in, and the name's part takes what the date leaves. A
 * long name therefore wraps instead of pushing the date out.
 */
const breachStyles = ({ scaleX, scaleY, scaleFont }: OrientationContextProperties) =>
  ({
    breachListMainView: { flex: 1, flexDirection: "row", alignItems: "center", columnGap: scaleX(10) },
    breachNameRiskView: { flex: 1, marginVertical: scaleY(5) },
    name: { fontSize: scaleFont(16) },
    risk: { fontSize: scaleFont(14) },
    date: { fontSize: scaleFont(12) },
  }) as const;

/** A breach's name, risk and date, in a list and at the head of its details. It fills the row that it stands in. */
export function BreachComponent({ selectedBreach, isFromBreachSearch }: BreachComponentProps) {
  const styles = useStyles(breachStyles);
  // A status of "NEW" makes the name bold. A score of 0 counts as none, just like a missing one,
  // and !! keeps the bare 0 from being drawn, which React Native doesn't allow outside a Text.
  const { organization, date_Of_Breach, score, status } = selectedBreach;
  // An empty result hides the date along with its spoken label.
  const date = displayDate(date_Of_Breach, MessageConstants.Common.dateFormatISO);
  return (
    <FontCap size="medium">
      <View style={styles.breachListMainView}>
        <View style={styles.breachNameRiskView}>
          <Text
            bold={status === "NEW"}
            accessibilityLabel={`${AccessibilityConstants.exposureRadar.breachListOrganizationLabel}${organization}, `}
            style={styles.name}
          >
            {organization}
          </Text>
          {!isFromBreachSearch && !!score && <RiskRating score={score} style={styles.risk} />}
        </View>
        {!!date && (
          <Text
            sectionTitle
            accessibilityLabel={AccessibilityConstants.Common.datedOnTextLabel + date}
            style={styles.date}
          >
            {date}
          </Text>
        )}
      </View>
    </FontCap>
  );
}

/**
 * Being a component, it reads the theme only where a rating is really drawn. Its FontCap lies
 * within the row's medium one and asks for a larger size on tablets.
 */
function RiskRating({ score, style }: { score: number; style: { fontSize: number } }) {
  const { riskColor } = getScoreDataOutOfTen(score, useContext(ThemeContext).mode === "light");
  // Shown and spoken alike. The spoken form ends in a comma, which parts it from the date when a
  // row is read out as one.
  const text = `${MessageConstants.Common.riskRating} ${score}`;
  return (
    <FontCap size={DeviceStore.isTablet() ? "larger" : "medium"}>
      <Text accessibilityLabel={`${text}, `} style={[style, { color: riskColor }]}>
        {text}
      </Text>
    </FontCap>
  );
}
