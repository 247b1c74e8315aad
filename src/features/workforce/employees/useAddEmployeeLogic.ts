import { keyboard } from "@/platform/keyboard";
import { buttonTaps } from "@/screen/buttonTaps";
import { useFormFields } from "@/screen/useFormFields";
import { useScreenState } from "@/screen/useScreenState";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { getPlainPhoneNumber } from "@/utils/phoneNumbers";
import { saveEmployee } from "./saveEmployee";

const logTap = buttonTaps(AnalyticsCategories.Employees);
const events = AnalyticsEvents.Business.employees;

export function useAddEmployeeLogic({ navigation, route }: PageProps<"AddEmployee">) {
  const employee = route.params?.employee;
  const { state, runLast } = useScreenState({});
  const stored = [employee?.FirstName, employee?.LastName, employee?.Email, getPlainPhoneNumber(employee?.PhoneNumber)];

  const save = async (values: string[]) => {
    keyboard.dismiss();
    const [FirstName = "", LastName = "", Email = "", phone] = values.map((value) => value.trim());
    const { EmployeeId = "", Status = "" } = employee ?? {};
    const record = { EmployeeId, FirstName, LastName, Email, PhoneNumber: getPlainPhoneNumber(phone), Status };
    const store = async () => {
      logTap(employee ? events.update : events.save);
      await saveEmployee(record);
    };
    if (await runLast(CrashContexts.sideMenu.employeeAccountsPage.getEmployeeList, store)) navigation.goBack();
  };
  const form = useFormFields(save, undefined, { showsAllErrors: true });

  /** What ties an input to its row. */
  const rowProps = (row: number) => ({
    ref: form.fieldRef(row),
    valueToShow: stored[row],
    storedText: stored[row],
    onSubmitEditing: () => form.handleReturnKey(row),
  });

  return { addEmployeeState: state, isEditing: !!employee, rowProps, handleSaveTap: form.submit };
}
