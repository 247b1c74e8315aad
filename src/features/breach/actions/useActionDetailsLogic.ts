import { useBreachApi } from "@/api/useBreachApi";
import { signalBreachChange } from "@/features/breach/signalBreachChange";
import { MessageConstants } from "@/i18n/MessageConstants";
import { accepted } from "@/screen/accepted";
import { useScreenState } from "@/screen/useScreenState";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { presentAlert } from "@/utils/dialogs";

export function useActionDetailsLogic({ route, navigation }: PageProps<"ActionDetails">) {
  const api = useBreachApi();
  const { state, run } = useScreenState({});
  const { action, options } = route.params.action;

  const completeAction = async () => {
    const complete = async () => {
      const ids = options.map(({ fiActionQueueId }) => Number(fiActionQueueId));
      accepted(await api.completeBreachAction(ids, action));
    };
    if (!(await run(CrashContexts.breach.completeBreachAction, complete))) return;
    signalBreachChange();
    const { actionCompleteTitle, actionCompleteText } = MessageConstants.Breach;
    presentAlert(actionCompleteTitle, actionCompleteText, undefined, () => navigation.goBack());
  };

  return { selectedAction: action, breachDetailsState: state, completeAction };
}
