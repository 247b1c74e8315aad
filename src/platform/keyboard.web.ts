import { Listeners, type Unsubscribe } from "./listeners";
import { expose } from "./scripting/scripted";

const shown = new Listeners<void>();
const hidden = new Listeners<void>();

const focused = () =>
  typeof document !== "undefined" && document.activeElement instanceof HTMLElement ? document.activeElement : null;

export const keyboard = {
  onShow: (listener: () => void): Unsubscribe => shown.add(listener),
  onHide: (listener: () => void): Unsubscribe => hidden.add(listener),

  dismiss: () => focused()?.blur(),
  field: (): { focus(): void } | null => focused(),

  /** Play a keyboard that covers the lower part of the screen. */
  show: () => shown.send(),
  hide: () => hidden.send(),
};

expose("keyboard", keyboard, () => {});
