import type { PropsWithChildren } from "react";
import { ScrollView } from "react-native";
import { LoadedPage } from "@/features/page/LoadedPage";
import type { ScreenState } from "@/screen/useScreenState";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { businessSupportStyles } from "./businessSupportStyles";

type BusinessSupportPageProps = PropsWithChildren<{
  state: ScreenState<object> & { retry: () => unknown };
  title: string;
  subtitle: string;
}>;

/** What the claim, breach and forensics pages begin with. */
export function BusinessSupportPage({ state, title, subtitle, children }: BusinessSupportPageProps) {
  const styles = useStyles(businessSupportStyles);
  return (
    <LoadedPage state={state} onRetry={state.retry}>
      <ScrollView contentContainerStyle={styles.container}>
        <Text bold accessibilityRole={AppAccessibilityRole.header} style={styles.heading}>
          {title}
        </Text>
        <Text style={styles.text}>{subtitle}</Text>
        {children}
      </ScrollView>
    </LoadedPage>
  );
}
