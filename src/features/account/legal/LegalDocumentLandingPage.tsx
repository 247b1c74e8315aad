import { ScrollView } from "react-native";
import { settingsStyles } from "@/features/account/settingsStyles";
import { BaseContainer } from "@/features/page/BaseContainer";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import type { PageProps } from "@/tables/routes";
import { useStyles } from "@/ui/theme/useStyles";
import { ListRow } from "@/ui/views/ListRow";
import { useLegalDocumentLandingLogic } from "./useLegalDocumentLandingLogic";

export function LegalDocumentLandingPage(props: PageProps<"LegalLanding">) {
  const styles = useStyles(settingsStyles);
  const { finishedLoading, rows, handleRowTap } = useLegalDocumentLandingLogic(props);
  return (
    <BaseContainer finishedLoading={finishedLoading}>
      <ScrollView contentContainerStyle={styles.margins}>
        {rows.map((row) => (
          <ListRow
            key={row.event}
            title={row.title}
            accessibilityRole={"url" in row ? AppAccessibilityRole.link : AppAccessibilityRole.button}
            accessibilityHint={AccessibilityConstants.Others.legal.legalRowTextHint + row.title}
            testID="legal_document_row"
            onPress={() => handleRowTap(row)}
          />
        ))}
      </ScrollView>
    </BaseContainer>
  );
}
