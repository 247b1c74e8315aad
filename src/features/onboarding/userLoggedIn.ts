import { observable } from "mobx";
import { useSyncExternalStore } from "react";
import { AccountStore } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { observe } from "@/stores/observe";

const lastCheck = observable({ userLoggedIn: undefined as boolean | undefined });
const onNextCheck = (notify: () => void) => observe(lastCheck, "userLoggedIn", notify);

/** What the last check found; nothing before the first one has ended. */
export const useUserLoggedIn = () => useSyncExternalStore(onNextCheck, () => lastCheck.userLoggedIn);

export async function checkUserLoggedIn() {
  await provideInstallationIdentifier().catch(() => {}); // Sign-in works without one.
  // A flag that can't be read counts as signed out: the landing page must not keep its spinner.
  lastCheck.userLoggedIn = await AuthenticationStore.getUserLoggedIn().catch(() => false);
}

async function provideInstallationIdentifier() {
  if (!(await AccountStore.persistedAppGuid.get())) await AccountStore.generateGUID();
  AccountStore.appGuid = await AccountStore.persistedAppGuid.get();
}
