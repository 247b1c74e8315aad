import Constants from "expo-constants";
import type { settings } from "@/../build-settings";

/** What this build was given; `build-settings.js` tells what each setting means. */
export type BuildSettings = { [Name in keyof typeof settings]: (typeof settings)[Name]["development"] };

export const buildSettings = { ...Constants.expoConfig?.extra } as BuildSettings;

export const isDevelopmentBuild = !["PRODUCTION", "STAGE"].includes(buildSettings.VARIANT);
