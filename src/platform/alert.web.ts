import type { AlertRequest } from "./alert";
import { expose } from "./scripted";

/** The alerts that wait for an answer; the first one shows. */
export const alerts = {
  open: [] as AlertRequest[],

  /** Presses a button of the alert that shows. */
  press(text: string) {
    const [first] = alerts.open;
    const button = (first?.buttons ?? [{ text: "OK", onPress: undefined }]).find((other) => other.text === text);
    if (!first || !button) throw new Error(`No alert shows a button "${text}"`);
    alerts.open.shift();
    button.onPress?.();
  },
};

export function alert(request: AlertRequest) {
  alerts.open.push(request);
}

expose("alert", alerts, () => {
  alerts.open = [];
});
