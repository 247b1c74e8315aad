/*
 * Draws a tick as a single closed outline, in a box whose heights are negative.
 */
import { Path } from "react-native-svg";
import { Drawing, type DrawingProps } from "./Drawing";

export const CheckMark = (given: DrawingProps) => (
  <Drawing viewBox="0 -960 960 960" given={given}>
    <Path d="M392 -254L186 -460L248 -522L392 -378L712 -698L774 -636Z" />
  </Drawing>
);
