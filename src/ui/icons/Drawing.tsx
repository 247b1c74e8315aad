import { Svg, type SvgProps } from "react-native-svg";

const attributes = ["width", "height", "fill", "stroke", "strokeWidth", "opacity", "style", "testID"] as const;
export type DrawingProps = Pick<SvgProps, (typeof attributes)[number]>;

/**
 * A drawing with the caller's attributes in place of its own. Others are left out: a themed box hands its flags to
 * whatever lies in it, and a browser complains of attributes that no SVG has.
 */
export function Drawing({ given, ...own }: SvgProps & { given: DrawingProps }) {
  const laidOver = attributes.filter((name) => name in given).map((name) => [name, given[name]]);
  // A browser otherwise draws it below a box with a position, whatever the order.
  return <Svg {...own} {...Object.fromEntries(laidOver)} style={[{ position: "relative" }, given.style]} />;
}
