import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { settingsStyles } from "./settingsStyles";

export function SettingsHeading({ title, accessibilityLabel }: { title: string; accessibilityLabel?: string }) {
  const { heading } = useStyles(settingsStyles);
  return (
    <Text bold accessibilityRole={AppAccessibilityRole.header} accessibilityLabel={accessibilityLabel} style={heading}>
      {title}
    </Text>
  );
}
