/*
 * Signs on in the browser through the shared `authorizeByCode`, with `signOnPopup` whatever
 * `iosCustomBrowser` says.
 */
import { authorizeByCode } from "./authorizationCode";
import type { OAuth } from "./oauth";
import { scripted } from "./scripting/scripted";
import { signOnPopup } from "./signOnPopup";

export const oauth = scripted<OAuth>("oauth", {
  authorize: (request) => authorizeByCode(request, signOnPopup),
});
