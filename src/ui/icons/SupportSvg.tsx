/*
 * Draws the support mark in a fixed grey and exports its shapes, so that another drawing can use
 * them in its own colour.
 */
import { Path } from "react-native-svg";
import { Drawing, type DrawingProps } from "./Drawing";

/** A question mark in a ring. */
export const SupportSvg = (given: DrawingProps) => (
  <Drawing viewBox="0 0 18 18" width={18} height={18} given={given}>
    <SupportMark color="#D9D9D9" />
  </Drawing>
);

/**
 * The colour is set on each path, the ring as stroke only and the question mark as fill only.
 */
export const SupportMark = ({ color }: { color: string }) => (
  <>
    <Path d="M9 1a8 8 0 1 1 0 16a8 8 0 1 1 0 -16z" fill="none" stroke={color} strokeWidth={1.2} />
    <Path
      fill={color}
      stroke="none"
      d="M8.2 10.7c0 -1.5 .6 -1.95 1.35 -2.55c.6 -.47 .95 -.78 .95 -1.4c0 -.75 -.6 -1.25 -1.5 -1.25c-.93 0 -1.53 .52 -1.62 1.38h-1.58c.1 -1.7 1.32 -2.78 3.22 -2.78c1.86 0 3.08 1.04 3.08 2.6c0 1.2 -.66 1.82 -1.4 2.4c-.68 .54 -.95 .8 -.95 1.6z M8.95 11.8a1 1 0 1 1 0 2a1 1 0 1 1 0 -2z"
    />
  </>
);
