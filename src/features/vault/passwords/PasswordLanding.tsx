import { LoadedPage } from "@/features/page/LoadedPage";
import { VaultAddSearch } from "@/features/vault/VaultAddSearch";
import { VaultList } from "@/features/vault/VaultList";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { PasswordRow } from "./PasswordRow";
import { usePasswordLandingLogic } from "./usePasswordLandingLogic";

export function PasswordLanding() {
  const { passwordLandingState: state, ...logic } = usePasswordLandingLogic();
  const spoken = AccessibilityConstants;
  return (
    <LoadedPage state={state} onRetry={logic.onRefresh}>
      <VaultAddSearch
        // A search stays within reach when a reload leaves a single record.
        isSearchToBeShown={state.initialPasswordArray.length > 1 || state.text !== ""}
        searchText={state.text}
        valueChange={logic.searchFilterFunction}
        textInputHint={spoken.Vault.passwordSearchTextInputHint}
        buttonText={MessageConstants.Common.addPlus}
        buttonTap={logic.onAddPassword}
        buttonLabel={spoken.Common.addButtonLabel}
        buttonHint={spoken.Vault.passwordAddButtonHint}
      />
      <VaultList
        data={logic.passwordData}
        keyExtractor={(record) => record.recordExtId}
        renderItem={({ item }) => (
          <PasswordRow record={item} onOpen={logic.onItemPressed} onStar={logic.handleFavoriteTap} />
        )}
        isRefreshing={state.isRefreshing}
        onRefresh={logic.onRefresh}
      />
    </LoadedPage>
  );
}
