import { AccountApi } from "@/api/AccountApi";
import { noteLanguage } from "@/api/accountRequests";
import { AppConstants } from "@/config/AppConstants";
import { accepted, notRefused } from "@/screen/accepted";
import { attempt } from "@/screen/attempt";
import { carryOut } from "@/screen/carryOut";
import { inBackground } from "@/screen/inBackground";
import { silent } from "@/screen/notify";
import { useFocus } from "@/screen/useFocus";
import { useLanguage } from "@/screen/useLanguage";
import { useScreenState } from "@/screen/useScreenState";
import { AccountStore } from "@/stores/AccountStore";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { AccountUtils } from "@/utils/AccountUtils";
import { outdateOpenPages } from "@/utils/outdateOpenPages";

const label = CrashContexts.sideMenu.AccountLanguage.saveLanguageChange;
const { english, french } = AppConstants.language;
type Language = typeof english | typeof french;

const languageWith = (id: string): Language => (Number(id) === french.id ? french : english);

async function storeLanguage(language: Language) {
  noteLanguage(language.displayName);
  const stored = await AccountStore.accountInfo.get();
  const account = stored._unifiedAccountInfo;
  const _languagePreference = { ...account._languagePreference, ...language };
  await Promise.all([
    AccountStore.isAccountLanguageChanged.set(true),
    AccountStore.accountInfo.set({ ...stored, _unifiedAccountInfo: { ...account, _languagePreference } }),
  ]);
}

/** The server has the new language: nothing that fails from here on takes it back. */
async function takeLanguage(language: Language) {
  // Before the texts change: a page that loads anew with them asks in the stored account's language.
  await attempt(label, () => storeLanguage(language), silent);
  AccountUtils.setRegionBasedOnLanguage(language.displayName);
  inBackground(AccountApi.updateFourIQWithUserLanguage());
  await attempt(label, () => AccountApi.getPersonalInfoFromConsolidation(false, false), silent);
}

export function useAccountLanguageLogic({ navigation }: PageProps<"AccountLanding">) {
  const { state, update, load, run } = useScreenState<{ language: Language }>({ language: english });
  const { language } = state;

  const initialLoad = () =>
    load(undefined, async (show) => show({ language: languageWith(await AccountUtils.getLanguageIdForMobile()) }));
  useFocus(initialLoad, useLanguage());

  const saveLanguageChange = async () => {
    const showLanguage = async () => {
      await takeLanguage(language);
      outdateOpenPages();
    };
    const isSaved = await run(label, async () => {
      await carryOut(label, async () => accepted(await AccountApi.updateLanguage(language.id)), {
        isDone: async () => {
          const held = notRefused(await AccountApi.getPersonalInfoFromConsolidation(false, false));
          return languageWith(`${held._unifiedAccountInfo._languagePreference.id}`) === language;
        },
        onFoundLater: showLanguage,
      });
      await showLanguage();
    });
    if (isSaved) navigation.navigate("Home", { screen: "HomeLanding", pop: true });
  };

  return {
    accountLanguageState: state,
    initialLoad,
    handleLanguageSelect: (id: string) => update({ language: languageWith(id) }),
    saveLanguageChange,
  };
}
