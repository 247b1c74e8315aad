import type { FieldDescriptor } from "@/i18n/FieldDescriptor";
import { FieldTypes } from "@/tables/FieldTypes";

export const phoneNumberField = (title: string, accessibilityLabel: string): FieldDescriptor => ({
  title,
  accessibilityLabel,
  type: FieldTypes.phoneNumber,
  keyboardType: "phone-pad",
  returnType: "done",
  required: true,
});
