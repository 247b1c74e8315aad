/*
 * Draws a partner's logo for the theme in force, either bare or on a white panel with two lines of
 * text. The caller passes its own style object, so the sizes follow the PIN page.
 */
import { useContext } from "react";
import { View as PlatformView } from "react-native";
import type { RetailerBrandingData } from "@/stores/accountRecords";
import { Text } from "@/ui/base/Text";
import { Image } from "@/ui/icons/Image";
import { ThemeContext } from "@/ui/theme/ThemeContext";
import type { checkPinStyles } from "./checkPinStyles";

interface PartnerLogoProps {
  logo: RetailerBrandingData;
  styles: ReturnType<typeof checkPinStyles>;
}

/** A logo that wasn't made for the background in force stands on a white panel, with the partner's texts. */
export function PartnerLogo({ logo, styles }: PartnerLogoProps) {
  const isDark = useContext(ThemeContext).mode === "dark";
  const usesDarkLogo = isDark && logo.isDarkImageExist;
  const image = (
    <Image
      source={{ uri: usesDarkLogo ? logo.darkImageUrl : logo.lightImageUrl }}
      resizeMode="contain"
      style={styles.imageStyle}
    />
  );
  // Without useRetailerLogo, the panel is needed only in the dark theme when no dark image exists;
  // with it, the panel is always drawn.
  if (!logo.useRetailerLogo && (usesDarkLogo || !isDark)) return image;
  // The texts appear only as a pair. On the white panel the dark theme's own text colour would not
  // fit, hence oppositePalette.
  const { associationText, secondaryText } = logo;
  return (
    <PlatformView style={styles.partnerRetailerBackgroundStyle}>
      {image}
      {associationText && secondaryText && (
        <Text sectionTitle={!isDark} oppositePalette={isDark} style={styles.partnerText}>
          {`${associationText}\n${secondaryText}`}
        </Text>
      )}
    </PlatformView>
  );
}
