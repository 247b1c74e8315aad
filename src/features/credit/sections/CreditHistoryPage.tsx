import { ScrollView } from "react-native";
import { useStyles } from "@/ui/theme/useStyles";
import { Accordion } from "@/ui/views/Accordion";
import { creditHistoryLandingStyle } from "./creditHistoryLandingStyle";
import type { SectionDetail } from "./sectionRecords";
import { useCreditHistoryLogic } from "./useCreditHistoryLogic";

/** An account as one bureau sees it: its figures, and how it was paid. */
export function CreditHistoryPage(props: { summaryDetail: SectionDetail }) {
  const styles = useStyles(creditHistoryLandingStyle);
  const { accordionData, columnSize, updateLayout } = useCreditHistoryLogic(props);
  return (
    <ScrollView contentContainerStyle={styles.container}>
      <Accordion items={accordionData} columnSize={columnSize} onPress={updateLayout} />
    </ScrollView>
  );
}
