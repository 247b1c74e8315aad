import { View } from "react-native";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Text } from "@/ui/base/Text";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { useStyles } from "@/ui/theme/useStyles";
import { Card } from "@/ui/views/Card";
import { getIconSize } from "@/utils/icons";
import { isPasswordExpired, lastChangeToDisplay } from "./passwordAge";
import { passwordDetailStyles } from "./passwordDetailStyles";

/** When a password was last changed: in orange if that is too long ago. */
export function LastChange({ date }: { date?: string | null }) {
  const styles = useStyles(passwordDetailStyles);
  const { lastUpdated, weRecommend } = MessageConstants.Vault.vaultPassword;
  const palette = isPasswordExpired(date) ? { orangePalette: true } : { greenPalette: true };
  return (
    <Card accessible containerStyle={styles.lastChange}>
      <View style={styles.line}>
        <AppThemeIcon
          {...palette}
          materialIcon
          overrideIconColor
          name={Icons.materialIcon.schedule}
          size={getIconSize(18)}
        />
        <Text {...palette} semiBold style={styles.text}>
          {lastUpdated}
        </Text>
      </View>
      <Text {...palette} style={styles.text}>
        {lastChangeToDisplay(date)}
      </Text>
      <Text style={styles.label}>{weRecommend}</Text>
    </Card>
  );
}
