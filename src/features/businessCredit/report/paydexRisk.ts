import { bureauFigure } from "@/utils/bureauFigure";

/** From the bar's left end to its right. */
export const paydexBands = [
  { upTo: 50, weight: 0.5, palette: "redPalette", text: "paydexScoreDescriptionHigh" },
  { upTo: 80, weight: 0.3, palette: "orangePalette", text: "paydexScoreDescriptionMedium" },
  { upTo: Infinity, weight: 0.2, palette: "greenPalette", text: "paydexScoreDescriptionLow" },
] as const;

/** A business without a score, for which the bureau sends a dash or nothing, has no `position`, and no risk to tell. */
export function paydexRisk(paydexScore: string) {
  const position = bureauFigure(paydexScore);
  const band = paydexBands.find(({ upTo }) => (position ?? 0) <= upTo) ?? paydexBands[0];
  return { band, position };
}
