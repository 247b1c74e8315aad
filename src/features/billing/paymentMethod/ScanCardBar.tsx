import { TouchableOpacity } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { useStyles } from "@/ui/theme/useStyles";
import { commonBillStyles } from "./commonBillStyles";

export function ScanCardBar({ onPress }: { onPress: () => void }) {
  const styles = useStyles(commonBillStyles);
  const { scanYourCardButtonLabel, scanYourCardButtonHint } = AccessibilityConstants.ManageAccount.billingInformation;
  return (
    <TouchableOpacity
      accessibilityRole={AppAccessibilityRole.button}
      accessibilityLabel={scanYourCardButtonLabel}
      accessibilityHint={scanYourCardButtonHint}
      onPress={onPress}
    >
      <View sectionBackground enforceChildProperties viewStyle={styles.scanBar}>
        <Text bold sectionHeaderTitle style={styles.scanTitle}>
          {MessageConstants.manageAccount.billing.scanYourCard}
        </Text>
        <AppThemeIcon
          materialCommunityIcon
          overrideIconColor
          sectionHeaderTitle
          name={Icons.materialCommunityIcon.creditCardScanOutline}
          size={styles.scanIconSize}
        />
      </View>
    </TouchableOpacity>
  );
}
