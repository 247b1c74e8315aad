/*
 * Builds the styles of the identity dialog for one orientation, mixing shared text and card styles
 * with its own sizes. The card's width is read from the window at each call, so a result kept from
 * before a rotation has the old width.
 */
import { windowSize } from "@/platform/windowSize";
import { CommonStyles, leastTouchSize } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

const centred = { alignItems: "center", justifyContent: "center" } as const;

export function getL3DialogStyle(orientation: OrientationContextProperties) {
  const { isLandscape, scaleX, scaleY, scaleFont } = orientation;
  const common = CommonStyles(orientation);
  // Width and height both come from `scaleY`, and the radius is half of that, which keeps the
  // badge a circle.
  const badgeSize = scaleY(50);
  // Two halves of 0.49 leave about 2% of the row, which `space-between` turns into the gap between
  // the buttons.
  const halfButton = { flex: 0.49, minWidth: 0, minHeight: leastTouchSize, borderRadius: 0 };
  return {
    background: { flex: 1 },
    area: { flex: 1, ...centred, marginVertical: 20 },
    card: { ...common.getModelViewStyle(), width: windowSize.current().width - 60, flexShrink: 1 },
    content: { alignItems: "center", padding: scaleX(20) },
    close: { position: "absolute", top: 5, right: 5, width: leastTouchSize, height: leastTouchSize, ...centred },
    badge: { width: badgeSize, height: badgeSize, borderRadius: badgeSize / 2, ...centred },
    title: common.getSubTitleStyle(25, 10, true),
    body: common.getSubTitleStyle(16, 10, true),
    description: common.getSubTitleStyle(isLandscape ? 10 : 12, 15, true),
    button: { minHeight: leastTouchSize, marginHorizontal: scaleX(20), marginBottom: scaleX(20) },
    spinner: { height: leastTouchSize, marginBottom: scaleX(20) },
    buttonText: { fontSize: scaleFont(16), textAlign: "center" },
    buttonRow: { flexDirection: "row", justifyContent: "space-between" },
    leftButton: { ...halfButton, borderBottomLeftRadius: 20 },
    rightButton: { ...halfButton, borderBottomRightRadius: 20 },
  } as const;
}
