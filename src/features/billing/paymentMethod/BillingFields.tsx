import { View as PlatformView } from "react-native";
import { CustomTextField } from "@/ui/form/CustomTextField";
import { useStyles } from "@/ui/theme/useStyles";
import { commonBillStyles } from "./commonBillStyles";
import type { FieldGroup, FieldRow } from "./useFieldGroup";

interface BillingFieldsProps<Name extends string> {
  group: FieldGroup<Name>;
  rows: FieldRow<Name>[];
}

export function BillingFields<Name extends string>({ group, rows }: BillingFieldsProps<Name>) {
  const styles = useStyles(commonBillStyles);
  return (
    <PlatformView key={group.filling} style={styles.fields}>
      {group.propsOf(rows).map((field, row) => (
        <CustomTextField
          // biome-ignore lint/suspicious/noArrayIndexKey: a form knows its fields by their rows
          key={row}
          bold
          isTitleNotCaps
          titleStyle={styles.fieldTitle}
          autoCorrectType={false} // names and numbers are to get into no dictionary
          {...field}
        />
      ))}
    </PlatformView>
  );
}
