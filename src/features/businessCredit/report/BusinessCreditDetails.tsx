import type { PropsWithChildren } from "react";
import { View as PlatformView, SectionList, TouchableOpacity } from "react-native";
import { LabelledValue } from "@/features/businessCredit/LabelledValue";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { DeviceStore } from "@/stores/DeviceStore";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { AreaChart } from "@/ui/charts/AreaChart";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { FontCap } from "@/ui/theme/FontCap";
import { useStyles } from "@/ui/theme/useStyles";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import type { useOpenSections } from "@/ui/views/useOpenSections";
import { textToDisplay } from "@/utils/dates";
import { getIconSize } from "@/utils/icons";
import { businessReportStyle } from "./businessReportStyle";
import { PaydexPage } from "./PaydexPage";
import { dayLabel, type ReportChart, type ReportContent, type ReportDetailRow } from "./reportSections";

interface BusinessCreditDetailsProps extends PropsWithChildren, ReturnType<typeof useOpenSections<string>> {
  content: ReportContent;
}

/** A whole report, below its children: the Paydex bar if it has one, then sections that open and close. */
export function BusinessCreditDetails({ content, openKeys, toggleExpand, children }: BusinessCreditDetailsProps) {
  const styles = useStyles(businessReportStyle);
  const sections = content.sections.map((section) => {
    const isOpen = openKeys.includes(section.key);
    return { ...section, isOpen, data: isOpen ? section.content : [] };
  });
  return (
    <SectionList
      sections={sections}
      // A section counts twice, for its header and its footer.
      initialNumToRender={40}
      stickySectionHeadersEnabled={false}
      contentContainerStyle={styles.container}
      keyExtractor={(_item, index) => `${index}`}
      ListHeaderComponent={
        <>
          {children}
          {content.paydexScore !== undefined && <PaydexPage paydexScore={content.paydexScore} />}
          <Text extraBold accessibilityRole={AppAccessibilityRole.header} style={styles.blockTitle}>
            {MessageConstants.businessCredit.creditReportDetail}
          </Text>
        </>
      }
      renderSectionHeader={({ section }) => (
        <SectionHeader title={section.title} isOpen={section.isOpen} onPress={() => toggleExpand(section.key)} />
      )}
      renderItem={({ item, section }) => (
        <FontCap size={DeviceStore.isTablet() && !isCommentary(item) ? "larger" : "large"}>
          {"points" in item ? <SectionChart title={section.title} {...item} /> : <DetailRow {...item} />}
        </FontCap>
      )}
    />
  );
}

const isCommentary = (item: ReportDetailRow | ReportChart) => "value" in item && item.label === undefined;

function SectionHeader({ title, isOpen, onPress }: { title: string; isOpen: boolean; onPress: () => void }) {
  const styles = useStyles(businessReportStyle);
  const { collapseTextHint, expandTextHint, upArrowIconLabel, downArrowIconLabel } = AccessibilityConstants.Common;
  return (
    <PlatformView>
      <TouchableOpacity
        style={styles.sectionHeader}
        accessibilityRole={AppAccessibilityRole.button}
        aria-expanded={isOpen}
        accessibilityHint={isOpen ? collapseTextHint : expandTextHint}
        onPress={onPress}
      >
        <Text bold style={styles.sectionTitle}>
          {title}
        </Text>
        <AppThemeIcon
          materialIcon
          name={isOpen ? Icons.materialIcon.expandLess : Icons.materialIcon.expandMore}
          size={getIconSize(26, 30)}
          accessibilityLabel={`, ${isOpen ? upArrowIconLabel : downArrowIconLabel}`}
          style={styles.sectionIcon}
        />
      </TouchableOpacity>
      <ListViewItemSeparator />
    </PlatformView>
  );
}

function DetailRow({ label, value }: ReportDetailRow) {
  return (
    <PlatformView>
      <LabelledValue label={label} value={textToDisplay(value)} />
      <ListViewItemSeparator />
    </PlatformView>
  );
}

function SectionChart({ title, kind, points: sent }: ReportChart & { title: string }) {
  const points = sent.map(({ x, y }) => ({ x: dayLabel(x), y }));
  return (
    <AreaChart
      hasLeadingPoint
      points={points}
      {...(kind === "daysBeyondTerms" ? { min: 0, max: 50 } : { isCount: true })}
      labelSize={10}
      summary={[title, ...points.slice(1).map(({ x, y }) => `${x}: ${y}`)].join(", ")}
    />
  );
}
