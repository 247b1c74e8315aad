import { useNavigation } from "@react-navigation/native";
import { VaultApi } from "@/api/VaultApi";
import { AppConstants } from "@/config/AppConstants";
import { useGetStartedRedirect } from "@/features/vault/useGetStartedRedirect";
import { buttonTaps } from "@/screen/buttonTaps";
import { useLatest } from "@/screen/useLatest";
import { useReload } from "@/screen/useReload";
import { useScreenState } from "@/screen/useScreenState";
import { VaultStore } from "@/stores/VaultStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import { isSameItem } from "./walletChanges";
import { getFormedData, searchWallet, type WalletListEntry, type WalletListRow } from "./walletListRows";

const logTap = buttonTaps(AnalyticsCategories.LostWallet);
const events = AnalyticsEvents.vault.lostWallet;
const noEntries: WalletListEntry[] = [];

export function useLostWalletListLogic() {
  const navigation = useNavigation();
  const { state, load, refresh, update, openEntry } = useScreenState({ allRows: noEntries, text: "" });
  // A search stays within reach when a reload leaves a single item.
  const isSearchShown = state.allRows.length > 1 || state.text !== "";

  const handleAddButton = () => {
    logTap(events.addButtonTapLostWallet);
    navigation.navigate("SelectLostWallet");
  };

  const redirectForGetStarted = useGetStartedRedirect(AppConstants.VaultIndex.lostWalletIndex, handleAddButton);

  const loadWallet = async ({ isOnShow = false }) => {
    if (!isOnShow) update({ text: "" });
    const loaded = await load(
      CrashContexts.vault.lostWalletList,
      async (show) => show({ allRows: getFormedData(await VaultApi.getLostWalletAssetList()) }),
      { keepContent: isOnShow && state.allRows.length > 0 },
    );
    if (loaded) redirectForGetStarted();
    return loaded;
  };
  const getVaultData = useReload(VaultStore, "isLostWalletUpdated", loadWallet);

  const onRefresh = () =>
    refresh(async () => {
      if ((await getVaultData({ isOnShow: true })) && state.text) logTap(events.searchLostWallet);
    });

  const searchFilterFunction = (text: string) => {
    logTap(events.searchLostWallet);
    update({ text });
  };

  const handleEditWalletTap = useLatest(({ selectedWalletItem }: WalletListRow) => {
    logTap(events.lostWalletDetail);
    return openEntry(({ allRows }) => {
      const row = allRows.find((row) => row && isSameItem(row.selectedWalletItem, selectedWalletItem));
      if (row) navigation.navigate("ViewLostWallet", { selectedWalletItem: row.selectedWalletItem });
    });
  });

  return {
    lostWalletState: state,
    isSearchShown,
    shownRows: searchWallet(state.allRows, state.text),
    handleAddButton,
    searchFilterFunction,
    handleEditWalletTap,
    onRefresh,
  };
}
