import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { Image } from "@/ui/icons/Image";
import { useStyles } from "@/ui/theme/useStyles";
import { getIconSize } from "@/utils/icons";
import { accountStyles } from "./accountStyles";
import type { InstitutionGroup } from "./institutionGroups";

export function AccountListHeader({ accountHeaderItem }: { accountHeaderItem: InstitutionGroup["title"] }) {
  const styles = useStyles(accountStyles);
  const { smallLogoUrl, memberName } = accountHeaderItem;
  return (
    <View screenBackground enforceChildProperties viewStyle={styles.institution}>
      {smallLogoUrl ? (
        <View whiteBackground enforceChildProperties viewStyle={styles.logoBox}>
          <Image source={{ uri: smallLogoUrl }} resizeMode="contain" style={styles.logo} />
        </View>
      ) : (
        <AppThemeIcon
          fontAwesomeIcon
          overrideIconColor
          sectionHeaderTitle
          name={Icons.fontAwesomeIcon.bank}
          size={getIconSize(25)}
        />
      )}
      <Text bold accessibilityRole={AppAccessibilityRole.header} style={styles.institutionName}>
        {memberName}
      </Text>
    </View>
  );
}
