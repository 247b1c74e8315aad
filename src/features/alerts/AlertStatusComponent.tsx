import { TouchableOpacity, View } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { DeviceStore } from "@/stores/DeviceStore";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { leastTouchSize } from "@/ui/base/commonStyles";
import { Text } from "@/ui/base/Text";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { useThemeMode } from "@/ui/theme/useThemeMode";
import { RowArrow } from "@/ui/views/RowArrow";
import { showAlertWithoutTitle } from "@/utils/dialogs";
import { getIconSize } from "@/utils/icons";
import { type AlertStatusProps, useAlertStatusLogic } from "./useAlertStatusLogic";

const alertStatusStyles = ({ pageMargin, scaleX, scaleY, scaleFont }: OrientationContextProperties) => {
  const line = { flexDirection: "row", alignItems: "center", columnGap: scaleX(10) } as const;
  const isTablet = DeviceStore.isTablet();
  return {
    row: { ...line, paddingHorizontal: pageMargin, paddingVertical: scaleY(10) },
    block: { ...line, flex: 1 },
    badge: {
      minWidth: scaleX(isTablet ? 55 : 60),
      minHeight: scaleY(isTablet ? 15 : 18),
      paddingHorizontal: scaleX(5),
      borderWidth: 1,
      borderRadius: 5,
      alignItems: "center",
      justifyContent: "center",
    },
    status: { fontSize: scaleFont(9) },
    texts: { flex: 1 },
    title: { fontSize: scaleFont(14) },
    date: { fontSize: scaleFont(12) },
    help: { minWidth: leastTouchSize, minHeight: leastTouchSize, alignItems: "flex-end", justifyContent: "center" },
  } as const;
};

/** An alert's badge, title and date: a row of the lists, and the head of its details. */
export function AlertStatusComponent(props: AlertStatusProps) {
  const { isAlert, isDetailPage, helpIcon, helpText } = props;
  const styles = useStyles(alertStatusStyles);
  const { getUIDetails, titleText, dateText } = useAlertStatusLogic(props);
  const { backgroundColor, borderColor, statusText, isHelpIconToBeShowed, isNew } = getUIDetails(
    useThemeMode().isLight,
  );
  const spoken = AccessibilityConstants.Common;
  const kind = isAlert ? spoken.alertTextLabel : spoken.caseTextLabel;
  return (
    <View style={styles.row}>
      <View accessible={isDetailPage} style={styles.block}>
        <View accessibilityLabel={`${statusText} ${kind}, `} style={[styles.badge, { backgroundColor, borderColor }]}>
          <Text
            bold
            maxFontSizeMultiplier={AppConstants.maxFontSizeMultiplier.medium}
            style={[styles.status, { color: borderColor }]}
          >
            {statusText.toUpperCase()}
          </Text>
        </View>
        <View style={styles.texts}>
          <Text
            bold={isNew}
            numberOfLines={isDetailPage ? 5 : 3}
            adjustsFontSizeToFit={!!isDetailPage}
            accessibilityLabel={`${kind} ${spoken.nameTextLabel}: ${titleText}, `}
            style={styles.title}
          >
            {titleText}
          </Text>
          {!!dateText && (
            <Text subTabTitle accessibilityLabel={spoken.datedOnTextLabel + dateText} style={styles.date}>
              {dateText}
            </Text>
          )}
        </View>
      </View>
      {!helpIcon && <RowArrow />}
      {helpIcon && isHelpIconToBeShowed && (
        <TouchableOpacity
          accessibilityRole={AppAccessibilityRole.button}
          accessibilityLabel={spoken.help}
          accessibilityHint={spoken.doubleTapToViewTextHint}
          style={styles.help}
          onPress={() => showAlertWithoutTitle(helpText)}
        >
          <AppThemeIcon
            materialIcon
            overrideIconColor
            sectionHeaderTitle
            name={Icons.materialIcon.helpOutline}
            size={getIconSize(16)}
          />
        </TouchableOpacity>
      )}
    </View>
  );
}
