/*
 * Opens each kind of dialog from a button of its own and shows the answer it gave. A single string
 * in state names the open dialog: a button sets it, and each dialog compares it with its own name
 * to know whether it is visible. The dialogs' callbacks write the answer and clear the name, which
 * closes the dialog. The loader gives no answer and is closed by a timer instead.
 */
import { useState } from "react";
import { GlobalStore } from "@/stores/GlobalStore";
import { Button } from "@/ui/base/Button";
import { ActionSheet } from "@/ui/dialogs/ActionSheet";
import { AlertDialog } from "@/ui/dialogs/AlertDialog";
import type { AlertDialogProps } from "@/ui/dialogs/AlertDialogProps";
import { Loader } from "@/ui/dialogs/Loader";
import type { ActionSheetProps } from "@/ui/dialogs/useActionSheetLogic";
import { Sheet } from "./Sheet";

/**
 * The markup mixes a web link, a link with a script address, a list and a table, then repeats one
 * paragraph twelve times to make the text long.
 */
const terms = `<h2>Terms of use</h2><p>Read <a href="https://example.com/terms">all terms</a> or <a href="javascript:alert(1)">don't</a>.</p>
<ul><li>First, <b>bold</b></li><li>Second, <i>italic</i></li></ul>
<table><tr><th>Plan</th><th>Price</th></tr><tr><td>Monthly</td><td>$9.99</td></tr><tr><td>Yearly, paid at once</td><td>$99</td></tr></table>
${"<p>The service is provided as it is. You agree to keep your password to yourself and to tell us when it is lost.</p>".repeat(12)}`;
/**
 * 40 copies of 37 characters, 1480 in all.
 */
const long = "A long text that has to be scrolled. ".repeat(40);

/**
 * A key is the button's title, the React key and the name compared with the open one. It must
 * therefore differ from the other keys here, from those of the sheets and from "Loader", or two
 * dialogs would open at once.
 */
const dialogs: Record<string, AlertDialogProps> = {
  "Two buttons": { title: "Remove account", message: "Do you want to remove **First Bank** from your accounts?" },
  "One button": { isSingleButton: true, message: "Your changes were saved." },
  "In the centre": { title: "Remove account", message: "Do you want to remove it?", centerDialog: true },
  "Long text": { title: "Read this first", message: long, longText: true },
  Terms: {
    title: "Terms have changed",
    message: terms,
    termsAndConditions: true,
    isSingleButton: true,
    singleButtonText: "I Agree",
  },
  Disclosure: { title: "Disclosure", message: long, creditDisclosureDialog: true, rightButtonText: "I Agree" },
  List: { title: "Choose an account", isDropdown: true, dropDownArray: ["Checking", "Savings", "Credit card"] },
  "Text field": { title: "Rename document", isEditable: true, textValue: "Passport", rightButtonText: "Save" },
};
/**
 * The indices count from 0 within options and have to move when the options do. In the last sheet
 * the seats take 0 to 19, which puts "Cancel" at 20.
 */
const sheets: Record<string, Omit<ActionSheetProps, "showActionSheet">> = {
  Choices: { title: "Select a language", options: ["Cancel", "English", "Français"], cancelButtonIndex: 0 },
  "With a warning": {
    title: "Document",
    message: "What do you want to do?",
    options: ["Rename", "Download", "Delete", "Cancel"],
    cancelButtonIndex: 3,
    destructiveButtonIndex: 2,
  },
  "Many choices": {
    options: Array.from({ length: 20 }, (_entry, index) => `${index + 1} seats`).concat("Cancel"),
    cancelButtonIndex: 20,
  },
};

export function DialogsPage() {
  // An empty string is no dialog's name, so it means that all are closed.
  const [open, setOpen] = useState("");
  const [answer, setAnswer] = useState("");
  // The answer tells which callback ran and with what: the third option of a sheet gives "option
  // 2".
  const end = (text: string) => {
    setAnswer(text);
    setOpen("");
  };
  const load = () => {
    setOpen("Loader");
    // The third argument of setTimeout is handed to setOpen, which clears the name after three
    // seconds.
    setTimeout(setOpen, 3000, "");
  };
  const names = [...Object.keys(dialogs), ...Object.keys(sheets)];
  // All dialogs stay mounted and only their visibility changes, so a dialog can keep state of its
  // own between openings.
  return (
    <Sheet>
      {names.map((name) => (
        <Button key={name} outline noMargin title={name} onPress={() => setOpen(name)} />
      ))}
      <Button outline noMargin title="Loader" onPress={load} />
      <Button singleLine noMargin title={`Answer: ${answer}`} testID="answer" />
      {Object.entries(dialogs).map(([name, dialog]) => (
        <AlertDialog
          key={name}
          {...dialog}
          maxFontSizeMultiplier={1.5}
          isVisible={open === name}
          leftButtonAction={() => end("left")}
          rightButtonAction={(value) => end(`right ${value}`)}
          singleButtonAction={() => end("single")}
        />
      ))}
      {Object.entries(sheets).map(([name, sheet]) => (
        <ActionSheet
          key={name}
          {...sheet}
          maxFontSizeMultiplier={1.5}
          showActionSheet={open === name}
          onPress={(index) => end(`option ${index}`)}
        />
      ))}
      <Loader loaderVisible={open === "Loader"} />
    </Sheet>
  );
}

// Tests play the PIN check, which takes all of these away for a while.
Object.assign(globalThis, { checkPin: GlobalStore.checkPin });
