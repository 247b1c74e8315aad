/*
 * Builds the titles and spoken labels of two sub-tabs, from text keys put together with `kind`.
 */
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { SubTab } from "./CustomSubTabs";

/** The daily data of one bureau, then those of all three. */
export function getSubTabsData(kind: "Score" | "Report", threeBureauText: string): SubTab[] {
  const { Credit } = MessageConstants;
  const spoken = AccessibilityConstants.Credit;
  // The period is found by comparing the text itself: one equal to `annual3BScore` gives
  // `annual3BScoreTextLabel`. Anything that matches neither counts as monthly.
  const period = (["quarterly", "annual"] as const).find((name) => Credit[`${name}3B${kind}`] === threeBureauText);
  return [
    { title: Credit[`daily1B${kind}`], accessibilityLabel: spoken[`daily1B${kind}TextLabel`] },
    { title: threeBureauText, accessibilityLabel: spoken[`${period ?? "monthly"}3B${kind}TextLabel`] },
  ];
}
