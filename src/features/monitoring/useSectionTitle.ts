import { useEffect, useState } from "react";
import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { inBackground } from "@/screen/inBackground";
import { AccountStore } from "@/stores/AccountStore";
import { MonitoringType } from "./MonitoringType";

function translatedTitle(type: MonitoringType) {
  const { address, creditDebit, bankAccount } = MessageConstants.Vault.monitored;
  const { otherInfo } = MessageConstants.Common;
  const titles: Partial<Record<MonitoringType, string>> = {
    [MonitoringType.PersonalInfo]: otherInfo,
    [MonitoringType.AdditionInfo]: otherInfo,
    [MonitoringType.BusinessInfo]: otherInfo,
    [MonitoringType.Address]: address.title,
    [MonitoringType.CreditDebitCard]: creditDebit.title,
    [MonitoringType.BankAccount]: bankAccount.title,
  };
  return titles[type] ?? "";
}

/** The header of a section's page, by the account's language. */
export function useSectionTitle(type: MonitoringType) {
  const [isEnglish, setEnglish] = useState(!AccountStore.isFrenchLanguageSelected);
  useEffect(() => {
    const readLanguage = async () => {
      const { code } = AppConstants.language.english;
      const account = (await AccountStore.accountInfo.get())?._unifiedAccountInfo;
      setEnglish((account?._languagePreference?.code || code) === code);
    };
    inBackground(readLanguage());
  }, []);
  return isEnglish ? type : translatedTitle(type);
}
