/** The bureaus write their figures as numbers or as texts, and a missing one as anything else. */
export const bureauFigure = (value: unknown) => (/^\s*\d+(\.\d+)?\s*$/.test(`${value}`) ? Number(value) : undefined);
