import { area, curveLinear, curveMonotoneX, line } from "d3-shape";
import { shareOf, valueAxis } from "./chartScales";

export interface ChartPoint {
  /** The label below the point; it may have several lines. */
  x: string;
  y: number;
}

export interface Series {
  /** Evenly spaced, in this order. One whose `y` is no number is left out. */
  points: readonly ChartPoint[];
  /** Fix the ends of the value axis. A value beyond one is drawn there; a touch tells the true value. */
  min?: number;
  max?: number;
  /** The first point only brings the line in from the edge: it has no marker, label or tooltip. */
  hasLeadingPoint?: boolean;
  /** Things counted in each span of time: between two points there is no value, so the line runs straight. */
  isCount?: boolean;
}

interface Frame {
  /** With the value axis. */
  width: number;
  plotHeight: number;
  fontSize: number;
  /** Kept free above the highest value, for its tooltip. */
  headroom: number;
}

interface Position {
  left: number;
  top: number;
}

/** Generous for digits and month names. */
export const textWidth = (text: string, fontSize: number) =>
  Math.ceil(Math.max(...text.split("\n").map((row) => row.length)) * fontSize * 0.62);

const labelGap = 8;

/** Where everything in an area chart stands. `left` counts from the value axis. */
export function areaLayout(series: Series, { width, plotHeight, fontSize, headroom }: Frame) {
  const points = series.points.filter(({ y }) => Number.isFinite(y));
  const values = points.map(({ y }) => y);
  const axis = valueAxis(values, series);
  const topOf = (value: number) => headroom + plotHeight * (1 - (shareOf(value, axis.min, axis.max) ?? 0));
  const axisWidth = Math.max(0, ...axis.ticks.map((tick) => textWidth(`${tick}`, fontSize))) + labelGap;
  const plotWidth = Math.max(width - axisWidth, 0);

  const leading = series.hasLeadingPoint && points.length > 1 ? points.shift() : undefined;
  const labelWidth = Math.max(2 * fontSize, ...points.map(({ x }) => textWidth(x, fontSize))) + labelGap;
  const end = plotWidth - labelWidth / 2;
  const start = Math.max(labelWidth / 2, leading ? end / points.length : 0);
  const spacing = Math.max(end - start, 1) / Math.max(points.length - 1, 1);
  // Where labels would touch, some are left out, but never the last.
  const labelEvery = Math.ceil(labelWidth / spacing);
  const marks = points.map((point, index) => ({
    ...point,
    left: points.length === 1 && !leading ? plotWidth / 2 : start + index * spacing,
    top: topOf(point.y),
    isLabelled: (points.length - 1 - index) % labelEvery === 0,
  }));

  let course: Position[] = marks;
  if (leading) course = [{ left: 0, top: topOf(leading.y) }, ...marks];
  // A value by itself is a level line.
  else if (marks.length === 1) course = marks.flatMap(({ top }) => [0, plotWidth].map((left) => ({ left, top })));
  const bottom = headroom + plotHeight;
  const left = (position: Position) => position.left;
  const top = (position: Position) => position.top;
  // This wave never swings beyond the values that it joins.
  const curve = series.isCount ? curveLinear : curveMonotoneX;
  const linePath = line(left, top).curve(curve)(course) ?? "";
  const areaPath = area(left, bottom, top).curve(curve)(course) ?? "";
  const ticks = axis.ticks.map((value) => ({ value, top: topOf(value) }));
  const labelLines = Math.max(1, ...points.map(({ x }) => x.split("\n").length));
  return { marks, ticks, linePath, areaPath, axisWidth, plotWidth, bottom, labelWidth, labelLines };
}

export type AreaLayout = ReturnType<typeof areaLayout>;

/** The index of the mark that is nearest to a touch, sideways. */
export function nearestMark({ marks }: AreaLayout, left: number) {
  const distances = marks.map((mark) => Math.abs(mark.left - left));
  return distances.indexOf(Math.min(...distances));
}
