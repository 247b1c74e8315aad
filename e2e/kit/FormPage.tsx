/*
 * Draws a form of many text fields whose refs, return keys and submission are handled by one hook.
 * A field is known to the hook by its row, and the submitted values are joined into the title of
 * the last button. A counter on the global object tells how often the form was drawn.
 */
import { useState } from "react";
import { useFormFields } from "@/screen/useFormFields";
import { Button } from "@/ui/base/Button";
import { CustomTextField, type TextFieldHandle } from "@/ui/form/CustomTextField";
import { Sheet } from "./Sheet";

/**
 * The order sets the rows, and the first five, up to phoneNumber, are required. Each name is also
 * a React key and a test ID, so it can't appear twice.
 */
const types = [
  "firstName",
  "middleInitial",
  "lastName",
  "email",
  "phoneNumber",
  "streetNumber",
  "city",
  "zipCode",
  "businessName",
  "itemName",
  "memberName",
  "companyDomainName",
  "employeeIdNumber",
  "license",
  "onlyNumber",
];
/** How often the form was drawn: typing in a field draws that field alone. */
const drawn = { form: 0 };
Object.assign(globalThis, { drawn });

/** 15 fields, the first five required. */
export function FormPage() {
  // Kept outside React's state, as counting in state would itself draw the form again.
  drawn.form++;
  const [sent, setSent] = useState("");
  const { fieldRef, submit, handleReturnKey } = useFormFields<TextFieldHandle>((values) => setSent(values.join("|")));
  return (
    <Sheet>
      {types.map((type, row) => (
        <CustomTextField
          key={type}
          ref={fieldRef(row)}
          bold
          isTitleNotCaps
          titleStyle={{ fontSize: 14 }}
          title={type}
          type={type}
          required={row < 5}
          returnType="next"
          testID={type}
          onSubmitEditing={() => handleReturnKey(row)}
        />
      ))}
      <Button buttonPrimary noTopMargin title="Save" onPress={submit} />
      <Button singleLine noMargin title={`Sent: ${sent}`} testID="sent" />
    </Sheet>
  );
}
