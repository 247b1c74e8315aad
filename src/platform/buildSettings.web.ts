import Constants from "expo-constants";
import type { BuildSettings } from "./buildSettings";
import { pageOptions } from "./scripting/pageOptions";

const built = { ...Constants.expoConfig?.extra } as BuildSettings;

export const isDevelopmentBuild = !["PRODUCTION", "STAGE"].includes(built.VARIANT);

/** The address of a development build's page may choose otherwise. */
function chosen(): Partial<BuildSettings> {
  const { brand = built.FLAVOR, variant = built.VARIANT, backEnd = built.LOCAL_BACK_END } = pageOptions();
  return { FLAVOR: brand, VARIANT: variant, LOCAL_BACK_END: backEnd };
}

export const buildSettings: BuildSettings = isDevelopmentBuild ? { ...built, ...chosen() } : built;
