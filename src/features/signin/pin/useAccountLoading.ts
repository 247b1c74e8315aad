import { type RefObject, useReducer, useRef, useState } from "react";
import { AccountApi } from "@/api/AccountApi";
import { applyCountryCode } from "@/api/accountRequests";
import { RegistrationApi } from "@/api/RegistrationApi";
import { useServicesApi } from "@/api/useServicesApi";
import { attempt } from "@/screen/attempt";
import { silent } from "@/screen/notify";
import { AccountStore } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import type { AccountInformation } from "@/stores/accountRecords";
import { BusinessStore } from "@/stores/BusinessStore";
import { CrashContexts } from "@/tables/CrashContexts";
import { AccountUtils } from "@/utils/AccountUtils";

const { checkPinNextScreen, languageRelatedOperations } = CrashContexts.pin;

type Held<Answer> = RefObject<Promise<Answer> | undefined>;

/** Whoever asks later shares the first request, unless it failed. */
function askOnce<Answer>(held: Held<Answer>, ask: () => Promise<Answer>) {
  held.current ??= ask().catch((error) => {
    held.current = undefined;
    throw error;
  });
  return held.current;
}

const languageOf = (account: AccountInformation) => account._unifiedAccountInfo._languagePreference.displayName;

/** Reads what the app has to know about the account, once in each run of the app. */
export function useAccountLoading() {
  const services = useServicesApi();
  const languages: Held<unknown> = useRef(undefined);
  const account: Held<AccountInformation> = useRef(undefined);
  const [, redraw] = useReducer((count: number) => count + 1, 0);

  const [isSignedOut] = useState(() => AuthenticationStore.watchSignOut());

  const askLanguages = (partnerId: number) => askOnce(languages, () => RegistrationApi.getPartnerLanguage(partnerId));
  const askAccount = () => askOnce(account, () => services.getPersonalInfoFromConsolidation(true, false));

  /** For the time in which the user types the PIN: brings the screen into the account's language. */
  const showAccountLanguage = async () => {
    const partner = await AccountStore.getPartner();
    if (!partner || AccountStore.isCheckPinAPICalled) return;
    await attempt(
      languageRelatedOperations,
      async () => {
        await askLanguages(partner.partnerId);
        if (!AccountStore.isTranslateAvailable || isSignedOut()) return;
        AccountUtils.setRegionBasedOnLanguage(languageOf(await askAccount()));
        redraw();
      },
      silent,
    );
  };

  const load = async () => {
    const free = (step: Promise<unknown>) => step.catch(() => {}); // recorded by its client; the stored answer serves
    const [information] = await Promise.all([
      askAccount(),
      free(AccountApi.getPartnerDetails().then(({ partnerId }) => askLanguages(partnerId))),
      services.getSectionsToDisplay(),
      free(AccountApi.getServiceDetail()),
    ]);
    if (isSignedOut()) return;
    await applyCountryCode(information._unifiedAccountInfo.country);
    const followsLanguage = AccountStore.isTranslateAvailable || (await AccountStore.isAccountLanguageChanged.get());
    if (followsLanguage) AccountUtils.setRegionBasedOnLanguage(languageOf(information));
    else AccountUtils.setRegionBasedOnCountry();
    await AccountUtils.setTabsByServiceAPIValue();
    await BusinessStore.setCreditProvider();
    AccountStore.isCheckPinAPICalled = true;
  };

  /** Gives up after the second try: what the stores hold has to do. */
  const loadAccount = async () => {
    for (let tries = 2; tries > 0 && !AccountStore.isCheckPinAPICalled && !isSignedOut(); tries--) {
      await attempt(checkPinNextScreen, load, silent);
    }
    if (AccountStore.isCheckPinAPICalled || isSignedOut()) return;
    await attempt(checkPinNextScreen, AccountUtils.setTabsByServiceAPIValue, silent);
  };

  return { showAccountLanguage, loadAccount };
}
