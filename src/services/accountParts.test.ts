import { I18nService } from "@/i18n/I18nService";
import { type AccountPart, AccountStore } from "@/stores/AccountStore";
import { AlertStore } from "@/stores/AlertStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { localBackEnd } from "@/test/localBackEnd";
import { endOfRequests, network } from "@/test/network";
import { onChange } from "@/utils/changes";
import { loadAccount, longestWait, recallAccount } from "./accountParts";
import { NavigationService } from "./NavigationService";

/** How often each route is asked before the rest of the app goes on without it. */
const routes: { part: AccountPart; route: string; tries: number; lacks?: AccountPart[] }[] = [
  { part: "account", route: "getAccountInformation", tries: 2, lacks: ["callingCode"] },
  { part: "partner", route: "getPartnerDetails", tries: 2, lacks: ["languages", "callingCode"] },
  { part: "languages", route: "GetPartnerLanguage", tries: 6 },
  { part: "callingCode", route: "GetCountries", tries: 6 },
  { part: "sections", route: "GetSectionsToDisplay", tries: 3 },
  { part: "services", route: "Get-User-Active-Service-Details", tries: 2 },
];

test.each(routes)("$part that failed to load is asked for again, and nothing else is", async (failing) => {
  await localBackEnd.signIn("maelle");
  localBackEnd.answer(failing.route, { status: 500, times: failing.tries });
  await loadAccount();
  const missing = [failing.part, ...(failing.lacks ?? [])];
  const loaded = routes.map(({ part }) => part).filter((part) => !missing.includes(part));
  expect([...AccountStore.loadedParts].sort()).toEqual(loaded.sort());

  await loadAccount();
  expect(AccountStore.isCheckPinAPICalled).toBe(true);
  for (const { part, route, tries } of routes) {
    expect([route, localBackEnd.requests(route).length]).toEqual([route, part === failing.part ? tries + 1 : 1]);
  }
});

test.each(["null", "{}", '{"_unifiedAccountInfo":{"_languagePreference":{}}}'])(
  "an answer of %s tells nothing: it replaces nothing that is stored, and the part is asked for again",
  async (empty) => {
    await localBackEnd.signIn("maelle");
    await loadAccount();
    const { accountInfo, partnerDetails, myServices, serviceSections, region } = AccountStore;
    const read = () =>
      Promise.all([accountInfo, partnerDetails, myServices, serviceSections, region].map((v) => v.get()));
    const sound = await read();
    AccountStore.loadedParts = [];
    for (const { route } of routes) localBackEnd.answer(route, { body: JSON.parse(empty) });
    await loadAccount();
    // A partner without a choice of languages may leave out their list.
    expect([AccountStore.loadedParts, await read()]).toEqual([empty === "null" ? [] : ["languages"], sound]);
    for (const { route } of routes) localBackEnd.answer(route);
    await loadAccount();
    expect([AccountStore.isCheckPinAPICalled, await read()]).toEqual([true, sound]);
  },
);

test("a late answer keeps nobody waiting, and shows on the pages that are open by then", async () => {
  await localBackEnd.signIn("nora");
  AlertStore.showAlertsTab = false;
  localBackEnd.answer("GetSectionsToDisplay", { delay: 300 });
  jest.spyOn(NavigationService, "isFrameOpen").mockReturnValue(true);
  const wait = loadAccount();
  await jest.advanceTimersByTimeAsync(longestWait);
  await wait;
  expect(AlertStore.showAlertsTab).toBe(false);
  AccountStore.isSupportTabNeedsToReload = false;
  const redraw = jest.fn();
  const unsubscribe = onChange(redraw);
  await endOfRequests();
  unsubscribe();
  expect([AlertStore.showAlertsTab, AccountStore.isSupportTabNeedsToReload]).toEqual([true, true]);
  expect(redraw).toHaveBeenCalled();
});

test("what a bad network has swallowed is asked for again by itself once it is back", async () => {
  await localBackEnd.signIn("nora");
  network.isSwallowing = true;
  const wait = loadAccount();
  await jest.advanceTimersByTimeAsync(longestWait - 1);
  network.isSwallowing = false;
  await jest.advanceTimersByTimeAsync(1);
  await wait;
  await endOfRequests();
  expect(AccountStore.isCheckPinAPICalled).toBe(true);
});

describe("after a restart without an answer", () => {
  const restart = async () => {
    const emptied = { memberId: "", country: "", isTranslateAvailable: false, isSupportInternational: false };
    Object.assign(AccountStore, { ...emptied, countryCode: "US", loadedParts: [] });
    I18nService.init();
    for (const { route } of routes) localBackEnd.answer(route, { status: 500 });
    await recallAccount();
  };
  const region = () => [I18nService.isRegionChosen() && I18nService.getSelectedRegion(), AccountStore.countryCode];

  test.each([
    ["nora", "en_US", "US"],
    ["maelle", "fr_CA", "CA"],
  ])("%s's texts and dates are those of %s, until a logout", async (name, ...expected) => {
    await localBackEnd.signIn(name);
    await loadAccount();
    expect(region()).toEqual(expected);
    const { memberId } = AccountStore;
    await restart();
    expect(region()).toEqual(expected);
    await loadAccount();
    expect([region(), AccountStore.memberId]).toEqual([expected, memberId]);
    await AccountStore.clear();
    await restart();
    expect(region()).toEqual(["en_US", "US"]);
  });

  test("nobody whose account was never told is left without a region", async () => {
    await localBackEnd.signIn("nora");
    for (const { route } of routes) localBackEnd.answer(route, { status: 500 });
    I18nService.init();
    await loadAccount(["account"]);
    expect(region()).toEqual(["en_US", "US"]);
  });
});

test("what was asked for somebody who has given up signing in doesn't reach the next user", async () => {
  await localBackEnd.signIn("nora");
  localBackEnd.answer("getAccountInformation", { delay: 100, times: 1 });
  const given = loadAccount(["account"]);
  AuthenticationStore.beginSignIn();
  await localBackEnd.signIn("ivy");
  await loadAccount(["account"]);
  await given;
  const { _unifiedAccountInfo: account } = await AccountStore.accountInfo.get();
  expect(account.email).toBe("ivy@household.example");
});
