/*
 * Builds the styles of the password detail page, its generator panel and its strength meter from
 * the current orientation. Sizes pass through the scale functions, and landscape gets larger texts
 * and wider margins.
 */
import { vaultSheetLook } from "@/features/vault/vaultSheetLook";
import { CommonStyles, leastTouchSize } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export function passwordDetailStyles(orientation: OrientationContextProperties) {
  const { isLandscape, scaleX, scaleFont } = orientation;
  const common = CommonStyles(orientation);
  // The base of the other horizontal lines, which spread it and add to it. `as const` keeps "row"
  // and "center" as literal types, as the style types want them.
  const line = { flexDirection: "row", alignItems: "center", columnGap: scaleX(10) } as const;
  const fontSize = scaleFont(isLandscape ? 16 : 14);
  // `leastTouchSize` keeps what can be tapped large enough, however small its text. `close` is
  // positioned absolutely, so it takes no room in the panel and lies above its content. `track`
  // hides its overflow so that the bar inside gets the rounded ends.
  return {
    container: common.getContainerStyle(isLandscape ? 30 : 15),
    text: { fontSize, flexShrink: 1 },
    label: { fontSize: scaleFont(isLandscape ? 14 : 12), flexShrink: 1 },
    inputTitle: common.getInputTitleStyle(isLandscape ? 14 : 12, true),
    line,
    spreadLine: { ...line, justifyContent: "space-between", minHeight: leastTouchSize },
    favorite: { ...line, alignSelf: "flex-start", minHeight: leastTouchSize },

    generateButton: { marginTop: scaleX(10), minHeight: leastTouchSize },
    generateTitle: { fontSize, textAlign: "center" },
    panel: { marginTop: scaleX(10), paddingVertical: scaleX(10) },
    panelButton: {
      minWidth: leastTouchSize,
      minHeight: leastTouchSize,
      alignItems: "center",
      justifyContent: "center",
    },
    close: { position: "absolute", top: 0, right: 0, zIndex: 1 },
    lengthLine: { ...line, justifyContent: "center" },
    length: { fontSize: scaleFont(28), minWidth: scaleX(50), textAlign: "center" },

    meter: { rowGap: 5, marginVertical: scaleX(5) },
    meterLink: { minHeight: leastTouchSize, justifyContent: "center" },
    track: { height: 4, borderRadius: 2, overflow: "hidden" },

    lastChange: { marginTop: scaleX(20), rowGap: 5 },
    sheet: vaultSheetLook(orientation),
  } as const;
}
