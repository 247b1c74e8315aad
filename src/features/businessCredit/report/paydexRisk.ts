import { numberOf } from "@/features/businessCredit/bureauValues";

/** From the bar's left end to its right. */
export const paydexBands = [
  { upTo: 50, weight: 0.5, palette: "redPalette", text: "paydexScoreDescriptionHigh" },
  { upTo: 80, weight: 0.3, palette: "orangePalette", text: "paydexScoreDescriptionMedium" },
  { upTo: Infinity, weight: 0.2, palette: "greenPalette", text: "paydexScoreDescriptionLow" },
] as const;

/** What is no number counts as 0. A dash is the bureau's mark for a missing value, which has no `position`. */
export function paydexRisk(paydexScore: string) {
  const value = numberOf(paydexScore) ?? 0;
  const band = paydexBands.find(({ upTo }) => value <= upTo) ?? paydexBands[0];
  return { band, position: paydexScore.includes("-") ? undefined : value };
}
