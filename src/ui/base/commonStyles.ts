/*
 * Builds style fragments from the page margin and scaling functions of the current orientation.
 * Callers mostly pass sizes before scaling, and the builders scale fonts, widths and heights each
 * with its own function; a size that is scaled beforehand would grow twice. Some values, such as
 * corner radii and shadow blurs, are used as they are. The results are plain objects, to be merged
 * with others in a style list.
 */
import type { FlexAlignType } from "react-native";
import { windowSize } from "@/platform/windowSize";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

/** In points, on a screen of any size: a finger stays as it is. */
export const leastTouchSize = 44;

/** The pieces that most screens' styles are put together from. */
export const CommonStyles = ({ pageMargin, scaleX, scaleY, scaleFont }: OrientationContextProperties) => ({
  /** A page within its margins, with `size` above and below. */
  getContainerStyle: (size: number) =>
    ({ alignContent: "center", paddingHorizontal: pageMargin, paddingVertical: scaleX(size) }) as const,

  // Spacings that aren't given are left out rather than set to undefined, so the object holds only
  // what was asked for. A 0 counts as given and is kept. The radius is not scaled.
  getCreditContainerStyle: (
    borderRadius: number,
    marginVertical?: number,
    paddingHorizontal?: number,
    paddingVertical?: number,
    marginHorizontal?: number,
  ) => ({
    borderRadius,
    shadowOffset: { width: scaleX(2), height: scaleY(2) },
    shadowOpacity: 0.3,
    shadowRadius: 2,
    elevation: 2,
    ...(marginVertical !== undefined && { marginVertical: scaleY(marginVertical) }),
    ...(paddingHorizontal !== undefined && { paddingHorizontal: scaleX(paddingHorizontal) }),
    ...(paddingVertical !== undefined && { paddingVertical: scaleY(paddingVertical) }),
    ...(marginHorizontal !== undefined && { marginHorizontal: scaleX(marginHorizontal) }),
  }),

  getGridStyle: () => ({ flex: 1, flexDirection: "column", alignItems: "flex-start" }) as const,

  centerContainer: () => ({ flex: 1, justifyContent: "center", alignContent: "center" }) as const,

  // Reads the window when called, so a result that is kept doesn't follow a later rotation. A
  // window of 390 by 844 gives a box of 330 by 422.
  getCenterViewStyle: () => {
    const { width, height } = windowSize.current();
    return { width: width - 60, height: height / 2, alignSelf: "center" } as const;
  },

  // Fixed numbers throughout: unlike the credit container's, this shadow is the same on every
  // screen.
  getModelViewStyle: () => ({
    borderRadius: 20,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.25,
    shadowRadius: 3.84,
    elevation: 5,
  }),

  getFontSizeStyle: (size: number) => ({ fontSize: scaleFont(size) }),

  getPriceStyle: (size: number) => ({ fontSize: scaleFont(size), height: "auto" }) as const,

  getTitleStyle: (size: number, marginTop = 0) =>
    ({ fontSize: scaleFont(size), textAlign: "left", height: "auto", marginTop: scaleY(marginTop) }) as const,

  // Without a `marginTop` it stands 15 below what is above it, before scaling, where a title
  // stands at 0.
  getSubTitleStyle: (size: number, marginTop = 15, isCentered?: boolean) =>
    ({
      fontSize: scaleFont(size),
      textAlign: isCentered === true ? "center" : "left",
      height: "auto",
      marginTop: scaleY(marginTop),
    }) as const,

  // Half transparent unless `isOpaque` is set. The left margin scales with the width, the top one
  // with the height.
  getBoldRegularSubTitleStyle: (size: number, marginTop = 15, marginLeft = 0, isOpaque = false) =>
    ({
      fontSize: scaleFont(size),
      height: "auto",
      opacity: isOpaque ? 1 : 0.5,
      marginLeft: scaleX(marginLeft),
      marginTop: scaleY(marginTop),
    }) as const,

  // An empty `color` is left out like a missing one, so a colour from an earlier style in the list
  // stays.
  getStepTitleStyle: (size: number, color?: string) =>
    ({
      fontSize: scaleFont(size),
      textAlign: "left",
      height: "auto",
      marginBottom: scaleY(10),
      ...(color && { color }),
    }) as const,

  getAuthorizeStyle: (size: number, isUnderlined = false) =>
    ({
      fontSize: scaleFont(size),
      textAlign: "left",
      height: "auto",
      marginBottom: scaleY(10),
      ...(isUnderlined && { textDecorationLine: "underline" }),
    }) as const,

  getRoundButtonTextStyle: (size: number, sideMargin: number) =>
    ({
      fontSize: scaleFont(size),
      textAlign: "center",
      marginLeft: scaleX(sideMargin),
      marginRight: scaleX(sideMargin),
    }) as const,

  // `marginTop` is taken as it comes, while the font size is scaled here: a caller that wants a
  // scaled margin passes it scaled.
  bottomActionButton: (size: number, marginTop: number, alignSelf: FlexAlignType) => ({
    fontSize: scaleFont(size),
    marginTop,
    alignSelf,
  }),

  getInputContainerStyle: (top: number) => ({ paddingTop: scaleY(top), flexDirection: "row" }) as const,

  getInputTitleStyle: (size: number, hasTopDistance = false) =>
    ({
      paddingTop: hasTopDistance ? scaleY(12) : 0,
      fontSize: scaleFont(size),
      textAlign: "left",
      height: "auto",
    }) as const,

  getInputFieldStyle: (isPulledLeft = false) => ({ marginTop: scaleY(5), paddingLeft: isPulledLeft ? -5 : 0 }),

  // Has no colour of its own; the style it is merged with has to bring one for the line to show.
  getSeparatorStyle: (marginTop: number) => ({
    height: scaleY(0.5),
    marginTop: scaleY(marginTop),
    marginBottom: scaleY(0.5),
  }),
});
