/*
 * Draws the titles of headers, in one line that shrinks to fit or as a title with a subtitle
 * below. A single title gets a second line once it is too long for one. Both forms are announced
 * as a header, and both limit how far the system's text size may enlarge them.
 */
import { View as PlatformView } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { shrinkToFit } from "@/platform/shrinkToFit";
import { DeviceStore } from "@/stores/DeviceStore";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text, type ThemedTextProps } from "@/ui/base/Text";
import { FontCap } from "@/ui/theme/FontCap";
import { useStyles } from "@/ui/theme/useStyles";
import { headerStyle } from "./headerStyle";

/** In letters. On a phone a longer title would have to get too small to read, so it may take a second line. */
const longestOnOneLine = 26;

function HeaderTitle({ title, ...props }: ThemedTextProps & { title: string }) {
  const { headerText } = useStyles(headerStyle);
  // Spread after the props, so for a long title these two win over what the caller passed. A title
  // of 26 letters stays on one line, one of 27 may take two.
  const twoLines = { numberOfLines: 2, maxFontSizeMultiplier: AppConstants.maxFontSizeMultiplier.smaller };
  return (
    <Text
      ref={shrinkToFit}
      numberOfLines={1}
      medium
      navigationHeader
      {...props}
      {...(title.length > longestOnOneLine && twoLines)}
      style={headerText}
      accessibilityRole={AppAccessibilityRole.header}
    >
      {title}
    </Text>
  );
}

export function TwoLineHeaderTitle({ title, subtitle }: { title: string; subtitle: string }) {
  // On a tablet the sizes 14 and 12 become 22.4 and 19.2.
  const scale = DeviceStore.isTablet() ? 1.6 : 1;
  const line = (text: string, size: number) => (
    <Text
      ref={shrinkToFit}
      numberOfLines={1}
      semiBold
      navigationHeader
      style={{ fontSize: size * scale, textAlign: "center" }}
    >
      {text}
    </Text>
  );
  // `accessible` joins both lines into one element, so a screen reader reads them together as one
  // header.
  return (
    <PlatformView accessible accessibilityRole={AppAccessibilityRole.header}>
      <FontCap size="medium">
        {line(title, 14)}
        {line(subtitle, 12)}
      </FontCap>
    </PlatformView>
  );
}

export const renderHeaderTitle = (title: string, maxFontSizeMultiplier?: number) => (
  <HeaderTitle title={title} maxFontSizeMultiplier={maxFontSizeMultiplier} />
);
