/*
 * Shows the form for adding a card or bank account number to the watched ones. The logic hook
 * decides which fields there are and supplies their values, refs and handlers, while this page
 * adds the styling. The header's button and the number field's keyboard submit through the same
 * handler, and a refusal comes back as the dialog's message.
 */
import { View } from "react-native";
import { RefusalDialog } from "@/features/monitoring/monitoringDialogs";
import { BaseContainer } from "@/features/page/BaseContainer";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { KeyboardAwareScrollView } from "@/platform/components/KeyboardAwareScrollView";
import type { PageProps } from "@/tables/routes";
import { Loader } from "@/ui/dialogs/Loader";
import { CustomTextField } from "@/ui/form/CustomTextField";
import { backArrow } from "@/ui/headers/BackArrow";
import { useHeader } from "@/ui/headers/useHeader";
import { useStyles } from "@/ui/theme/useStyles";
import { cardBankAccountStyles } from "./cardBankAccountStyles";
import { useAddCreditAndBankAccountLogic } from "./useAddCreditAndBankAccountLogic";

export function AddCreditAndBankAccountPage(props: PageProps<"AddCreditCardBankAccount">) {
  const logic = useAddCreditAndBankAccountLogic(props);
  const styles = useStyles(cardBankAccountStyles);
  // Spread between the field's description and logic.fieldProps, so it overrides the former and
  // gives way to the latter.
  const look = { bold: true, isTitleNotCaps: true, titleStyle: styles.fieldTitle, inputTextStyle: styles.inputText };
  useHeader({
    title: logic.title,
    left: backArrow(() => props.navigation.goBack()),
    right: {
      text: MessageConstants.Common.add,
      accessibilityHint: AccessibilityConstants.Vault.addHeaderButtonHint,
      onPress: logic.handleAddButton,
    },
  });
  // `finishedLoading` is constant: the container appears at once and stays empty until
  // logic.fields is filled. The row index passed to fieldProps ties each drawn field to its ref,
  // so it must follow the order of logic.fields.
  return (
    <BaseContainer finishedLoading>
      <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.container}>
        {logic.fields.map((field, row) => (
          <View key={field.title} style={styles.field}>
            <CustomTextField {...field} {...look} {...logic.fieldProps(field, row)} />
          </View>
        ))}
      </KeyboardAwareScrollView>
      <Loader loaderVisible={logic.processing} />
      <RefusalDialog message={logic.responseError} onClose={logic.hideErrorDialog} />
    </BaseContainer>
  );
}
