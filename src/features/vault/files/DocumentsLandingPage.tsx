import { BaseContainer } from "@/features/page/BaseContainer";
import { NoDataFound } from "@/features/vault/NoDataFound";
import { VaultList } from "@/features/vault/VaultList";
import { Loader } from "@/ui/dialogs/Loader";
import { useStyles } from "@/ui/theme/useStyles";
import { DocumentRow } from "./DocumentRow";
import { DocumentsBar } from "./DocumentsBar";
import { documentStyles } from "./documentStyles";
import { useDocumentsLandingLogic } from "./useDocumentsLandingLogic";

export function DocumentsLandingPage() {
  const styles = useStyles(documentStyles);
  const logic = useDocumentsLandingLogic();
  const { finishedLoading, filteredDocArray, isRefreshing, errorText, processing } = logic.documentState;
  return (
    <BaseContainer finishedLoading={finishedLoading}>
      <DocumentsBar logic={logic} />
      <VaultList
        data={filteredDocArray}
        keyExtractor={({ id }) => `${id}`}
        renderItem={({ item }) => <DocumentRow document={item} onOpen={logic.viewDocuments} />}
        ListEmptyComponent={<NoDataFound errorText={errorText} />}
        contentContainerStyle={styles.page}
        isRefreshing={isRefreshing}
        onRefresh={logic.onRefresh}
      />
      <Loader loaderVisible={processing} />
    </BaseContainer>
  );
}
