/*
 * Turns the get-started list into progress figures and tap handlers. A tap on an open step goes
 * through a table keyed by the step's name, which either navigates directly or first leaves hints
 * in AccountStore, AlertStore and CreditStore for the page that opens. Skipping hides the list
 * through the caller's getStartedHidden and resets the related AccountStore fields. The same path
 * runs without a tap when the list is already finished at its first display.
 */
import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect } from "react";
import { AppConstants } from "@/config/AppConstants";
import { openCreditTab } from "@/features/home/openCreditTab";
import { useLatest } from "@/screen/useLatest";
import { dismissGetStartedFlows } from "@/services/getStartedFlows";
import { NavigationService } from "@/services/NavigationService";
import { AccountStore } from "@/stores/AccountStore";
import { AlertStore } from "@/stores/AlertStore";
import type { GetStartedFlow } from "@/stores/accountRecords";
import { CreditStore } from "@/stores/CreditStore";

export interface GetStartedProps {
  allFlowsArray: GetStartedFlow[];
  completedFlowsArray: GetStartedFlow[];
  getStartedHidden: (hidden: boolean) => void;
}

const steps = AppConstants.GetStartedFlows;
const { monitoringIndex, passwordIndex, lostWalletIndex } = AppConstants.VaultIndex;

/** Whoever sees the list has a profile. */
export const isCompleted = ({ flowStepStatus, flowName }: GetStartedFlow) =>
  flowStepStatus === steps.completedStatus || flowName === steps.createYourProfile;

export function useGetStartedLogic({ allFlowsArray, completedFlowsArray, getStartedHidden }: GetStartedProps) {
  const navigation = useNavigation();
  // The lengths alone are compared, so completedFlowsArray has to be the finished part of
  // allFlowsArray. With 2 of 3 steps done this is false and the percentage below is
  // Math.round(66.67), which is 67.
  const isFinished = completedFlowsArray.length === allFlowsArray.length;
  const percentageCompleted = Math.round((100 * completedFlowsArray.length) / allFlowsArray.length);

  const onClickSkip = (tellsBackEnd: boolean) => {
    getStartedHidden(true);
    // The call isn't awaited, so the store is reset at once, whatever the answer.
    if (tellsBackEnd) dismissGetStartedFlows();
    AccountStore.getStartedCompleted = true;
    AccountStore.isGetStartedFirstInstance = false;
    AccountStore.isFromGetStarted = false;
    AccountStore.getStartedFlows = [];
    AccountStore.redirectToVaultForGetStarted = false;
  };

  // A list that was finished before this sign-in goes before it is seen; one finished since stays to be admired.
  const handleFirstDisplay = useLatest(() => {
    if (AccountStore.isGetStartedFirstInstance && isFinished) onClickSkip(false);
    AccountStore.isGetStartedFirstInstance = false;
  });
  // A layout effect runs before the screen is painted, so a finished list doesn't flash up first.
  // The empty dependency list limits it to once per mount.
  useLayoutEffect(() => handleFirstDisplay(), []);

  // `isFromGetStarted` is raised only for a page that lowers it: left up, it opens a form at the next visit to the vault.
  const openVault = (section: number) => {
    AccountStore.isFromGetStarted = true;
    // The hints are set before navigating, so that the vault finds them as soon as it opens.
    AccountStore.redirectToVaultForGetStarted = true;
    AccountStore.vaultIndexScreenForGetStarted = section;
    navigation.navigate("Vault", { screen: "VaultLanding", pop: true });
  };

  // `subTab` is 0 for the score and 1 for the report. The business profile step skips this
  // function and so raises no flags.
  const openCredit = (subTab: number) => {
    AccountStore.isFromGetStarted = true;
    AlertStore.isCreditFromDashboard = true;
    CreditStore.creditIndexScreenForGetStarted = subTab;
    openCreditTab(navigation);
  };

  const targets = {
    [steps.addAdditionalInfo]: () => openVault(monitoringIndex),
    [steps.addAdditionalBusinessInfo]: () => openVault(monitoringIndex),
    [steps.checkPasswordManager]: () => openVault(passwordIndex),
    [steps.lostWalletAssistance]: () => openVault(lostWalletIndex),
    [steps.reviewCreditReport]: () => openCredit(1),
    [steps.reviewCreditScore]: () => openCredit(0),
    [steps.businessProfileStatus]: () => openCreditTab(navigation),
    [steps.securityAssessment]: () =>
      NavigationService.navigate("Drawer", {
        screen: "SecurityTools",
        params: { screen: "SecurityToolsLanding", pop: true },
      }),
  };

  const onClickGetStartedItem = (step: GetStartedFlow) => {
    // A finished step does nothing, and `?.` lets a step name without a target pass quietly.
    if (!isCompleted(step)) targets[step.flowName]?.();
  };

  return {
    percentageCompleted,
    isFinished,
    onClickSkip,
    onClickGetStartedItem,
  };
}
