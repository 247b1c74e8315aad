/*
 * Draws a disc that touches all four edges of its box.
 */
import { Circle as Disc } from "react-native-svg";
import { Drawing, type DrawingProps } from "./Drawing";

export const Circle = (given: DrawingProps) => (
  <Drawing viewBox="0 0 16 16" given={given}>
    <Disc cx={8} cy={8} r={8} />
  </Drawing>
);
