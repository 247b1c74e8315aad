import { useNavigation } from "@react-navigation/native";
import { useRef } from "react";
import { openAddAccount } from "@/features/monitoring/accounts/openAddAccount";
import { areIbanAccountsAllowed } from "@/features/monitoring/ibanRules";
import { logMonitoringTap, type MonitoringEvent } from "@/features/monitoring/logMonitoringTap";
import type { MonitoringRow } from "@/features/monitoring/MonitoringRow";
import { MonitoringType } from "@/features/monitoring/MonitoringType";
import { getListForBankAccount } from "@/features/monitoring/monitoringListBuilders";
import { inBackground } from "@/screen/inBackground";
import { useFocus } from "@/screen/useFocus";
import { useReload } from "@/screen/useReload";
import { type Show, useScreenState } from "@/screen/useScreenState";
import { AccountStore } from "@/stores/AccountStore";
import { VaultStore } from "@/stores/VaultStore";
import { CrashContexts } from "@/tables/CrashContexts";
import { readMonitoredAssets } from "./readMonitoredAssets";
import type { HeldAssets, TabSection } from "./tabSections";

const nothingHeld: HeldAssets = { allowsIban: false, creditProvider: "" };

const openingEvents: Partial<Record<MonitoringType, MonitoringEvent>> = {
  [MonitoringType.PersonalInfo]: "monitorPersonalInfo",
  [MonitoringType.Address]: "monitorAddressInfo",
  [MonitoringType.AdditionInfo]: "monitorAdditionalInfo",
  [MonitoringType.CreditDebitCard]: "monitorCreditCard",
  [MonitoringType.BankAccount]: "monitorBankAccount",
};

interface TabKind {
  sectionsOf: (held: HeldAssets) => TabSection[];
  /** Those that aren't drawn are counted too. */
  countsHiddenIbans: boolean;
}

/** What both tabs do: hold the record and open its pages. */
export function useMonitoredAssets({ sectionsOf, countsHiddenIbans }: TabKind) {
  const navigation = useNavigation();
  const { state, load, refresh, write, update, openEntry } = useScreenState(nothingHeld);
  const isCurrent = useRef(false);

  const loadAssets = ({ isOnShow = false }) => {
    isCurrent.current = false;
    const showAssets = async (show: Show<HeldAssets>) => {
      const isShown = show({
        monitoringObject: await readMonitoredAssets(),
        monitoringFields: await VaultStore.getMonitoringSection(),
        allowsIban: await areIbanAccountsAllowed(),
        creditProvider: (await AccountStore.myServices.get())?.businessProfileStatus?.[0]?.provider ?? "",
      });
      if (isShown) isCurrent.current = true;
    };
    return load(CrashContexts.vault.monitoringList, showAssets, { keepContent: isOnShow });
  };
  const getMonitoringData = useReload(VaultStore, "isVaultUpdated", loadAssets);
  useFocus(() => inBackground(async () => update({ monitoringFields: await VaultStore.getMonitoringSection() })));

  const bankCounts = ({ monitoringObject, allowsIban }: HeldAssets) => {
    const { bankAccountInformation, ibanAccountInformation } = monitoringObject?.asset ?? {};
    const ibans = countsHiddenIbans || allowsIban ? ibanAccountInformation : undefined;
    return {
      bankAccountCount: getListForBankAccount(bankAccountInformation).length,
      iBankAccountCount: getListForBankAccount(undefined, ibans).length,
    };
  };

  const openSection = (monitoringType: MonitoringType, rowsIn: (held: HeldAssets) => MonitoringRow[] | undefined) =>
    openEntry((held) => {
      const { monitoringObject } = held;
      const arrayToDisplay = rowsIn(held);
      if (!monitoringObject || !arrayToDisplay) return;
      logMonitoringTap(openingEvents[monitoringType]);
      const section = { monitoringObject, monitoringType, arrayToDisplay };
      if (monitoringType === MonitoringType.CreditDebitCard || monitoringType === MonitoringType.BankAccount) {
        navigation.navigate("ViewCreditCardBankAccount", { ...section, ...bankCounts(held) });
      } else {
        navigation.navigate("MonitoringDetail", section);
      }
    });

  return {
    state,
    write,
    /** False from the start of a load until it has brought a record. */
    isCurrent: () => isCurrent.current,
    onRefresh: () => refresh(getMonitoringData),
    openSection,
    /** Opens what a block of the tab shows. */
    showDetailPage: (monitoringType: MonitoringType, block: number) =>
      openSection(
        monitoringType,
        (held) => sectionsOf(held).find(({ type }) => type === monitoringType)?.blocks[block]?.rows,
      ),
    onAddPress: (monitoringType: MonitoringType) =>
      openEntry((held) =>
        openAddAccount(navigation, {
          monitoringType,
          monitoringObject: held.monitoringObject,
          ...bankCounts(held),
        }),
      ),
  };
}
