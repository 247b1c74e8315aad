/*
 * Draws an HTML string through RenderHTML in the app's fonts, with colours that follow the theme
 * and the palette flags. The caller's style becomes the base style, while styles for single tags,
 * list markers and the link handler are built beside it. The base style and the caller's tag
 * styles pass through useSame, so that equal values stay one object and don't restart the
 * renderer. htmlConfig is spread last: a key given there replaces the whole prop built here and
 * isn't merged with it.
 */
import { type MixedStyleDeclaration, RenderHTML, type RenderHTMLProps } from "@native-html/render";
import { useContext, useMemo } from "react";
import { type StyleProp, StyleSheet, type TextStyle } from "react-native";
import { grownStyle, ungrownSize } from "@/platform/textGrowth";
import { windowSize } from "@/platform/windowSize";
import { Colors } from "@/tables/Colors";
import type { PaletteFlags } from "@/tables/palettes";
import { useFontCap } from "@/ui/theme/FontCap";
import { Fonts } from "@/ui/theme/fonts";
import { getFontColor, getPalette } from "@/ui/theme/getPalette";
import { ThemeContext } from "@/ui/theme/ThemeContext";
import { openUrl } from "@/utils/links";
import { safeHtml, withoutStrayMarks } from "./safeHtml";

export interface HtmlThemeProps extends PaletteFlags, Pick<RenderHTMLProps, "tagsStyles" | "defaultTextProps"> {
  source: string;
  style?: StyleProp<TextStyle>;
  regularFont?: boolean;
  /** In place of the colour that the palette flags choose. */
  customColor?: string;
  contentWidth?: number;
  /** Wins over all the rest. */
  htmlConfig?: Partial<RenderHTMLProps>;
}

/**
 * The family itself is bold; the normal weight replaces the one that such tags have by default, so
 * that no second bolding is asked for.
 */
const boldFace = { fontFamily: Fonts.OpenSansBold, fontWeight: "normal" } as const;
const cell = { borderWidth: StyleSheet.hairlineWidth, borderColor: Colors.gray500, padding: 4 };
const boldTags = Object.fromEntries(["b", "strong", "h1", "h2", "h3", "h4", "h5", "h6"].map((tag) => [tag, boldFace]));
const ownStyles = { ...boldTags, th: { ...boldFace, ...cell }, td: cell };
const systemFonts = Object.values(Fonts);
const openLink = { onPress: (_event: unknown, address: string) => openUrl(address) };
const beforeText = { paddingRight: 6 };

/** The signs before a list's entries know no limit of growth, and those that are no letters don't grow at all. */
function markersFor(fontSize: number) {
  // A font size of 14 gives Math.round(19.04), which is 19.
  const lineHeight = Math.round(fontSize * 1.36); // the font's own
  // A numbered marker is enlarged once more when it is drawn, so the growth is taken back here
  // first; the bullet of `ul` isn't, and gets the grown size as it is.
  const letters = { fontSize: ungrownSize(fontSize), lineHeight: ungrownSize(lineHeight) };
  return {
    ol: { markerTextStyle: letters },
    ul: { markerBoxStyle: beforeText, markerTextStyle: { fontSize, lineHeight } },
  };
}

/** HTML in the app's fonts and colours. Scripts, frames and form controls are left out. */
export function HtmlTheme(props: HtmlThemeProps) {
  const { source, tagsStyles, htmlConfig } = props;
  const maxFontSizeMultiplier = useFontCap(props.defaultTextProps?.maxFontSizeMultiplier);
  const defaultTextProps = useMemo(
    () => ({ ...props.defaultTextProps, maxFontSizeMultiplier }),
    [props.defaultTextProps, maxFontSizeMultiplier],
  );
  const theme = useContext(ThemeContext);
  const { width, fontScale } = windowSize.useWindowSize();
  // Later entries win: the caller's style may replace the family, `regularFont` puts it back, and
  // the colour comes last, so a colour in `style` has no effect.
  const style = {
    fontFamily: Fonts.OpenSansRegular,
    ...StyleSheet.flatten(grownStyle(props.style, defaultTextProps)),
    ...(props.regularFont && { fontFamily: Fonts.OpenSansRegular }),
    color: props.customColor || getFontColor(getPalette(theme), props),
  };
  const linkColor = theme.mode === "light" ? Colors.vqDarkBlue : Colors.darkModeLinkBlue;

  // Without a cap the full fontScale counts. With a fontScale of 2 and a cap of 1.5 the growth is
  // 1.5, and the default size of 14 is drawn at 21.
  const growth = Math.min(fontScale, maxFontSizeMultiplier || fontScale);
  const drawnSize = (StyleSheet.flatten(props.style)?.fontSize ?? 14) * growth;
  const renderersProps = useMemo(() => ({ a: openLink, ...markersFor(drawnSize) }), [drawnSize]);

  // The renderer starts anew with each new object; callers make equal styles at each drawing.
  const baseStyle = useSame(style as MixedStyleDeclaration);
  const callerStyles = useSame(tagsStyles);
  const html = useMemo(() => ({ html: typeof source === "string" ? withoutStrayMarks(source) : "" }), [source]);
  // Tags are replaced whole, not property by property: a caller's `td` loses the cell border
  // unless it brings its own, and a caller's `a` is dropped for the link colour.
  const allTagsStyles = useMemo(
    () => ({ ...ownStyles, ...callerStyles, a: { color: linkColor } }),
    [callerStyles, linkColor],
  );
  return (
    <RenderHTML
      {...safeHtml}
      systemFonts={systemFonts}
      renderersProps={renderersProps}
      tagsStyles={allTagsStyles}
      contentWidth={props.contentWidth || width}
      defaultTextProps={defaultTextProps}
      baseStyle={baseStyle}
      emSize={style.fontSize}
      source={html}
      {...htmlConfig}
    />
  );
}

/** The same object for equal values. */
function useSame<T>(value: T): T {
  // Only plain data may pass through here, since functions and undefined entries don't survive
  // JSON. An undefined value has no text at all, and JSON.parse would throw on it, hence the check
  // below.
  const text = JSON.stringify(value);
  return useMemo(() => (text === undefined ? undefined : JSON.parse(text)) as T, [text]);
}
