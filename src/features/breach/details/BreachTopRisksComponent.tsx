import { View } from "react-native";
import type { BreachHarm } from "@/api/useBreachApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { animateNextLayout } from "@/platform/animateNextLayout";
import { useFocus } from "@/screen/useFocus";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { ExpandableServices } from "@/ui/views/ExpandableServices";
import { useOpenSections } from "@/ui/views/useOpenSections";
import { breachDetailsStyles } from "./breachDetailsStyles";

export function BreachTopRisksComponent({ breachTopRisks }: { breachTopRisks?: BreachHarm[] }) {
  const styles = useStyles(breachDetailsStyles);
  const { openKeys, toggleExpand, closeAll } = useOpenSections<number>();
  useFocus(closeAll);

  const toggle = (id: number) => {
    animateNextLayout();
    toggleExpand(id);
  };

  return (
    <View style={styles.section}>
      <View accessible>
        <Text bold sectionHeaderTitle style={styles.content}>
          {MessageConstants.Breach.topRisksHeader}
        </Text>
        <Text style={styles.content}>{MessageConstants.Breach.topRisksContent}</Text>
      </View>
      {breachTopRisks?.map(({ id, name, popup }) => (
        <View key={id} style={styles.riskRow}>
          <ExpandableServices
            isFromBreachDetails
            item={{ categoryName: name, expanded: openKeys.includes(id), subcategory: { id, value: popup } }}
            onClickFunction={() => toggle(id)}
          />
        </View>
      ))}
    </View>
  );
}
