import { MessageConstants } from "@/i18n/MessageConstants";
import { Button } from "@/ui/base/Button";
import { useStyles } from "@/ui/theme/useStyles";
import { settingsStyles } from "./settingsStyles";

export function SaveButton(props: { onPress: () => unknown; accessibilityHint?: string }) {
  const { text } = useStyles(settingsStyles);
  return <Button buttonPrimary noExternalMargin title={MessageConstants.Common.save} titleStyle={text} {...props} />;
}
