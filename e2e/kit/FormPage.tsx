import { Profiler, useState } from "react";
import { useFormFields } from "@/app/screen/useFormFields";
import { Button } from "@/ui/base/Button";
import { CustomTextField, type TextFieldHandle } from "@/ui/form/CustomTextField";
import { Sheet } from "./Sheet";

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
/** How often each field was drawn: typing in one of them doesn't draw the others. */
const draws: Record<string, number> = {};
Object.assign(globalThis, { draws });
const count = (id: string) => {
  draws[id] = (draws[id] ?? 0) + 1;
};

/** 15 fields, the first five required. */
export function FormPage() {
  const [sent, setSent] = useState("");
  const { fieldRef, submit, handleReturnKey } = useFormFields<TextFieldHandle>((values) => setSent(values.join("|")));
  return (
    <Sheet>
      {types.map((type, row) => (
        <Profiler key={type} id={type} onRender={count}>
          <CustomTextField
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
        </Profiler>
      ))}
      <Button buttonPrimary noTopMargin title="Save" onPress={submit} />
      <Button singleLine noMargin title={`Sent: ${sent}`} testID="sent" />
    </Sheet>
  );
}
