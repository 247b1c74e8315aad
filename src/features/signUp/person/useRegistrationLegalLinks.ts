/*
 * Opens the legal pages that belong to a partner, through the openUrl of usePlatform.
 */
import { AppConstants } from "@/config/AppConstants";
import { usePlatform } from "@/ui/theme/usePlatform";

/** This partner has terms and a privacy notice of its own. */
export const isNimbleGuard = (partnerId: number) => partnerId === AppConstants.partnerID.nimbleGuardPartnerId;

export function useRegistrationLegalLinks() {
  const { openUrl } = usePlatform();
  const urls = AppConstants.legalUrls;
  return {
    redirectOnTermsUrl: (partnerId: number) =>
      openUrl(isNimbleGuard(partnerId) ? urls.nimbleGuardTerms : urls.corvaneTerms),
    redirectOnPrivacyUrl: (partnerId: number) =>
      openUrl(isNimbleGuard(partnerId) ? urls.nimbleGuardsPrivacyNotice : urls.privacyPolicy),
    // Takes no partner: RegistrationInfoPage offers this link only where isNimbleGuard is false.
    redirectOnPersonalInfoUrl: () => openUrl(urls.privacyPolicyPersonalInfo),
  };
}
