/*
 * Loads the states of the chosen country, builds the home address form from them and decides where
 * the step leads. With payment included, a submitted form goes on to the billing address; without
 * it, the partner's terms are shown and the password step follows from their callback. The country
 * comes from the store by way of chosenCountry.
 */
import { useEnrollmentApi } from "@/api/useEnrollmentApi";
import { ConfigService } from "@/config/ConfigService";
import { logTap } from "@/features/signUp/signUpEvents";
import { useLoadOrLeave } from "@/features/signUp/step/useLoadOrLeave";
import { usePartnerTerms } from "@/features/signUp/step/usePartnerTerms";
import { useStepForm } from "@/features/signUp/step/useStepForm";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useScreenState } from "@/screen/useScreenState";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { requiredList } from "@/utils/requiredList";
import { addressRows, chosenCountry, homeAddress } from "./addressRows";

export function useAccountInfoLogic({ navigation }: PageProps<"AccountInfo">) {
  const { getStateListByCountry } = useEnrollmentApi();
  const { state, load } = useScreenState({ stateArray: [] as string[] });

  useLoadOrLeave(() =>
    load(CrashContexts.register.accountInfo, async (show) => {
      // An empty country is passed where the partner offers no choice. An answer without options
      // counts as an empty list.
      const { States } = await getStateListByCountry(chosenCountry());
      show({ stateArray: requiredList(States.Options ?? []) });
    }),
  );

  const terms = usePartnerTerms(CrashContexts.register.accountInfoTerms, () => {
    logTap(AnalyticsEvents.signup.termsAccepted);
    navigation.navigate("CreatePassword");
  });

  const handleContinueButton = async () => {
    logTap(AnalyticsEvents.signup.accountInfoContinueTap);
    // Must happen before navigating: the billing step loads no states of its own and fills its
    // drop-down from this list.
    RegistrationStore.stateArray = state.stateArray;
    if (RegistrationStore.isPaymentIncluded) navigation.navigate("BillingAddress");
    else await terms.showTermsCondition();
  };

  const { Enrollment } = MessageConstants;
  const title = ConfigService.isCorvaneBusinessApp()
    ? Enrollment.secondContactInformationPageTitleBusiness
    : Enrollment.secondContactInformationPageTitle;
  const rows = addressRows(title, homeAddress, state.stateArray);
  // The country is part of the form's name, so an address begun for one country is kept apart from
  // that of another.
  const form = useStepForm(`address ${chosenCountry()}`, rows, handleContinueButton);

  return {
    initialLoaded: state.finishedLoading && !state.hasError,
    form,
    // The partners' documents leave the paragraph before their first list open.
    terms: { ...terms, htmlContent: terms.htmlContent.replace("<br> <ul>", "</p><br><ul>") },
  };
}
