import { View as PlatformView } from "react-native";
import { MessageConstants } from "@/i18n/MessageConstants";
import { windowSize } from "@/platform/windowSize";
import { CommonStyles } from "@/ui/base/commonStyles";
import { Text } from "@/ui/base/Text";
import { FontCap } from "@/ui/theme/FontCap";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { Card } from "@/ui/views/Card";
import { EmptyViewWithTitle } from "@/ui/views/EmptyViewWithTitle";

export interface CardRow {
  key: string;
  /** A row with an empty one is hidden. */
  value: string;
}

/** Labels beside their values. A list of rows gets a box of its own. */
export function CardPage({ summary }: { summary?: (CardRow | CardRow[] | undefined)[] }) {
  const styles = useStyles(cardStyles);
  if (!summary?.length) return <EmptyViewWithTitle title={MessageConstants.Credit.noReport} />;

  const drawRow = ({ key, value }: CardRow) =>
    value !== "" && (
      <PlatformView key={key} accessible style={styles.row}>
        <Text semiBold style={styles.text}>
          {key}
        </Text>
        <Text style={styles.value}>{value}</Text>
      </PlatformView>
    );
  return (
    <FontCap size="medium">
      {summary.map((entry, place) =>
        Array.isArray(entry) ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: a box is known by its place
          <Card key={place} containerStyle={styles.box}>
            {entry.map(drawRow)}
          </Card>
        ) : (
          entry && drawRow(entry)
        ),
      )}
    </FontCap>
  );
}

function cardStyles(orientation: OrientationContextProperties) {
  const { isLandscape, scaleX, scaleY, scaleFont } = orientation;
  const fontSize = scaleFont(isLandscape ? 16 : 14);
  return {
    box: {
      ...CommonStyles(orientation).getCreditContainerStyle(10),
      marginTop: scaleY(15),
      paddingVertical: scaleY(10),
    },
    row: { flexDirection: "row", alignItems: "center", columnGap: scaleX(5), marginVertical: scaleY(5) },
    text: { flex: 1, fontSize },
    // A card's number in large letters needs more than half of the line.
    value: { flex: windowSize.current().fontScale > 1 ? 1.3 : 1, fontSize },
  } as const;
}
