import { showAlertWithoutTitle } from "@/utils/dialogs";

/** Who hears of a failure. `refused` tells the back end's own words from the app's general message. */
export type Notify = (message: string, refused: boolean) => void;

export const alertUser: Notify = (message) => showAlertWithoutTitle(message);

/** The same, with a text of the screen's in place of the general message. */
export const alertUserOr =
  (otherwise: string): Notify =>
  (message, refused) =>
    showAlertWithoutTitle(refused ? message : otherwise);

export const silent: Notify = () => {};
