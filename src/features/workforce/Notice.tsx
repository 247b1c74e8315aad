import { View } from "react-native";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { workforceStyles } from "./workforceStyles";

/** Says why a part of a page is empty. */
export function Notice({ text, advice }: { text: string; advice?: string }) {
  const styles = useStyles(workforceStyles);
  return (
    <View accessible style={styles.notice}>
      <Text semiBold style={[styles.body, styles.centred]}>
        {text}
      </Text>
      {!!advice && (
        <Text subTabTitle style={[styles.body, styles.centred]}>
          {advice}
        </Text>
      )}
    </View>
  );
}
