import { ScrollView } from "react-native";
import { settingsStyles } from "@/features/account/settingsStyles";
import { BaseContainer } from "@/features/page/BaseContainer";
import type { PageProps } from "@/tables/routes";
import { useHeader } from "@/ui/headers/useHeader";
import { useStyles } from "@/ui/theme/useStyles";
import { HtmlTheme } from "@/ui/views/HtmlTheme";
import { withoutPrintIcon } from "@/utils/withoutPrintIcon";

export function LegalDocumentContentPage({ route }: PageProps<"DocumentContent">) {
  const styles = useStyles(settingsStyles);
  const { title, html } = route.params;
  useHeader({ title });
  return (
    <BaseContainer finishedLoading>
      <ScrollView contentContainerStyle={styles.margins}>
        <HtmlTheme regularFont source={withoutPrintIcon(html)} style={styles.text} />
      </ScrollView>
    </BaseContainer>
  );
}
