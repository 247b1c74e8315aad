import { useCreditMonitoringApi } from "@/api/useCreditMonitoringApi";
import { AppConstants } from "@/config/AppConstants";
import { CreditLockData } from "@/i18n/CreditLockData";
import { MessageConstants } from "@/i18n/MessageConstants";
import { buttonTaps } from "@/screen/buttonTaps";
import { alertUserOr } from "@/screen/notify";
import { Refusal } from "@/screen/Refusal";
import { useReload } from "@/screen/useReload";
import { useScreenState } from "@/screen/useScreenState";
import { CreditStore } from "@/stores/CreditStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import { useAccordion } from "@/ui/views/useAccordion";

const { Status } = AppConstants.CreditLock;
const labels = CrashContexts.creditFlow;
const events = AnalyticsEvents.Credit.creditLock;
const logTap = buttonTaps(AnalyticsCategories.CreditLock);

export function useCreditLockLogic() {
  const api = useCreditMonitoringApi();
  const { state, update, load, write } = useScreenState({ status: "", isStatusFreeze: false });
  const { accordionData, toggle } = useAccordion(CreditLockData.creditLockAccordionArray);

  const askStatus = async () => {
    const answer = await api.getCreditLockStatus();
    const status = answer?.getStatusResponse?.actionData?.statusCode;
    if (!status || answer.hasError) throw new Refusal();
    return status;
  };
  const handleInitialLoad = useReload(CreditStore, "isCreditLockUpdated", ({ isOnShow = false }) =>
    load(
      labels.setCreditLockLandingData,
      async (show) => {
        const status = await askStatus();
        show(isOnShow ? { status } : { status, isStatusFreeze: status === Status.freeze });
      },
      { keepContent: isOnShow },
    ),
  );

  const changeStatus = (request: typeof api.updateCreditStatusLock, failureText: string) => {
    const wasLocked = state.status === Status.locked;
    let isKnown = false;
    const take = (status: string) => {
      isKnown = true;
      update({ status });
    };
    const change = async () => {
      const answer = await request();
      if (!answer || answer.hasError) throw new Refusal(failureText);
      if (answer.status) take(answer.status);
      return answer;
    };
    const isDone = async () => {
      const status = await askStatus();
      const isChanged = (status === Status.locked) !== wasLocked;
      if (isChanged) take(status);
      return isChanged;
    };
    // The switch shows only what the bureau has said.
    const reload = () => {
      CreditStore.isCreditLockUpdated = !isKnown;
    };
    const options = { isDone, reload, record: "credit lock" };
    return write(labels.updateCreditLockStatus, change, options, alertUserOr(failureText));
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
