/*
 * Checks the badge, title and date that `useAlertStatusLogic` works out for one alert. The hook
 * calls none of React's own hooks, so `useBadge` can run it as a plain function, without rendering
 * a component.
 */
import { ConfigService } from "@/config/ConfigService";
import { I18nService } from "@/i18n/I18nService";
import { rebuildLocalisedTables } from "@/i18n/localisedTable";
import type { AlertItem } from "@/stores/AlertStore";
import { type AlertStatusProps, useAlertStatusLogic } from "./useAlertStatusLogic";

/**
 * The cast lets a case name only the fields it is about. `props` is spread last, so a case can
 * replace the help text or add a title.
 */
const useBadge = (alert: Partial<AlertItem>, props: Partial<AlertStatusProps> = {}) =>
  useAlertStatusLogic({ selectedAlert: alert as AlertItem, isAlert: true, helpText: "Why", ...props });

// Without this the business edition mocked below would stay on for the tests after it.
afterEach(() => jest.restoreAllMocks());

// "MINE" falls in no bucket, which gives the blank look: no text, yet still a bold title.
test.each([
  ["VIEWED", { statusText: "new", isNew: true, isHelpIconToBeShowed: true }],
  ["OPENED", { statusText: "open", isNew: true, isHelpIconToBeShowed: false }],
  ["GOOD_ALERT_MINE", { statusText: "archived", isNew: false, backgroundColor: "transparent" }],
  ["RESOLVED", { statusText: "resolved", isNew: false, backgroundColor: "transparent" }],
  ["MINE", { statusText: "", isNew: true, isHelpIconToBeShowed: false }],
])("the badge of %s", (alertStatus, look) => {
  expect(useBadge({ alertStatus }).getUIDetails(true)).toMatchObject(look);
});

// Each badge fails just one of the conditions for the icon, so neither can hide behind the other.
test("the second brand's alerts and those without a help text have no help icon", () => {
  const badges = [
    useBadge({ alertStatus: "NEW", isBWDAlert: true }),
    useBadge({ alertStatus: "NEW" }, { helpText: "" }),
  ];
  expect(badges.map((badge) => badge.getUIDetails(true).isHelpIconToBeShowed)).toEqual([false, false]);
});

test("the business edition puts its word before a given title too", () => {
  jest.spyOn(ConfigService, "isCorvaneBusinessApp").mockReturnValue(true);
  expect(useBadge({ displayName: "Name" }, { title: "Title" }).titleText).toBe("Business Title");
  expect(useBadge({ displayName: "Name" }, { title: "" }).titleText).toBe("Business Name");
});

// The first form is read month first and the second as year, month, day, so both mean 5 March;
// French writes the day first.
test.each([
  ["English", "03/05/2024"],
  ["French", "05/03/2024"],
])("both forms of a date are written alike in %s, and one that can't be read not at all", (language, written) => {
  I18nService.setRegionBasedOnLanguage(language);
  rebuildLocalisedTables();
  expect(useBadge({ createdDate: "03/05/2024" }).dateText).toBe(written);
  expect(useBadge({ createdDate: "2024-03-05", isMelissaAlert: true }).dateText).toBe(written);
  expect(useBadge({}).dateText).toBe("");
});
