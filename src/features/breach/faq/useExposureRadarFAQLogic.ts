import { useReducer } from "react";
import { BreachFAQData } from "@/i18n/BreachFAQData";
import { buttonTaps } from "@/screen/buttonTaps";
import { useLanguage } from "@/screen/useLanguage";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";

const logTap = buttonTaps(AnalyticsCategories.ExposureRadarFAQ);

export function useExposureRadarFAQLogic() {
  // The tab's title, which is its key, is "FAQ" in French too: unlike the other tabs it outlives a change of language.
  useLanguage();
  const [, redraw] = useReducer((drawings: number) => drawings + 1, 0);
  const { breachFAQDataArray } = BreachFAQData;

  /** Flips the shared entry: the answer is still open at the next visit. */
  const onPress = (section: number, position: number) => {
    logTap(AnalyticsEvents.breach.breachFAQContent);
    const item = breachFAQDataArray[section]?.data[position];
    if (item) item.expanded = !item.expanded;
    redraw();
  };

  return { breachFAQDataArray, onPress };
}
