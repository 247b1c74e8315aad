import { useContext } from "react";
import {
  type ImageStyle,
  Image as PlatformImage,
  type ImageProps as PlatformImageProps,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { type JsxAST, parse, SvgAst } from "react-native-svg";
import { Colors } from "@/tables/Colors";
import type { Picture } from "@/tables/images/picture";
import { ThemeContext } from "@/ui/theme/ThemeContext";

export interface ImageProps extends Omit<PlatformImageProps, "source"> {
  /** One of `Images`, a remote address as `{ uri }`, or whatever else React Native shows. */
  source: Picture | PlatformImageProps["source"];
}

const parsed = new Map<string, JsxAST | null>();

function shapesOf({ svg }: Picture) {
  if (!parsed.has(svg)) parsed.set(svg, parse(svg));
  return parsed.get(svg) ?? null;
}

const isPicture = (source: ImageProps["source"]): source is Picture =>
  typeof source === "object" && source !== null && "svg" in source;

function ownSize({ width, height }: Picture, given: ImageStyle): ViewStyle {
  if (given.width === undefined && given.height === undefined) return { width, height };
  return given.width === undefined || given.height === undefined ? { aspectRatio: width / height } : {};
}

/**
 * A picture of the app's own keeps its proportions in whatever size the style gives it. One without a colour takes that
 * of the texts, unless it is given a tint.
 */
export function Image({ source, ...props }: ImageProps) {
  const { mode } = useContext(ThemeContext);
  if (!isPicture(source)) return <PlatformImage {...props} source={source} />;
  const {
    tintColor = mode === "light" ? Colors.black : Colors.white,
    resizeMode: _,
    ...box
  } = (StyleSheet.flatten(props.style) ?? {}) as ImageStyle;
  return (
    <View
      testID={props.testID}
      accessible={props.accessible ?? !!props.accessibilityLabel}
      accessibilityRole={props.accessibilityRole}
      accessibilityLabel={props.accessibilityLabel}
      accessibilityHint={props.accessibilityHint}
      style={[ownSize(source, box), box as ViewStyle]}
    >
      <SvgAst
        ast={shapesOf(source)}
        override={{ width: "100%", height: "100%", color: props.tintColor ?? tintColor }}
      />
    </View>
  );
}
