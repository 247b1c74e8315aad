/*
 * Draws one dashboard card as a pressable panel: a heading with the title and a link, then one row
 * for each entry of the card's data. The loaders only deliver values and flags; what they look
 * like is decided here, including when a value is hidden or replaced by dashes. Several choices
 * compare the title with the message texts, so a loader has to take its title from those same
 * messages.
 */
import { TouchableOpacity, View } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { os } from "@/platform/os";
import type { DashboardCard } from "@/stores/TransactionStore";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { FontCap } from "@/ui/theme/FontCap";
import { useStyles } from "@/ui/theme/useStyles";
import { noFigure } from "./cardLoader";
import { dashboardItemStyles } from "./dashboardItemStyles";
import { useDashboardItemLogic } from "./useDashboardItemLogic";

/**
 * The keys are the message texts themselves, not names of cards. A title that is none of them
 * yields an empty text, which the callers have to cope with.
 */
function spokenLinkOf(title: string) {
  const { Dashboard, Breach } = MessageConstants;
  const spoken = AccessibilityConstants.dashboard;
  // Both credit titles need an entry, because the business card switches between the singular and
  // the plural with its number of rows.
  const labels = {
    [Dashboard.alerts]: spoken.alertCardLinkLabelText,
    [Dashboard.creditScores]: spoken.creditCardLinkLabelText,
    [Dashboard.creditScore]: spoken.creditCardLinkLabelText,
    [Breach.safetyScore]: spoken.breachesCardLinkLabelText,
    [Dashboard.transactions]: spoken.transactionsCardLinkLabelText,
    [Dashboard.educationCenter]: spoken.educationCenterCardLinkLabelText,
    [Dashboard.employeeTitle]: spoken.employeesCardLinkLabelText,
    [Dashboard.htbTitle]: spoken.htbCardLinkLabelText,
  };
  return labels[title] ?? "";
}

/** What a row shows; an empty text isn't drawn. */
function textsOf(card: DashboardCard, { value, labelText }: DashboardCard["data"][number]) {
  // Cards with this flag carry a value of 0 only because a row needs one. This test comes first so
  // that the 0 isn't drawn; the cyber claim card uses the flag for the same effect.
  if (card.isEducationCenter) return { figure: "", label: labelText };
  // Both 0 and noFigure leave the figure out, but only noFigure replaces the label. A value of 72
  // shows "72" beside its label, 0 shows the label alone, and -1 shows "---" alone.
  if (card.isExposureRadar)
    return { figure: value > 0 ? `${value}` : "", label: value === noFigure ? "---" : labelText };
  const { alerts, transactions } = MessageConstants.Dashboard;
  // Only these two cards turn noFigure into dashes here. Another card that starts to use it has to
  // be added, or its row would read "-1".
  const isUnknown = value === noFigure && (card.title === alerts || card.title === transactions);
  // As text, a count of 0 becomes "0", which isn't empty and so is drawn: no new alerts shows as
  // 0, an unknown number as "---".
  return { figure: isUnknown ? "---" : `${value}`, label: labelText };
}

export function DashboardItem({ dashboardData: card }: { dashboardData: DashboardCard }) {
  const styles = useStyles(dashboardItemStyles);
  const { onButtonPress } = useDashboardItemLogic();
  const { title, data, actionTitle, actionValue } = card;
  const { alerts, transactions, creditScores } = MessageConstants.Dashboard;
  const { doubleTapToTextHint } = AccessibilityConstants.Common;
  const spokenLink = spokenLinkOf(title);
  // Decides the row's direction and, with it, how far the label's font may grow: "small" beside
  // the figure, "large" when it stands below.
  const isLabelBeside = card.isExposureRadar || card.isEmployees || title === alerts || title === transactions;
  // Shared by the panel and the link inside it. The innermost touchable takes a touch, so a tap on
  // the link runs this once.
  const handlePress = () => onButtonPress(actionTitle, actionValue);
  return (
    <TouchableOpacity
      testID="dashboard_card"
      activeOpacity={0.6}
      style={styles.panel}
      accessibilityHint={`${doubleTapToTextHint} ${spokenLink}`}
      onPress={handlePress}
    >
      <FontCap size="medium">
        <View style={styles.heading}>
          <Text semiBold style={styles.title}>
            {title}
          </Text>
          <Text
            link
            bold
            style={styles.link}
            accessibilityRole={AppAccessibilityRole.link}
            {...(os === "android" && {
              accessibilityLabel: spokenLink || undefined,
              accessibilityHint: doubleTapToTextHint + spokenLink,
            })}
            onPress={handlePress}
          >
            {actionTitle}
          </Text>
        </View>
      </FontCap>
      <View style={[styles.rows, title === creditScores && data.length === 2 && styles.pairOfRows]}>
        {data.map((row, index) => {
          const { figure, label } = textsOf(card, row);
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: a row's label may be empty or repeated
            <View key={index} style={isLabelBeside ? styles.besideRow : styles.aboveRow}>
              {!!figure && <Text style={styles.figure}>{figure}</Text>}
              {!!label && (
                <FontCap size={isLabelBeside ? "small" : "large"}>
                  <Text subTabTitle numberOfLines={2} style={[styles.label, !figure && styles.loneLabel]}>
                    {label}
                  </Text>
                </FontCap>
              )}
            </View>
          );
        })}
      </View>
    </TouchableOpacity>
  );
}
