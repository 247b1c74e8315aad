import type { Biometrics } from "./biometrics";
import { os } from "./os";
import { scripted } from "./scripting/scripted";

/** A browser has no sensor: a script plays one that knows the user. */
export const biometrics = scripted<Biometrics>("biometrics", {
  isSensorAvailable: async () => (os === "ios" ? "Face ID" : "Biometrics"),
  async authenticate() {},
  release() {},
});
