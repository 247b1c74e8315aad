import { AppConstants } from "@/config/AppConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { getTermsTitle } from "@/services/partnerBranding";
import type { PartnerDetails } from "@/stores/accountRecords";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";

/** An address for the browser, or a document that the app shows. */
type Target = { event: string } & ({ url: string } | { html: string });
export type LegalRow = { title: string } & Target;

const events = AnalyticsEvents.LegalDocs;

const documentOf = (partner: PartnerDetails | undefined, wanted: string) =>
  partner?.legalDocuments?.find(({ type }) => type === wanted)?.value;

function terms(partner?: PartnerDetails): Target {
  const ours = { event: events.termsOfUse, url: AppConstants.legalUrls.corvaneTerms };
  if (partner?.partnerId === AppConstants.partnerID.bwdPartnerId) return ours;
  const url = partner?.termsOfUseLegalDocumentLabel && partner.termsOfUseLegalDocumentLink;
  if (url) return { ...ours, url };
  const html = documentOf(partner, "TermsAndConditions");
  return html ? { event: events.termsCondition, html } : ours;
}

function privacy(partner?: PartnerDetails): Target {
  const url = partner?.privacyPolicyLegalDocumentLabel && partner.privacyPolicyLegalDocumentLink;
  const html = documentOf(partner, "PrivacyPolicy");
  if (html && !url) return { event: events.privacyPolicy, html };
  return { event: events.privacyNotice, url: url || AppConstants.legalUrls.privacyPolicy };
}

/** The partner's own documents, and the service's where it has none. */
export function legalRows(partner?: PartnerDetails): LegalRow[] {
  const { LegalDocs } = MessageConstants;
  const { legalUrls } = AppConstants;
  return [
    { title: getTermsTitle(false, partner), ...terms(partner) },
    { title: partner?.privacyPolicyLegalDocumentLabel || LegalDocs.privacyNotice, ...privacy(partner) },
    {
      title: LegalDocs.trustCenter,
      event: events.trustCenter,
      url: partner?.trustCenterLegalDocumentLink || legalUrls.trustCenter,
    },
    {
      title: partner?.doNotSellMyInformationLabel || LegalDocs.yourPrivacyChoices,
      event: events.yourPrivacyChoices,
      url: legalUrls.yourPrivacyChoice,
    },
    {
      title: LegalDocs.deletePersonalDataRequest,
      event: events.personalDataDeletionRequestForm,
      url: legalUrls.deletePersonalDataRequest,
    },
  ];
}
