import { observable } from "mobx";
import { useState } from "react";
import { useFormFields } from "@/screen/useFormFields";
import type { TextFieldHandle } from "@/ui/form/CustomTextField";
import { type PasswordFieldName, type PasswordTexts, passwordFieldNames } from "./passwordDetailFields";

/** The rows of a password. Their texts lie in a box: a typed key redraws only what shows that text. */
export function usePasswordForm(onComplete: (texts: PasswordTexts) => unknown) {
  const [texts] = useState(() =>
    observable<PasswordTexts>({ websiteName: "", websiteUsername: "", websitePassword: "", websiteUrl: "", notes: "" }),
  );
  const fields = useFormFields<TextFieldHandle>(() => onComplete({ ...texts }));

  const setText = (name: PasswordFieldName, text: string) => {
    texts[name] = text;
  };

  return {
    texts,
    setText,
    /** The header's button is there before the rows, which have to check their texts. */
    submit: () => fields.drawnFields().length > 0 && fields.submit(),
    fieldRef: (name: PasswordFieldName) => fields.fieldRef(passwordFieldNames.indexOf(name)),
    handleTextInputSubmitButton: (name: PasswordFieldName) => fields.handleReturnKey(passwordFieldNames.indexOf(name)),

    fill(stored: Partial<PasswordTexts>) {
      for (const name of passwordFieldNames) setText(name, stored[name] ?? "");
    },

    replacePassword(password: string) {
      setText("websitePassword", password);
      fields.drawnFields()[passwordFieldNames.indexOf("websitePassword")]?.removeErrorMessage();
    },
  };
}

export type PasswordForm = ReturnType<typeof usePasswordForm>;
