import { View } from "react-native";
import { workforceStyles } from "@/features/workforce/workforceStyles";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { Text } from "@/ui/base/Text";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { useStyles } from "@/ui/theme/useStyles";
import { getIconSize } from "@/utils/icons";
import type { ShownRating } from "./ratings";

const scale = [1, 2, 3, 4, 5];

/** A rating's name with its stars. `isOwn`: the one that the business has got. */
export function RatingLine({ name, stars, isOwn }: ShownRating & { isOwn?: boolean }) {
  const styles = useStyles(workforceStyles);
  const spoken = AccessibilityConstants.Common;
  const spokenStars = stars ? `, ${spoken.rating}${stars} ${spoken.stars}` : "";
  const { star, starBorder } = Icons.materialIcon;
  return (
    <View accessible accessibilityLabel={(isOwn ? spoken.yourRating : "") + name + spokenStars} style={styles.ends}>
      <Text bold style={isOwn ? styles.heading : styles.section}>
        {name}
      </Text>
      {!!stars && (
        <View style={styles.line}>
          {scale.map((step) => (
            <AppThemeIcon
              key={step}
              materialIcon
              overrideIconColor
              sectionHeaderTitle
              name={step <= stars ? star : starBorder}
              size={getIconSize(20, 28)}
            />
          ))}
        </View>
      )}
    </View>
  );
}
