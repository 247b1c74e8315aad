import { View } from "react-native";
import { Button } from "@/ui/base/Button";
import { useStyles } from "@/ui/theme/useStyles";
import { accountStyles } from "./accountStyles";

interface AddAccountLinkProps {
  title: string;
  /** The aggregator opens only for a user whom it has activated. */
  isMxUserActivated: boolean;
  buttonAccessibilityLabel: string;
  buttonAccessibilityHint: string;
  onAddAccountLinkPress: () => void;
}

const dimmed = { opacity: 0.5 };

export function AddAccountLink({ title, isMxUserActivated, ...props }: AddAccountLinkProps) {
  const styles = useStyles(accountStyles);
  return (
    <View style={!isMxUserActivated && dimmed}>
      <Button
        buttonPrimary
        disabled={!isMxUserActivated}
        title={title}
        titleStyle={styles.buttonTitle}
        containerStyle={styles.button}
        maxFontSizeMultiplier={2}
        accessibilityLabel={props.buttonAccessibilityLabel}
        accessibilityHint={props.buttonAccessibilityHint}
        onPress={props.onAddAccountLinkPress}
      />
    </View>
  );
}
