import { useTransactionsApi } from "@/api/useTransactionsApi";
import { AppConstants } from "@/config/AppConstants";
import { ConfigService } from "@/config/ConfigService";
import { logAction } from "@/features/transactions/transactionEvents";
import { MessageConstants } from "@/i18n/MessageConstants";
import { clock } from "@/platform/clock";
import { Refusal } from "@/screen/Refusal";
import { useBackButton } from "@/screen/useBackButton";
import { useFocus } from "@/screen/useFocus";
import { useScreenState } from "@/screen/useScreenState";
import { TransactionStore } from "@/stores/TransactionStore";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { backArrow } from "@/ui/headers/BackArrow";
import { useHeader } from "@/ui/headers/useHeader";
import { markChange } from "@/utils/changes";

/** Milliseconds. The loader blocks the whole screen, and a widget may never say that it has loaded. */
const longestLoader = 14_000;

function messageScheme() {
  const schemes = AppConstants.transactions.mxRedirectScheme;
  const isProduction = ConfigService.isProdSettings();
  if (ConfigService.isMyCorvaneApp()) return isProduction ? schemes.myCorvane : schemes.myCorvaneStage;
  if (ConfigService.isBrightwardApp()) return isProduction ? schemes.bwd : schemes.bwdStage;
  return "";
}

const markAccountAdded = () =>
  markChange(() => {
    TransactionStore.mxAccountAdded = true;
    TransactionStore.reloadAccountList = true;
    TransactionStore.updateDashboardStats = true;
  });

export function useAddAccountLogic({ navigation, route }: PageProps<"AddAccount">) {
  const { isFromReconnect, accountId } = route.params;
  const { getUserWidgetURL, getReconnectAccountWidgetURL } = useTransactionsApi();
  const { state, update, load } = useScreenState({ widgetUrl: "" });
  const mxScheme = messageScheme();

  const hideLoader = () => update({ processing: false });

  const handleInitialLoad = () =>
    load(CrashContexts.transactions.getWidgetUrl, async (show) => {
      const answer = await (isFromReconnect && accountId
        ? getReconnectAccountWidgetURL(accountId)
        : getUserWidgetURL(mxScheme, AppConstants.Theme.Light));
      if (!answer.isSuccess || typeof answer.widgetUrl.url !== "string")
        throw new Refusal(MessageConstants.Common.error);
      if (!answer.widgetUrl.url) return;
      show({ widgetUrl: answer.widgetUrl.url, processing: true });
      void clock.pause(longestLoader).then(hideLoader);
    });
  useFocus((isFirst) => isFirst && handleInitialLoad());

  const handleStepChange = (step: string) => {
    if (step.toLowerCase() !== AppConstants.transactions.mxAddAccountStatus) return;
    markAccountAdded();
    const { accountReconnected, newAccountAdded } = AnalyticsEvents.transactions;
    logAction(isFromReconnect ? accountReconnected : newAccountAdded);
  };

  /** A connection may be back although the widget hasn't said so. */
  const handleBackButton = () => {
    if (!isFromReconnect) return navigation.goBack();
    markAccountAdded();
    navigation.popToTop();
  };
  useBackButton({ onPress: handleBackButton });

  const { reconnectAccountWebLink, addAccountTitle } = MessageConstants.transactions;
  useHeader({
    title: isFromReconnect ? reconnectAccountWebLink : addAccountTitle,
    left: backArrow(handleBackButton),
  });

  return { addAccountState: state, handleInitialLoad, mxScheme, hideLoader, handleStepChange };
}
