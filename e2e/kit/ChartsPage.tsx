/*
 * Draws the chart, gauge and bar components with fixed sample data, one page for the area charts
 * and one for the gauges and bars. Small helpers turn plain lists of numbers and colours into the
 * points and bands that the components take. Both pages read the theme's mode from context, so
 * their colours change with it. Nothing is loaded or kept in state, and the same mode gives the
 * same page.
 */
import { useContext } from "react";
import { View } from "react-native";
import { Colors } from "@/tables/Colors";
import { Text } from "@/ui/base/Text";
import { AreaChart } from "@/ui/charts/AreaChart";
import { BandBar } from "@/ui/charts/BandBar";
import { Gauge } from "@/ui/charts/Gauge";
import { ThemeContext } from "@/ui/theme/ThemeContext";
import { Samples, Sheet } from "./Sheet";

/**
 * The position of a value picks its month, so a list given to monthly can hold 12 values at most;
 * a 13th would be labelled "undefined".
 */
const months = ["Jan", "Feb", "Mar", "Apr", "May", "Jun", "Jul", "Aug", "Sep", "Oct", "Nov", "Dec"];
/**
 * The label has two lines: the first value becomes "Jan\n2024", or "Jan\n15 2023" when below is
 * "15 2023".
 */
const monthly = (values: number[], below = "2024") =>
  values.map((y, index) => ({ x: `${months[index]}\n${below}`, y }));
/**
 * One point for each of 31 days, repeating every seven: 3, 8, 6, 4, 9 and then two zeros. Day 1,
 * for example, gives 3 + 5 % 7 = 8, under the label "2".
 */
const scans = Array.from({ length: 31 }, (_, day) => ({ x: `${day + 1}`, y: day % 7 > 4 ? 0 : 3 + ((day * 5) % 7) }));

const { lightModeRed: red, lightModeOrange: orange, lightModeGreen: green, gray600: gray } = Colors;
/**
 * The colours decide how many bands there are. A colour without a weight gets 1, so an empty list
 * of weights makes equal bands, while a weight of 0 is kept.
 */
const weighted = (weights: number[], colors: string[]) =>
  colors.map((color, index) => ({ color, weight: weights[index] ?? 1 }));
/**
 * The keys have to match the theme's modes, since the needle gauges look their five colours up by
 * mode.
 */
const ratingColors = {
  light: [Colors.punch, Colors.webOrange, Colors.goldenrod, Colors.atlantis, Colors.chateauGreen],
  dark: [Colors.wildWatermelon, Colors.lavendarPink, Colors.fairPink, Colors.onahau, Colors.dodgerBlue],
};

export function ChartsPage() {
  // Any mode other than "light" gets the dark colours.
  const isLight = useContext(ThemeContext).mode === "light";
  // The second chart has 22 points: the leading one, twelve months and nine more. In the chart
  // from 0 to 50, 80 lies above the axis, -4 below it, and NaN stands for a month without a
  // number.
  return (
    <Sheet>
      <Samples name="A fixed axis with its lines">
        <AreaChart
          summary="Credit scores"
          points={monthly([642, 668, 661, 703, 724, 751])}
          min={300}
          max={999}
          axisColor={isLight ? Colors.gray500 : Colors.gray200}
        />
      </Samples>
      <Samples name="A leading point; more points than fit its box">
        <AreaChart
          summary="Business scores"
          hasLeadingPoint
          points={[
            { x: "0", y: 48 },
            ...monthly([48, 52, 51, 60, 57, 66, 71, 69, 78, 74, 70, 73], "15 2023"),
            ...monthly([48, 52, 51, 60, 57, 66, 71, 69, 78], "15 2024"),
          ]}
          max={119}
          labelSize={10}
          lineColor={Colors.lightModeBlue}
          fillColor={isLight ? Colors.vqDarkBlue : Colors.vqBlue}
        />
      </Samples>
      <Samples name="A free axis; counts">
        <AreaChart summary="Daily scans" points={scans} isCount />
      </Samples>
      <Samples name="Beyond the axis, and no number">
        <AreaChart summary="Days beyond terms" points={monthly([12, NaN, 80, -4, 20])} min={0} max={50} />
      </Samples>
      <Samples name="One point, and none">
        <AreaChart summary="One class" points={monthly([3])} max={5} />
        <AreaChart summary="Nothing" points={[]} />
      </Samples>
    </Sheet>
  );
}

export function GaugesPage() {
  const { mode } = useContext(ThemeContext);
  // The weights add up to 10, so the bands' shares are 49, 40 and 11 percent. Only a missing value
  // is written as "NA"; a score of 0 would still be shown as 0.
  const safety = (value: number | undefined, colors: string[]) => (
    <Gauge
      summary={`Safety score ${value}`}
      pointer="ring"
      diameter={320}
      value={value}
      bands={weighted([4.9, 4, 1.1], colors)}
    >
      <Text style={{ fontSize: 50 }}>{value ?? "NA"}</Text>
    </Gauge>
  );
  return (
    <Sheet>
      <Samples name="A ring: at a value, at the end, without a value">
        {safety(72, [red, orange, gray])}
        {safety(100, [red, orange, Colors.lightModeBlue])}
        {safety(undefined, [gray, gray, gray])}
      </Samples>
      <Samples name="A needle">
        <View style={{ flexDirection: "row", gap: 15 }}>
          {[1, 68, 100].map((value) => (
            <View key={value} style={{ flex: 1 }}>
              <Gauge
                summary={`${value} out of 100`}
                pointer="needle"
                diameter={130}
                min={1}
                value={value}
                bands={weighted([], ratingColors[mode])}
              >
                <Text extraBold style={{ fontSize: 30 }}>
                  {value}
                </Text>
              </Gauge>
            </View>
          ))}
        </View>
      </Samples>
      <Samples name="Bars">
        <BandBar
          summary="Payment score 86"
          value={86}
          bands={weighted([5, 3, 2], [red, orange, green])}
          thickness={15}
          pointerSize={22}
          pointerColor={green}
        />
        <BandBar
          summary="Credit score 724"
          value={724}
          min={300}
          max={850}
          bands={weighted([], [Colors.vqBlue])}
          thickness={1}
          pointerSize={12}
          pointerColor={green}
          isPointerFilled
        >
          <Text greenPalette style={{ fontSize: 16 }}>
            724
          </Text>
        </BandBar>
      </Samples>
    </Sheet>
  );
}
