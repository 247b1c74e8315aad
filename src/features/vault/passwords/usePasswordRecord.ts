import { useEffect, useRef } from "react";
import { useGatewayApi } from "@/api/useApiClient";
import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { attempt } from "@/screen/attempt";
import { buttonTaps } from "@/screen/buttonTaps";
import { silent } from "@/screen/notify";
import { Refusal } from "@/screen/Refusal";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import { checkFlowExistForGetStarted, updateGetStartedFlow } from "@/services/getStartedFlows";
import { VaultStore } from "@/stores/VaultStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { showAlertWithoutTitle } from "@/utils/dialogs";
import type { PasswordTexts } from "./passwordDetailFields";
import { isWholeRecord, type PasswordRecord, SecurePasswordApi } from "./SecurePasswordApi";

const logTap = buttonTaps(AnalyticsCategories.PasswordManager);
const events = AnalyticsEvents.vault.password;

/** The list reloads after every answer, a refusal too. */
async function written(call: Promise<boolean>, refusalText: string) {
  const isTaken = await call;
  VaultStore.isPasswordDetailUpdated = true;
  if (!isTaken) throw new Refusal(refusalText);
}

/** Loads, saves, stars and deletes the record of the route. Without a loaded record, a save adds one. */
export function usePasswordRecord(
  { navigation, route }: PageProps<"PasswordDetail">,
  onLoaded: (record: PasswordRecord) => void,
) {
  const api = useGatewayApi(SecurePasswordApi);
  const isNew = route.params.isEditFlow;
  const { state, load, run, update } = useScreenState({
    passwordObj: undefined as PasswordRecord | undefined,
    isEditFlow: isNew,
    isFavorite: false,
  });
  const { passwordObj, isEditFlow, isFavorite } = state;

  // While the page slides away its buttons still take taps, and going back once more would leave the tab.
  const isClosed = useRef(false);
  useEffect(
    () =>
      navigation.addListener("beforeRemove", () => {
        isClosed.current = true;
      }),
    [navigation],
  );
  const goBack = () => {
    if (!isClosed.current) navigation.goBack();
  };

  const handleInitialLoad = useLatest(() =>
    load(CrashContexts.vault.passwordDetails, async (show) => {
      const answer = await api.getPasswordDetails(route.params.passwordObj?.recordExtId ?? "");
      if (!isWholeRecord(answer)) throw new Refusal(MessageConstants.Common.error);
      onLoaded(answer);
      show({ passwordObj: answer, isFavorite: !!answer.favorite });
    }),
  );
  useEffect(() => {
    if (!isNew) void handleInitialLoad();
  }, [isNew]);

  // A load that a logout has overtaken has no error text.
  const handleFailedLoad = useLatest((errorText: string) => {
    showAlertWithoutTitle(errorText);
    goBack();
  });
  useEffect(() => {
    if (state.errorText) handleFailedLoad(state.errorText);
  }, [state.errorText]);

  const save = async (texts: PasswordTexts) => {
    if (isClosed.current) return;
    const entries = { favorite: isFavorite, ...texts };
    const isSaved = await run(CrashContexts.vault.newPassword, () => {
      logTap(events.updatePassword);
      const call = passwordObj ? api.updatePassword({ ...passwordObj, ...entries }) : api.setNewPassword(entries);
      return written(call, MessageConstants.Common.error);
    });
    if (!isSaved) return;
    const { checkPasswordManager } = AppConstants.GetStartedFlows;
    if (!passwordObj && checkFlowExistForGetStarted(checkPasswordManager)) updateGetStartedFlow(checkPasswordManager);
    goBack();
  };

  /** In a form the star is saved with the rest. Nobody waits for that of a viewed record: the list shows what was kept. */
  const manageFavoriteTap = () => {
    update({ isFavorite: !isFavorite });
    if (isEditFlow || !passwordObj) return;
    VaultStore.isPasswordDetailUpdated = true;
    const starred = { ...passwordObj, favorite: !isFavorite };
    void attempt(CrashContexts.vault.updatePassword, () => api.updatePassword(starred), silent);
  };

  const removePassword = async () => {
    if (!passwordObj) return;
    const remove = () => {
      logTap(events.deletePassword);
      return written(api.deletePassword(passwordObj.recordExtId), MessageConstants.Vault.vaultPassword.deleteFailed);
    };
    if (await run(CrashContexts.vault.deletePassword, remove)) goBack();
  };

  return {
    // After a failed load the spinner stays until the page has closed.
    passwordDetailState: { ...state, isNew, finishLoading: isNew || (state.finishedLoading && !state.hasError) },
    startEditing: () => update({ isEditFlow: true }),
    save,
    manageFavoriteTap,
    removePassword,
  };
}
