/*
 * Checks the scaling arithmetic on its own, then the provider's response to a rotation and to
 * uneven insets. The hooks run inside the provider, and `device` stands for the phone whose window
 * changes.
 */
import { act, renderHook } from "@testing-library/react-native";
import { type PropsWithChildren, useContext } from "react";
import { SafeAreaInsetsContext, useSafeAreaInsets } from "react-native-safe-area-context";
import { windowSize } from "@/platform/windowSize";
import { OrientationContext, OrientationProvider, scalersFor } from "./OrientationContext";

// For 390 by 844, a width of 10 becomes 10 * 390 / 350. A font of 14 would become 15.6 by width,
// and half of that growth gives 14.8.
test.each([
  { width: 350, height: 680, x: 10, y: 10, font: 14 },
  { width: 390, height: 844, x: 11.142857, y: 12.411765, font: 14.8 },
  { width: 844, height: 390, x: 12.411765, y: 11.142857, font: 15.688235 },
  { width: 700, height: 700, x: 20, y: 10.294118, font: 21 }, // a square is portrait
])("a window of $width by $height scales what was drawn for a smaller one", ({ x, y, font, ...size }) => {
  const { scaleX, scaleY, scaleFont } = scalersFor(size);
  expect([scaleX(10), scaleY(10), scaleFont(14)]).toEqual([x, y, font].map((value) => expect.closeTo(value, 5)));
});

test("a rotation turns the orientation and leaves the sizes as they were", () => {
  const { result } = renderHook(() => useContext(OrientationContext), { wrapper: OrientationProvider });
  const before = result.current;
  expect(before.isLandscape).toBe(false);
  const { width, height } = windowSize.current();
  // Swapping the sides is what a rotation does to the window; the scalers keep to the window found
  // at import.
  act(() => device.windowSize.change({ width: height, height: width }));
  expect(result.current.isLandscape).toBe(true);
  expect(result.current.scaleX(10)).toBe(before.scaleX(10));
});

/**
 * Reads both contexts that the provider sets, in one render.
 */
const useEdges = () => ({ page: useContext(OrientationContext), header: useSafeAreaInsets() });

test("a page's margin keeps its content from the notch, and the header begins where the page does", () => {
  const besideNotch = ({ children }: PropsWithChildren) => (
    <SafeAreaInsetsContext value={{ top: 0, right: 47, bottom: 21, left: 0 }}>
      <OrientationProvider>{children}</OrientationProvider>
    </SafeAreaInsetsContext>
  );
  const { page, header } = renderHook(useEdges, { wrapper: besideNotch }).result.current;
  // The larger side inset plus the portrait margin of 15, scaled.
  expect(page.pageMargin).toBe(47 + page.scaleY(15));
  // Only the left changes, from 0 to 47, to equal the right.
  expect(header).toEqual({ top: 0, right: 47, bottom: 21, left: 47 });
});
