import type { MonitoredScore, ScoreTrackerAnswer } from "@/api/useCreditMonitoringApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { ChartPoint } from "@/ui/charts/areaLayout";
import { bureauFigure } from "@/utils/bureauFigure";
import { readDate } from "@/utils/dates";

export interface ScoreTrack {
  scoreGraphData: ChartPoint[];
  /** The latest score, and its change (`point`, with a sign) over `month` months. */
  scoreData: { score: number; point: string; month: string };
}

/** The label of the point that gives a single score a line. */
export const leadingLabel = "0";

function datedScore(value: unknown, date: string, labelDate: string, pattern: string) {
  const labelDay = readDate(labelDate ?? "", pattern);
  return {
    score: bureauFigure(value),
    // A date that can't be read must not pass for the latest.
    time: readDate(date ?? "", pattern).valueOf() || 0,
    label: labelDay.isValid() ? labelDay.format("MMM\nYYYY") : "",
  };
}

/** Nothing when the latest entry has no score. */
function trackOf(entries: ReturnType<typeof datedScore>[]): ScoreTrack | undefined {
  const sorted = [...entries].sort((one, other) => one.time - other.time);
  const score = sorted.at(-1)?.score;
  if (score === undefined) return undefined;
  const previous = sorted.at(-2)?.score;
  const change = score - (previous ?? score);
  const points = sorted.flatMap(({ label: x, score: y }) => (y === undefined ? [] : { x, y }));
  return {
    scoreGraphData: points.length === 1 ? [{ x: leadingLabel, y: score }, ...points] : points,
    scoreData: { score, point: change < 0 ? `${change}` : `+${change}`, month: previous === undefined ? "0" : "1" },
  };
}

export function trackOfHistory(history: NonNullable<ScoreTrackerAnswer["creditScoreHistory"]>) {
  const pattern = MessageConstants.Credit.dateFormatFromAPI;
  return trackOf(
    history.map(({ score, scoreDate, createdDate }) => datedScore(score, scoreDate, createdDate, pattern)),
  );
}

/** This source tells by its first entry, whatever its date, that it has no scores. */
export function trackOfMonitoring(scores: MonitoredScore[] | null) {
  if (!scores || bureauFigure(scores[0]?.attributeValue) === undefined) return undefined;
  const pattern = MessageConstants.Credit.dateFormatISO;
  return trackOf(scores.map(({ attributeValue, attributeDate: day }) => datedScore(attributeValue, day, day, pattern)));
}
