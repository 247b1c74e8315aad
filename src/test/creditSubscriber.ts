import { AccountStore } from "@/stores/AccountStore";
import { AlertStore } from "@/stores/AlertStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { defaultServiceSections, defaultUserServices, type UserServiceDTO } from "@/stores/accountRecords";
import { CreditStore } from "@/stores/CreditStore";

/** A subscriber who has just signed in, in an app that has just started. */
export async function resetCredit() {
  device.reset();
  await Promise.all([AuthenticationStore.clear(), AccountStore.clear(), AlertStore.clear(), CreditStore.clear()]);
  CreditStore.isL3Instance = false;
}

/** The credit switches that are on, and the codes of the services held. */
export async function giveCredit(switches: Partial<typeof defaultServiceSections.credit>, codes: string[] = []) {
  const credit = { ...defaultServiceSections.credit, ...switches };
  await AccountStore.serviceSections.set({ ...defaultServiceSections, credit });
  const userServiceDTO = codes.map((serviceCode) => ({ serviceCode, active: true }) as UserServiceDTO);
  await AccountStore.myServices.set({ ...defaultUserServices, userServiceDTO });
}
