/*
 * Supplies the actions of the payment confirmation. Continuing asks usePartnerTerms to show the
 * terms, and the callback handed to that hook logs the acceptance and moves on to CreatePassword.
 */
import { AppConstants } from "@/config/AppConstants";
import { logTap } from "@/features/signUp/signUpEvents";
import { usePartnerTerms } from "@/features/signUp/step/usePartnerTerms";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { openUrl } from "@/utils/links";

export function useConfirmationLogic({ navigation }: PageProps<"ConfirmationScreen">) {
  const terms = usePartnerTerms(CrashContexts.register.confirmTerms, () => {
    logTap(AnalyticsEvents.signup.eftTermsAccepted);
    navigation.navigate("CreatePassword");
  });

  return {
    terms,
    // The result of showTermsCondition isn't awaited, so the tap is logged right after the call.
    onContinuePress() {
      void terms.showTermsCondition();
      logTap(AnalyticsEvents.signup.eftConfirmation);
    },
    clickOnTermsOfUse: () => openUrl(AppConstants.legalUrls.corvaneTerms),
  };
}
