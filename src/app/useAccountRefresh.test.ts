/*
 * Plays a change of package whose new services can't be read at first, and follows the VPN switch
 * through three visits to a page.
 */
import { AccountStore } from "@/stores/AccountStore";
import { DashboardStore } from "@/stores/DashboardStore";
import { localBackEnd } from "@/test/localBackEnd";
import { openAccount } from "@/test/openAccount";
import { renderLogic } from "@/test/renderLogic";
import { useAccountRefresh } from "./useAccountRefresh";

test("services that can't be read after a change of package are read when the next page opens", async () => {
  await openAccount("nora");
  const page = await renderLogic(useAccountRefresh);
  localBackEnd.change("nora", { packageCode: "CORV-ESSENTIAL" });
  DashboardStore.areServicesOutdated = true;
  // The failures have to be used up before a visit can read the new package.
  localBackEnd.answer("GetSectionsToDisplay", { status: 500, times: 3 });
  const showsVpn = async () => (await AccountStore.serviceSections.get()).showVPN;
  const seen = [await showsVpn()];
  for (const _visit of ["the back end is down", "it is up", "nothing is outdated"]) {
    await page.navigation.blur();
    await page.navigation.focus();
    seen.push(await showsVpn());
  }
  // Before any visit, then after each of the three: the old package's value holds until a reading
  // succeeds.
  expect(seen).toEqual([true, true, false, false]);
  expect(localBackEnd.requests("Get-User-Active-Service-Details")).toHaveLength(3); // the first at the app's start
});
