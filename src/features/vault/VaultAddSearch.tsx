import { TouchableOpacity, View } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Button } from "@/ui/base/Button";
import { SearchField } from "@/ui/form/SearchField";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { useStyles } from "@/ui/theme/useStyles";
import { getIconSize } from "@/utils/icons";
import { vaultAddSearchStyles } from "./vaultAddSearchStyles";

export interface VaultAddSearchProps {
  isSearchToBeShown: boolean;
  searchText: string;
  valueChange: (text: string) => void;
  textInputHint?: string;
  /** Empty: a close icon in the button's place. */
  buttonText: string;
  buttonTap: () => unknown;
  buttonLabel?: string;
  buttonHint?: string;
}

/** The bar above a list of the vault. */
export function VaultAddSearch({
  buttonText,
  buttonTap,
  buttonLabel = "",
  buttonHint = "",
  ...props
}: VaultAddSearchProps) {
  const styles = useStyles(vaultAddSearchStyles);
  return (
    <View style={styles.bar}>
      <View style={styles.searchArea}>
        {props.isSearchToBeShown && (
          <SearchField
            value={props.searchText}
            onChangeText={props.valueChange}
            selectTextOnFocus
            style={styles.field}
            accessibilityHint={props.textInputHint ?? ""}
          />
        )}
      </View>
      <View style={styles.gap} />
      <View style={styles.buttonArea}>
        {buttonText === "" ? (
          <TouchableOpacity
            style={styles.close}
            accessibilityRole={AppAccessibilityRole.button}
            accessibilityLabel={AccessibilityConstants.Common.closeButton}
            accessibilityHint={buttonHint}
            onPress={() => buttonTap()}
          >
            <AppThemeIcon materialIcon name={Icons.materialIcon.close} size={getIconSize(26)} />
          </TouchableOpacity>
        ) : (
          <Button
            buttonPrimary
            noMargin
            title={buttonText}
            titleStyle={styles.buttonTitle}
            containerStyle={styles.button}
            accessibilityLabel={buttonLabel}
            accessibilityHint={buttonHint}
            onPress={() => buttonTap()}
          />
        )}
      </View>
    </View>
  );
}
