import { EmployeeAccountsApi, type EmployeeRecord } from "@/api/EmployeeAccountsApi";
import { AppConstants } from "@/config/AppConstants";
import { accepted, notRefused } from "@/screen/accepted";
import { carryOut } from "@/screen/carryOut";
import { BusinessStore } from "@/stores/BusinessStore";
import { CrashContexts } from "@/tables/CrashContexts";
import { getPlainPhoneNumber } from "@/utils/phoneNumbers";
import { listOrNone } from "@/utils/requiredList";
import { type Status, statusOf } from "./employeeRules";

const { cancel, resendInvite, reactivate } = AppConstants.employeeUpdateAction;

/** By what an action is known to have been done. An invitation that was sent a second time leaves no trace. */
const isActionDone: Record<string, (now?: Status, before?: Status) => boolean> = {
  [cancel]: (now) => now === "cancelled",
  [reactivate]: (now) => now !== "cancelled",
  [resendInvite]: (now, before) => now !== before,
};

const entriesOf = ({ FirstName, LastName, Email, PhoneNumber }: EmployeeRecord) =>
  [FirstName, LastName, Email, getPlainPhoneNumber(PhoneNumber)].join("\n");

/** Saves the record, or does with it what its `Action` says. Without an id it is a new employee. */
export function saveEmployee(employee: EmployeeRecord) {
  const { EmployeeId, Status, Action } = employee;
  const isInPlace = (held: EmployeeRecord) => {
    if (EmployeeId && held.EmployeeId !== EmployeeId) return false;
    if (Action) return !!isActionDone[Action]?.(statusOf(held.Status), statusOf(Status));
    // Somebody who was cancelled may come back as a new employee.
    return entriesOf(held) === entriesOf(employee) && (!!EmployeeId || statusOf(held.Status) !== "cancelled");
  };
  const send = async () => accepted(await EmployeeAccountsApi.saveEmployeeDetails([employee]));
  return carryOut(CrashContexts.sideMenu.employeeAccountsPage.getEmployeeList, send, {
    record: `employee ${EmployeeId || entriesOf(employee)}`,
    isCostly: !EmployeeId, // a new one takes a seat
    reload: () => {
      BusinessStore.isEmployeeListOutdated = true;
    },
    isDone: async () =>
      listOrNone(notRefused(await EmployeeAccountsApi.getEmployeeDetails("")).EmployeeList).some(isInPlace),
  });
}
