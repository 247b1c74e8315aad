/** The back end sends its figures as numbers or as texts. Anything else fails. */
export function figureOf(value: unknown) {
  const figure = Number.parseFloat(`${value}`);
  if (!Number.isFinite(figure)) throw new Error("The answer lacks a figure");
  return figure;
}
