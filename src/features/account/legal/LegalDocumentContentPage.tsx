import { ScrollView } from "react-native";
import { BaseContainer } from "@/features/signin/wrapper/BaseContainer";
import type { PageProps } from "@/tables/routes";
import { useHeader } from "@/ui/headers/useHeader";
import { useStyles } from "@/ui/theme/useStyles";
import { HtmlTheme } from "@/ui/views/HtmlTheme";
import { withoutPrintIcon } from "@/utils/withoutPrintIcon";
import { settingsStyles } from "../settingsStyles";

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
