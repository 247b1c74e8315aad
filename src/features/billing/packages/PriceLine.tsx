import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { packageStyles } from "./packageStyles";

export interface ShownPrice {
  amount: string;
  period?: string;
  /** Through the amount, not the period. */
  isStruck?: boolean;
  accessibilityLabel?: string;
}

const struck = { textDecorationLine: "line-through" } as const;

export function PriceLine({ amount, period = "", isStruck, accessibilityLabel }: ShownPrice) {
  const styles = useStyles(packageStyles);
  return isStruck ? (
    <Text accessibilityLabel="" style={styles.price}>
      <Text style={struck}>{amount}</Text>
      {period}
    </Text>
  ) : (
    <Text accessibilityLabel={accessibilityLabel} style={styles.price}>
      {amount + period}
    </Text>
  );
}
