import { attempt } from "@/screen/attempt";
import { silent } from "@/screen/notify";
import { AccountStore } from "@/stores/AccountStore";
import { CreditStore } from "@/stores/CreditStore";
import { HtgScanStore } from "@/stores/HtgScanStore";
import { CrashContexts } from "@/tables/CrashContexts";
import type { CreditAuthStatus } from "@/utils/CreditUtils";
import { CreditUtils } from "@/utils/CreditUtils";

/** What a new package may need of the subscriber. A check that fails only leaves out its own dialog. */
export async function runPurchaseFollowUps(getCreditStatus: () => Promise<CreditAuthStatus>) {
  const due = { showNoOfEmployeesPopUp: false, showAuthPopup: false, showSSNPopUp: false };
  const check = (step: () => Promise<unknown>) => attempt(CrashContexts.services.packageDetails, step, silent);

  await check(() => HtgScanStore.setHtgScanNotifications());
  await check(async () => {
    due.showNoOfEmployeesPopUp = await AccountStore.isNoOfEmployeesPopupToBeShown();
  });
  await check(async () => {
    const status = await getCreditStatus();
    const { credit } = await AccountStore.serviceSections.get();
    CreditUtils.handleAuthenticateResponse(status, credit?.isCanada);
    due.showAuthPopup = CreditStore.showAuthenticatePopUpOnDashboard;
    due.showSSNPopUp = !due.showAuthPopup && !AccountStore.isSSNCheckCompleted;
  });
  return due;
}
