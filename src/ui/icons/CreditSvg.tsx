import { Path } from "react-native-svg";
import { Drawing, type DrawingProps } from "./Drawing";

/** Three bars, the middle one the highest. */
export const CreditSvg = (given: DrawingProps) => (
  <Drawing viewBox="0 0 17.003 17.002" width={17.003} height={17.002} given={given}>
    <Path d="M.5 8.5h4v8h-4z M6.5 .5h4v16h-4z M12.5 4.5h4v12h-4z" strokeLinejoin="round" />
  </Drawing>
);
