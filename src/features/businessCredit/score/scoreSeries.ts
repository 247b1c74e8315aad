import type { BusinessScoreTracker } from "@/api/BusinessCreditViewApi";
import { dateOf, numberOf, textOf, withLeadingPoint } from "@/features/businessCredit/bureauValues";
import type { ChartPoint } from "@/ui/charts/areaLayout";

export const noSeries: Record<"daysArrayLast6" | "daysArrayLast12" | "daysArrayAll", ChartPoint[]> = {
  daysArrayLast6: [],
  daysArrayLast12: [],
  daysArrayAll: [],
};

/** The three views of the history, oldest score first. An entry that isn't rated counts in the cut, but has no point. */
export function scoreSeries(scores: BusinessScoreTracker["Score"]): typeof noSeries {
  const dated = scores
    .map((score) => ({ ...score, date: dateOf(score.CreatedDate, ["MM/DD/YYYY h:mm:ss A", "MM/DD/YYYY"]) }))
    .sort((one, other) => (one.date?.valueOf() ?? 0) - (other.date?.valueOf() ?? 0));
  const seriesOf = (entries: typeof dated) =>
    withLeadingPoint(
      entries.flatMap(({ CreatedDate, Value, date }) => {
        const y = numberOf(Value);
        return y === undefined ? [] : { x: date?.format("MMM\nDD YYYY") ?? textOf(CreatedDate), y };
      }),
    );
  return {
    daysArrayLast6: seriesOf(dated.slice(-6)),
    daysArrayLast12: seriesOf(dated.slice(-12)),
    daysArrayAll: seriesOf(dated),
  };
}
