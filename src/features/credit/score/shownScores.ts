import { figureOf } from "@/features/credit/figureOf";
import type { BureauScore } from "@/stores/creditRecords";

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
    const score = figureOf(entry["risk-score"]);
    if (score === undefined) return [];
    const factors = entry["score-factor-list"];
    return {
      index,
      abbreviation: entry.abbreviation ?? "",
      score,
      rank: figureOf(entry["population-rank"]),
      inquiryDate: entry["inquiry-date"],
      factors: Array.isArray(factors) ? [...new Set(factors)] : undefined,
    };
  });
