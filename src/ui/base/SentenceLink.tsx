import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";

/** The texts around it bring the blanks. */
export const SentenceLink = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Text link bold accessibilityRole={AppAccessibilityRole.link} onPress={onPress}>
    {title.trim()}
  </Text>
);
