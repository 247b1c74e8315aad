import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { isPhoneNumberKept, loadAccount, saveAccountChanges } from "@/features/account/accountRecord";
import { MessageConstants } from "@/i18n/MessageConstants";
import { buttonTaps } from "@/screen/buttonTaps";
import { useFormFields } from "@/screen/useFormFields";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import { NavigationService } from "@/services/NavigationService";
import { defaultAccountInformation } from "@/stores/accountRecords";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import { showAlertWithoutTitle } from "@/utils/dialogs";
import { getPhoneNumberWithoutCountryCallingToDisplay } from "@/utils/nationalPhoneNumber";
import { withCallingCode } from "@/utils/phoneNumbers";

/** By the name of the flag that opts out of it. */
export type Channel = "alertNotification" | "textSMSNotification" | "appPushNotification" | "idCrimeAndBreachNews";

const logTap = buttonTaps(AnalyticsCategories.SideMenu);
const labels = CrashContexts.sideMenu.notificationPage;

/** What the user has changed and not saved yet. */
const noChanges: { optOuts: Partial<Record<Channel, boolean>>; typedNumber: string | undefined } = {
  optOuts: {},
  typedNumber: undefined,
};

export function useNotificationPrefLogic() {
  const { state, update, load, run } = useScreenState({
    account: defaultAccountInformation._unifiedAccountInfo,
    ...noChanges,
  });
  const { account, optOuts, typedNumber } = state;
  const isTicked = (channel: Channel) => !(optOuts[channel] ?? account._contactPreference?.[channel]);

  const initialLoad = () => load(labels.initialLoad, async (show) => show({ account: await loadAccount() }));
  const handleFocus = useLatest(() => {
    void initialLoad();
    return () => {
      // Who looks a number up in another app comes back through the PIN check.
      if (!NavigationService.isLocked()) update(noChanges);
    };
  });
  useFocusEffect(useCallback(() => handleFocus(), []));

  const handleSave = async ([number = ""]: string[]) => {
    logTap(AnalyticsEvents.manageAccount.notificationPreferences.saveNotificationPreference);
    const isNumberNew = isTicked("textSMSNotification") && !isPhoneNumberKept(number, account.personalSMS);
    const isSaved = await run(labels.savePersonalInfo, async () => {
      const { after } = await saveAccountChanges(labels.savePersonalInfo, ({ _contactPreference }) => ({
        _contactPreference: { ..._contactPreference, ...optOuts },
        ...(isNumberNew && { personalSMS: withCallingCode(number) }),
      }));
      update({ account: after, ...noChanges });
    });
    if (isSaved) showAlertWithoutTitle(MessageConstants.ChangeNotificationPreference.saveNotificationPrefMessage);
  };
  const form = useFormFields(
    handleSave,
    (field) => isPhoneNumberKept(field.getValue(), account.personalSMS) || field.validate(),
  );

  return {
    notificationPrefState: state,
    mobileNumber: typedNumber ?? getPhoneNumberWithoutCountryCallingToDisplay(account.personalSMS),
    form,
    isTicked,
    initialLoad,
    handleTick: (channel: Channel, ticked: boolean) =>
      update((now) => ({ optOuts: { ...now.optOuts, [channel]: !ticked } })),
    handleNumberChange: (text: string) => update({ typedNumber: text }),
  };
}
