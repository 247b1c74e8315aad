/*
 * Shows one stored wallet item as a scrolling list of titled values, with a header menu to edit or
 * delete it. State and handlers come from the logic hook, and the page binds them to the controls.
 * The menu button raises the action sheet, the sheet hands the pressed choice back to the hook,
 * and the hook's flags decide whether the sheet and the delete dialog appear.
 */
import { ScrollView, View } from "react-native";
import { LoadedPage } from "@/features/page/LoadedPage";
import { DeleteDialog } from "@/features/vault/DeleteDialog";
import { menuButton } from "@/features/vault/menuButton";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { PageProps } from "@/tables/routes";
import { Text } from "@/ui/base/Text";
import { ActionSheet } from "@/ui/dialogs/ActionSheet";
import { backArrow } from "@/ui/headers/BackArrow";
import { useHeader } from "@/ui/headers/useHeader";
import { useStyles } from "@/ui/theme/useStyles";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { sheetOptions, useViewLostWalletLogic } from "./useViewLostWalletLogic";
import { viewLostWalletStyle } from "./viewLostWalletStyle";
import { WalletValue } from "./WalletValue";

export function ViewLostWalletPage(props: PageProps<"ViewLostWallet">) {
  const styles = useStyles(viewLostWalletStyle);
  // The whole state object also serves as `hidden` for each `WalletValue`, so the hide flags must
  // stay directly on it under the names of `Visibility`.
  const { viewLostWalletState: state, ...logic } = useViewLostWalletLogic(props);
  const { Common } = MessageConstants;
  const texts = MessageConstants.Vault.lostWallet;
  // When `isChangeable` is false, `right` becomes `false` and the header has no button to raise
  // the sheet.
  useHeader({
    title: logic.titleToDisplay,
    left: backArrow(() => props.navigation.goBack()),
    right: logic.isChangeable && menuButton(logic.showActionSheet),
  });
  // The texts in `options` must stand at the indexes that `sheetOptions` gives them, or the cancel
  // and destructive roles land on the wrong choice. Rows use their titles as React keys, so titles
  // must differ within an item.
  return (
    <LoadedPage state={state} onRetry={logic.getItem}>
      <ScrollView contentContainerStyle={styles.container}>
        {logic.valuesToDisplay.map((row) => (
          <View key={row.key} style={styles.row}>
            <Text semiBold sectionTitle style={styles.title}>
              {row.key}
            </Text>
            <WalletValue row={row} hidden={state} onToggle={logic.toggleVisibility} />
            <ListViewItemSeparator />
          </View>
        ))}
      </ScrollView>
      <ActionSheet
        {...styles.sheet}
        options={[Common.cancel, texts.editItem, texts.deleteItem]}
        cancelButtonIndex={sheetOptions.cancel}
        destructiveButtonIndex={sheetOptions.delete}
        showActionSheet={state.showOptionsActionSheet}
        onPress={logic.handleActionSheetAction}
      />
      {state.showDeleteDialog && (
        <DeleteDialog
          isVisible
          title={texts.deleteVault}
          message={texts.deleteVaultMessage}
          onCancel={logic.hideDeleteDialog}
          onConfirm={logic.deleteVaultAsset}
        />
      )}
    </LoadedPage>
  );
}
