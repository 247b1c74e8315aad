import { showAlertWithoutTitle } from "@/utils/dialogs";

/** Who hears of a failure. `refused` tells the back end's own words from the app's general message. */
export type Notify = (message: string, refused: boolean) => void;

export const alertUser: Notify = (message) => showAlertWithoutTitle(message);

export const silent: Notify = () => {};
