/*
 * Renders one sentence from three texts, with the word for the done button in bold between the two
 * halves, so translations must read correctly in that order.
 */
import { signUpStyles } from "@/features/signUp/step/signUpStyles";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";

/** Stands above the button that creates the account. */
export function DoneNote() {
  const styles = useStyles(signUpStyles);
  const { Enrollment, Common } = MessageConstants;
  return (
    <Text style={styles.note}>
      {Enrollment.click}
      <Text bold>{Common.done}</Text>
      {Enrollment.registerInfoMessage}
    </Text>
  );
}
