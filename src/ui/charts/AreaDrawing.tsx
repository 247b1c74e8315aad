/*
 * Paints an area chart as SVG from a layout that is already worked out, so nothing is measured or
 * scaled here. What comes later lies on top: axis lines, area, line, the touched point's guide,
 * the markers, and last the larger marker of the touched point.
 */
import { useId } from "react";
import Svg, { Circle, Defs, Line, LinearGradient, Path, Stop } from "react-native-svg";
import { Colors } from "@/tables/Colors";
import type { AreaLayout } from "./areaLayout";

export interface AreaColors {
  lineColor: string;
  /** Fades downward. The line's unless given. */
  fillColor?: string;
  /** The outline of the markers. The line's unless given. */
  markerColor?: string;
  /** Without it there are no axis lines and no guides. */
  axisColor?: string;
}

interface Props extends AreaColors {
  layout: AreaLayout;
  touched?: { left: number; top: number };
}

/**
 * The picture reaches twice this, 8, below the bottom line, so that a marker there isn't cut off:
 * the touched one needs 7, its radius of 6 and half its outline.
 */
const markerRadius = 4;

/** All of an area chart but its texts. */
export function AreaDrawing({ layout, touched, lineColor, axisColor, ...colors }: Props) {
  const { fillColor = lineColor, markerColor = lineColor } = colors;
  // The last tick must be the highest, as the value axis is drawn from it down to `bottom`. `left`
  // is the markers' key, so no two marks may share one.
  const { marks, ticks, plotWidth, bottom } = layout;
  // Each chart needs a gradient ID of its own, and React's may hold characters that don't suit a
  // `url(#…)` reference.
  const fade = useId().replace(/\W/g, "");
  return (
    <Svg width={plotWidth} height={bottom + 2 * markerRadius}>
      <Defs>
        <LinearGradient id={fade} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0.1" stopColor={fillColor} stopOpacity={0.4} />
          <Stop offset="0.95" stopColor={fillColor} stopOpacity={0.04} />
        </LinearGradient>
      </Defs>
      {!!axisColor && (
        <>
          {ticks.map(({ value, top }) => (
            <Line key={value} x1={0} x2={plotWidth} y1={top} y2={top} stroke={axisColor} strokeOpacity={0.18} />
          ))}
          <Path d={`M0.5,${ticks.at(-1)?.top ?? 0}V${bottom}H${plotWidth}`} stroke={axisColor} fill="none" />
        </>
      )}
      <Path d={layout.areaPath} fill={`url(#${fade})`} />
      <Path d={layout.linePath} stroke={lineColor} strokeWidth={2.5} strokeLinecap="round" fill="none" />
      {touched && <Path d={`M${touched.left},${touched.top}V${bottom}`} stroke={lineColor} strokeDasharray="3 3" />}
      {marks.map(({ left, top }) => (
        <Circle
          key={left}
          cx={left}
          cy={top}
          r={markerRadius}
          fill={Colors.white}
          stroke={markerColor}
          strokeWidth={1.5}
        />
      ))}
      {touched && (
        <Circle cx={touched.left} cy={touched.top} r={6} fill={lineColor} stroke={Colors.white} strokeWidth={2} />
      )}
    </Svg>
  );
}
