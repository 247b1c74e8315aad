import { TouchableOpacity, View } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { os } from "@/platform/os";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Images } from "@/tables/Images";
import { SearchField } from "@/ui/form/SearchField";
import { Image } from "@/ui/icons/Image";
import { useStyles } from "@/ui/theme/useStyles";
import { breachSearchStyles } from "./breachSearchStyles";

interface BreachSearchBarProps {
  text: string;
  onChangeText: (text: string) => void;
  onSearch: () => void;
}

export function BreachSearchBar({ text, onChangeText, onSearch }: BreachSearchBarProps) {
  const styles = useStyles(breachSearchStyles);
  const { search } = MessageConstants.Common;
  const spoken = AccessibilityConstants.exposureRadar;
  return (
    <View style={styles.searchBar}>
      <SearchField
        value={text}
        placeholder={text ? undefined : search}
        returnKeyType="search"
        accessibilityLabel={text ? search : undefined} // else the placeholder names it
        accessibilityHint={os === "android" && !text ? spoken.searchTextFieldHint : undefined}
        style={styles.field}
        onChangeText={onChangeText}
        onSubmitEditing={() => onSearch()}
      />
      <TouchableOpacity
        accessibilityRole={AppAccessibilityRole.button}
        accessibilityLabel={search}
        accessibilityHint={spoken.searchButtonHint}
        style={styles.button}
        onPress={() => onSearch()}
      >
        <Image source={Images.vault.vaultSearch} style={styles.buttonImage} />
      </TouchableOpacity>
    </View>
  );
}
