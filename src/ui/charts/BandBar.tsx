import type { PropsWithChildren } from "react";
import { View } from "react-native";
import { Colors } from "@/tables/Colors";
import { type Band, placeBands, shareOf } from "./chartScales";

export interface BandBarProps extends PropsWithChildren {
  /** From the left end to the right. */
  bands: readonly Band[];
  /** Without a number there is no pointer; beyond an end the pointer rests there. */
  value?: number;
  min?: number;
  max?: number;
  thickness: number;
  /** At an end, half of it lies in the page's margin. */
  pointerSize: number;
  pointerColor: string;
  /** A dot in place of a ring. */
  isPointerFilled?: boolean;
  /** What a screen reader says in place of the picture and the children. */
  summary: string;
  testID?: string;
}

const captionWidth = 100;

/** A straight gauge. Its children, a short caption, stand above the pointer. */
export function BandBar(props: BandBarProps) {
  const { bands, value, min = 0, max = 100, thickness, pointerSize, pointerColor, children } = props;
  const share = shareOf(value, min, max);
  const left = `${(share ?? 0) * 100}%` as const;
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={props.summary} testID={props.testID}>
      {share !== undefined && !!children && (
        <View aria-hidden style={{ left, width: captionWidth, marginLeft: -captionWidth / 2, alignItems: "center" }}>
          {children}
        </View>
      )}
      <View style={{ height: Math.max(thickness, pointerSize), justifyContent: "center" }}>
        <View style={{ flexDirection: "row", height: thickness, borderRadius: thickness / 2, overflow: "hidden" }}>
          {placeBands(bands).map(({ from, to, color }) => (
            <View key={from} style={{ width: `${(to - from) * 100}%`, backgroundColor: color }} />
          ))}
        </View>
        {share !== undefined && (
          <View
            style={{
              position: "absolute",
              left,
              marginLeft: -pointerSize / 2,
              width: pointerSize,
              height: pointerSize,
              borderRadius: pointerSize / 2,
              borderWidth: 2,
              borderColor: pointerColor,
              backgroundColor: props.isPointerFilled ? pointerColor : Colors.white,
            }}
          />
        )}
      </View>
    </View>
  );
}
