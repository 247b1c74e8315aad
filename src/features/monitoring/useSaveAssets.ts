import { carryOut } from "@/screen/carryOut";
import type { Notify } from "@/screen/notify";
import { useScreenState } from "@/screen/useScreenState";
import { monitoringChange } from "./saveAssets";

/** The one change that a page makes to the record, with its loader and the reason why it wasn't made. */
export function useSaveAssets(label: string) {
  const { state, update, runLast } = useScreenState({ responseError: "" });

  const showReason: Notify = (responseError) => update({ responseError });

  /** Answers whether the page is done and may leave. */
  const save = (send: () => Promise<unknown>, isDone: () => Promise<boolean>, notify = showReason) =>
    runLast(label, () => carryOut(label, send, { isDone, ...monitoringChange }), notify);

  return {
    save,
    processing: state.processing,
    responseError: state.responseError,
    hideErrorDialog: () => update({ responseError: "" }),
  };
}
