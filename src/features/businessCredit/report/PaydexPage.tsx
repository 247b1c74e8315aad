import { useContext } from "react";
import { View as PlatformView } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { BandBar } from "@/ui/charts/BandBar";
import { getColor, getPalette } from "@/ui/theme/getPalette";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { ThemeContext } from "@/ui/theme/ThemeContext";
import { useStyles } from "@/ui/theme/useStyles";
import { businessReportStyle } from "./businessReportStyle";
import { paydexBands, paydexRisk } from "./paydexRisk";

/** How Dun & Bradstreet rates the business's past payments, from 0 to 100. */
export function PaydexPage({ paydexScore }: { paydexScore: string }) {
  const styles = useStyles(businessReportStyle);
  const { scaleY } = useContext(OrientationContext);
  const palettes = getPalette(useContext(ThemeContext));
  const colorOf = ({ palette }: { palette: string }) => getColor(palettes, { [palette]: true });
  const texts = MessageConstants.businessCredit;
  const { band, position } = paydexRisk(paydexScore);
  return (
    <>
      <Text extraBold sectionHeaderTitle accessibilityRole={AppAccessibilityRole.header} style={styles.blockTitle}>
        {texts.paydexScoreTitle}
      </Text>
      <Text style={styles.body}>{texts.paydexScoreSubTitle}</Text>
      <PlatformView style={styles.paydexBar}>
        <BandBar
          bands={paydexBands.map((each) => ({ weight: each.weight, color: colorOf(each) }))}
          value={position}
          thickness={scaleY(15)}
          pointerSize={scaleY(20)}
          pointerColor={colorOf(band)}
          summary={AccessibilityConstants.BusinessCredit.businessCreditReportPaydexChart}
        />
      </PlatformView>
      <Text style={styles.paydexValue}>{paydexScore}</Text>
      {position !== undefined && (
        <PlatformView style={styles.paydexRisk}>
          <PlatformView style={[styles.paydexDot, { backgroundColor: colorOf(band) }]} />
          <Text style={styles.paydexText}>{texts[band.text]}</Text>
        </PlatformView>
      )}
    </>
  );
}
