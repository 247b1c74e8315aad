import { View as PlatformView, StatusBar } from "react-native";
import { shrinkToFit } from "@/platform/shrinkToFit";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text, type ThemedTextProps } from "@/ui/base/Text";
import { FontCap } from "@/ui/theme/FontCap";
import { useStyles } from "@/ui/theme/useStyles";
import { headerStyle } from "./headerStyle";

function HeaderTitle({ title, ...props }: ThemedTextProps & { title: string }) {
  const { headerText } = useStyles(headerStyle);
  return (
    <>
      <StatusBar barStyle="light-content" />
      <Text
        ref={shrinkToFit}
        numberOfLines={1}
        medium
        navigationHeader
        {...props}
        style={headerText}
        accessibilityRole={AppAccessibilityRole.header}
      >
        {title}
      </Text>
    </>
  );
}

export function TwoLineHeaderTitle({ title, subtitle }: { title: string; subtitle: string }) {
  const line = (text: string, fontSize: number) => (
    <Text ref={shrinkToFit} numberOfLines={1} semiBold navigationHeader style={{ fontSize, textAlign: "center" }}>
      {text}
    </Text>
  );
  return (
    <PlatformView accessible accessibilityRole={AppAccessibilityRole.header}>
      <StatusBar barStyle="light-content" />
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
