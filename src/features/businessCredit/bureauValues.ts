import type { ChartPoint } from "@/ui/charts/areaLayout";
import { displayDate, readDate } from "@/utils/dates";

// The bureaus decide what their reports hold: a value may have any shape.

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/** Empty for what is missing, a record or a list. */
export const textOf = (value: unknown) => (value === undefined || typeof value === "object" ? "" : `${value}`);

/** Nothing for a word, a dash or an empty text. */
export function numberOf(value: unknown) {
  const number = Number(textOf(value).trim() || Number.NaN);
  return Number.isFinite(number) ? number : undefined;
}

/** By the first pattern that fits. */
export const dateOf = (value: unknown, patterns: string[]) =>
  patterns.map((pattern) => readDate(textOf(value), pattern)).find((date) => date.isValid());

/** In the form of the language shown; as it was sent if it can't be read. */
export const dateToShow = (value: unknown) => displayDate(textOf(value)) || textOf(value);

/** The first value once more, so that a chart's line comes in from its edge. */
export const withLeadingPoint = (points: ChartPoint[]) => (points[0] ? [{ x: "0", y: points[0].y }, ...points] : []);
