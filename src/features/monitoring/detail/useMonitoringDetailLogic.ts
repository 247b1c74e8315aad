/*
 * Runs the monitoring detail page: it joins the draft of the record, the checks of the form's
 * fields, the delete question and the save. Typing and deleting change only the draft. A save
 * validates the fields, folds the new entries into a copy of the draft, reads the held record
 * again, puts the edits on it and sends the request that suits the section. The page closes after
 * a save that succeeded; a refusal or a duplicate leaves it open with the draft as it was.
 */
import { useEffect } from "react";
import { useEnrollmentApi } from "@/api/useEnrollmentApi";
import { AppConstants } from "@/config/AppConstants";
import { ConfigService } from "@/config/ConfigService";
import { logMonitoringTap, type MonitoringEvent } from "@/features/monitoring/logMonitoringTap";
import { DeleteType, MonitoringType } from "@/features/monitoring/MonitoringType";
import { getValueToShow } from "@/features/monitoring/rowTexts";
import { getHeldAsset, saveAssets } from "@/features/monitoring/saveAssets";
import { useSaveAssets } from "@/features/monitoring/useSaveAssets";
import { useSectionTitle } from "@/features/monitoring/useSectionTitle";
import { MessageConstants } from "@/i18n/MessageConstants";
import { keyboard } from "@/platform/keyboard";
import { inBackground } from "@/screen/inBackground";
import { useFocus } from "@/screen/useFocus";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import { completeGetStartedStep } from "@/services/getStartedFlows";
import { AccountStore } from "@/stores/AccountStore";
import { AlertStore } from "@/stores/AlertStore";
import { VaultStore } from "@/stores/VaultStore";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { requiredList } from "@/utils/requiredList";
import { type DetailRow, type StoredExtra, withoutExtraPhones } from "./detailRows";
import { type EditableRecord, editableRecord } from "./editableRecord";
import { defaultCountry, hasStateList } from "./fieldRules";
import { hasEdits, withEdits } from "./heldRecord";
import { additionalInformationAsset, personalAndAddressAsset } from "./saveRequests";
import { useDetailFields } from "./useDetailFields";
import { useRecordDraft } from "./useRecordDraft";

/**
 * A type without an entry gives undefined, which logMonitoringTap passes over, so its save goes
 * unlogged.
 */
const savingEvents: Partial<Record<MonitoringType, MonitoringEvent>> = {
  [MonitoringType.PersonalInfo]: "updateMonitorPersonalInfo",
  [MonitoringType.Address]: "updateMonitorAddressInfo",
  [MonitoringType.AdditionInfo]: "updateMonitorAdditionalInfo",
};

/**
 * The casts widen the types: without them `deleteTypeValue` could hold only `None`, and `toDelete`
 * only undefined.
 */
const opening = {
  stateArray: [] as string[],
  showAdditionalPhoneNumber: false,
  duplicateText: "",
  /** `None` while nobody is asked. */
  deleteTypeValue: DeleteType.None as DeleteType,
  /** Stays while the question slides away. Without `extra` it is the main value. */
  toDelete: undefined as { detail: DetailRow; extra?: StoredExtra; name: string } | undefined,
};

/** The step of the get-started list that an addition here belongs to. */
function getStartedStep() {
  const { addAdditionalBusinessInfo, addAdditionalInfo } = AppConstants.GetStartedFlows;
  return ConfigService.isCorvaneBusinessApp() ? addAdditionalBusinessInfo : addAdditionalInfo;
}

export function useMonitoringDetailLogic({ navigation, route }: PageProps<"MonitoringDetail">) {
  const { monitoringObject, monitoringType, arrayToDisplay } = route.params;
  const isAdditionalInfo = monitoringType === MonitoringType.AdditionInfo;
  const { getStateListByCountry } = useEnrollmentApi();
  const { state, update, run } = useScreenState(opening);
  const { save, processing, responseError, hideErrorDialog } = useSaveAssets(CrashContexts.vault.updateMonitoringInfo);
  const { storedCopy, foldNewEntries, removeMain, removeExtra, ...draft } = useRecordDraft(
    monitoringObject.asset,
    arrayToDisplay,
  );
  // The same list is drawn and validated. A field that isn't drawn counts as failing, so checking
  // rows that the page leaves out could block a save.
  const rows = state.showAdditionalPhoneNumber ? draft.rows : withoutExtraPhones(draft.rows);
  const { validateMainFields, validateNewFields, ...fields } = useDetailFields(rows, isAdditionalInfo);

  const prepareForm = useLatest(async () => {
    // Extra phones stay hidden until this answers, and for good if there is no monitoring section.
    // It comes before the early return because it concerns each type of page, while the state list
    // is for addresses alone.
    update({ showAdditionalPhoneNumber: !!(await VaultStore.getMonitoringSection())?.showAdditionalPhoneNumber });
    if (monitoringType !== MonitoringType.Address || !hasStateList()) return;
    const loadStates = async () => {
      const { States } = await getStateListByCountry(defaultCountry());
      update({ stateArray: requiredList(States.Options ?? []) });
    };
    await run(CrashContexts.vault.monitoringStateList, loadStates);
  });
  useEffect(() => inBackground(prepareForm()), []);

  // The get-started list has sent the user to another section of the vault, which this page covers.
  useFocus(() => {
    const { isFromGetStarted, redirectToVaultForGetStarted, vaultIndexScreenForGetStarted } = AccountStore;
    const isElsewhere = vaultIndexScreenForGetStarted !== AppConstants.VaultIndex.monitoringIndex;
    if (isFromGetStarted && redirectToVaultForGetStarted && isElsewhere) navigation.goBack();
  });

  const handleDeleteButton = (detail: DetailRow, extra?: StoredExtra) => {
    const { kind, row } = detail;
    // Only rows with a kind can be deleted; for others no question opens.
    if (!kind) return;
    // An extra brings its own text. For the main value it is the one the row was opened with, not
    // what has been typed since.
    const text = extra?.text ?? row.value ?? "";
    // An e-mail address or phone number is named in full, anything else as getValueToShow gives
    // it.
    update({
      deleteTypeValue: extra ? kind.deleteTypes.extra : kind.deleteTypes.main,
      toDelete: { detail, extra, name: kind.isContact ? text : getValueToShow(row, text) },
    });
  };

  const hideDeleteDialog = () => update({ deleteTypeValue: DeleteType.None });

  /** It reaches the server with the next save. */
  const deleteMonitoringData = () => {
    // `toDelete` outlives the question, so the type decides: once hideDeleteDialog has set it to
    // `None`, a second confirmation finds nothing to do.
    if (!state.toDelete || state.deleteTypeValue === DeleteType.None) return;
    const { detail, extra } = state.toDelete;
    hideDeleteDialog();
    if (extra) removeExtra(detail, extra);
    else removeMain(detail);
  };

  const getHeldRecord = async () => editableRecord(await getHeldAsset());

  /** The request names whole lists: what was saved since this page has opened would go. */
  const updateInfo = async (edits: EditableRecord) => {
    const held = await getHeldRecord();
    // Three states meet here: the record as held now, as it was when the page opened, and as the
    // user left it. The first differs from the second if something was saved elsewhere in the
    // meantime.
    const edited = withEdits(held, storedCopy, edits);
    // A business keeps its additional information, such as the company domain, within personal
    // information, so that page saves through personalAndAddressAsset too.
    const asset =
      isAdditionalInfo && !ConfigService.isCorvaneBusinessApp()
        ? additionalInformationAsset(held, edited)
        : personalAndAddressAsset(held, edited, await AccountStore.isBwdUserLoggedIn());
    return saveAssets(asset, MessageConstants.Common.error);
  };

  const handleSaveButton = async () => {
    if (!validateMainFields()) return;
    logMonitoringTap(savingEvents[monitoringType]);
    // Every new field is checked, and those that pass are folded in even if another fails. A
    // duplicate among them is therefore reported before the failing field ends the save.
    const { passing, allPass } = validateNewFields();
    const { edited, duplicateText } = foldNewEntries(passing);
    // Folding works on a copy, so leaving here keeps the draft unchanged and the next save starts
    // from the same entries.
    if (duplicateText) return update({ duplicateText });
    if (!allPass) return;
    keyboard.dismiss();
    // Reads the record anew on each call, so the answer reflects what is held at that moment and
    // not when the save began.
    const isDone = async () => hasEdits(await getHeldRecord(), storedCopy, edited);
    const isSaved = await save(() => updateInfo(edited), isDone);
    if (monitoringType === MonitoringType.Address) AlertStore.isVaultAddressUpdated = true;
    if (!isSaved) return;
    // Only a save that succeeded completes the step, and only for additional information.
    if (isAdditionalInfo) completeGetStartedStep(getStartedStep());
    navigation.goBack();
  };

  // The spreads have to come first: `rows` and `handleEmailVisibility` below replace those of the
  // draft.
  return {
    ...draft,
    ...fields,
    monitoringDetailState: state,
    title: useSectionTitle(monitoringType),
    rows,
    processing: processing || state.processing,
    isDeleteDialogVisible: state.deleteTypeValue !== DeleteType.None,
    refusalText: state.duplicateText || responseError,
    // Additional information has no required fields, whatever their rules say.
    checkIfFieldIsRequired: ({ rule }: DetailRow) => !isAdditionalInfo && !rule.isOptional,
    /** A masked field passes whatever it holds, so it isn't masked over a text that doesn't. */
    handleEmailVisibility(detail: DetailRow) {
      if (!detail.isUnmasked || fields.passesOrTakesFocus(detail.id)) draft.handleEmailVisibility(detail);
    },
    handleDeleteButton,
    hideDeleteDialog,
    deleteMonitoringData,
    handleSaveButton,
    handleBackButton: () => navigation.goBack(),
    // refusalText has two sources. Both are cleared, since the one left over would keep the dialog
    // open.
    hideErrorDialog: () => {
      update({ duplicateText: "" });
      hideErrorDialog();
    },
  };
}

export type MonitoringDetailLogic = ReturnType<typeof useMonitoringDetailLogic>;
