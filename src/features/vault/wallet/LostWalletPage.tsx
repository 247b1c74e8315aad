import { View } from "react-native";
import { LoadedPage } from "@/features/page/LoadedPage";
import { VaultAddSearch } from "@/features/vault/VaultAddSearch";
import { VaultList } from "@/features/vault/VaultList";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useStyles } from "@/ui/theme/useStyles";
import { lostWalletLandingStyle } from "./lostWalletLandingStyle";
import { useLostWalletListLogic } from "./useLostWalletListLogic";
import { WalletRow } from "./WalletRow";

export function LostWalletPage() {
  const styles = useStyles(lostWalletLandingStyle);
  const { lostWalletState: state, shownRows, ...logic } = useLostWalletListLogic();
  const spoken = AccessibilityConstants.Vault;
  return (
    <LoadedPage state={state} onRetry={logic.onRefresh}>
      <View style={styles.page}>
        <VaultAddSearch
          isSearchToBeShown={logic.isSearchShown}
          searchText={state.text}
          valueChange={logic.searchFilterFunction}
          textInputHint={state.text ? "" : spoken.lostWalletSearchTextInputHint}
          buttonText={MessageConstants.Common.addPlus}
          buttonLabel={AccessibilityConstants.Common.addButtonLabel}
          buttonHint={spoken.lostWalletAddButtonHint}
          buttonTap={logic.handleAddButton}
        />
        <VaultList
          data={shownRows.filter((row) => row !== undefined)}
          keyExtractor={({ selectedWalletItem, recordExtId }, index) =>
            `${selectedWalletItem.walletType} ${recordExtId || index}`
          }
          renderItem={({ item, index }) => (
            <WalletRow row={item} isFirst={index === 0} onOpen={logic.handleEditWalletTap} />
          )}
          {...(shownRows.length > 0 && { ListEmptyComponent: null })}
          isRefreshing={state.isRefreshing}
          onRefresh={logic.onRefresh}
          contentContainerStyle={styles.list}
        />
      </View>
    </LoadedPage>
  );
}
