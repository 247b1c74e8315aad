/*
 * Builds the billing address form in one of two shapes: the home address shown read-only, or empty
 * rows for a different one. RegistrationStore supplies the home values, the list of states saved
 * by the previous step and the drafts that decide the first choice.
 */
import { useState } from "react";
import { logTap } from "@/features/signUp/signUpEvents";
import { type StepField, useStepForm } from "@/features/signUp/step/useStepForm";
import { MessageConstants } from "@/i18n/MessageConstants";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import type { PageProps } from "@/tables/routes";
import { addressRows, billingAddress, chosenCountry, homeAddress } from "./addressRows";

const same = "valueOne";
const different = "valueTwo";

export function useBillingAddressLogic({ navigation }: PageProps<"BillingAddress">) {
  const step = `billing address ${chosenCountry()}`;
  // Who has typed another address before finds it again.
  const [choice, setChoice] = useState(() => (RegistrationStore.drafts.has(step) ? different : same));
  const { Enrollment, manageAccount } = MessageConstants;

  // Home and billing fields are paired by position alone, so both lists in addressRows need the
  // same order: row 2 shows city in the place of billingCity.
  const home = homeAddress.map((name) => RegistrationStore[name]);
  const rows = addressRows(Enrollment.mailingAddress, billingAddress, RegistrationStore.stateArray).map(
    (field, row): StepField => ({
      ...field,
      keyboardType: "default",
      ...(choice === same && { valueToShow: home[row], disabled: true, required: false, isDropDown: false }),
    }),
  );

  const onContinuePress = () => {
    logTap(AnalyticsEvents.signup.billingAddress);
    navigation.navigate("PaymentMethod");
  };

  return {
    DATA: [
      { label: manageAccount.billing.sameAddress, value: same },
      { label: manageAccount.billing.differentAddress, value: different },
    ],
    choice,
    form: useStepForm(step, rows, onContinuePress),
    handleRadioButton(value: string) {
      // Only a real change drops the draft; tapping the option already chosen keeps what was
      // typed.
      if (value !== choice) RegistrationStore.drafts.delete(step);
      setChoice(value);
    },
  };
}
