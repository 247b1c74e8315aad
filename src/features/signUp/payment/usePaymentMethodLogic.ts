/*
 * Prepares the bank account step. On loading it fetches the billing defaults and the legal
 * documents, copies the defaults into RegistrationStore and shows them in the form rows. Each row
 * writes its value back to the store through into, and a completed form marks the payment as EFT
 * and opens the confirmation.
 */
import { legalDocument } from "@/api/legalDocument";
import { useEnrollmentApi } from "@/api/useEnrollmentApi";
import { logTap } from "@/features/signUp/signUpEvents";
import { useLoadOrLeave } from "@/features/signUp/step/useLoadOrLeave";
import { into, type StepField, useStepForm } from "@/features/signUp/step/useStepForm";
import { choiceAmong, eftFields, firstChoice } from "@/i18n/eftFields";
import { useScreenState } from "@/screen/useScreenState";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { requiredList } from "@/utils/requiredList";

/** An empty option would lock its field without a value. */
const onOffer = (options?: string[] | null) => requiredList(options ?? []).filter((option) => option.trim());

export function usePaymentMethodLogic({ navigation }: PageProps<"PaymentMethod">) {
  const { getDefaultBillingForProvisionalId, getTermsAndConditions } = useEnrollmentApi();
  const { state, update, load } = useScreenState({
    defaults: { billingFirstLastName: "", bankName: "", routingNumber: "", accountType: "" },
    routingArray: [] as string[],
    accountTypeArray: [] as string[],
    customMessage: "",
    htmlContent: "",
    showTermsAndCondition: false,
  });

  useLoadOrLeave(() =>
    load(CrashContexts.register.paymentMethod, async (show) => {
      // Both requests are awaited before anything is stored or shown: if either fails, the store
      // and the defaults on the screen stay as they were.
      const { EFT, CustomMessage } = await getDefaultBillingForProvisionalId();
      const documents = await getTermsAndConditions(RegistrationStore.accessCode);
      // The preselected value and the drop-down both start from this filtered list. Options of
      // null give an empty list, and ["", "Checking"] gives ["Checking"].
      const routingArray = onOffer(EFT.RoutingNumber.Options);
      const accountTypeArray = onOffer(EFT.AccountType.Options);
      const defaults = {
        billingFirstLastName: `${RegistrationStore.firstName} ${RegistrationStore.lastName}`,
        bankName: EFT.BankName.Selection ?? "",
        routingNumber: firstChoice(EFT.RoutingNumber.Selection, routingArray),
        accountType: firstChoice(EFT.AccountType.Selection, accountTypeArray),
      };
      // A late answer must not replace the account that was entered on a later visit.
      if (navigation.isFocused()) Object.assign(RegistrationStore, defaults);
      // The fields get the same defaults as the store, so one that nobody touches shows what is
      // stored.
      show({
        defaults,
        routingArray,
        accountTypeArray,
        customMessage: CustomMessage ?? "",
        htmlContent: legalDocument(documents, "EFT"),
      });
    }),
  );

  const fields = eftFields();
  // One name serves as the key in the defaults and in the store: filledIn("bankName") shows
  // state.defaults.bankName and keeps the entry under "bankName".
  const filledIn = (name: keyof typeof state.defaults) => ({ valueToShow: state.defaults[name], keep: into(name) });
  // The account number has no default and must be typed. In the choice rows choiceAmong is spread
  // last, so its properties win over those before it.
  const rows: StepField[] = [
    { ...fields.nameOnAccount, ...filledIn("billingFirstLastName") },
    { ...fields.bankName, ...filledIn("bankName") },
    { ...fields.routingNumber, ...filledIn("routingNumber"), ...choiceAmong(state.routingArray) },
    { ...fields.accountNumber, keep: into("accountNumber") },
    { ...fields.accountType, ...filledIn("accountType"), ...choiceAmong(state.accountTypeArray) },
  ];
  const openConfirmation = () => {
    // Set before navigating, so the confirmation opens with the payment type in place.
    RegistrationStore.paymentType = "EFT";
    navigation.navigate("ConfirmationScreen");
  };
  const form = useStepForm("bank account", rows, openConfirmation, () => logTap(AnalyticsEvents.signup.eftPayment));

  return {
    paymentState: { ...state, visible: state.finishedLoading && !state.hasError },
    form,
    showTerms: (showTermsAndCondition: boolean) => update({ showTermsAndCondition }),
  };
}
