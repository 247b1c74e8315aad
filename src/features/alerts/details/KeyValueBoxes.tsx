import type { PropsWithChildren } from "react";
import { View } from "react-native";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { useThemeMode } from "@/ui/theme/useThemeMode";
import { HtmlTheme } from "@/ui/views/HtmlTheme";
import { textToDisplay } from "@/utils/dates";
import { getScoreDataOutOfTen } from "@/utils/scoreBands";
import type { AlertDetailRow } from "./alertDetailRows";
import { alertDetailStyles } from "./alertDetailStyles";

export function Section({ title, children }: PropsWithChildren<{ title?: string }>) {
  const styles = useStyles(alertDetailStyles);
  return (
    <View style={styles.section}>
      {!!title && (
        <Text bold sectionHeaderTitle accessibilityRole={AppAccessibilityRole.header} style={styles.summaryTitle}>
          {title}
        </Text>
      )}
      {children}
    </View>
  );
}

const asWritten = { body: { whiteSpace: "pre" } } as const;

export function KeyValueRow({ row: { key, value }, last }: { row: AlertDetailRow; last?: boolean }) {
  const styles = useStyles(alertDetailStyles);
  const { isLight } = useThemeMode();
  const { score, actionList } = MessageConstants.Alerts;
  return (
    <View style={[styles.listRow, !last && styles.separated]}>
      <Text semiBold style={styles.listKey}>
        {key.toUpperCase()}
      </Text>
      <HtmlTheme
        source={textToDisplay(value)}
        style={styles.listValue}
        // A breach's rows are laid out with blanks and line breaks, which HTML would drop.
        tagsStyles={key === score || key === actionList ? asWritten : undefined}
        customColor={key === score ? getScoreDataOutOfTen(Number.parseFloat(value), isLight).riskColor : undefined}
      />
    </View>
  );
}

/** One box for each list that has rows. The title belongs to the first list. */
export function KeyValueBoxes({ lists, title }: { lists: AlertDetailRow[][]; title?: string }) {
  const styles = useStyles(alertDetailStyles);
  if (!lists.some((rows) => rows.length > 0)) return null;
  return (
    <Section title={lists[0]?.length ? (title ?? MessageConstants.Alerts.detailSummary) : undefined}>
      {lists.map(
        (rows, box) =>
          rows.length > 0 && (
            // biome-ignore lint/suspicious/noArrayIndexKey: boxes are only ever added at the end
            <View key={box} style={styles.borderStyle} testID="alert_box">
              {rows.map((row, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: a label can come twice
                <KeyValueRow key={index} row={row} last={index === rows.length - 1} />
              ))}
            </View>
          ),
      )}
    </Section>
  );
}
