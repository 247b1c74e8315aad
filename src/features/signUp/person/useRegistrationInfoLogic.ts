/*
 * Runs the personal details step: it loads what the form depends on, builds the rows and decides
 * what happens on continue. The load sets starting values in RegistrationStore, and useLoadOrLeave
 * gets the answer whether the form can be completed. On continue, a code of the second brand goes
 * straight on, while other sign-ups first pass the e-mail, half-finished sign-up and domain
 * checks.
 */
import type { CountryRecord } from "@/api/RegisterApi";
import { useEnrollmentApi } from "@/api/useEnrollmentApi";
import { AppConstants } from "@/config/AppConstants";
import { ConfigService } from "@/config/ConfigService";
import { isBwdCode } from "@/features/signUp/planRules";
import { logTap } from "@/features/signUp/signUpEvents";
import { useLoadOrLeave } from "@/features/signUp/step/useLoadOrLeave";
import { useStepForm } from "@/features/signUp/step/useStepForm";
import { MessageConstants } from "@/i18n/MessageConstants";
import { attempt } from "@/screen/attempt";
import { silent } from "@/screen/notify";
import { useScreenState } from "@/screen/useScreenState";
import { RegistrationStore } from "@/stores/RegistrationStore";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { checkEmailIsFree, checkPartialRegistrationFlow, handleDomainNameValidation } from "./personChecks";
import { registrationInfoFields } from "./registrationInfoFields";

const labels = CrashContexts.register;

export function useRegistrationInfoLogic({ navigation }: PageProps<"RegistrationInfo">) {
  const { getPartnerInfo, getCountryList } = useEnrollmentApi();
  const { state, update, load, run } = useScreenState({ countries: [] as CountryRecord[], phoneToBeShown: false });

  const loadCountries = async () => {
    // Country and calling code get their defaults before the request, so they are set even while
    // the list is on its way.
    RegistrationStore.countrySelected = MessageConstants.Common.countryUS;
    RegistrationStore.countryCallingCode = AppConstants.support.defaultCountryCode;
    update({ countries: [...(await getCountryList()).Country] });
  };

  /** Answers whether the form can be completed. It can without the partner's record, but not without its countries. */
  const handleInitialLoad = async () => {
    // Starts as whether countries are needed at all. Without international support it stays false
    // and the form can be completed even if the load fails. With it, a failure of getPartnerInfo
    // skips the countries, the flag stays true and the answer is false.
    let lacksCountries = RegistrationStore.isSupportInternational;
    await load(labels.registerInfo, async (show) => {
      const { IsPartnerApprovedCaptureSMSNumber } = await getPartnerInfo();
      if (lacksCountries) lacksCountries = !(await attempt(labels.registerInfoCountry, loadCountries, silent));
      // The first band is only a default: ||= keeps one that was chosen earlier.
      if (ConfigService.isCorvaneBusinessApp() && RegistrationStore.displayNoOfEmployees)
        RegistrationStore.numberOfEmployees ||= AppConstants.numberOfEmployeeOptions[0] ?? "";
      show({ phoneToBeShown: IsPartnerApprovedCaptureSMSNumber });
    });
    return !lacksCountries;
  };
  useLoadOrLeave(handleInitialLoad);

  const openAddress = () => navigation.navigate("AccountInfo", { isFromLogin: false });

  const navigateToScreen = () => {
    logTap(AnalyticsEvents.signup.personalInfoContinueTap);
    openAddress();
  };

  // The order matters: a refused e-mail throws and ends the run before the other checks. A
  // half-finished sign-up goes on without the domain check and without logging the tap.
  const handleForIVX = async () => {
    await checkEmailIsFree();
    if (await checkPartialRegistrationFlow()) return openAddress();
    if (RegistrationStore.displayCompanyDomainName) await handleDomainNameValidation();
    navigateToScreen();
  };

  // For the second brand the e-mail was checked before its user was created, so the checks aren't
  // repeated.
  const handleContinueButton = () => (isBwdCode() ? navigateToScreen() : run(labels.validateEmail, handleForIVX));
  const fields = registrationInfoFields(state.countries, state.phoneToBeShown);
  const form = useStepForm("person", fields, handleContinueButton);

  return { processing: !state.finishedLoading || state.processing, form };
}
