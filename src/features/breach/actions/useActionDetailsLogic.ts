import { useBreachApi } from "@/api/useBreachApi";
import { signalBreachChange } from "@/features/breach/breachChanges";
import { MessageConstants } from "@/i18n/MessageConstants";
import { accepted } from "@/screen/accepted";
import { carryOut } from "@/screen/carryOut";
import { useIsOpen } from "@/screen/useIsOpen";
import { useScreenState } from "@/screen/useScreenState";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { presentAlert } from "@/utils/dialogs";
import { requiredList } from "@/utils/requiredList";
import { isOpenAction } from "./useActionBreachesLogic";

export function useActionDetailsLogic({ route, navigation }: PageProps<"ActionDetails">) {
  const api = useBreachApi();
  const { state, runLast } = useScreenState({});
  const isOnShow = useIsOpen();
  const { action, options } = route.params.action;

  const completeAction = async () => {
    const complete = async () => {
      const ids = options.map(({ fiActionQueueId }) => Number(fiActionQueueId));
      return accepted(await api.completeBreachAction(ids, action));
    };
    const isDone = async () => {
      const actions = requiredList((await api.getBreachActions())?.body?.fiActionTodos);
      return actions.some((entry) => entry.action.id === action.id && !isOpenAction(entry));
    };
    const change = { record: `breach action ${action.id}`, reload: signalBreachChange, isDone };
    const { completeBreachAction } = CrashContexts.breach;
    const isComplete = await runLast(completeBreachAction, () => carryOut(completeBreachAction, complete, change));
    if (!isComplete || !isOnShow()) return;
    const { actionCompleteTitle, actionCompleteText } = MessageConstants.Breach;
    presentAlert(actionCompleteTitle, actionCompleteText, undefined, () => navigation.goBack());
  };

  return { selectedAction: action, breachDetailsState: state, completeAction };
}
