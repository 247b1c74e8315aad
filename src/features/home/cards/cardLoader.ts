import type { DashboardCard } from "@/stores/TransactionStore";

/** Yields a feature's card, or nothing when the subscriber isn't to see one. */
export type CardLoader = () => Promise<DashboardCard | undefined>;

/** The value of a row that has no figure to show. */
export const noFigure = -1;
