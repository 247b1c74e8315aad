import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { Button, type ButtonProps } from "@/ui/base/Button";
import { leastTouchSize } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";

const buttonStyles = ({ scaleY, scaleFont }: OrientationContextProperties) =>
  ({
    box: { minHeight: leastTouchSize, paddingVertical: scaleY(5), flexShrink: 1 },
    title: { fontSize: scaleFont(14), textAlign: "center" },
  }) as const;

/** Primary unless it is `outline`. It has no margins: what it stands in gives them. */
export function BusinessButton({ containerStyle, ...props }: ButtonProps & { title: string }) {
  const styles = useStyles(buttonStyles);
  return (
    <Button
      buttonPrimary={!props.outline}
      noMargin
      titleStyle={styles.title}
      containerStyle={[styles.box, containerStyle]}
      accessibilityLabel={props.title}
      accessibilityHint={AccessibilityConstants.Common.doubleTapToTextHint + props.title}
      {...props}
    />
  );
}
