import { useNavigation } from "@react-navigation/native";
import { type BreachAction, type BreachActions, useBreachApi } from "@/api/useBreachApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Refusal } from "@/screen/Refusal";
import { useReload } from "@/screen/useReload";
import { useScreenState } from "@/screen/useScreenState";
import { BreachStore } from "@/stores/BreachStore";
import { CrashContexts } from "@/tables/CrashContexts";

export const isOpenAction = ({ action }: BreachAction) => action.localcompleted === null;

function splitActions({ body, totalOpenActionsCount }: BreachActions) {
  const entries = body?.fiActionTodos ?? [];
  const actionToDoArray = entries.filter(isOpenAction);
  return {
    actionToDoArray,
    actionCompletedArray: entries.filter((entry) => !isOpenAction(entry)),
    openCount: totalOpenActionsCount ?? actionToDoArray.length,
  };
}

export function useActionBreachesLogic() {
  const api = useBreachApi();
  const navigation = useNavigation();
  const { state, load, refresh, openEntry } = useScreenState(splitActions({}));

  const getActions = async () => {
    const answer = await api.getBreachActions();
    if (answer?.body === undefined) throw new Refusal(MessageConstants.Common.error);
    return splitActions(answer);
  };
  const loadActions = useReload(BreachStore.updateActionPage, "isUpdate", ({ isOnShow }) =>
    load(CrashContexts.breach.getBreachActions, async (show) => show(await getActions()), { keepContent: isOnShow }),
  );

  /** An action that was done meanwhile isn't offered again. */
  const showInfoView = ({ action: { id } }: BreachAction) =>
    openEntry(({ actionToDoArray }) => {
      const action = actionToDoArray.find((entry) => entry.action.id === id);
      if (action) navigation.navigate("ActionDetails", { action });
    });

  return {
    breachActionState: state,
    showInfoView,
    onRefresh: () => refresh(() => loadActions({ isOnShow: true })),
  };
}
