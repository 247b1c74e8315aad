import { View as PlatformView } from "react-native";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { businessStyles } from "./businessStyles";

/** A value below its label, read as one. */
export function LabelledValue({ label, value }: { label?: string; value: string }) {
  const styles = useStyles(businessStyles);
  return (
    <PlatformView accessible style={styles.row}>
      {label !== undefined && (
        <Text subTabTitle style={styles.label}>
          {label}
        </Text>
      )}
      <Text style={styles.body}>{value}</Text>
    </PlatformView>
  );
}
