import { Path } from "react-native-svg";
import { Drawing, type DrawingProps } from "./Drawing";

/** A padlock with a keyhole. */
export const VaultSvg = (given: DrawingProps) => (
  <Drawing viewBox="0 0 15.06 19.45" width={15.06} height={19.45} given={given}>
    <Path
      fillRule="evenodd"
      d="M2.53 7.6h.9v-2.9a4.1 4.1 0 0 1 8.2 0v2.9h.9a2 2 0 0 1 2 2v7.2a2 2 0 0 1 -2 2h-10a2 2 0 0 1 -2 -2v-7.2a2 2 0 0 1 2 -2z
       M5.03 7.6h5v-2.9a2.5 2.5 0 0 0 -5 0z
       M7.53 10.9a1.5 1.5 0 0 0 -.8 2.75v1.75h1.6v-1.75a1.5 1.5 0 0 0 -.8 -2.75z"
    />
  </Drawing>
);
