/*
 * Builds small text and spacing styles for lists from the scaling functions of the current
 * orientation.
 */
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";

export const getCommonDividerStyle = ({ scaleY }: OrientationContextProperties, space: number) => ({
  height: 1,
  marginVertical: scaleY(space),
});

export const getListSectionStyle = ({ scaleY }: OrientationContextProperties, top: number) => ({
  marginTop: scaleY(top),
});

export const getListValueStyle = ({ scaleY, scaleFont }: OrientationContextProperties, size: number) =>
  ({ fontSize: scaleFont(size), textAlign: "left", marginTop: scaleY(5) }) as const;

/**
 * Without a top, or with 0, the style has no marginTop key, so it can't override one from a style
 * merged before it.
 */
export const getTitleStyle = ({ scaleY, scaleFont }: OrientationContextProperties, size: number, top?: number) =>
  ({ fontSize: scaleFont(size), textAlign: "left", height: "auto", ...(!!top && { marginTop: scaleY(top) }) }) as const;
