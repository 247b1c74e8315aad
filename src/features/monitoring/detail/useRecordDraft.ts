import { useRef, useState } from "react";
import { logMonitoringTap } from "@/features/monitoring/logMonitoringTap";
import type { MonitoringAsset } from "@/features/monitoring/MonitoringAsset";
import type { MonitoringRow } from "@/features/monitoring/MonitoringRow";
import { type DetailRow, detailRows, isListedExtra, isPhoneAsOpened, mainText, type StoredExtra } from "./detailRows";
import { copyOf, editableRecord } from "./editableRecord";
import { itemOf } from "./listKinds";

/**
 * The record as it was opened, and what the user makes of it. Typing goes into the working copy and redraws nothing;
 * new extras join only the copy that a save is built from, so that a second save finds the draft as the first did.
 */
export function useRecordDraft(asset: MonitoringAsset, arrayToDisplay: MonitoringRow[]) {
  const [storedCopy] = useState(() => editableRecord(asset));
  const [workingCopy] = useState(() => copyOf(storedCopy));
  /** By the field's id. */
  const [typed] = useState(() => new Map<string, string>());
  const [rows, setRows] = useState(() => detailRows(arrayToDisplay));
  const addedFields = useRef(0);

  const changeRow = ({ id }: DetailRow, change: (detail: DetailRow) => Partial<DetailRow>) =>
    setRows((all) => all.map((detail) => (detail.id === id ? { ...detail, ...change(detail) } : detail)));

  const setValueForCurrentObject = (detail: DetailRow, text: string) => {
    const { id, row, rule, kind } = detail;
    typed.set(id, text);
    if (kind) kind.setMain(workingCopy, isPhoneAsOpened(detail, text) ? { phone: row.value } : itemOf(kind, text));
    else rule.write?.(workingCopy, text);
  };

  // A row's extras are the end of the record's list: one more in front of them has taken the main place.
  const removeMain = (detail: DetailRow) => {
    const { kind } = detail;
    if (!kind) return;
    const [, items] = kind.itemsIn(workingCopy);
    if (!kind.isContact && items.length > detail.extras.length) items.shift();
    else kind.setMain(workingCopy, { [kind.key]: "" });
    changeRow(detail, () => ({ isRemoved: true }));
  };

  const removeExtra = (detail: DetailRow, { id }: StoredExtra) => {
    const { row, kind, extras } = detail;
    const position = extras.findIndex((extra) => extra.id === id);
    if (!kind || position < 0) return;
    logMonitoringTap(kind.deleteEvent);
    const [, items] = kind.itemsIn(workingCopy);
    const item = items.filter((other) => isListedExtra(row, other[kind.key])).at(position - extras.length);
    if (item) items.splice(items.indexOf(item), 1);
    changeRow(detail, () => ({ extras: extras.filter((extra) => extra.id !== id) }));
  };

  /** The working copy with the new extras of the fields named, and the message for a value that is there already. */
  const foldNewEntries = (fieldIds: string[]) => {
    const edited = copyOf(workingCopy);
    let duplicateText = "";
    for (const { row, kind, newFields } of rows) {
      if (!kind) continue;
      const [main, extras] = kind.itemsIn(edited);
      const mainValue = main[kind.key];
      const isMainEdited = !!mainValue && mainValue !== row.value;
      if (isMainEdited && extras.some((item) => item[kind.key] === mainValue)) duplicateText = kind.duplicateText;
      for (const id of newFields.filter((id) => fieldIds.includes(id))) {
        const entry = itemOf(kind, typed.get(id) ?? "");
        if ([main, ...extras].some((item) => item[kind.key] === entry[kind.key])) duplicateText = kind.duplicateText;
        else extras.push(entry);
      }
    }
    return { edited, duplicateText };
  };

  return {
    rows,
    storedCopy,
    foldNewEntries,
    removeMain,
    removeExtra,
    setValueForCurrentObject,
    getValueToShow: (detail: DetailRow) => mainText(detail, typed.get(detail.id)),
    getNewText: (id: string) => typed.get(id) ?? "",
    setNewText: (id: string, text: string) => void typed.set(id, text),
    addNewField: (detail: DetailRow) => {
      addedFields.current += 1;
      const id = `new ${addedFields.current}`;
      changeRow(detail, ({ extras, newFields, limit }) => ({
        newFields: extras.length + newFields.length < limit ? [...newFields, id] : newFields,
      }));
    },
    removeNewField: (detail: DetailRow, id: string) => {
      logMonitoringTap(detail.kind?.deleteEvent);
      changeRow(detail, ({ newFields }) => ({ newFields: newFields.filter((other) => other !== id) }));
    },
    handleEmailVisibility: (detail: DetailRow) => changeRow(detail, ({ isUnmasked }) => ({ isUnmasked: !isUnmasked })),
    handleAdditionalEmailVisibility: (detail: DetailRow, { id }: StoredExtra) =>
      changeRow(detail, ({ extras }) => ({
        extras: extras.map((extra) => (extra.id === id ? { ...extra, isUnmasked: !extra.isUnmasked } : extra)),
      })),
  };
}
