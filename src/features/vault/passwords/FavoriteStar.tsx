import type { PropsWithChildren } from "react";
import { type StyleProp, TouchableOpacity, type ViewStyle } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";

interface FavoriteStarProps extends PropsWithChildren {
  isFavorite: boolean;
  size: number;
  style: StyleProp<ViewStyle>;
  onPress: () => unknown;
}

/** Its label tells the state, its hint what a tap does. */
export function FavoriteStar({ isFavorite, size, style, onPress, children }: FavoriteStarProps) {
  const spoken = AccessibilityConstants.Vault;
  return (
    <TouchableOpacity
      style={style}
      accessibilityRole={AppAccessibilityRole.button}
      accessibilityLabel={isFavorite ? spoken.passwordMarkFavoriteLabel : spoken.passwordUnMarkFavoriteLabel}
      accessibilityHint={isFavorite ? spoken.passwordUnMarkFavoriteHint : spoken.passwordMarkFavoriteHint}
      onPress={() => onPress()}
    >
      <AppThemeIcon
        materialIcon
        name={isFavorite ? Icons.materialIcon.star : Icons.materialIcon.starBorder}
        size={size}
      />
      {children}
    </TouchableOpacity>
  );
}
