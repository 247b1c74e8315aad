/*
 * Lets the browser pass as a phone that grants permissions and has location switched on.
 * `requestAll` gives one answer for each name, keeping the promised order.
 */
import type { LocationServices, Permissions } from "./permissions";
import { scripted } from "./scripting/scripted";

export const permissions = scripted<Permissions>("permissions", {
  check: async () => true,
  request: async () => "granted",
  requestAll: async (names) => names.map(() => "granted"),
});

export const locationServices = scripted<LocationServices>("locationServices", {
  areOn: async () => true,
  async openSettings() {},
});
