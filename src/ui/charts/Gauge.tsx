import { arc } from "d3-shape";
import { type PropsWithChildren, useContext } from "react";
import { View } from "react-native";
import Svg, { Circle, G, Path } from "react-native-svg";
import { Colors } from "@/tables/Colors";
import { getColor, getPalette } from "@/ui/theme/getPalette";
import { ThemeContext } from "@/ui/theme/ThemeContext";
import { type Band, clamp, placeBands, shareOf } from "./chartScales";

export interface GaugeProps extends PropsWithChildren {
  /** From the left end to the right. */
  bands: readonly Band[];
  /** Without a number there is no pointer; beyond an end the pointer rests there. */
  value?: number;
  min?: number;
  max?: number;
  /** A ring on the arcs leaves the hollow to the children; below a needle they follow the gauge. */
  pointer: "ring" | "needle";
  /** The gauge fills its box up to this width. */
  diameter: number;
  /** What a screen reader says in place of the picture and the children. */
  summary: string;
  testID?: string;
}

/** In the drawing's own units: the middle of the dial is at 0, 0. `hollow`, in percent of the width, lifts the children. */
const radius = 100;
const looks = {
  ring: { thickness: 15, cornerRadius: 7.5, margin: 4, below: 4, hollow: 27 },
  needle: { thickness: 30, cornerRadius: 4, margin: 0, below: 11, hollow: 0 },
} as const;
const gap = (1.5 * Math.PI) / 180;

/** Clockwise from the top. */
const angleOf = (share: number) => (share - 0.5) * Math.PI;

/** A half circle of coloured arcs with a pointer at a value. */
export function Gauge({ bands, value, min = 0, max = 100, pointer, diameter, summary, testID, children }: GaugeProps) {
  const { thickness, cornerRadius, margin, below, hollow } = looks[pointer];
  const share = shareOf(value, min, max);
  const reach = radius + margin;
  const drawArc = arc<{ from: number; to: number }>()
    .innerRadius(radius - thickness)
    .outerRadius(radius)
    .cornerRadius(cornerRadius)
    .padAngle(gap)
    .startAngle(({ from }) => angleOf(from))
    .endAngle(({ to }) => angleOf(to));
  const Pointer = pointer === "ring" ? Ring : Needle;
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={summary}
      testID={testID}
      style={{ width: "100%", maxWidth: diameter, alignSelf: "center" }}
    >
      <View style={{ aspectRatio: (2 * reach) / (reach + below) }}>
        <Svg width="100%" height="100%" viewBox={`${-reach} ${-reach} ${2 * reach} ${reach + below}`}>
          {placeBands(bands).map((band) => (
            <Path key={band.from} d={drawArc(band) ?? ""} fill={band.color} />
          ))}
          {share !== undefined && <Pointer share={share} />}
        </Svg>
      </View>
      {!!children && (
        <View aria-hidden style={{ flexDirection: "row", marginTop: `${-hollow}%` }}>
          {/* However low the children are, what follows stays below the arcs. */}
          <View style={{ paddingTop: `${hollow}%` }} />
          <View style={{ flex: 1, alignItems: "center", justifyContent: "flex-end" }}>{children}</View>
        </View>
      )}
    </View>
  );
}

function Ring({ share }: { share: number }) {
  const { thickness } = looks.ring;
  const track = radius - thickness / 2;
  // At an end it covers the arc's round tip.
  const furthest = Math.PI / 2 - thickness / 2 / track;
  const angle = clamp(angleOf(share), -furthest, furthest);
  return (
    <Circle
      cx={track * Math.sin(angle)}
      cy={-track * Math.cos(angle)}
      r={thickness / 2 + 2}
      fill={Colors.white}
      stroke={Colors.black}
      strokeWidth={2}
    />
  );
}

function Needle({ share }: { share: number }) {
  const palette = getPalette(useContext(ThemeContext));
  const ink = getColor(palette, { oppositePalette: true });
  const paper = getColor(palette, { screenBackground: true });
  return (
    <G transform={`rotate(${(share - 0.5) * 180})`}>
      {/* Its outline keeps it apart from a band of any colour. */}
      <Path d="M-6,0L-1.8,-84Q0,-88 1.8,-84L6,0Z" fill={ink} stroke={paper} strokeWidth={1.5} />
      <Circle r={10} fill={ink} />
      <Circle r={4} fill={paper} />
    </G>
  );
}
