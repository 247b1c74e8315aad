import { useEffect, useRef, useState } from "react";
import { useEnrollmentApi } from "@/api/useEnrollmentApi";
import { VaultApi } from "@/api/VaultApi";
import { AppConstants } from "@/config/AppConstants";
import { openServices } from "@/features/vault/openServices";
import { MessageConstants } from "@/i18n/MessageConstants";
import { clock } from "@/platform/clock";
import { keyboard } from "@/platform/keyboard";
import { accepted } from "@/screen/accepted";
import { buttonTaps } from "@/screen/buttonTaps";
import { carryOut } from "@/screen/carryOut";
import { duringSystemDialog } from "@/screen/duringSystemDialog";
import { inBackground } from "@/screen/inBackground";
import { alertUser, type Notify, silent } from "@/screen/notify";
import { Refusal } from "@/screen/Refusal";
import { scanPaymentCard } from "@/screen/scanPaymentCard";
import { useFormFields } from "@/screen/useFormFields";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import { completeGetStartedStep } from "@/services/getStartedFlows";
import { AccountStore } from "@/stores/AccountStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { isCountryCA } from "@/utils/countries";
import { requiredList } from "@/utils/requiredList";
import { AddUpdateVault } from "./AddUpdateVault";
import { fillSlots, inMembersCountry, rowsToWrite, type Slots, scannedEntries } from "./formSlots";
import { type SelectedWalletItem, VaultType } from "./VaultType";
import { getHeldItem, getHeldItems, holds, isSameItem, walletChange } from "./walletChanges";
import { walletKinds } from "./walletKinds";

const logTap = buttonTaps(AnalyticsCategories.LostWallet);
const events = AnalyticsEvents.vault.lostWallet;
const labels = CrashContexts.vault;
const noProvinces: string[] = [];

const adding = { event: events.addLostWallet, label: labels.addLostWallet, send: VaultApi.addLostWalletItem };
const editing = { event: events.updateLostWallet, label: labels.updateLostWallet, send: VaultApi.updateLostWalletItem };

// 100 ms more: the keyboard is leaving as well as the loader.
const alertLater: Notify = (...failure) => void clock.pause(100).then(() => alertUser(...failure));

export function useAddLostWalletLogic({ navigation, route }: PageProps<"AddLostWallet">) {
  const { isEditFlow, selectedAssetType: kind, selectedWalletItem, selectedVaultValueToDisplay = [] } = route.params;
  const { getStateListByCountry } = useEnrollmentApi();
  const { state, update, run, runLast } = useScreenState({ showIDR: false, provinces: noProvinces, scanCount: 0 });
  // In the language of the prefill for good: its titles and choices are matched by their texts.
  const [{ title, fields }] = useState(walletKinds[kind]);
  const [opened] = useState(() => fillSlots(fields, selectedVaultValueToDisplay));
  /** What the inputs hold. It outlives them: a scan makes them anew. */
  const draft = useRef([...opened]);

  const prepareForm = useLatest(async () => {
    if (kind === VaultType.Family) update({ showIDR: !(await AccountStore.checkFamilyIDRViewAvailable()) });
    const hasStateRow = kind === VaultType.BankAccount || kind === VaultType.DriverLicense;
    if (!hasStateRow || !AccountStore.isSupportInternational) return;
    const loadStates = async () => {
      const { States } = await getStateListByCountry(AccountStore.country);
      update({ provinces: requiredList(States.Options ?? noProvinces) });
    };
    const isListShown = kind === VaultType.BankAccount && isCountryCA(AccountStore.country);
    await run(labels.lostWalletStateList, loadStates, isListShown ? alertUser : silent);
  });
  useEffect(() => inBackground(prepareForm()), []);

  const scanCard = async () => {
    const card = await duringSystemDialog(scanPaymentCard);
    if (!card) return;
    draft.current = fillSlots(fields, scannedEntries(card), draft.current);
    update(({ scanCount }) => ({ scanCount: scanCount + 1 }));
  };

  const leave = () => {
    if (isEditFlow) return navigation.pop(2); // past the item's view, which shows the old values
    const { lostWalletAssistance } = AppConstants.GetStartedFlows;
    completeGetStartedStep(lostWalletAssistance);
    navigation.popToTop();
  };

  const save = async (slots: Slots) => {
    const rows = rowsToWrite(fields, slots, isEditFlow ? opened : undefined);
    const { event, label, send } = isEditFlow ? editing : adding;
    const store = async () => {
      logTap(event);
      // What this form leaves as it is may have been edited since it was opened.
      const held = selectedWalletItem && (await getHeldItem(selectedWalletItem));
      const request = AddUpdateVault.getVaultItem(kind, rows, held?.walletResponse);
      const { unableToAdd } = MessageConstants.Vault.lostWallet;
      if (!request) throw new Refusal(unableToAdd);
      return accepted(await send(request), unableToAdd);
    };
    const isWritten = (item: SelectedWalletItem) =>
      item.walletType === kind && (!selectedWalletItem || isSameItem(item, selectedWalletItem)) && holds(item, rows);
    const change = { isDone: async () => (await getHeldItems()).some(isWritten), ...walletChange(selectedWalletItem) };
    if (await runLast(label, () => carryOut(label, store, change), alertLater)) leave();
  };
  const form = useFormFields(save, undefined, { showsAllErrors: true });

  const handleContinueButton = () => {
    if (state.showIDR) return;
    keyboard.dismiss();
    form.submit();
  };

  /** What ties an input to its slot. */
  const slotProps = (slot: number) => ({
    ref: form.fieldRef(slot),
    valueToShow: draft.current[slot] ?? "",
    storedText: isEditFlow ? opened[slot] : undefined,
    onValueChange: (text: string) => {
      draft.current[slot] = text;
    },
    onSubmitEditing: () => form.handleReturnKey(slot),
  });

  return {
    addLostWalletState: state,
    titleToDisplay: title,
    arrayToLoad: fields.map((field) => inMembersCountry(field, state.provinces)),
    canScanCard: kind === VaultType.CreditCard && !isEditFlow,
    slotProps,
    scanCard,
    handleContinueButton,
    navigateToService: openServices,
  };
}

export type AddLostWalletLogic = ReturnType<typeof useAddLostWalletLogic>;
