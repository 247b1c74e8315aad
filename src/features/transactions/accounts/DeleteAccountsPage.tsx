import { TouchableOpacity } from "react-native";
import { BaseContainer } from "@/features/page/BaseContainer";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import type { PageProps } from "@/tables/routes";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { AlertDialog } from "@/ui/dialogs/AlertDialog";
import { Loader } from "@/ui/dialogs/Loader";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { useStyles } from "@/ui/theme/useStyles";
import { getIconSize } from "@/utils/icons";
import { accountStyles } from "./accountStyles";
import { InstitutionList } from "./InstitutionList";
import { useDeleteAccountsLogic } from "./useDeleteAccountsLogic";

export function DeleteAccountsPage(props: PageProps<"DeleteAccounts">) {
  const { deleteAccountsState: state, ...logic } = useDeleteAccountsLogic(props);
  const { transactions, Common } = MessageConstants;
  const name = state.selectedFinancialInstituteData?.memberName?.trim() ?? "";
  return (
    <BaseContainer finishedLoading>
      <InstitutionList
        stickySectionHeadersEnabled
        stickyHeaderHiddenOnScroll
        sections={state.financialInstitutionListArray}
        row={{ isDeleteAccountsPage: true }}
        below={(institution) => <DeleteButton onPress={() => logic.deleteFinancialInstitutionTapped(institution)} />}
      />
      <AlertDialog
        centerDialog
        isVisible={state.showRemoveFinancialInstitutionAlert}
        title={transactions.removeFIAlertTitle}
        message={`${transactions.removeFIMessage}**${name}**?`}
        leftButtonText={Common.cancel}
        leftButtonAction={logic.hideRemoveFIAlert}
        rightButtonText={Common.confirmText}
        rightButtonAction={logic.deleteFinancialInstitutionFunc}
      />
      <Loader loaderVisible={state.processing} />
    </BaseContainer>
  );
}

function DeleteButton({ onPress }: { onPress: () => void }) {
  const styles = useStyles(accountStyles);
  const spoken = AccessibilityConstants.Transactions;
  return (
    <TouchableOpacity
      accessibilityRole={AppAccessibilityRole.button}
      accessibilityLabel={spoken.deleteFinancialInstitutionLabel}
      accessibilityHint={spoken.deleteFinancialInstitutionHint}
      style={styles.deleteArea}
      onPress={onPress}
    >
      <View outline borderPalette noBackground enforceChildProperties viewStyle={styles.deleteButton}>
        <Text outline style={styles.buttonTitle}>
          {MessageConstants.Common.delete}
        </Text>
        <AppThemeIcon
          materialCommunityIcon
          overrideIconColor
          outline
          name={Icons.materialCommunityIcon.trashCan}
          size={getIconSize(18)}
        />
      </View>
    </TouchableOpacity>
  );
}
