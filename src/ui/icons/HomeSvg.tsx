import { Path } from "react-native-svg";
import { Drawing, type DrawingProps } from "./Drawing";

/** A square, a bar beside it and a panel below both. */
export const HomeSvg = (given: DrawingProps) => (
  <Drawing viewBox="0 0 17.25 17.25" width={17.25} height={17.25} given={given}>
    <Path
      fillRule="evenodd"
      d="M1.6 .6h3a1 1 0 0 1 1 1v3a1 1 0 0 1 -1 1h-3a1 1 0 0 1 -1 -1v-3a1 1 0 0 1 1 -1z
       M8.6 .6h7a1 1 0 0 1 1 1v3a1 1 0 0 1 -1 1h-7a1 1 0 0 1 -1 -1v-3a1 1 0 0 1 1 -1z
       M1.6 7.6h14a1 1 0 0 1 1 1v7a1 1 0 0 1 -1 1h-14a1 1 0 0 1 -1 -1v-7a1 1 0 0 1 1 -1z"
    />
  </Drawing>
);
