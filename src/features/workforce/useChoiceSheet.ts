/*
 * Keeps the open state, title and choices of an action sheet. A page calls `offer` with its
 * choices and spreads `sheet` into the view.
 */
import { useState } from "react";
import { MessageConstants } from "@/i18n/MessageConstants";

export interface Choice {
  text: string;
  onChoose: () => unknown;
}

const noChoices: Choice[] = [];

/** One `ActionSheet` for all the choices of a page. */
export function useChoiceSheet() {
  const [{ isOpen, title, choices }, setSheet] = useState({ isOpen: false, title: "", choices: noChoices });
  return {
    offer: (offered: Choice[], heading = "") => setSheet({ isOpen: true, title: heading, choices: offered }),
    sheet: {
      showActionSheet: isOpen,
      title,
      options: [MessageConstants.Common.cancel, ...choices.map(({ text }) => text)],
      cancelButtonIndex: 0,
      // Cancel takes index 0, so choices start at 1: index 2 runs `choices[1]`, while 0 looks up
      // `choices[-1]`, finds nothing and only closes the sheet.
      onPress(index: number) {
        setSheet({ isOpen: false, title, choices });
        return choices[index - 1]?.onChoose();
      },
    },
  };
}
