/*
 * Draws the shared support mark in fixed white, scaled from an 18-unit square.
 */
import { Drawing, type DrawingProps } from "./Drawing";
import { SupportMark } from "./SupportSvg";

export const SupportActiveSvg = (given: DrawingProps) => (
  <Drawing viewBox="0 0 18 18" given={given}>
    <SupportMark color="#fff" />
  </Drawing>
);
