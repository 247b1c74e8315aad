import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { workforceStyles } from "./workforceStyles";

export function SectionTitle({ children }: { children: string }) {
  return (
    <Text bold accessibilityRole={AppAccessibilityRole.header} style={useStyles(workforceStyles).section}>
      {children}
    </Text>
  );
}
