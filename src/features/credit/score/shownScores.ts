import type { BureauScore } from "@/stores/creditRecords";
import { bureauFigure } from "@/utils/bureauFigure";

export interface ShownScore {
  /** The position in the bureau's answer. */
  index: number;
  abbreviation: string;
  score: number;
  rank?: number;
  /** "YYYY-MM-DD" */
  inquiryDate?: string;
  factors?: string[];
}

/** Those entries that hold a score. */
export const shownScores = (scores: BureauScore[]): ShownScore[] =>
  scores.flatMap((entry, index) => {
    const score = bureauFigure(entry["risk-score"]);
    if (score === undefined) return [];
    const factors = entry["score-factor-list"];
    return {
      index,
      abbreviation: entry.abbreviation ?? "",
      score,
      rank: bureauFigure(entry["population-rank"]),
      inquiryDate: entry["inquiry-date"],
      factors: Array.isArray(factors)
        ? [...new Set(factors.filter((factor) => typeof factor === "string"))]
        : undefined,
    };
  });
