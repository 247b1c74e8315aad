import type { AlertPreferenceSaveEntry, AlertPreferenceSetting } from "@/api/useTransactionsApi";
import { TransactionStore } from "@/stores/TransactionStore";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { typedField } from "@/test/typedField";
import { type AlertPreferenceItem, alertPreferencesDataSet } from "./alertPreferencesDataSet";
import { type LimitCard, type LimitRow, limitCards } from "./limitCards";
import { useAlertPreferenceEditLimitLogic } from "./useAlertPreferenceEditLimitLogic";
import { useAlertPreferenceLimitLogic } from "./useAlertPreferenceLimitLogic";
import { useAlertPreferenceLogic } from "./useAlertPreferenceLogic";

const setting = (type: string, monitor: string): AlertPreferenceSetting => ({
  "setting-id": `${type} ${monitor}`,
  "setting-type": type,
  "setting-value": "100",
  "monitor-id": monitor,
  "monitor-name": monitor,
  "monitor-nickname": null,
  active: "1",
  off: "0",
  "account-details": {},
});
const settings = [setting("in", "Card"), setting("out", "Card"), setting("other", "Global"), setting("out", "Global")];
const types = [
  { "setting-type": "out", "setting-name": "Purchases" },
  { "setting-type": "in", "setting-name": "Deposits" },
];

const fails = () => Promise.reject(new Error("Cut off"));
const alerts = () => device.alert.open.map(({ message }) => message);
const lastSaved = () =>
  (gateway.requests("setAlertPreferences").at(-1) as { "alert-settings": AlertPreferenceSaveEntry[] })[
    "alert-settings"
  ].map((entry) => [entry["alert-setting-id"], entry.active, entry.value]);

async function openLimits(index: number) {
  const alertPreferenceLimitData = alertPreferencesDataSet(settings, types);
  const selectedAlertPreference = alertPreferenceLimitData.getAccountData[index] as AlertPreferenceItem;
  return renderLogic(useAlertPreferenceLimitLogic, {
    route: { params: { alertPreferenceLimitData, selectedAlertPreference } },
  });
}

beforeEach(() => {
  device.reset();
  TransactionStore.alertPreferenceUpdated = false;
  jest.spyOn(device.clock, "pause").mockResolvedValue();
  gateway.answers({
    "get-alert-preference": { data: settings },
    getAlertPreferenceTypes: { data: types },
    setAlertPreferences: { "status-code": "200" },
  });
});

test("the rows follow the types; failed settings keep them, failed types don't", async () => {
  const screen = await renderLogic(useAlertPreferenceLogic);
  const rows = () => screen.logic.alertPreferenceState.dataSet.getAccountData;
  expect(rows()).toMatchObject([
    { "setting-id": "out Global", "setting-name": "Purchases", specificAccountsData: [{ "setting-id": "out Card" }] },
    { "setting-name": "", off: "", specificAccountsData: [{ "setting-name": "Deposits" }] },
  ]);

  TransactionStore.alertPreferenceUpdated = true;
  gateway.answers({ "get-alert-preference": fails });
  await screen.navigation.blur().then(screen.navigation.focus);
  expect(rows()).toHaveLength(2);

  gateway.answers({ "get-alert-preference": { data: settings }, getAlertPreferenceTypes: fails });
  await screen.navigation.blur().then(screen.navigation.focus);
  expect(rows()).toEqual([]);

  gateway.answers({ "get-alert-preference": {} });
  await screen.navigation.blur().then(screen.navigation.focus); // a failure asks for another load
  expect(TransactionStore.alertPreferenceUpdated).toBe(false);
  expect(gateway.requests("getAlertPreferenceTypes")).toHaveLength(2);
});

test("switching a type off sends all settings, its accounts as inactive, and leads back", async () => {
  const screen = await openLimits(0);
  await screen.act((logic) => logic.onSwitchValueChange(false));
  expect(lastSaved()).toEqual([
    ["out Card", "0", 100],
    ["out Global", "0", 100],
    ["in Card", "1", 100],
  ]);
  expect(screen.navigation.goBack).toHaveBeenCalled();
  expect(alerts()).toEqual(["Alert preference has been updated successfully."]);
  expect(TransactionStore.alertPreferenceUpdated).toBe(true);
});

test.each([[{ "status-code": "500" }], [{}], [fails]])(
  "changes answered with %j are taken back, for later saves too",
  async (answer) => {
    const screen = await openLimits(0);
    const before = structuredClone(screen.logic.cards);
    gateway.answers({ setAlertPreferences: answer });
    await screen.act((logic) => logic.onSwitchValueChange(false));
    await screen.act((logic) => logic.onAccountLimitPress(logic.cards[1]?.accountsList[0] as LimitRow));
    const { data, onCallback } = screen.navigation.navigate.mock.lastCall[1];
    await screen.act(() => onCallback({ ...data, "setting-value": "7" }));
    expect(screen.logic.cards).toEqual(before);
    expect(screen.navigation.goBack).not.toHaveBeenCalled();
    expect(alerts()).toEqual(Array(2).fill("Something went wrong. Please try again!"));

    await screen.act((logic) => logic.onOptionChange(logic.cards[1] as LimitCard));
    expect(lastSaved()).toEqual([
      ["out Card", "1", 100],
      ["out Global", "0", 100],
      ["in Card", "1", 100],
    ]);
  },
);

test("a type without a setting for all accounts can't be switched on", async () => {
  const screen = await openLimits(1);
  await screen.act((logic) => logic.onSwitchValueChange(true));
  expect(screen.logic.selectedAlertPreference.off).toBe("");
  expect(gateway.requests("setAlertPreferences")).toEqual([]);
  expect(alerts()).toEqual(["Something went wrong. Please try again!"]);
});

/** A flag is the switch, a text is typed. */
test.each<[string, (boolean | string)[], [string, string] | undefined]>([
  ["0", [true, "100"], ["1", "100"]],
  ["0", [true, "  "], ["1", "100"]],
  ["1", ["12.345"], ["1", "12.345"]],
  ["1", ["50", false], ["0", "100"]],
  ["1", ["50", false, true], undefined],
  ["1", ["100"], undefined],
])("a limit of 100 with active %s, after %j, is handed back as %j", async (active, steps, expected) => {
  const [item] = alertPreferencesDataSet(settings, types).getAccountData;
  const data = { ...limitCards(item as AlertPreferenceItem)[1]?.accountsList[0], active } as LimitRow;
  const onCallback = jest.fn().mockResolvedValueOnce(false).mockResolvedValue(true);
  const params = { data, onCallback, isAllAccount: false, alertPreferenceLimitData: alertPreferencesDataSet([], []) };
  const screen = await renderLogic(useAlertPreferenceEditLimitLogic, { route: { params } });
  screen.logic.alertLimitField.current = typedField("");
  for (const step of steps) {
    await screen.act((logic) =>
      typeof step === "string" ? logic.handleSaveAlertLimit(step) : logic.handleEditLimitSwitchChange(step),
    );
  }
  await screen.act((logic) => logic.saveAlertLimit());
  expect(screen.navigation.goBack).not.toHaveBeenCalled(); // what couldn't be saved stays
  await screen.act((logic) => logic.saveAlertLimit());
  expect(screen.navigation.goBack).toHaveBeenCalledTimes(expected ? 1 : 0);
  const handedBack = onCallback.mock.calls.map(([row]) => [row.active, row["setting-value"]]);
  expect(handedBack).toEqual(expected ? [expected, expected] : []);
});
