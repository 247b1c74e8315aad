/** A picture as SVG text, with the size it was drawn in. */
export interface Picture {
  width: number;
  height: number;
  svg: string;
}

export const picture = (width: number, height: number, ...shapes: string[]): Picture => ({
  width,
  height,
  svg: `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${shapes.join("")}</svg>`,
});

export const filled = (color: string, path: string) => `<path fill="${color}" d="${path}"/>`;

/** Lines with round ends. */
export const drawn = (color: string, width: number, path: string) =>
  `<path fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" d="${path}"/>`;
