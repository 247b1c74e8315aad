import { useNavigation } from "@react-navigation/native";
import { useRef } from "react";
import { openAddAccount } from "@/features/monitoring/accounts/openAddAccount";
import { areIbanAccountsAllowed } from "@/features/monitoring/ibanRules";
import { logMonitoringTap, type MonitoringEvent } from "@/features/monitoring/logMonitoringTap";
import type { MonitoringObject } from "@/features/monitoring/MonitoringAsset";
import type { MonitoringRow } from "@/features/monitoring/MonitoringRow";
import { MonitoringType } from "@/features/monitoring/MonitoringType";
import { getListForBankAccount } from "@/features/monitoring/monitoringListBuilders";
import { inBackground } from "@/screen/inBackground";
import { useFocus } from "@/screen/useFocus";
import { useReload } from "@/screen/useReload";
import { useScreenState } from "@/screen/useScreenState";
import { AccountStore } from "@/stores/AccountStore";
import type { MonitoringSection } from "@/stores/accountRecords";
import { VaultStore } from "@/stores/VaultStore";
import { CrashContexts } from "@/tables/CrashContexts";
import { readMonitoredAssets } from "./readMonitoredAssets";

export interface HeldAssets {
  monitoringObject?: MonitoringObject;
  /** The switches of the subscriber's services. */
  monitoringFields?: MonitoringSection;
  allowsIban: boolean;
  /** The bureau of a business. */
  creditProvider: string;
}

const nothingHeld: HeldAssets = { allowsIban: false, creditProvider: "" };

const openingEvents: Partial<Record<MonitoringType, MonitoringEvent>> = {
  [MonitoringType.PersonalInfo]: "monitorPersonalInfo",
  [MonitoringType.Address]: "monitorAddressInfo",
  [MonitoringType.AdditionInfo]: "monitorAdditionalInfo",
  [MonitoringType.CreditDebitCard]: "monitorCreditCard",
  [MonitoringType.BankAccount]: "monitorBankAccount",
};

/** What both tabs do: hold the record and open its pages. With `countsHiddenIbans` those not drawn are counted too. */
export function useMonitoredAssets({ countsHiddenIbans }: { countsHiddenIbans: boolean }) {
  const navigation = useNavigation();
  const { state, load, refresh, update } = useScreenState(nothingHeld);
  const { monitoringObject } = state;
  const isCurrent = useRef(false);

  const getMonitoringData = useReload(VaultStore, "isVaultUpdated", () => {
    isCurrent.current = false;
    return load(CrashContexts.vault.monitoringList, async (show) => {
      const isShown = show({
        monitoringObject: await readMonitoredAssets(),
        monitoringFields: await VaultStore.getMonitoringSection(),
        allowsIban: await areIbanAccountsAllowed(),
        creditProvider: (await AccountStore.myServices.get())?.businessProfileStatus?.[0]?.provider ?? "",
      });
      if (isShown) isCurrent.current = true;
    });
  });
  useFocus(() => inBackground(async () => update({ monitoringFields: await VaultStore.getMonitoringSection() })));

  const bankCounts = () => {
    const { bankAccountInformation, ibanAccountInformation } = monitoringObject?.asset ?? {};
    const ibans = countsHiddenIbans || state.allowsIban ? ibanAccountInformation : undefined;
    return {
      bankAccountCount: getListForBankAccount(bankAccountInformation).length,
      iBankAccountCount: getListForBankAccount(undefined, ibans).length,
    };
  };

  const showDetailPage = (monitoringType: MonitoringType, arrayToDisplay: MonitoringRow[]) => {
    if (!monitoringObject) return;
    logMonitoringTap(openingEvents[monitoringType]);
    const section = { monitoringObject, monitoringType, arrayToDisplay };
    if (monitoringType === MonitoringType.CreditDebitCard || monitoringType === MonitoringType.BankAccount) {
      navigation.navigate("ViewCreditCardBankAccount", { ...section, ...bankCounts() });
    } else {
      navigation.navigate("MonitoringDetail", section);
    }
  };

  return {
    state,
    update,
    getMonitoringData,
    /** False from the start of a load until it has brought a record. */
    isCurrent: () => isCurrent.current,
    onRefresh: () => refresh(getMonitoringData),
    showDetailPage,
    onAddPress: (monitoringType: MonitoringType) =>
      openAddAccount(navigation, { monitoringType, monitoringObject, ...bankCounts() }),
  };
}
