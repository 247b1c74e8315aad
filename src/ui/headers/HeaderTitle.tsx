import { StatusBar } from "react-native";
import { shrinkToFit } from "@/platform/shrinkToFit";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text, type ThemedTextProps } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { headerStyle } from "./headerStyle";

export function HeaderTitle({ title, ...props }: ThemedTextProps & { title: string }) {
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

export const renderHeaderTitle = (title: string, maxFontSizeMultiplier?: number) => (
  <HeaderTitle title={title} maxFontSizeMultiplier={maxFontSizeMultiplier} />
);
