import { useContext, useRef, useState } from "react";
import { View as PlatformView, ScrollView, type TextStyle } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { windowSize } from "@/platform/windowSize";
import { Text, type ThemedTextProps } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { getColor, getPalette } from "@/ui/theme/getPalette";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { ThemeContext } from "@/ui/theme/ThemeContext";
import { type AreaColors, AreaDrawing } from "./AreaDrawing";
import { areaLayout, nearestMark, type Series, textWidth } from "./areaLayout";
import { clamp } from "./chartScales";

/** On a screen of any size: a finger stays as it is, and a phone can't draw a picture of any width. */
const leastSpacing = 24;
const mostWidth = 2000;

export interface AreaChartProps extends Series, Partial<AreaColors> {
  /** What a screen reader says in place of the picture. */
  summary: string;
  labelSize?: number;
  /** Without the labels, before scaling. */
  plotHeight?: number;
  testID?: string;
}

/**
 * A line through values over time with the area below it. A touch tells the nearest value. All points fit the chart's box,
 * unless they would stand too close: then it scrolls sideways beside its value axis and begins at the last ones.
 */
export function AreaChart(props: AreaChartProps) {
  const { summary, labelSize = 12, plotHeight = 170, testID } = props;
  const { scaleFont } = useContext(OrientationContext);
  const brandColor = getColor(getPalette(useContext(ThemeContext)), { buttonPrimary: true });
  const { fontScale } = windowSize.useWindowSize();
  const [boxWidth, setBoxWidth] = useState(0);
  // By what it shows: a tooltip must not pass to another series' point in the same place.
  const [touch, setTouch] = useState<{ index: number; x: string; y: number }>();
  const scroll = useRef<ScrollView>(null);

  // The labels have their places worked out, so they are grown here and not by the system.
  const growth = Math.min(fontScale, AppConstants.maxFontSizeMultiplier.medium);
  const label = textMetrics(scaleFont(labelSize) * growth);
  const tip = textMetrics(scaleFont(14) * growth);
  const headroom = tip.lineHeight + 2 * tipPadding + tipDistance;
  const width = Math.max(boxWidth, Math.min(props.points.length * leastSpacing, mostWidth));
  const layout = areaLayout(props, { width, plotHeight: scaleFont(plotHeight), fontSize: label.fontSize, headroom });
  const { marks, plotWidth, labelWidth } = layout;
  const labelsTop = layout.bottom + 10;
  const height = labelsTop + layout.labelLines * label.lineHeight + 6;
  const mark = touch && marks[touch.index];
  const touched = mark && mark.x === touch.x && mark.y === touch.y ? mark : undefined;

  if (marks.length === 0) {
    return (
      <PlatformView testID={testID} style={{ minHeight: 100, justifyContent: "center" }}>
        <Text bold style={{ fontSize: scaleFont(14), textAlign: "center" }}>
          {MessageConstants.Common.noData}
        </Text>
      </PlatformView>
    );
  }

  const handleTouch = (left: number) => {
    const index = nearestMark(layout, left);
    const nearest = marks[index];
    setTouch(nearest && { index, x: nearest.x, y: nearest.y });
  };

  return (
    <PlatformView
      accessible
      accessibilityRole="image"
      accessibilityLabel={summary}
      testID={testID}
      style={{ flexDirection: "row", alignSelf: "stretch", height }}
      onLayout={({ nativeEvent }) => setBoxWidth(nativeEvent.layout.width)}
    >
      <PlatformView aria-hidden style={{ width: layout.axisWidth }}>
        {layout.ticks.map(({ value, top }) => (
          <Label
            key={value}
            style={{ ...label, top: top - label.lineHeight / 2, left: 0, right: 6, textAlign: "right" }}
          >
            {value}
          </Label>
        ))}
      </PlatformView>
      {boxWidth > 0 && (
        <ScrollView
          ref={scroll}
          horizontal
          importantForAccessibility="no-hide-descendants"
          scrollEnabled={width > boxWidth}
          persistentScrollbar
          style={{ flex: 1 }}
          onContentSizeChange={() => {
            scroll.current?.scrollToEnd({ animated: false });
            scroll.current?.flashScrollIndicators();
          }}
        >
          <PlatformView
            // A touch's place counts from the view that it hits.
            style={{ width: plotWidth, height, pointerEvents: "box-only" }}
            onStartShouldSetResponder={() => true}
            onResponderRelease={({ nativeEvent }) => handleTouch(nativeEvent.locationX)}
          >
            <AreaDrawing
              layout={layout}
              touched={touched}
              lineColor={props.lineColor ?? brandColor}
              fillColor={props.fillColor}
              markerColor={props.markerColor}
              axisColor={props.axisColor}
            />
            {marks
              .filter(({ isLabelled }) => isLabelled)
              .map(({ x, left }) => (
                <Label key={left} style={{ ...label, top: labelsTop, left: left - labelWidth / 2, width: labelWidth }}>
                  {x}
                </Label>
              ))}
            {touched && <Tooltip mark={touched} metrics={tip} plotWidth={plotWidth} />}
          </PlatformView>
        </ScrollView>
      )}
    </PlatformView>
  );
}

const textMetrics = (fontSize: number) => ({ fontSize, lineHeight: Math.ceil(fontSize * 1.35) });
const fixedSize = { allowFontScaling: false, adjustsFontSizeToFit: false };

function Label({ style, children }: { style: TextStyle; children: ThemedTextProps["children"] }) {
  return (
    <Text {...fixedSize} style={{ position: "absolute", textAlign: "center", ...style }}>
      {children}
    </Text>
  );
}

const tipPadding = 3;
const tipDistance = 11;

interface TooltipProps {
  mark: { y: number; left: number; top: number };
  metrics: ReturnType<typeof textMetrics>;
  plotWidth: number;
}

function Tooltip({ mark, metrics, plotWidth }: TooltipProps) {
  const width = textWidth(`${mark.y}`, metrics.fontSize) + 16;
  const left = clamp(mark.left - width / 2, 0, plotWidth - width);
  const top = mark.top - metrics.lineHeight - 2 * tipPadding - tipDistance;
  return (
    <View
      oppositePalette
      enforceChildProperties
      viewStyle={{ position: "absolute", left, top, width, paddingVertical: tipPadding, borderRadius: 8 }}
    >
      <Text oppositePalette semiBold {...fixedSize} style={{ ...metrics, textAlign: "center" }}>
        {mark.y}
      </Text>
    </View>
  );
}
