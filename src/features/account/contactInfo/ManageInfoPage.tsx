import { SaveButton } from "@/features/account/SaveButton";
import { settingsStyles } from "@/features/account/settingsStyles";
import { LoadedPage } from "@/features/page/LoadedPage";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { KeyboardAwareScrollView } from "@/platform/components/KeyboardAwareScrollView";
import type { PageProps } from "@/tables/routes";
import { CustomTextField } from "@/ui/form/CustomTextField";
import { useHeader } from "@/ui/headers/useHeader";
import { useStyles } from "@/ui/theme/useStyles";
import { useManageInfoLogic } from "./useManageInfoLogic";

export function ManageInfoPage(props: PageProps<"ManageContact">) {
  const logic = useManageInfoLogic(props);
  const state = logic.manageInfoState;
  const { section } = props.route.params;
  const { ContactInfo, Common } = MessageConstants;
  const isWayOfContact = section === "email" || section === "phone";
  useHeader({ title: (isWayOfContact ? ContactInfo.manageContact : ContactInfo.manage) + Common[section] });
  return (
    <LoadedPage state={state} onRetry={logic.initialLoad}>
      <ContactForm {...logic} />
    </LoadedPage>
  );
}

function ContactForm({
  fields,
  values,
  stored,
  form,
  manageInfoState,
  ...logic
}: ReturnType<typeof useManageInfoLogic>) {
  const styles = useStyles(settingsStyles);
  return (
    <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.margins}>
      {fields.map(({ name, ...field }, row) => (
        <CustomTextField
          {...field}
          // Another country has other states.
          key={name === "state" ? `state of ${manageInfoState.places.country}` : name}
          ref={form.fieldRef(row)}
          titleStyle={styles.inputTitle}
          autoCorrectType={false}
          valueToShow={values[name] ?? ""}
          storedText={stored[name]}
          last={row === fields.length - 1}
          onValueChange={(value) => logic.handleValueChange(name, value)}
          onSubmitEditing={() => form.handleReturnKey(row)}
        />
      ))}
      <SaveButton
        accessibilityHint={AccessibilityConstants.ManageAccount.contactInfo.saveButtonHint}
        onPress={form.submit}
      />
    </KeyboardAwareScrollView>
  );
}
