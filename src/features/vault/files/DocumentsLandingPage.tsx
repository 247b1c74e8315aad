import { LoadedPage } from "@/features/page/LoadedPage";
import { VaultList } from "@/features/vault/VaultList";
import { useStyles } from "@/ui/theme/useStyles";
import { DocumentRow } from "./DocumentRow";
import { DocumentsBar } from "./DocumentsBar";
import { documentStyles } from "./documentStyles";
import { useDocumentsLandingLogic } from "./useDocumentsLandingLogic";

export function DocumentsLandingPage() {
  const styles = useStyles(documentStyles);
  const logic = useDocumentsLandingLogic();
  const { documentState: state } = logic;
  return (
    <LoadedPage state={state} onRetry={logic.onRefresh}>
      <DocumentsBar logic={logic} />
      <VaultList
        data={state.filteredDocArray}
        keyExtractor={({ id }) => `${id}`}
        renderItem={({ item }) => <DocumentRow document={item} onOpen={logic.viewDocuments} />}
        contentContainerStyle={styles.page}
        isRefreshing={state.isRefreshing}
        onRefresh={logic.onRefresh}
      />
    </LoadedPage>
  );
}
