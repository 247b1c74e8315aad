import { useState } from "react";
import { GlobalStore } from "@/stores/GlobalStore";
import type { PageProps } from "@/tables/routes";
import { DocumentCheckBox } from "./fileLists";

export function useFilterDocumentsLogic({ navigation, route }: PageProps<"FilterDocumentPage">) {
  const { isFilter, showFileType } = route.params;
  // Where nothing is stored, all are ticked.
  const [typeChoice, setTypeChoice] = useState(() =>
    Object.values(DocumentCheckBox).map((checkBox) => GlobalStore.filterTypeArray[checkBox] ?? true),
  );

  return {
    typeChoice,
    areTypesShown: isFilter && showFileType,
    onCheckBoxPress: (checkBox: number) =>
      setTypeChoice(typeChoice.map((isChosen, place) => (place === checkBox ? !isChosen : isChosen))),
    handleBackButton: () => navigation.popTo("VaultLanding"),

    saveFilter() {
      if (!isFilter) return;
      if (showFileType) GlobalStore.setFilterTypeArray(typeChoice);
      navigation.popTo("VaultLanding");
    },
  };
}
