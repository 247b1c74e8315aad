import { useNavigation } from "@react-navigation/native";
import { type BreachAction, type BreachActions, useBreachApi } from "@/api/useBreachApi";
import { useReloadBox } from "@/features/breach/useReloadBox";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Refusal } from "@/screen/Refusal";
import { useScreenState } from "@/screen/useScreenState";
import { BreachStore } from "@/stores/BreachStore";
import { CrashContexts } from "@/tables/CrashContexts";

const isOpen = ({ action }: BreachAction) => action.localcompleted === null;

function splitActions({ body, totalOpenActionsCount }: BreachActions) {
  const entries = body?.fiActionTodos ?? [];
  const actionToDoArray = entries.filter(isOpen);
  return {
    actionToDoArray,
    actionCompletedArray: entries.filter((entry) => !isOpen(entry)),
    openCount: totalOpenActionsCount ?? actionToDoArray.length,
  };
}

export function useActionBreachesLogic() {
  const api = useBreachApi();
  const navigation = useNavigation();
  const { state, load, refresh } = useScreenState(splitActions({}));

  const getActions = async () => {
    const answer = await api.getBreachActions();
    if (answer?.body === undefined) throw new Refusal(MessageConstants.Common.error);
    return splitActions(answer);
  };
  // After a change the old list would offer an action that is done already.
  const loadActions = useReloadBox(BreachStore.updateActionPage, (isRaised) =>
    load(CrashContexts.breach.getBreachActions, async (show) => show(await getActions()), { keepContent: !isRaised }),
  );

  return {
    breachActionState: state,
    showInfoView: (action: BreachAction) => navigation.navigate("ActionDetails", { action }),
    onRefresh: () => refresh(loadActions),
  };
}
