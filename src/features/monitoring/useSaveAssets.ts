import type { Notify } from "@/screen/notify";
import { useScreenState } from "@/screen/useScreenState";
import { VaultStore } from "@/stores/VaultStore";

/** The one change that a page makes to the record, with its loader and the reason why it wasn't made. */
export function useSaveAssets(label: string) {
  const { state, update, runLast } = useScreenState({ responseError: "" });

  const showReason: Notify = (responseError) => update({ responseError });

  /** Answers whether the page is done and may leave. */
  const save = async (send: () => Promise<unknown>, notify = showReason) => {
    if (!(await runLast(label, send, notify))) return false;
    VaultStore.isVaultUpdated = true;
    return true;
  };

  return {
    save,
    processing: state.processing,
    responseError: state.responseError,
    hideErrorDialog: () => update({ responseError: "" }),
  };
}
