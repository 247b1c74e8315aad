/*
 * Joins the form, the stored record and the generator into the logic of the password detail page.
 * The record fills the form, the generator replaces its password, and submitting the form saves
 * through the record.
 */
import { useState } from "react";
import type { PageProps } from "@/tables/routes";
import { usePasswordForm } from "./usePasswordForm";
import { usePasswordGenerator } from "./usePasswordGenerator";
import { usePasswordRecord } from "./usePasswordRecord";

export const menuOption = { cancel: 0, edit: 1, delete: 2 };

export function usePasswordDetailsLogic(props: PageProps<"PasswordDetail">) {
  // `record` is declared on the next line, so it may be read only when the form submits, not while
  // this line runs. The written return type spares the compiler a circular inference.
  const form = usePasswordForm((texts): Promise<void> => record.save(texts));
  const record = usePasswordRecord(props, form.fill);
  const generator = usePasswordGenerator(form.replacePassword);
  const [showActionSheet, setShowActionSheet] = useState(false);
  const [dialogVisible, showAlertDialog] = useState(false);

  return {
    passwordDetailState: record.passwordDetailState,
    form,
    generator,
    showActionSheet,
    dialogVisible,
    showAlertDialog,
    manageFavoriteTap: record.manageFavoriteTap,
    handleContinueButton: form.submit,
    showOptionsActionSheet: () => setShowActionSheet(true),

    // Any other index, such as cancel, just closes the sheet. Delete asks in a dialog first.
    handleActionSheetAction(index: number) {
      setShowActionSheet(false);
      if (index === menuOption.edit) record.startEditing();
      if (index === menuOption.delete) showAlertDialog(true);
    },

    removePassword() {
      showAlertDialog(false);
      return record.removePassword();
    },
  };
}
