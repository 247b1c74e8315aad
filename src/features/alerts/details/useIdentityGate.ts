import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { useCreditMonitoringApi } from "@/api/useCreditMonitoringApi";
import { ConfigService } from "@/config/ConfigService";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Refusal } from "@/screen/Refusal";
import { AccountStore } from "@/stores/AccountStore";
import { type AlertItem, AlertStore } from "@/stores/AlertStore";
import { CreditStore } from "@/stores/CreditStore";
import { inTime } from "@/utils/inTime";
import { isCreditMonitoringAlert } from "./alertKinds";

type Step = "locked" | "number" | "questions";

/** Milliseconds after which the page says that it has to stay shut. A late answer opens it still. */
const longestAnswer = 10_000;

function stepDue({ isBWDAlert }: AlertItem): Step | undefined {
  if (AccountStore.isL3FlowLocked) return "locked";
  if (!AccountStore.isSSNCheckCompleted) return "number";
  if (AlertStore.isL3FlowRequiredForAlerts) return isBWDAlert ? "number" : "questions";
  return undefined;
}

/** What the bureau wants before it shows a credit-monitoring alert: the identity number, then its questions. */
export function useIdentityGate(selectedAlert: AlertItem, onPassed: () => unknown) {
  const { checkAuthFlow } = useCreditMonitoringApi();
  const navigation = useNavigation();
  const [step, setStep] = useState<Step>();

  const goOn = (next?: Step) => {
    setStep(next);
    if (!next) onPassed();
  };

  const giveUp = () => {
    setStep(undefined);
    navigation.goBack();
  };

  const enterGate = async () => {
    if (!isCreditMonitoringAlert(selectedAlert)) return goOn();
    const look = checkAuthFlow(true);
    await (AccountStore.isValidAuthApiCalled ? look : inTime(look, longestAnswer));
    const due = stepDue(selectedAlert);
    // The business edition has no dialog for the number.
    if (due === "number" && ConfigService.isCorvaneBusinessApp()) {
      throw new Refusal(MessageConstants.Alerts.detailsFetchIssueErrorText);
    }
    goOn(due);
  };

  /** For `BaseContainer`, which shows the dialogs. */
  const identitySteps = {
    isFromAlertDetail: true,
    showSSNFlow: step === "number",
    showL3Flow: step === "questions",
    SSNFlowCompleted: () => goOn(AlertStore.isL3FlowRequiredForAlerts ? "questions" : undefined),
    SSNFlowFailed: giveUp,
    l3FlowCompleted: () => {
      CreditStore.isCreditTabNeedsToReload = true;
      goOn();
    },
    dismissL3Flow: giveUp,
  };

  return { enterGate, isGateLocked: step === "locked", identitySteps };
}
