import { useMemo } from "react";
import { EmployeeAccountsApi, type EmployeeRecord } from "@/api/EmployeeAccountsApi";
import { AppConstants } from "@/config/AppConstants";
import { alphabetically } from "@/features/workforce/alphabetically";
import { useChoiceSheet } from "@/features/workforce/useChoiceSheet";
import { MessageConstants } from "@/i18n/MessageConstants";
import { notRefused } from "@/screen/accepted";
import { buttonTaps } from "@/screen/buttonTaps";
import { useLatest } from "@/screen/useLatest";
import { useReload } from "@/screen/useReload";
import { useScreenState } from "@/screen/useScreenState";
import { BusinessStore } from "@/stores/BusinessStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { showAlertWithoutTitle } from "@/utils/dialogs";
import { figureOf } from "@/utils/figureOf";
import { listOrNone } from "@/utils/requiredList";
import {
  actionsByStatus,
  type EmployeeAction,
  nameOf,
  type Status,
  statusesInUse,
  statusOf,
  statusText,
} from "./employeeRules";
import { saveEmployee } from "./saveEmployee";

const logTap = buttonTaps(AnalyticsCategories.Employees);
const events = AnalyticsEvents.Business.employees;
const label = CrashContexts.sideMenu.employeeAccountsPage.getEmployeeList;

const orders = {
  firstName: { compare: alphabetically("FirstName"), event: events.sortByFirst },
  lastName: { compare: alphabetically("LastName"), event: events.sortByLast },
};
type Order = keyof typeof orders;

interface Fields {
  employees: EmployeeRecord[];
  seats: number;
  freeSeats: number;
  statuses: Status[];
  filter?: Status;
  order: Order;
}

function tellOfLimit() {
  buttonTaps(AnalyticsCategories.HandsetThreatBoard)(events.limitExceeded);
  showAlertWithoutTitle(MessageConstants.employeeAccounts.licenseLimitExceeded);
}

export function useEmployeeListLogic({ navigation }: PageProps<"EmployeeLanding">) {
  const { state, update, load, run, openEntry } = useScreenState<Fields>({
    employees: [],
    seats: 0,
    freeSeats: 0,
    statuses: [],
    order: "firstName",
  });
  const { sheet, offer } = useChoiceSheet();
  const texts = MessageConstants.employeeAccounts;

  const loadEmployees = (filter: Status | undefined, keepContent = false) =>
    load(
      label,
      async (show) => {
        const details = notRefused(await EmployeeAccountsApi.getEmployeeDetails(statusText(filter)));
        show({
          employees: listOrNone(details.EmployeeList),
          seats: figureOf(details.LicenseCount),
          freeSeats: figureOf(details.LicenseAvailable),
          statuses: statusesInUse(details.StatusCounts ?? {}),
        });
      },
      { keepContent },
    );
  const reload = useReload(
    BusinessStore,
    "isEmployeeListOutdated",
    ({ isOnShow }) => loadEmployees(state.filter, isOnShow),
    { atEachFocus: true },
  );

  const change = (employee: EmployeeRecord, Action: string, event: string) => {
    logTap(event);
    return run(label, () => saveEmployee({ ...employee, Action }));
  };

  const { cancel, resendInvite, reactivate } = AppConstants.employeeUpdateAction;
  const actions: Record<EmployeeAction, (employee: EmployeeRecord, freeSeats: number) => unknown> = {
    editEmployee(employee) {
      logTap(events.edit);
      navigation.navigate("AddEmployee", { employee });
    },
    resendInvite: (employee) => change(employee, resendInvite, events.resend),
    cancelEmployee: (employee) => change(employee, cancel, events.cancel),
    reactivateEmployee: (employee, freeSeats) =>
      freeSeats > 0 ? change(employee, reactivate, events.reactivate) : tellOfLimit(),
  };

  const handleEmployeeTap = useLatest(({ EmployeeId }: EmployeeRecord) =>
    openEntry(({ employees, freeSeats }) => {
      const employee = employees.find((one) => one.EmployeeId === EmployeeId);
      const status = employee && statusOf(employee.Status);
      if (!status) return;
      const choices = actionsByStatus[status].map((action) => ({
        text: texts.employeeAction[action],
        onChoose: () => actions[action](employee, freeSeats),
      }));
      // One tap cancels an account, and the sheet may cover the row.
      offer(choices, `${texts.employeeActions}: ${nameOf(employee)}`);
    }),
  );

  const handleAddTap = () =>
    openEntry(({ freeSeats }) => {
      if (freeSeats <= 0) return tellOfLimit();
      logTap(events.add);
      navigation.navigate("AddEmployee");
    });

  const handleFilterTap = () => {
    const choices = [undefined, ...state.statuses].map((filter) => ({
      text: statusText(filter),
      onChoose() {
        logTap(events.filter);
        update({ filter });
        return loadEmployees(filter);
      },
    }));
    offer(choices, texts.employeeFilter);
  };

  const handleSortTap = () =>
    offer(
      (Object.keys(orders) as Order[]).map((order) => ({
        text: texts[order],
        onChoose() {
          logTap(orders[order].event);
          update({ order });
        },
      })),
    );

  const { employees, order } = state;
  const sortedEmployees = useMemo(() => [...employees].sort(orders[order].compare), [employees, order]);

  return {
    employeeListState: state,
    sortedEmployees,
    sheet,
    reload,
    handleEmployeeTap,
    handleAddTap,
    handleFilterTap,
    handleSortTap,
  };
}
