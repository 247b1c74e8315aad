/*
 * Shows the form's fields in the states they can be in: typed, failed, chosen from a list or
 * calendar, and radio buttons. Most of them get their text from fixed props and look after
 * themselves. The page itself keeps just the password's secrecy and the chosen radio button.
 * Fields under "Failed" are validated once they are mounted, so that their errors show without any
 * typing.
 */
import { useEffect, useRef, useState } from "react";
import { CustomTextField, type TextFieldHandle } from "@/ui/form/CustomTextField";
import type { CustomTextFieldProps } from "@/ui/form/CustomTextFieldProps";
import { RadioButton } from "@/ui/form/RadioButton";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Samples, Sheet } from "./Sheet";

/**
 * "Alaska", the text of the field that is already chosen, has to stay in this list to be one of
 * its options.
 */
const states = ["Alabama", "Alaska", "Arizona", "Arkansas", "California", "Colorado", "Connecticut", "Delaware"];
/**
 * The last group of radio buttons finds its selected entry by id, not by value.
 */
const choices = [
  { label: "Text message: ******0100", value: "valueOne", id: "1" },
  { label: "E-mail: joh****@e*****e.com", value: "mail", id: "2" },
];
/**
 * Spread before a field's other props, so a field can still replace any of these.
 */
const titled = { bold: true, isTitleNotCaps: true, titleStyle: { fontSize: 14 } } as const;

/** A field that failed its check. */
function Failed(props: CustomTextFieldProps) {
  const field = useRef<TextFieldHandle>(null);
  // The effect runs after the first drawing, when the ref already holds the field. With void the
  // effect returns nothing, as React would take a returned value for its clean-up function.
  useEffect(() => void field.current?.validate(), []);
  return <CustomTextField ref={field} {...titled} {...props} />;
}

export function FieldsPage() {
  const [isSecure, setSecure] = useState(true);
  // Follows the same flag as the field's secure prop: "eye" while the password is hidden,
  // "eye-with-line" while it is readable.
  const eye = <AppThemeIcon entypoIcon name={isSecure ? "eye" : "eye-with-line"} size={22} />;
  // Starts at the e-mail choice. The setter is passed as onSelect, so it has to receive an id: "1"
  // would select the text message.
  const [chosen, choose] = useState("2");
  // The second group of radio buttons starts from a value, "no", while the third gets a selected
  // flag on each entry, worked out anew at each drawing. 02/29/2000 is a real date, as 2000 was a
  // leap year.
  return (
    <Sheet>
      <Samples name="Typed">
        <CustomTextField title="In capitals" placeholder="A placeholder" type="firstName" testID="plain" />
        <CustomTextField {...titled} required title="Required" type="firstName" valueToShow="Jane" />
        <CustomTextField {...titled} disabled title="Disabled" type="firstName" valueToShow="Jane" />
        <CustomTextField {...titled} showAsText title="As text" type="firstName" valueToShow="Jane" />
        <CustomTextField
          {...titled}
          secure={isSecure}
          title="New password"
          type="password"
          placeholder="Enter a password"
          showIcons
          iconOneComponent={eye}
          onFocus={() => setSecure(true)}
          testID="password"
        />
        <CustomTextField {...titled} multiline title="Notes" type="passwordNotes" valueToShow={"Two\nlines"} />
      </Samples>
      <Samples name="Failed">
        <Failed required title="Nothing typed" type="firstName" />
        <Failed title="E-mail" type="email" valueToShow="jane@" />
        <Failed title="Street" type="streetNumber" valueToShow="Main Street & Third Avenue" />
      </Samples>
      <Samples name="Chosen">
        <CustomTextField
          {...titled}
          isDropDown
          title="State"
          type="state"
          dropDownArray={states}
          placeholder="Select a state"
          testID="state"
        />
        <CustomTextField
          {...titled}
          isDropDown
          title="Chosen"
          type="state"
          dropDownArray={states}
          valueToShow="Alaska"
        />
        <CustomTextField {...titled} isDropDown disabled title="Disabled" type="state" valueToShow="Alaska" />
        <CustomTextField
          {...titled}
          isDatePicker
          title="Date of birth"
          type="text"
          dateFormat="MM/DD/YYYY"
          testID="date"
        />
        <CustomTextField {...titled} isDatePicker title="Date chosen" type="text" valueToShow="02/29/2000" />
      </Samples>
      <Samples name="Radio buttons">
        <RadioButton data={choices} styling={{ size: 14 }} onSelect={() => {}} showDifferentLabelStyle />
        <RadioButton
          data={[
            { label: "Yes", value: "yes" },
            { label: "No", value: "no" },
          ]}
          initialState="no"
          flexDirection="row"
          styling={{ size: 14 }}
          onSelect={() => {}}
        />
        <RadioButton
          multipleRadio
          showSeparator
          separatorStyle={{ height: 1 }}
          data={choices.map((choice) => ({ ...choice, selected: choice.id === chosen }))}
          styling={{ size: 16 }}
          onSelect={choose}
        />
      </Samples>
    </Sheet>
  );
}
