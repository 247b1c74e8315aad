import type { EmployeeRecord } from "@/api/EmployeeAccountsApi";
import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";

export const nameOf = ({ FirstName, LastName }: EmployeeRecord) => [FirstName, LastName].join(" ");

/** In the order of the filter. */
const statuses = ["pending", "incomplete", "cancelled", "active"] as const;
export type Status = (typeof statuses)[number];

/** The back end's words are English in every language. Nothing for one that isn't known. */
export function statusOf(sent: string): Status | undefined {
  const words = AppConstants.employeeAction;
  if (sent === words.enrolled || sent === words.registered) return "active";
  return statuses.find((status) => words[status] === sent);
}

/** Without a status: the text for all employees. */
export function statusText(status?: Status) {
  const { Common, employeeAccounts } = MessageConstants;
  if (!status) return Common.all;
  return status === "active" ? Common.active : employeeAccounts.employeeStatus[status];
}

export function statusesInUse(counts: Record<string, number>) {
  const counted = Object.entries(counts).flatMap(([sent, count]) => (count > 0 ? [statusOf(sent)] : []));
  return statuses.filter((status) => counted.includes(status));
}

export type EmployeeAction = keyof typeof MessageConstants.employeeAccounts.employeeAction;

const whileInvited: EmployeeAction[] = ["editEmployee", "resendInvite", "cancelEmployee"];
export const actionsByStatus: Record<Status, EmployeeAction[]> = {
  pending: whileInvited,
  incomplete: whileInvited,
  active: ["cancelEmployee"],
  cancelled: ["reactivateEmployee"],
};

interface Counted {
  filter?: Status;
  employees: unknown[];
  seats: number;
  freeSeats: number;
}

export function countLine({ filter, employees: { length }, seats, freeSeats }: Counted) {
  const { employeesAdded, recordFound, recordsFound, noRecordFound } = MessageConstants.employeeAccounts;
  if (!filter) return `${seats - freeSeats} ${MessageConstants.Common.of} ${seats}${employeesAdded}`;
  if (length === 0) return noRecordFound;
  return `${length} ${statusText(filter)}${length === 1 ? recordFound : recordsFound}`;
}
