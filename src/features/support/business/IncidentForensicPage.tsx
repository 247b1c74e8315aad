import { MessageConstants } from "@/i18n/MessageConstants";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { BusinessSupportPage } from "./BusinessSupportPage";
import { SupportAccordion } from "./SupportAccordion";
import { incidentResponseTopics } from "./supportTopics";
import { useClaimsContact } from "./useClaimsContact";

export function IncidentForensicPage() {
  const contact = useClaimsContact();
  const { title, subtitle } = MessageConstants.support.incidentResponseTab;
  return (
    <BusinessSupportPage state={contact} title={title} subtitle={subtitle}>
      <SupportAccordion
        topics={incidentResponseTopics(contact)}
        tapEvent={AnalyticsEvents.support.incidentSupportDetailsSelect}
      />
    </BusinessSupportPage>
  );
}
