import { useState } from "react";
import { buttonTaps } from "@/screen/buttonTaps";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { longestPassword } from "./passwordDetailFields";
import { generatePassword } from "./passwordTools";

const logTap = buttonTaps(AnalyticsCategories.PasswordManager);

/** The generator's panel. Each change of its settings makes a new password; they outlast its closing. */
export function usePasswordGenerator(onGenerated: (password: string) => void) {
  const [isOpen, setOpen] = useState(false);
  const [settings, setSettings] = useState({ lengthValue: 30, digitSelected: true, symbolSelected: true });

  const handleActionsForPasswordChange = (changes: Partial<typeof settings> = {}) => {
    logTap(AnalyticsEvents.vault.password.generatePassword);
    const chosen = { ...settings, ...changes };
    setSettings(chosen);
    onGenerated(generatePassword(chosen.lengthValue, chosen.digitSelected, chosen.symbolSelected));
  };

  const chooseLength = (lengthValue: number) => {
    if (lengthValue >= 1 && lengthValue <= longestPassword) handleActionsForPasswordChange({ lengthValue });
  };

  return {
    isOpen,
    ...settings,
    open() {
      handleActionsForPasswordChange();
      setOpen(true);
    },
    close: () => setOpen(false),
    handleDecrementDigitButton: () => chooseLength(settings.lengthValue - 1),
    handleIncrementDigitButton: () => chooseLength(settings.lengthValue + 1),
    handleDigitSwitchChange: (digitSelected: boolean) => handleActionsForPasswordChange({ digitSelected }),
    handleSymbolsSwitchChange: (symbolSelected: boolean) => handleActionsForPasswordChange({ symbolSelected }),
  };
}

export type PasswordGenerator = ReturnType<typeof usePasswordGenerator>;
