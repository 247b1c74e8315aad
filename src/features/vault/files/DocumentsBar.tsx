import { TouchableOpacity } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { VaultAddSearch } from "@/features/vault/VaultAddSearch";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Images } from "@/tables/Images";
import type { Picture } from "@/tables/images/picture";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { Image } from "@/ui/icons/Image";
import { useStyles } from "@/ui/theme/useStyles";
import { documentStyles } from "./documentStyles";
import type { DocumentsLandingLogic } from "./useDocumentsLandingLogic";

interface BarProps {
  logic: DocumentsLandingLogic;
}

function FilterBar({ logic }: BarProps) {
  const styles = useStyles(documentStyles);
  const { openFilterButtonHint, closeButton } = AccessibilityConstants.Common;
  return (
    <View sectionBackground enforceChildProperties viewStyle={[styles.bar, styles.page]}>
      <TouchableOpacity
        style={styles.caption}
        accessibilityRole={AppAccessibilityRole.button}
        accessibilityHint={openFilterButtonHint}
        onPress={logic.onFilter}
      >
        <Text style={styles.barText}>{logic.filterText}</Text>
      </TouchableOpacity>
      <TouchableOpacity
        style={styles.close}
        accessibilityRole={AppAccessibilityRole.button}
        accessibilityLabel={closeButton}
        onPress={logic.onFilterRemove}
      >
        <AppThemeIcon materialIcon name={Icons.materialIcon.close} size={styles.iconSize} />
      </TouchableOpacity>
    </View>
  );
}

function ToolRow({ logic }: BarProps) {
  const styles = useStyles(documentStyles);
  const { filter, sort } = MessageConstants.Vault.vaultDocuments;
  const { Common, Vault } = AccessibilityConstants;
  const drawTool = (icon: Picture, text: string, hint: string, onPress: () => void) => (
    <TouchableOpacity
      style={styles.tool}
      accessibilityRole={AppAccessibilityRole.button}
      accessibilityHint={hint}
      onPress={onPress}
    >
      <Image source={icon} style={styles.toolIcon} />
      <Text style={styles.barText} maxFontSizeMultiplier={AppConstants.maxFontSizeMultiplier.medium}>
        {text}
      </Text>
    </TouchableOpacity>
  );
  const separator = <View placeholders viewStyle={styles.toolSeparator} />;
  const openSearch = () => logic.onSearchClick(true);
  return (
    <View sectionBackground enforceChildProperties viewStyle={styles.bar}>
      {drawTool(Images.vault.vaultFilter, filter, Common.openFilterButtonHint, logic.onFilter)}
      {separator}
      {drawTool(Images.vault.vaultSort, sort, Vault.sortButtonHint, logic.onSortName)}
      {separator}
      {drawTool(Images.vault.vaultSearch, MessageConstants.Common.search, Vault.openSearchBoxButtonHint, openSearch)}
    </View>
  );
}

/** Above the documents: the filter in force, else the open search, else the tools. */
export function DocumentsBar({ logic }: BarProps) {
  const { showFilter, showSearch, text, filteredDocArray } = logic.documentState;
  if (showFilter) return <FilterBar logic={logic} />;
  if (!showSearch) return filteredDocArray.length > 1 && <ToolRow logic={logic} />;
  return (
    <VaultAddSearch
      isSearchToBeShown
      searchText={text}
      valueChange={logic.searchFilterFunction}
      textInputHint={text === "" ? AccessibilityConstants.Vault.lostWalletSearchTextInputHint : ""}
      buttonText=""
      buttonTap={() => logic.onSearchClick(false)}
    />
  );
}
