import { TouchableOpacity, View } from "react-native";
import { TrashButton } from "@/features/monitoring/TrashButton";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { useStyles } from "@/ui/theme/useStyles";
import { RowArrow } from "@/ui/views/RowArrow";
import { getIconSize } from "@/utils/icons";
import { monitoringStyle } from "./monitoringStyle";
import type { TabLine } from "./tabSections";

interface SectionLineProps {
  line: TabLine;
  onOpen: () => void;
  onDisconnect: () => void;
}

export function SectionLine({ line, onOpen, onDisconnect }: SectionLineProps) {
  const styles = useStyles(monitoringStyle);
  const { row, title, value, extras } = line;
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        {!!title && (
          <Text semiBold style={styles.rowTitle}>
            {title}
          </Text>
        )}
        <View style={styles.valueLine}>
          {row.logo && row.isActive && (
            <AppThemeIcon
              materialCommunityIcon
              name={Icons.materialCommunityIcon[row.logo]}
              size={styles.logoSize}
              accessibilityRole={AppAccessibilityRole.image}
              accessibilityLabel={row.title}
            />
          )}
          <Text style={styles.value}>{value}</Text>
        </View>
        {extras.map((extra, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: masked values may read alike
          <Text key={position} style={styles.value}>
            {extra}
          </Text>
        ))}
      </View>
      {row.isSocialMedia && row.isActive && <TrashButton size={getIconSize(16, 20)} onPress={onDisconnect} />}
      {row.isSocialMedia && !row.isActive && (
        <Text lightItalic style={styles.connect}>
          {MessageConstants.Vault.monitored.socialMedia.connectOnWebsite}
        </Text>
      )}
      {line.hasChevron && (
        <TouchableOpacity
          accessibilityRole={AppAccessibilityRole.imageButton}
          accessibilityLabel={AccessibilityConstants.Common.rightArrowIconLabel}
          accessibilityHint={AccessibilityConstants.Vault.rightArrowIconHint}
          style={styles.arrow}
          onPress={onOpen}
        >
          <RowArrow />
        </TouchableOpacity>
      )}
    </View>
  );
}
