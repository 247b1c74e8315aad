import { type SafetyFactors, useBreachApi } from "@/api/useBreachApi";
import { useReload } from "@/screen/useReload";
import { useScreenState } from "@/screen/useScreenState";
import { BreachStore } from "@/stores/BreachStore";
import { CrashContexts } from "@/tables/CrashContexts";

const noFactors: SafetyFactors = {};

export function useIdSafetyScoreLogic() {
  const api = useBreachApi();
  const { state, update, load, refresh } = useScreenState({
    exposureRadarData: noFactors,
    idSafetyDialogVisible: false,
  });

  const loadScore = useReload(BreachStore.updateIdSafetyScorePage, "isUpdate", ({ isOnShow }) =>
    load(
      CrashContexts.breach.idSafetyScoreScreen,
      async (show) => show({ exposureRadarData: (await api.getBreachScoreAndFactors())?.body ?? noFactors }),
      { keepContent: isOnShow },
    ),
  );

  return {
    idSafetyScoreState: state,
    openIdSafetyScoreDialog: () => update({ idSafetyDialogVisible: true }),
    closeIdSafetyScoreDialog: () => update({ idSafetyDialogVisible: false }),
    onRefresh: () => refresh(() => loadScore({ isOnShow: true })),
  };
}
