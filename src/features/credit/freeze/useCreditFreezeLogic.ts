/*
 * Supplies the freeze page with its fixed list of bureaus, the accordion's items and two handlers,
 * each of which logs the tap before it acts.
 */
import { CreditFreezeData } from "@/i18n/CreditFreezeData";
import { buildSettings } from "@/platform/buildSettings";
import { buttonTaps } from "@/screen/buttonTaps";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { useAccordion } from "@/ui/views/useAccordion";
import { openUrl } from "@/utils/links";

const logTap = buttonTaps(AnalyticsCategories.CreditFreeze);
const events = AnalyticsEvents.Credit.freeze;

/**
 * `page` is a key into `buildSettings`, not an address; the address is looked up at the press. `as
 * const` keeps names and keys literal, so lookups built from them are type-checked.
 */
const bureaus = [
  { name: "veltrum", page: "CREDIT_FREEZE_PAGE", event: events.manageFreezeVQ },
  { name: "halvorix", page: "HALVORIX_FREEZE_PAGE", event: events.manageFreezeHalvorix },
  { name: "quenbridge", page: "QUENBRIDGE_FREEZE_PAGE", event: events.manageFreezeQuenbridge },
] as const;

export function useCreditFreezeLogic() {
  const { accordionData, toggle } = useAccordion(CreditFreezeData.creditFreezeAccordionArray);
  return {
    bureaus,
    accordionData,
    handleManageFreeze: ({ page, event }: (typeof bureaus)[number]) => {
      logTap(event);
      openUrl(buildSettings[page]);
    },
    // Logs each press on a question, whichever way it toggles the item.
    updateLayout: (index: number) => {
      logTap(events.readContent);
      toggle(index);
    },
  };
}
