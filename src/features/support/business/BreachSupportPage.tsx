import { View } from "react-native";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { BusinessSupportPage } from "./BusinessSupportPage";
import { businessSupportStyles } from "./businessSupportStyles";
import { SupportAccordion } from "./SupportAccordion";
import { breachSupportTopics } from "./supportTopics";
import { useClaimsContact } from "./useClaimsContact";

const services = ["breachFulfillmentSolutions", "notificationServices", "expertCare", "monitoring"] as const;

export function BreachSupportPage() {
  const styles = useStyles(businessSupportStyles);
  const contact = useClaimsContact();
  const texts = MessageConstants.support.breachSupportTab;
  return (
    <BusinessSupportPage state={contact} title={texts.title} subtitle={texts.subtitle}>
      <SupportAccordion
        topics={breachSupportTopics(contact)}
        tapEvent={AnalyticsEvents.support.breachSupportDetailsSelect}
      />
      {services.map((service) => (
        <View key={service} accessible style={styles.section}>
          <Text bold style={styles.heading}>
            {texts[`${service}Title`]}
          </Text>
          <Text style={styles.text}>{texts[`${service}Text`]}</Text>
        </View>
      ))}
    </BusinessSupportPage>
  );
}
