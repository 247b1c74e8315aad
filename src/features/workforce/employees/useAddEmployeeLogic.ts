import { useRef } from "react";
import { EmployeeAccountsApi } from "@/api/EmployeeAccountsApi";
import { keyboard } from "@/platform/keyboard";
import { accepted } from "@/screen/accepted";
import { buttonTaps } from "@/screen/buttonTaps";
import { useFormFields } from "@/screen/useFormFields";
import { useScreenState } from "@/screen/useScreenState";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import type { TextFieldHandle } from "@/ui/form/CustomTextField";
import { getPlainPhoneNumber } from "@/utils/phoneNumbers";

const logTap = buttonTaps(AnalyticsCategories.Employees);
const events = AnalyticsEvents.Business.employees;

/** Blanks alone would pass as a value. */
function isFilledIn(field: TextFieldHandle) {
  if (!field.getValue().trim()) field.setEmptyValue();
  return field.validate();
}

export function useAddEmployeeLogic({ navigation, route }: PageProps<"AddEmployee">) {
  const employee = route.params?.employee;
  const { state, runLast } = useScreenState({});
  /** What the inputs hold. It outlives them when the offline notice takes their place. */
  const draft = useRef([
    employee?.FirstName,
    employee?.LastName,
    employee?.Email,
    getPlainPhoneNumber(employee?.PhoneNumber),
  ]);

  const save = async (values: string[]) => {
    keyboard.dismiss();
    const [FirstName, LastName, Email, phone] = values.map((value) => value.trim());
    const { EmployeeId = "", Status = "" } = employee ?? {};
    const record = { EmployeeId, FirstName, LastName, Email, PhoneNumber: getPlainPhoneNumber(phone), Status };
    const store = async () => {
      logTap(employee ? events.update : events.save);
      accepted(await EmployeeAccountsApi.saveEmployeeDetails([record]));
    };
    if (await runLast(CrashContexts.sideMenu.employeeAccountsPage.getEmployeeList, store)) navigation.goBack();
  };
  const form = useFormFields(save, isFilledIn, { showsAllErrors: true });

  /** What ties an input to its row. */
  const rowProps = (row: number) => ({
    ref: form.fieldRef(row),
    valueToShow: draft.current[row],
    onValueChange: (text: string) => {
      draft.current[row] = text;
    },
    onSubmitEditing: () => form.handleReturnKey(row),
  });

  return { addEmployeeState: state, isEditing: !!employee, rowProps, handleSaveTap: form.submit };
}
