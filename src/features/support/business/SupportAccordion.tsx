import { View } from "react-native";
import { animateNextLayout } from "@/platform/animateNextLayout";
import { buttonTaps } from "@/screen/buttonTaps";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { useStyles } from "@/ui/theme/useStyles";
import { ExpandableServices } from "@/ui/views/ExpandableServices";
import { useOpenSections } from "@/ui/views/useOpenSections";
import { businessSupportStyles } from "./businessSupportStyles";
import type { SupportTopic } from "./supportTopics";

const logTap = buttonTaps(AnalyticsCategories.Support);

export function SupportAccordion({ topics, tapEvent }: { topics: SupportTopic[]; tapEvent: string }) {
  const styles = useStyles(businessSupportStyles);
  const { openKeys, toggleExpand } = useOpenSections<number>();

  const updateLayout = (index: number) => {
    logTap(tapEvent);
    animateNextLayout();
    toggleExpand(index);
  };

  return (
    <View style={styles.accordion}>
      {topics.map(({ title, text, bullets }, id) => (
        <ExpandableServices
          key={title}
          isFromSupport
          item={{
            categoryName: title,
            expanded: openKeys.includes(id),
            subcategory: { id, value: text, valuesToDisplay: bullets },
          }}
          onClickFunction={() => updateLayout(id)}
        />
      ))}
    </View>
  );
}
