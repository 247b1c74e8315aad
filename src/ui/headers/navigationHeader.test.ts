/*
 * Checks the header's height on both sides of the window height where an iPhone's bar grows.
 */
import { os } from "@/platform/os";
import { navigationHeader } from "./navigationHeader";

/**
 * Each pair is for windows 736 and 737 high: 736 still counts as low.
 */
const heights = { android: { phone: [60, 60], tablet: [80, 80] }, ios: { phone: [80, 100], tablet: [130, 130] } };

test.each(["phone", "tablet"] as const)("the header of a %s fits its platform and window", (kind) => {
  device.deviceInfo.isTablet = () => kind === "tablet";
  const found = [736, 737].map((height) => {
    device.windowSize.change({ height });
    return navigationHeader().headerStyle;
  });
  expect(found).toEqual(heights[os][kind].map((height) => expect.objectContaining({ height })));
});
