import { VaultApi } from "@/api/VaultApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { accepted } from "@/screen/accepted";
import { buttonTaps } from "@/screen/buttonTaps";
import { alertUserOr } from "@/screen/notify";
import { Refusal } from "@/screen/Refusal";
import { useFocus } from "@/screen/useFocus";
import { useLeavingApp } from "@/screen/useLeavingApp";
import { useScreenState } from "@/screen/useScreenState";
import { VaultStore } from "@/stores/VaultStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { AddUpdateVault } from "./AddUpdateVault";
import { ViewVault } from "./ViewVault";
import { getHeldItem, getHeldItems, isSameItem, walletChange } from "./walletChanges";
import { walletKinds } from "./walletKinds";

/** One eye button shows or hides every row of its class. */
export type Visibility = "hidePin" | "hideDOB" | "hideValue";

const allHidden = { hidePin: true, hideDOB: true, hideValue: true };

export const sheetOptions = { cancel: 0, edit: 1, delete: 2 };

const logTap = buttonTaps(AnalyticsCategories.LostWallet);

export function useViewLostWalletLogic({ navigation, route }: PageProps<"ViewLostWallet">) {
  const { state, update, load, write } = useScreenState({
    selectedWalletItem: route.params.selectedWalletItem,
    finishedLoading: true,
    ...allHidden,
    showOptionsActionSheet: false,
    showDeleteDialog: false,
  });
  useLeavingApp(() => update(allHidden));
  const { selectedWalletItem } = state;
  const { title, request } = walletKinds[selectedWalletItem.walletType];
  const valuesToDisplay = ViewVault.handleVaultData(selectedWalletItem);

  // An edit that nobody can tell the end of leads back here.
  useFocus((isFirst) => {
    if (isFirst || !VaultStore.isLostWalletUpdated) return;
    void getItem();
  });
  const getItem = () =>
    load(CrashContexts.vault.lostWalletList, async (show) =>
      show({ selectedWalletItem: await getHeldItem(selectedWalletItem) }),
    );

  const handleActionSheetAction = (index: number) => {
    update({ showOptionsActionSheet: false, showDeleteDialog: index === sheetOptions.delete });
    if (index !== sheetOptions.edit) return;
    navigation.navigate("AddLostWallet", {
      isEditFlow: true,
      selectedAssetType: selectedWalletItem.walletType,
      selectedVaultValueToDisplay: valuesToDisplay,
      selectedWalletItem,
    });
  };

  const hideDeleteDialog = () => update({ showDeleteDialog: false });

  const deleteVaultAsset = async () => {
    hideDeleteDialog();
    const { deleteFailed } = MessageConstants.Vault.vaultDocuments;
    const deleteItem = async () => {
      const body = AddUpdateVault.getWalletObjectToUpdate(selectedWalletItem);
      if (!body) throw new Refusal(deleteFailed);
      // The page has words of its own for a refusal.
      return accepted({ ...(await VaultApi.deleteLostWalletItem(body)), errors: [] }, deleteFailed);
    };
    const change = {
      isDone: async () => !(await getHeldItems()).some((item) => isSameItem(item, selectedWalletItem)),
      ...walletChange(selectedWalletItem),
    };
    if (!(await write(CrashContexts.vault.deleteLostWallet, deleteItem, change, alertUserOr(deleteFailed)))) return;
    logTap(AnalyticsEvents.vault.lostWallet.deleteLostWallet);
    navigation.goBack();
  };

  return {
    viewLostWalletState: state,
    getItem,
    titleToDisplay: title,
    valuesToDisplay,
    /** Neither sheet nor dialog lies over the spinner and the error view. */
    isChangeable: request !== undefined && state.finishedLoading && !state.hasError,
    toggleVisibility: (flag: Visibility) => update((before) => ({ [flag]: !before[flag] })),
    showActionSheet: () => update({ showOptionsActionSheet: true }),
    handleActionSheetAction,
    deleteVaultAsset,
    hideDeleteDialog,
  };
}
