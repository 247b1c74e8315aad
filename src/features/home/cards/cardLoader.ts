import { attempt } from "@/screen/attempt";
import { silent } from "@/screen/notify";
import type { DashboardCard } from "@/stores/TransactionStore";

/** Yields a feature's card, or nothing when the subscriber isn't to see one. */
export type CardLoader = () => Promise<DashboardCard | undefined>;

/** The value of a row that has no figure to show. */
export const noFigure = -1;

/** A card's failure is recorded, and shows only in what stands in its place. */
export async function loadSilently<Result>(label: string, load: () => Promise<Result>, otherwise?: Result) {
  let result = otherwise;
  const step = async () => {
    result = await load();
  };
  await attempt(label, step, silent);
  return result;
}

/** The back end sends its figures as numbers or as texts. Anything else fails. */
export function figureOf(value: unknown) {
  const figure = Number.parseFloat(`${value}`);
  if (!Number.isFinite(figure)) throw new Error("The answer lacks a figure");
  return figure;
}
