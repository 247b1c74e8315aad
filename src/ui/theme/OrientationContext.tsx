import { createContext, type PropsWithChildren, useEffect, useMemo, useState } from "react";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { useEdgeInsets } from "@/platform/useEdgeInsets";
import { windowSize } from "@/platform/windowSize";

export enum Orientation {
  Portrait = "portrait",
  Landscape = "landscape",
}

export interface OrientationContextProperties {
  isLandscape: boolean;
  orientation: Orientation;
  /** Widths, horizontal margins, icon sizes. */
  scaleX: (length: number) => number;
  /** Heights, vertical margins. */
  scaleY: (length: number) => number;
  scaleFont: (size: number) => number;
  /** What the notch takes of each side. */
  sideInset: number;
  /** From the sides of a page to its content. A background of the content's own has no margin. */
  pageMargin: number;
}

interface Size {
  width: number;
  height: number;
}

const orientationOf = ({ width, height }: Size) => (width > height ? Orientation.Landscape : Orientation.Portrait);

/** Scalers for layouts drawn on a screen of 350 by 680. A font grows half as much as a width. */
export function scalersFor(start: Size) {
  const drawn =
    orientationOf(start) === Orientation.Landscape ? { width: 680, height: 350 } : { width: 350, height: 680 };
  const scaleX = (length: number) => (start.width / drawn.width) * length;
  const scaleY = (length: number) => (start.height / drawn.height) * length;
  return { scaleX, scaleY, scaleFont: (size: number) => size + (scaleX(size) - size) * 0.5 };
}

function published(size: Size, scalers: ReturnType<typeof scalersFor>): OrientationContextProperties {
  const orientation = orientationOf(size);
  const isLandscape = orientation === Orientation.Landscape;
  return withSideInset({ isLandscape, orientation, ...scalers, sideInset: 0, pageMargin: 0 }, 0);
}

/** The same where the notch takes `sideInset` of each side. */
export function withSideInset(around: OrientationContextProperties, sideInset: number): OrientationContextProperties {
  return { ...around, sideInset, pageMargin: sideInset + around.scaleY(around.isLandscape ? 30 : 15) };
}

// The sizes keep the proportions of the window that the app started in; only the orientation follows a rotation.
const start = windowSize.current();
const scalers = scalersFor(start);
const unscaled = (length: number) => length;

export const OrientationContext = createContext(
  published(start, { scaleX: unscaled, scaleY: unscaled, scaleFont: unscaled }),
);

export function OrientationProvider({ children }: PropsWithChildren) {
  const [plain, setContext] = useState(published(start, scalers));
  const insets = useEdgeInsets();
  const sideInset = Math.max(insets.left, insets.right);
  // Where only one side has a notch or a bar of the system, a stack's header would begin beside its page.
  const evenInsets = useMemo(() => ({ ...insets, left: sideInset, right: sideInset }), [insets, sideInset]);
  const context = useMemo(() => withSideInset(plain, sideInset), [plain, sideInset]);
  // A new value at every change of size, so that whatever reads the window's size while it draws does so again.
  useEffect(() => windowSize.onChange((size) => setContext(published(size, scalers))), []);
  return (
    <SafeAreaInsetsContext value={evenInsets}>
      <OrientationContext value={context}>{children}</OrientationContext>
    </SafeAreaInsetsContext>
  );
}
