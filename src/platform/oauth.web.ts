import { authorizeByCode } from "./authorizationCode";
import type { OAuth } from "./oauth";
import { scripted } from "./scripted";
import { signOnPopup } from "./signOnPopup";

export const oauth = scripted<OAuth>("oauth", {
  authorize: (request) => authorizeByCode(request, signOnPopup),
});
