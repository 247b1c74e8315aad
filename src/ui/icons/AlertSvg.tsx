import { Path } from "react-native-svg";
import { Drawing, type DrawingProps } from "./Drawing";

/** A crosshair: a ring with four ticks, a small ring in its middle. */
export const AlertSvg = (given: DrawingProps) => (
  <Drawing viewBox="0 0 21.7 21.8" fill="#d9d9d9" given={given}>
    <Path
      strokeWidth={0.3}
      fillRule="evenodd"
      d="M10.1 .9h1.5v2.1a8 8 0 0 1 7.2 7.2h2v1.5h-2a8 8 0 0 1 -7.2 7.2v2.1h-1.5v-2.1a8 8 0 0 1 -7.2 -7.2h-2v-1.5h2a8 8 0 0 1 7.2 -7.2z
         M10.85 4.45a6.5 6.5 0 1 0 0 13a6.5 6.5 0 1 0 0 -13z"
    />
    <Path
      strokeWidth={0.3}
      fillRule="evenodd"
      d="M10.85 7.95a3 3 0 1 1 0 6a3 3 0 1 1 0 -6z M10.85 9.35a1.6 1.6 0 1 0 0 3.2a1.6 1.6 0 1 0 0 -3.2z"
    />
  </Drawing>
);
