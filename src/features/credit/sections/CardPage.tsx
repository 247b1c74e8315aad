import { View as PlatformView } from "react-native";
import { creditStyleHelpers } from "@/features/credit/creditStyleHelpers";
import { ReportList } from "@/features/credit/ReportList";
import { MessageConstants } from "@/i18n/MessageConstants";
import { CommonStyles } from "@/ui/base/commonStyles";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import type { ReportRow, SectionDetail } from "./sectionRecords";

/** One bureau's part of a section. */
export function CardPage({ summary }: { summary: SectionDetail["array"] }) {
  const styles = useStyles(cardPageStyle);
  const drawRow = ({ Key, Value }: ReportRow) =>
    !!Value && (
      <PlatformView key={Key} accessible style={styles.row}>
        <Text semiBold style={styles.title}>
          {Key}
        </Text>
        <Text style={styles.value}>{Value}</Text>
      </PlatformView>
    );
  return (
    <ReportList<ReportRow | ReportRow[]>
      data={summary}
      emptyText={MessageConstants.Credit.noReport}
      contentContainerStyle={styles.list}
      renderItem={({ item }) => (
        <View sectionBackground shadowPalette oppositePalette enforceChildProperties viewStyle={styles.card}>
          {[item].flat().map(drawRow)}
        </View>
      )}
    />
  );
}

function cardPageStyle(orientation: OrientationContextProperties) {
  const { getCardStyle, getCardPageTitleStyle, getSubtitleStyle } = creditStyleHelpers;
  const size = orientation.isLandscape ? 16 : 14;
  return {
    list: { paddingVertical: orientation.scaleY(10) },
    card: {
      ...CommonStyles(orientation).getCreditContainerStyle(10, 10, 10, 10),
      marginHorizontal: orientation.pageMargin,
    },
    row: getCardStyle(orientation, 5),
    title: getCardPageTitleStyle(orientation, size),
    value: { ...getSubtitleStyle(orientation, size), textAlign: "center" },
  } as const;
}
