import { useContext } from "react";
import type { ImageStyle, StyleProp } from "react-native";
import { getDefaultLogo } from "@/services/partnerBranding";
import { Images } from "@/tables/Images";
import { Image } from "@/ui/icons/Image";
import { ThemeContext } from "@/ui/theme/ThemeContext";

export function BrandLogo({ style }: { style?: StyleProp<ImageStyle> }) {
  const logo = Images.onboarding[getDefaultLogo(useContext(ThemeContext))];
  return <Image source={logo} style={style} resizeMode="contain" />;
}
