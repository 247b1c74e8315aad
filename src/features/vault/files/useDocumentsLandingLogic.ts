import { useNavigation } from "@react-navigation/native";
import { useMemo, useRef } from "react";
import { MessageConstants } from "@/i18n/MessageConstants";
import { buttonTaps } from "@/screen/buttonTaps";
import { useFocus } from "@/screen/useFocus";
import { useLatest } from "@/screen/useLatest";
import { useReload } from "@/screen/useReload";
import { useScreenState } from "@/screen/useScreenState";
import { GlobalStore } from "@/stores/GlobalStore";
import { type VaultFile, VaultStore } from "@/stores/VaultStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import { documentsIn, documentsNamed, filterByType, getFileList, sortedByLabel } from "./fileLists";

const logTap = buttonTaps(AnalyticsCategories.Document);
const events = AnalyticsEvents.vault.document;
const noDocuments: VaultFile[] = [];
const noChoice: boolean[] = [];

/** Every document, in the order of the load. */
const wholeList = { text: "", showSearch: false, isSorted: false, typeChoice: noChoice };

export function useDocumentsLandingLogic() {
  const navigation = useNavigation();
  const { state, load, refresh, update, openEntry } = useScreenState({
    documents: noDocuments,
    ...wholeList,
    /** The last sort was ascending. */
    isAlphabetical: false,
  });
  const { documents, text, isSorted, isAlphabetical, typeChoice } = state;
  const showFilter = typeChoice.length > 0;

  const filteredDocArray = useMemo(() => {
    if (showFilter) return filterByType(documents, typeChoice);
    return isSorted ? sortedByLabel(documents, isAlphabetical) : documentsNamed(text, documents);
  }, [documents, showFilter, typeChoice, isSorted, isAlphabetical, text]);

  // The stored choice outlives the page and the user. It counts once the filter was opened from here.
  const wasFilterOpened = useRef(false);
  const storedChoice = () => (wasFilterOpened.current ? GlobalStore.filterTypeArray : noChoice);

  const showWholeList = () => update({ ...wholeList, typeChoice: storedChoice(), isAlphabetical: false });

  const loadDocuments = ({ isOnShow = false }) => {
    if (!isOnShow) showWholeList();
    return load(
      CrashContexts.vault.documentScreen,
      async (show) => show({ documents: documentsIn(await getFileList()), isSorted: false }),
      { keepContent: isOnShow },
    );
  };
  const getDocData = useReload(VaultStore, "isDocUpdated", loadDocuments);
  useFocus(() => {
    if (storedChoice().length > 0) showWholeList();
  });

  const pull = async () => {
    VaultStore.documentData = undefined;
    VaultStore.isDocumentApiCall.isDocumentApiCall = await getDocData({ isOnShow: true });
  };

  const viewDocuments = useLatest(({ id }: VaultFile) => {
    logTap(events.detail);
    return openEntry(({ documents }) => {
      const selectedVaultItem = documents.find((document) => document.id === id);
      if (selectedVaultItem) navigation.navigate("DocumentsImagesDetailPage", { selectedVaultItem, isImage: false });
    });
  });

  const { filteringBy, documentTypes } = MessageConstants.Vault.vaultDocuments;
  return {
    documentState: { ...state, filteredDocArray, showFilter },
    filterText: `${filteringBy}${typeChoice.filter(Boolean).length}${documentTypes}`,
    viewDocuments,
    onSearchClick: (show: boolean) => update(show ? { showSearch: true } : wholeList),
    onSortName: () => update({ isSorted: true, isAlphabetical: !isAlphabetical }),

    searchFilterFunction(text: string) {
      logTap(events.search);
      update({ text, isSorted: false });
    },

    onFilter() {
      logTap(events.filter);
      wasFilterOpened.current = true;
      navigation.navigate("FilterDocumentPage", { isFilter: true, showFileType: true });
    },

    onFilterRemove() {
      wasFilterOpened.current = false;
      GlobalStore.setFilterTypeArray([]);
      update(wholeList);
    },

    async onRefresh() {
      await refresh(pull);
      if (text !== "") logTap(events.search);
    },
  };
}

export type DocumentsLandingLogic = ReturnType<typeof useDocumentsLandingLogic>;
