import { useNavigation } from "@react-navigation/native";
import { useMemo } from "react";
import { useGatewayApi } from "@/api/useApiClient";
import { AppConstants } from "@/config/AppConstants";
import { useGetStartedRedirect } from "@/features/vault/useGetStartedRedirect";
import { buttonTaps } from "@/screen/buttonTaps";
import { silent } from "@/screen/notify";
import { useLatest } from "@/screen/useLatest";
import { useReload } from "@/screen/useReload";
import { useScreenState } from "@/screen/useScreenState";
import { VaultStore } from "@/stores/VaultStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import { starPassword } from "./passwordChanges";
import { passwordsNamed, sortAndFormArray } from "./passwordLists";
import { type PasswordRecord, SecurePasswordApi } from "./SecurePasswordApi";

const logTap = buttonTaps(AnalyticsCategories.PasswordManager);
const events = AnalyticsEvents.vault.password;
const noPasswords: PasswordRecord[] = [];

export function usePasswordLandingLogic() {
  const navigation = useNavigation();
  const api = useGatewayApi(SecurePasswordApi);
  const { state, load, refresh, run, update } = useScreenState({ initialPasswordArray: noPasswords, text: "" });
  const { initialPasswordArray, text } = state;
  const passwordData = useMemo(() => passwordsNamed(text, initialPasswordArray), [text, initialPasswordArray]);

  const onAddPassword = () => {
    logTap(events.addPassword);
    navigation.navigate("PasswordDetail", { isEditFlow: true, rePushed: false });
  };

  const redirectForGetStarted = useGetStartedRedirect(AppConstants.VaultIndex.passwordIndex, onAddPassword);

  const isSearching = useLatest(() => text !== "");

  const loadList = async ({ isOnShow = false }) => {
    if (!isOnShow) update({ text: "" });
    const isLoaded = await load(
      CrashContexts.vault.passwordList,
      async (show) => {
        const isShown = show({ initialPasswordArray: sortAndFormArray(await api.getPasswordList()) });
        if (isShown && isSearching()) logTap(events.searchPassword);
      },
      { keepContent: isOnShow && initialPasswordArray.length > 0 },
    );
    if (isLoaded) redirectForGetStarted();
    return isLoaded;
  };
  const initialLoad = useReload(VaultStore, "isPasswordDetailUpdated", loadList);

  /** The list stays under the loader, and so at the place to which it was scrolled. */
  const handleFavoriteTap = useLatest(async ({ recordExtId }: PasswordRecord) => {
    logTap(events.passwordFavorite);
    await run(CrashContexts.vault.passwordDetails, () => starPassword(api, recordExtId), silent);
  });

  const onItemPressed = useLatest((passwordObj: PasswordRecord) => {
    logTap(events.passwordFavorite);
    navigation.navigate("PasswordDetail", { isEditFlow: false, passwordObj, rePushed: false });
  });

  const searchFilterFunction = (text: string) => {
    logTap(events.searchPassword);
    update({ text });
  };

  return {
    passwordLandingState: state,
    passwordData,
    searchFilterFunction,
    onAddPassword,
    onItemPressed,
    handleFavoriteTap,
    onRefresh: () => refresh(() => initialLoad({ isOnShow: true })),
  };
}
