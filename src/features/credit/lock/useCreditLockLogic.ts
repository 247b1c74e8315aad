import { useEffect } from "react";
import { useCreditMonitoringApi } from "@/api/useCreditMonitoringApi";
import { AppConstants } from "@/config/AppConstants";
import { CreditLockData } from "@/i18n/CreditLockData";
import { MessageConstants } from "@/i18n/MessageConstants";
import { buttonTaps } from "@/screen/buttonTaps";
import { Refusal } from "@/screen/Refusal";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import { useAccordion } from "@/ui/views/useAccordion";
import { showAlertWithoutTitle } from "@/utils/dialogs";

const { Status } = AppConstants.CreditLock;
const labels = CrashContexts.creditFlow;
const events = AnalyticsEvents.Credit.creditLock;
const logTap = buttonTaps(AnalyticsCategories.CreditLock);

export function useCreditLockLogic() {
  const api = useCreditMonitoringApi();
  const { state, update, load, run } = useScreenState({ status: "", isStatusFreeze: false });
  const { accordionData, toggle } = useAccordion(CreditLockData.creditLockAccordionArray);

  const handleInitialLoad = useLatest(() =>
    load(labels.setCreditLockLandingData, async (show) => {
      const answer = await api.getCreditLockStatus();
      const status = answer?.getStatusResponse?.actionData?.statusCode;
      if (!status || answer.hasError) throw new Refusal();
      show({ status, isStatusFreeze: status === Status.freeze });
    }),
  );
  useEffect(() => void handleInitialLoad(), []);

  const changeStatus = async (request: typeof api.updateCreditStatusLock, failureText: string) => {
    let status: string | undefined;
    const change = async () => {
      const answer = await request();
      if (!answer || answer.hasError) throw new Refusal();
      status = answer.status;
      if (status) update({ status });
    };
    const isChanged = await run(labels.updateCreditLockStatus, change, () => showAlertWithoutTitle(failureText));
    // The switch shows only what the bureau has said.
    if (isChanged && !status) await handleInitialLoad();
  };

  const onSwitchPress = () => {
    logTap(events.creditLockSwitch);
    const texts = MessageConstants.Credit.creditLock;
    switch (state.status) {
      case Status.locked:
        return changeStatus(api.updateCreditStatusUnlock, texts.updateUnLockStatusFailureMessage);
      case Status.unLocked:
      case Status.noLockOrFreeze:
        return changeStatus(api.updateCreditStatusLock, texts.updateLockStatusFailureMessage);
      default:
        return update({ isStatusFreeze: true });
    }
  };

  return {
    creditLockState: state,
    isLocked: state.status === Status.locked,
    showSystemError: state.hasError,
    accordionData,
    handleInitialLoad,
    onSwitchPress,
    setIsStatusFreeze: (isStatusFreeze: boolean) => update({ isStatusFreeze }),
    updateLayout: (index: number) => {
      logTap(events.readContent);
      toggle(index);
    },
  };
}
