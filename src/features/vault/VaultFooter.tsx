import { View } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { windowSize } from "@/platform/windowSize";
import { Button } from "@/ui/base/Button";
import { leastTouchSize } from "@/ui/base/commonStyles";
import { FontCap } from "@/ui/theme/FontCap";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";

export interface VaultFooterProps {
  /** Empty: no left button. */
  cancelText: string;
  saveText: string;
  handleCancelTap: () => unknown;
  handleSaveTap: () => unknown;
  cancelButtonHint?: string;
  saveButtonHint?: string;
}

function vaultFooterStyles({ isLandscape, pageMargin, scaleX, scaleFont }: OrientationContextProperties) {
  // At the largest texts a French word is wider than half a phone.
  const isStacked = !isLandscape && windowSize.current().fontScale > AppConstants.maxFontSizeMultiplier.large;
  return {
    row: {
      flexDirection: isStacked ? "column" : "row",
      columnGap: scaleX(15),
      rowGap: 10,
      paddingHorizontal: pageMargin,
      paddingVertical: 10,
    },
    half: isStacked ? {} : { flex: 1 },
    button: { flexGrow: 1, minWidth: 0, minHeight: leastTouchSize },
    title: { fontSize: scaleFont(16), textAlign: "center" },
  } as const;
}

export function VaultFooter({ cancelText, saveText, ...props }: VaultFooterProps) {
  const styles = useStyles(vaultFooterStyles);
  const look = { noMargin: true, containerStyle: styles.button, titleStyle: styles.title };
  return (
    <FontCap size="larger">
      <View style={styles.row}>
        <View style={styles.half}>
          {cancelText !== "" && (
            <Button
              {...look}
              outline
              rounded
              title={cancelText}
              accessibilityHint={props.cancelButtonHint ?? ""}
              onPress={() => props.handleCancelTap()}
            />
          )}
        </View>
        <View style={styles.half}>
          <Button
            {...look}
            buttonPrimary
            title={saveText}
            accessibilityHint={props.saveButtonHint ?? ""}
            onPress={() => props.handleSaveTap()}
          />
        </View>
      </View>
    </FontCap>
  );
}
