import { getLocales } from "expo-localization";

export const locale = {
  /** The phone's own language and region, such as "en_US". */
  identifier: () => (getLocales()[0]?.languageTag ?? "en_US").replaceAll("-", "_"),
};
