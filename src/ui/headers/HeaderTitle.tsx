import { useContext } from "react";
import { StatusBar } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text, type ThemedTextProps } from "@/ui/base/Text";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { headerStyle } from "./headerStyle";

export function HeaderTitle({ title, ...props }: ThemedTextProps & { title: string }) {
  const { headerText } = headerStyle(useContext(OrientationContext));
  return (
    <>
      <StatusBar barStyle="light-content" />
      <Text medium navigationHeader {...props} style={headerText} accessibilityRole={AppAccessibilityRole.header}>
        {title}
      </Text>
    </>
  );
}

export const renderHeaderTitle = (
  title: string,
  maxFontSizeMultiplier: number = AppConstants.maxFontSizeMultiplier.large,
) => <HeaderTitle title={title} maxFontSizeMultiplier={maxFontSizeMultiplier} />;
