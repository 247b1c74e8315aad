import { useState } from "react";
import { View } from "react-native";
import { animateNextLayout } from "@/platform/animateNextLayout";
import { buttonTaps } from "@/screen/buttonTaps";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { useStyles } from "@/ui/theme/useStyles";
import { ExpandableServices } from "@/ui/views/ExpandableServices";
import { businessSupportStyles } from "./businessSupportStyles";
import type { SupportTopic } from "./supportTopics";

const logTap = buttonTaps(AnalyticsCategories.Support);

/** Any number of its rows may be open. */
export function SupportAccordion({ topics, tapEvent }: { topics: SupportTopic[]; tapEvent: string }) {
  const styles = useStyles(businessSupportStyles);
  const [isOpen, setOpen] = useState<Record<number, boolean>>({});

  const updateLayout = (index: number) => {
    logTap(tapEvent);
    animateNextLayout();
    setOpen((before) => ({ ...before, [index]: !before[index] }));
  };

  return (
    <View style={styles.accordion}>
      {topics.map(({ title, text, bullets }, id) => (
        <ExpandableServices
          key={title}
          isFromSupport
          item={{
            categoryName: title,
            expanded: isOpen[id] ?? false,
            subcategory: { id, value: text, valuesToDisplay: bullets },
          }}
          onClickFunction={() => updateLayout(id)}
        />
      ))}
    </View>
  );
}
