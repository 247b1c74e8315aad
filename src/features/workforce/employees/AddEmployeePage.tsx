import { BaseContainer } from "@/features/page/BaseContainer";
import { workforceStyles } from "@/features/workforce/workforceStyles";
import { MessageConstants } from "@/i18n/MessageConstants";
import { KeyboardAwareScrollView } from "@/platform/components/KeyboardAwareScrollView";
import { FieldTypes } from "@/tables/FieldTypes";
import type { PageProps } from "@/tables/routes";
import { Button } from "@/ui/base/Button";
import { Loader } from "@/ui/dialogs/Loader";
import { CustomTextField } from "@/ui/form/CustomTextField";
import { useHeader } from "@/ui/headers/useHeader";
import { useStyles } from "@/ui/theme/useStyles";
import { useAddEmployeeLogic } from "./useAddEmployeeLogic";

const rows = [
  { name: "firstName", type: FieldTypes.firstName, autoCapitalize: "words" },
  { name: "lastName", type: FieldTypes.lastName, autoCapitalize: "words" },
  // This type overlooks the blank that a keyboard puts after a suggestion.
  { name: "email", type: FieldTypes.loginEmail, autoCapitalize: "none", keyboardType: "email-address" },
  { name: "phoneNumber", type: FieldTypes.phoneNumber, keyboardType: "phone-pad", returnType: "done" },
] as const;

export function AddEmployeePage(props: PageProps<"AddEmployee">) {
  const styles = useStyles(workforceStyles);
  const { addEmployeeState: state, isEditing, rowProps, handleSaveTap } = useAddEmployeeLogic(props);
  const { employeeAccounts: texts, Common } = MessageConstants;
  useHeader({ title: isEditing ? texts.employeeAction.editEmployee : texts.addEmployee });
  return (
    <BaseContainer finishedLoading>
      <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        {rows.map(({ name, ...field }, row) => (
          <CustomTextField
            key={name}
            required
            title={texts[name]}
            titleStyle={styles.inputTitle}
            autoCorrectType={false}
            returnType="next"
            testID={`employee_${name}`}
            {...field}
            {...rowProps(row)}
          />
        ))}
        <Button buttonPrimary noExternalMargin title={Common.save} titleStyle={styles.body} onPress={handleSaveTap} />
      </KeyboardAwareScrollView>
      <Loader loaderVisible={state.processing} />
    </BaseContainer>
  );
}
