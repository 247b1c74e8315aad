import { type AccountPart, AccountStore } from "@/stores/AccountStore";
import { AlertStore } from "@/stores/AlertStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { localBackEnd } from "@/test/localBackEnd";
import { endOfRequests } from "@/test/network";
import { onChange } from "@/utils/changes";
import { loadAccount, longestWait } from "./accountParts";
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
