import { useSyncExternalStore } from "react";
import { I18nService } from "@/i18n/I18nService";
import { onTextsRebuilt } from "@/i18n/localisedTable";

/** Redraws the component when the texts have changed their language. They can't tell by themselves. */
export const useLanguage = () => useSyncExternalStore(onTextsRebuilt, () => I18nService.translator.currentLocale);
