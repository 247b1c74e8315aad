import { expose } from "./scripting/scripted";

export const clipboard = {
  /** What was copied last. */
  text: "",

  async setText(text: string): Promise<void> {
    clipboard.text = text;
    if (typeof document !== "undefined") await navigator.clipboard.writeText(text);
  },
};

expose("clipboard", clipboard, () => {
  clipboard.text = "";
});
