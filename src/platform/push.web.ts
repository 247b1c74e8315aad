/*
 * Plays push messages in the browser, with permission granted and a fixed token. Listeners wait in
 * two lists, one for tokens and one for messages, which `refreshToken` and `receive` feed.
 */
import { Listeners } from "./listeners";
import type { Push, PushMessage } from "./push";
import { scripted } from "./scripting/scripted";

const tokens = new Listeners<string>();
const messages = new Listeners<PushMessage>();

const service = scripted<Push>("push", {
  permission: async () => "granted",
  requestPermission: async () => "granted",
  getToken: async () => "browser-push-token",
  onTokenRefresh: (listener) => tokens.add(listener),
  onMessage: (listener) => messages.add(listener),
  async unregister() {},
});

export const push = Object.assign(service, {
  /** Plays a message that arrives while the app is open. */
  receive: (message: PushMessage) => messages.send(message),
  // Only tells the listeners; `getToken` keeps its fixed answer.
  refreshToken: (token: string) => tokens.send(token),
});
