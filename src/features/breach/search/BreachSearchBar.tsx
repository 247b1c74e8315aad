import { TextInput, TouchableOpacity, View } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { I18nService } from "@/i18n/I18nService";
import { MessageConstants } from "@/i18n/MessageConstants";
import { os } from "@/platform/os";
import { grownStyle } from "@/platform/textGrowth";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Colors } from "@/tables/Colors";
import { Images } from "@/tables/Images";
import { Image } from "@/ui/icons/Image";
import { useFontCap } from "@/ui/theme/FontCap";
import { useStyles } from "@/ui/theme/useStyles";
import { breachSearchStyles } from "./breachSearchStyles";

interface BreachSearchBarProps {
  text: string;
  onChangeText: (text: string) => void;
  onSearch: () => void;
}

export function BreachSearchBar({ text, onChangeText, onSearch }: BreachSearchBarProps) {
  const styles = useStyles(breachSearchStyles);
  const maxFontSizeMultiplier = useFontCap();
  const { search } = MessageConstants.Common;
  const spoken = AccessibilityConstants.exposureRadar;
  return (
    <View style={styles.searchBar}>
      <TextInput
        value={text}
        placeholder={text ? undefined : search}
        placeholderTextColor={styles.placeholderColor}
        returnKeyType="search"
        autoCorrect={false}
        underlineColorAndroid={Colors.transparent}
        accessibilityRole={AppAccessibilityRole.search}
        accessibilityLanguage={I18nService.getSelectedRegion()}
        accessibilityHint={os === "android" && !text ? spoken.searchTextFieldHint : undefined}
        maxFontSizeMultiplier={maxFontSizeMultiplier}
        style={grownStyle(styles.field, { maxFontSizeMultiplier })}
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
