/*
 * Turns design sizes into style objects by way of the orientation's scale functions: widths
 * through `scaleX`, heights through `scaleY`, fonts through `scaleFont`. Callers therefore pass
 * unscaled numbers; a size scaled beforehand would be scaled twice. The style objects are built
 * anew on each call, so a caller can spread one and override parts of it. The `as const` marks
 * keep values such as "row" literal, as the style types demand.
 */
import type { OrientationContextProperties as Orientation } from "@/ui/theme/OrientationContext";

/**
 * Spread in only when a flag asks for it. A false flag spreads to nothing, so the key is absent
 * and can't override another style's decoration.
 */
const underlined = { textDecorationLine: "underline" } as const;

/**
 * Serves under two names, `getDateStyle` and `getTextStyle`, and is the base of `getTitleStyle`,
 * so a change here reaches all three. `space` is applied both above and below: 10 takes up 20
 * before scaling.
 */
const getTextStyle = ({ scaleY, scaleFont }: Orientation, size: number, space: number) => ({
  fontSize: scaleFont(size),
  marginTop: scaleY(space),
  marginBottom: scaleY(space),
});

/** The sizes and margins that the consumer's and the business's credit screens share. */
export const creditStyleHelpers = {
  getCardPageTitleStyle: ({ scaleX, scaleFont }: Orientation, size: number) => ({
    fontSize: scaleFont(size),
    flex: 0.5,
    marginLeft: scaleX(5),
  }),

  getCardStyle: ({ scaleX, scaleY }: Orientation, margin: number) =>
    ({
      flexDirection: "row",
      alignItems: "center",
      marginTop: scaleY(margin),
      marginBottom: scaleY(margin),
      marginRight: scaleX(5),
    }) as const,

  getDateStyle: getTextStyle,

  // The three flags go by position, so to set `left` a caller must also pass `tight` and
  // `underline`. Tight moves the space rather than just shrinking it: the margins go from 10 above
  // and 10 below to 15 above and 0 below. `pageMargin` is used as it comes, without scaling.
  getErrorTitleStyle: (
    { pageMargin, scaleY, scaleFont }: Orientation,
    size: number,
    tight = false,
    underline = false,
    left = false,
  ) =>
    ({
      fontSize: scaleFont(size),
      height: "auto",
      textAlign: left ? "left" : "center",
      marginTop: scaleY(tight ? 15 : 10),
      marginBottom: tight ? 0 : scaleY(10),
      marginHorizontal: pageMargin,
      ...(underline && underlined),
    }) as const,

  // Without `dimmed` no opacity is set at all, so one from another style in the same list still
  // holds.
  getNormalTitleStyle: (
    { scaleY, scaleFont }: Orientation,
    size: number,
    top: number,
    underline = false,
    dimmed = false,
  ) => ({
    fontSize: scaleFont(size),
    marginTop: scaleY(top),
    ...(underline && underlined),
    ...(dimmed && { opacity: 0.5 }),
  }),

  getPointStatusStyle: ({ scaleX, scaleFont }: Orientation, size: number, left: number) =>
    ({ fontSize: scaleFont(size), flex: 0.4, textAlign: "right", marginLeft: scaleX(left) }) as const,

  // `space` counts three times, as padding above and below and as margin above: 10 adds 30 before
  // scaling. The `flex: 1` lets the row grow within its parent; a caller that wants the height of
  // the content has to unset it.
  getRowContainerStyle: ({ scaleY }: Orientation, space: number) =>
    ({
      paddingTop: scaleY(space),
      paddingBottom: scaleY(space),
      marginTop: scaleY(space),
      flex: 1,
      flexDirection: "row",
      borderWidth: 1,
    }) as const,

  getScoreStyle: ({ scaleFont }: Orientation, size: number) =>
    ({ fontSize: scaleFont(size), textAlign: "left", textAlignVertical: "top" }) as const,

  getScoreStyleForBar: ({ scaleY, scaleFont }: Orientation, size: number, top: number) => ({
    fontSize: scaleFont(size),
    marginTop: scaleY(top),
    marginBottom: scaleY(2),
  }),

  getScoreTrackerRowContainerStyle: () =>
    ({ flexDirection: "row", justifyContent: "space-between", alignItems: "center" }) as const,

  getScoreTrackerStyle: ({ scaleFont }: Orientation, size: number) => ({ fontSize: scaleFont(size) }),

  getSubtitleStyle: ({ scaleFont }: Orientation, size: number) => ({ fontSize: scaleFont(size), flex: 0.5 }),

  getTextStyle,

  // The shared size and margins come first, and the alignment is added to them.
  getTitleStyle: (orientation: Orientation, size: number, space: number) =>
    ({ ...getTextStyle(orientation, size, space), alignSelf: "flex-start", textAlign: "left" }) as const,
};
