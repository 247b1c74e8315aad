import type { Unsubscribe } from "./listeners";
import { expose } from "./scripting/scripted";

let handlers: { handler: () => boolean }[] = [];

export function onBackButton(handler: () => boolean): Unsubscribe {
  const entry = { handler };
  handlers = [...handlers, entry];
  return () => {
    handlers = handlers.filter((other) => other !== entry);
  };
}

export const backButton = {
  /** Whether a handler took the press for itself. */
  press: () => handlers.findLast(({ handler }) => handler()) !== undefined,
};

expose("backButton", backButton, () => {
  handlers = [];
});
