import { useEffect, useRef } from "react";
import { useGatewayApi } from "@/api/useApiClient";
import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { notRefused } from "@/screen/accepted";
import { attempt } from "@/screen/attempt";
import { buttonTaps } from "@/screen/buttonTaps";
import { silent } from "@/screen/notify";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import { completeGetStartedStep } from "@/services/getStartedFlows";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { showAlertWithoutTitle } from "@/utils/dialogs";
import { editsOf, getStoredPassword, getStoredPasswords, holds, passwordChange, starPassword } from "./passwordChanges";
import type { PasswordTexts } from "./passwordDetailFields";
import { type PasswordRecord, SecurePasswordApi } from "./SecurePasswordApi";

const logTap = buttonTaps(AnalyticsCategories.PasswordManager);
const events = AnalyticsEvents.vault.password;

/** Loads, saves, stars and deletes the record of the route. Without a loaded record, a save adds one. */
export function usePasswordRecord(
  { navigation, route }: PageProps<"PasswordDetail">,
  onLoaded: (record: PasswordRecord) => void,
) {
  const api = useGatewayApi(SecurePasswordApi);
  const isNew = route.params.isEditFlow;
  const { state, load, write, update } = useScreenState({
    passwordObj: undefined as PasswordRecord | undefined,
    isEditFlow: isNew,
    isFavorite: false,
  });
  const { passwordObj, isEditFlow, isFavorite } = state;

  /** The names of what this page has sent, whatever became of it. */
  const sent = useRef(new Set<string>());

  // An answer may come when the page has closed already: going back once more would leave the tab.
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
      const answer = await getStoredPassword(api, route.params.passwordObj?.recordExtId ?? "");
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
    const entries = { ...texts, favorite: isFavorite };
    const edits = passwordObj ? editsOf(passwordObj, entries, sent.current) : entries;
    for (const name of Object.keys(edits)) sent.current.add(name);
    const getHeld = async () =>
      passwordObj ? [await getStoredPassword(api, passwordObj.recordExtId)] : getStoredPasswords(api);
    const isSaved = await write(
      CrashContexts.vault.newPassword,
      async () => {
        logTap(events.updatePassword);
        if (!passwordObj) return notRefused(await api.setNewPassword(entries));
        const stored = await getStoredPassword(api, passwordObj.recordExtId);
        return notRefused(await api.updatePassword({ ...stored, ...edits }));
      },
      {
        isDone: async () => (await getHeld()).some((record) => holds(record, edits)),
        ...passwordChange(passwordObj),
      },
    );
    if (!isSaved) return;
    const { checkPasswordManager } = AppConstants.GetStartedFlows;
    if (!passwordObj) completeGetStartedStep(checkPasswordManager);
    goBack();
  };

  /** In a form the star is saved with the rest. That of a viewed record turns at once, and back if it can't be kept. */
  const manageFavoriteTap = async () => {
    update({ isFavorite: !isFavorite });
    if (isEditFlow || !passwordObj) return;
    sent.current.add("favorite");
    const star = () => starPassword(api, passwordObj.recordExtId, !isFavorite);
    if (!(await attempt(CrashContexts.vault.updatePassword, star, silent))) update({ isFavorite });
  };

  const removePassword = async () => {
    if (!passwordObj) return;
    const { recordExtId } = passwordObj;
    const isDeleted = await write(
      CrashContexts.vault.deletePassword,
      async () => {
        logTap(events.deletePassword);
        return notRefused(await api.deletePassword(recordExtId), MessageConstants.Vault.vaultPassword.deleteFailed);
      },
      {
        isDone: async () => !(await getStoredPasswords(api)).some((record) => record.recordExtId === recordExtId),
        ...passwordChange(passwordObj),
      },
    );
    if (isDeleted) goBack();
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
