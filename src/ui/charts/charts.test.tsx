/*
 * Checks the charts in two ways. The pure functions `valueAxis` and `areaLayout` are compared with
 * worked-out ticks, marks and paths. The components are rendered, and since the test renderer lays
 * nothing out, `AreaChart` gets its width from a layout event fired by hand, before any touch.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { ScrollView } from "react-native";
import { AreaChart } from "./AreaChart";
import { areaLayout } from "./areaLayout";
import { BandBar } from "./BandBar";
import { valueAxis } from "./chartScales";
import { Gauge } from "./Gauge";

/**
 * The lower end of the value axis stands at a top of 130, the headroom and the plot together, and
 * the upper end at 30.
 */
const frame = { width: 320, plotHeight: 100, fontSize: 12, headroom: 30 };
const series = (...values: number[]) => values.map((y, index) => ({ x: `Jan\n${2000 + index}`, y }));

// In the first case 699 / 7 is 99.86, which none of 10, 20 and 50 reaches, so the step is 100 and
// the fixed 999 gets no tick. Two zeros have no span, so that axis is made to end at 1.
test.each([
  [[700], { min: 300, max: 999 }, { min: 300, max: 999, ticks: [300, 400, 500, 600, 700, 800, 900] }],
  [[55], { max: 119 }, { min: 0, max: 119, ticks: [0, 20, 40, 60, 80, 100] }],
  [[1, 2], {}, { min: 0, max: 2, ticks: [0, 1, 2] }],
  [[0, 0], {}, { min: 0, max: 1, ticks: [0, 1] }],
  [[-3, 17], {}, { min: -5, max: 20, ticks: [-5, 0, 5, 10, 15, 20] }],
  [[0.45], {}, { min: 0, max: 0.5, ticks: [0, 0.1, 0.2, 0.3, 0.4, 0.5] }],
])("the axis of %j within %j has round ticks", (values, fixed, axis) => {
  expect(valueAxis(values, fixed)).toEqual(axis);
});

test("what is no number is left out, and a value beyond the axis is drawn at its end", () => {
  const { marks, areaPath } = areaLayout({ points: series(-5, NaN, 25, Infinity, 80), min: 0, max: 50 }, frame);
  expect(marks.map(({ y }) => y)).toEqual([-5, 25, 80]);
  // -5 is held at 0 and 80 at 50; 25 is halfway, at 30 + 100 * 0.5.
  expect(marks.map(({ top }) => top)).toEqual([130, 80, 30]);
  expect(areaPath).not.toContain("NaN");
});

test.each([1, 2, 7, 40])("the labels of %i points stay inside and apart, and the last one shows", (count) => {
  for (const hasLeadingPoint of [false, true]) {
    const points = series(...Array(count + Number(hasLeadingPoint)).fill(5));
    const { marks, labelWidth, plotWidth } = areaLayout({ points, hasLeadingPoint }, frame);
    // The leading point is added on top of `count` and gets no mark, so both rounds expect the
    // same number.
    expect(marks).toHaveLength(count);
    expect(marks.at(-1)?.isLabelled).toBe(true);
    // The right edge of the label before. With 40 points the spacing is 266 / 39 = 6.8 and a label
    // takes 38, so one in six shows, counted back from the last.
    let taken = 0;
    for (const { left } of marks.filter(({ isLabelled }) => isLabelled)) {
      expect(left - labelWidth / 2).toBeGreaterThanOrEqual(taken - 0.01);
      taken = left + labelWidth / 2;
    }
    expect(taken).toBeLessThanOrEqual(plotWidth + 0.01);
  }
});

test("all points fit the chart's box, unless a finger couldn't tell them apart", () => {
  for (const [count, isScrolling] of [
    [2, false],
    [13, false],
    [14, true],
  ] as const) {
    render(<AreaChart summary={`${count}`} points={series(...Array(count).fill(5))} />);
    fireEvent(screen.getByLabelText(`${count}`), "layout", { nativeEvent: { layout: { width: 320 } } });
    expect(screen.UNSAFE_getByType(ScrollView).props.scrollEnabled).toBe(isScrolling);
  }
});

test("a touch tells the nearest value until the series changes; without a value there is a sentence", () => {
  const chart = (...values: number[]) => <AreaChart summary="Scores" points={series(...values)} min={300} max={999} />;
  const hidden = { includeHiddenElements: true };
  const { rerender } = render(chart(655, 688, 712));
  fireEvent(screen.getByLabelText("Scores"), "layout", { nativeEvent: { layout: { width: 320 } } });
  // `find` throws unless one node matches; the check for `horizontal` passes over the scroll view.
  const plot = screen.UNSAFE_root.find(
    ({ props }: { props: object }) => "onResponderRelease" in props && "style" in props && !("horizontal" in props),
  );
  fireEvent(plot, "responderRelease", { nativeEvent: { locationX: 170 } });
  expect(screen.getByText("688", hidden)).toBeTruthy();
  rerender(chart(655, 644, 712));
  // 644 now stands where 688 was touched, so the choice itself must be gone, not just its old
  // text.
  expect(screen.queryByText(/688|644/, hidden)).toBeNull();
  rerender(chart(NaN));
  expect(screen.getByText("No Data To Display.")).toBeTruthy();
});

test("a pointer rests at the end that its value lies beyond, and without a number there is none", () => {
  const scale = { summary: "Score", bands: [{ weight: 1, color: "red" }] };
  const drawn = (value?: number) =>
    JSON.stringify(
      render(
        <>
          <Gauge {...scale} value={value} pointer="ring" diameter={300} />
          <Gauge {...scale} value={value} pointer="needle" diameter={130} />
          <BandBar {...scale} value={value} thickness={15} pointerSize={20} pointerColor="red" />
        </>,
      ).toJSON(),
    );
  expect(drawn(250)).toBe(drawn(100));
  expect(drawn(-3)).toBe(drawn(0));
  expect(drawn(NaN)).toBe(drawn());
  // Three different drawings show that the equalities above don't hold merely because the pointer
  // never moves.
  expect(new Set([drawn(), drawn(0), drawn(100)]).size).toBe(3);
});
