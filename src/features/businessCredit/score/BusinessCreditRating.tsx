import { useContext } from "react";
import { View as PlatformView } from "react-native";
import type { BureauProps } from "@/features/businessCredit/BureauProps";
import { textOf } from "@/features/businessCredit/bureauValues";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { BusinessScore } from "@/stores/creditRecords";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { Gauge } from "@/ui/charts/Gauge";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { ThemeContext } from "@/ui/theme/ThemeContext";
import { useStyles } from "@/ui/theme/useStyles";
import { isCreditSafe } from "@/utils/businessBureaus";
import { businessScoreStyle } from "./businessScoreStyle";
import { arrBusinessCredit, arrBusinessCreditDark, ratingOf } from "./ratingOf";

/** The gauge, and beside it what the bureau says of the score. */
export function BusinessCreditRating({ creditType, creditScore }: BureauProps & { creditScore: BusinessScore }) {
  const styles = useStyles(businessScoreStyle);
  const { scaleX } = useContext(OrientationContext);
  const { mode } = useContext(ThemeContext);
  const { businessCredit: texts, Common } = MessageConstants;
  const { maximum, figure, needle, change, risk } = ratingOf(creditType, creditScore);

  const detail = (label: string, value: unknown) => (
    <PlatformView accessible style={styles.detail}>
      <Text style={styles.body}>{label}</Text>
      <Text bold style={styles.detailValue}>
        {textOf(value)}
      </Text>
    </PlatformView>
  );

  return (
    <>
      <Text extraBold accessibilityRole={AppAccessibilityRole.header} style={styles.blockTitle}>
        {texts.creditRating}
      </Text>
      <PlatformView style={styles.rating}>
        <PlatformView style={styles.gauge}>
          <Gauge
            pointer="needle"
            diameter={scaleX(130)}
            min={1}
            max={maximum}
            value={needle}
            bands={mode === "light" ? arrBusinessCredit : arrBusinessCreditDark}
            summary={`${figure} ${texts.creditScoreOutOf} ${maximum}`}
          >
            <Text extraBold style={styles.figure}>
              {figure}
            </Text>
            <Text style={styles.outOf}>{`${texts.creditScoreOutOf}  ${maximum}`}</Text>
          </Gauge>
        </PlatformView>
        {isCreditSafe(creditType) ? (
          <PlatformView style={styles.details}>
            {change !== undefined && <Text style={styles.body}>{`${texts.creditScoreRatingChanged} ${change}`}</Text>}
            {detail(texts.scoreRating, creditScore.current_rating)}
            {detail(Common.riskRating, creditScore.current_risk_rating)}
            {detail(texts.creditLimit, creditScore.current_recommended_credit_limit)}
          </PlatformView>
        ) : (
          <PlatformView accessible style={styles.details}>
            <Text medium style={styles.riskTitle}>
              {Common.riskRating.toUpperCase()}
            </Text>
            <Text bold style={styles.risk}>
              {risk}
            </Text>
          </PlatformView>
        )}
      </PlatformView>
    </>
  );
}
