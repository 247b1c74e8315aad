import { useFocusEffect } from "@react-navigation/native";
import { observable } from "mobx";
import { useCallback, useEffect, useState } from "react";
import type { IdentityNumberRecord } from "@/api/useCreditMonitoringApi";
import { ConfigService } from "@/config/ConfigService";
import { useFocus } from "@/screen/useFocus";
import { useLatest } from "@/screen/useLatest";
import { NavigationService } from "@/services/NavigationService";
import { AccountStore } from "@/stores/AccountStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { useNumberSubmission } from "./useNumberSubmission";

/** What a page may ask for beside its content. */
export interface IdentityDialogsProps {
  /** The phone scan is due as soon as the screen is there, without waiting for the other checks. */
  showHtgScan?: boolean;
  /** Asks for the identity number. */
  showSSNFlow?: boolean;
  /** The number is typed twice and only handed over: whoever asks for it sends it. */
  showConfirmSSN?: boolean;
  /** With `showConfirmSSN`: the Canadian number. */
  showSINFlow?: boolean;
  /** The number was accepted. */
  SSNFlowCompleted?: (record: IdentityNumberRecord) => unknown;
  /** The number wasn't accepted, and the user has been told. */
  SSNFlowFailed?: () => unknown;
  /** Opens the bureau's identity check. */
  showVQAuthFlow?: boolean;
  /** Shows the identity check's dialog, before a request for the number. */
  showL3Flow?: boolean;
  /** The dialog lies over an alert's details, and first asks the subscriber to start. */
  isFromAlertDetail?: boolean;
  /** The dialog follows the invitation of the Credit tab or the dashboard, and starts at once. */
  isFromCreditFlow?: boolean;
  /** These three are for the dialog. */
  isVQCreditUser?: boolean;
  ssnValue?: string;
  dobValue?: string;
  /** The subscriber has passed the check. */
  l3FlowCompleted?: () => unknown;
  /** The dialog has ended without a pass. With `retry` the subscriber wants to begin again at the number. */
  dismissL3Flow?: (retry?: boolean) => unknown;
}

/** Most pages ask for nothing. */
export const asksForDialogs = ({ showHtgScan, showSSNFlow, showL3Flow, showVQAuthFlow }: IdentityDialogsProps) =>
  [showHtgScan, showSSNFlow, showL3Flow, showVQAuthFlow].some((asked) => asked !== undefined);

/** How many pages in front are in the middle of their own identity check. */
export const pagesWithCheck = observable({ count: 0 });

/** The identity check that a page asks for by its properties. */
export function useBaseContainerLogic(props: IdentityDialogsProps) {
  const { showL3Flow = false, showSSNFlow = false, showVQAuthFlow = false, showConfirmSSN = false } = props;
  const submitNumber = useNumberSubmission();
  const [showSSNModal, setShowSSNModal] = useState(false);
  const [showL3Modal, setShowL3Modal] = useState(false);

  const openIdentityCheck = () => {
    setShowSSNModal(false);
    setShowL3Modal(false);
    if (!NavigationService.isLocked()) GlobalStore.rootNavigation?.navigate("VQAuthModalPage");
  };

  /** A number that wasn't accepted is asked for again after the next unlock. */
  const handleSSNContinueButton = async (record: IdentityNumberRecord) => {
    if (showConfirmSSN) AccountStore.isSSNCheckCompleted = true;
    const isAccepted = showConfirmSSN || (await submitNumber(record));
    setShowSSNModal(false);
    if (isAccepted) props.SSNFlowCompleted?.(record);
    else props.SSNFlowFailed?.();
  };

  const handleOpening = useLatest(() => {
    if (!props.showHtgScan) return;
    GlobalStore.setScanDevice(true);
    AccountStore.disclosureDialog.isFirstCall = true;
  });
  useEffect(() => handleOpening(), []);

  useFocus(() => {
    if (showSSNFlow && !showL3Flow && !AccountStore.isSSNCheckCompleted) setShowSSNModal(true);
  });

  const hasCheck = showL3Flow || showSSNFlow;
  useFocusEffect(
    useCallback(() => {
      if (!hasCheck) return;
      pagesWithCheck.count += 1;
      return () => {
        pagesWithCheck.count -= 1;
      };
    }, [hasCheck]),
  );

  const handleRequest = useLatest(() => {
    if (showVQAuthFlow) openIdentityCheck();
    if (showL3Flow) setShowL3Modal(true);
    if (hasCheck) setShowSSNModal(!showL3Flow);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change is a new request
  useEffect(() => handleRequest(), [showL3Flow, showSSNFlow, showVQAuthFlow]);

  return {
    showSSNModal: showSSNModal && !ConfigService.isCorvaneBusinessApp(),
    showL3Modal,
    hideL3Modal: () => setShowL3Modal(false),
    handleSSNContinueButton,
  };
}
