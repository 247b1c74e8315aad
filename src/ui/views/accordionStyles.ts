/*
 * Builds the style table for accordion rows with their headers, bullets, cells and legends from
 * the scaling functions of the current orientation. Two local helpers make the variants of a
 * section header and of its text; the other styles are written out in one object. Sizes are worked
 * out during the call, so a caller has to call again when the orientation or the window width
 * changes.
 */
import { os } from "@/platform/os";
import { windowSize } from "@/platform/windowSize";
import { CommonStyles } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export const accordionStyles = (orientation: OrientationContextProperties) => {
  const { scaleX, scaleY, scaleFont } = orientation;
  // A negative number is allowed: header(-10) lets the row reach 10 scaled units past its usual
  // right edge, where header(15) stops short of it. The minimum height of 44 isn't scaled.
  const header = (marginRight: number) =>
    ({
      flex: 1,
      minHeight: 44,
      flexDirection: "row",
      justifyContent: "space-between",
      alignItems: "center",
      marginRight: scaleX(marginRight),
    }) as const;
  const headerText = (size: number, margin: number) =>
    ({
      textAlign: "left",
      fontSize: scaleFont(size),
      marginTop: scaleY(margin),
      marginBottom: scaleY(margin),
      flex: 0.9,
    }) as const;
  // The window width is read once per call: up to and including 360 the cell text gets size 12,
  // above that 15, before scaling.
  return {
    drawerSectionHeader: header(15),
    breachDetailsDrawerSectionHeader: header(-10),
    drawerSectionText: headerText(15, 15),
    breachDetailsDrawerSectionText: headerText(15, 8),
    breachFAQTitleText: headerText(14, 15),
    htmlStyle: { fontSize: scaleFont(13) },
    breachFAQDescriptionText: { fontSize: scaleFont(12) },
    phoneNumberText: { textDecorationLine: "underline" },
    bulletStyle: { fontSize: scaleFont(15), marginLeft: scaleX(5), marginBottom: scaleX(5) },
    bulletTextStyle: { fontSize: scaleFont(13), marginLeft: scaleX(5), marginBottom: scaleX(5), flex: 1 },
    container: CommonStyles(orientation).getCreditContainerStyle(10, 5, 5, 5, 5),
    cardContainer: { flexDirection: "row", alignItems: "center", marginVertical: scaleY(5), marginRight: scaleX(5) },
    title: { fontSize: scaleFont(15), flex: 0.5, marginLeft: scaleX(5) },
    subTitle: { fontSize: scaleFont(16), flex: 0.5, textAlign: "center" },
    noDataStyle: { textAlign: "center", marginVertical: scaleY(15), fontSize: scaleFont(18) },
    imageStyle: { marginRight: scaleX(5) },
    imageTextStyle: { fontSize: scaleFont(12), marginRight: scaleX(10) },
    textBody: { marginTop: scaleY(10), marginBottom: scaleY(10) },
    htmlBody: { paddingBottom: scaleY(10) },
    point: { flexDirection: "row", paddingRight: os === "ios" ? 0 : scaleX(15) },
    cell: { flex: 1, alignItems: "center", justifyContent: "center", margin: 10 },
    cellText: { fontSize: scaleFont(windowSize.current().width > 360 ? 15 : 12) },
    legend: { paddingTop: scaleY(10), paddingBottom: scaleY(20) },
    legendTitle: { fontSize: scaleFont(14) },
    legendMark: { flexDirection: "row", alignItems: "center" },
    iconTextViewStyle: { flexDirection: "column", alignItems: "flex-start" },
    iconImageTextViewStyle: {
      flex: 1,
      flexDirection: "row",
      flexWrap: "wrap",
      alignItems: "center",
      marginTop: scaleY(10),
    },
  } as const;
};

/**
 * Derived from the function, so a style added above is known here at once. The const assertions
 * keep words such as "row" literal, as style props demand.
 */
export type AccordionStyles = ReturnType<typeof accordionStyles>;
