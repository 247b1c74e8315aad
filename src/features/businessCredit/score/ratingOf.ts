import { numberOf, textOf } from "@/features/businessCredit/bureauValues";
import type { BusinessScore } from "@/stores/creditRecords";
import { Colors } from "@/tables/Colors";
import { isCreditSafe } from "@/utils/businessBureaus";

const evenBands = (...colors: string[]) => colors.map((color) => ({ color, weight: 1 }));

/** From the worst rating to the best. */
export const arrBusinessCredit = evenBands(
  Colors.punch,
  Colors.webOrange,
  Colors.goldenrod,
  Colors.atlantis,
  Colors.chateauGreen,
);
export const arrBusinessCreditDark = evenBands(
  Colors.wildWatermelon,
  Colors.lavendarPink,
  Colors.fairPink,
  Colors.onahau,
  Colors.dodgerBlue,
);

/** Dun & Bradstreet's classes 1 to 5, the same in every language. */
const arrDNBHelp = ["Very Low Risk", "Low Risk", "Moderate Risk", "High Risk", "Very High Risk"];

/** A score that is no number shows as it was sent, without a needle and without a change. */
export function ratingOf(bureau: string, { current_score, previous_score }: BusinessScore) {
  const score = numberOf(current_score);
  const maximum = isCreditSafe(bureau) ? 100 : arrDNBHelp.length;
  if (score === undefined) return { maximum, figure: textOf(current_score) };
  // The best class is 1, and the best rating stands at the right end.
  if (!isCreditSafe(bureau))
    return { maximum, figure: `${score}`, needle: maximum + 1 - score, risk: arrDNBHelp[score - 1] };
  const change = Number((score - (numberOf(previous_score) ?? 0)).toFixed(2));
  return { maximum, figure: `${score}`, needle: score, change };
}
