import { useContext } from "react";
import { LoadedPage } from "@/features/page/LoadedPage";
import { SectionBand } from "@/features/transactions/SectionBand";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { RefreshControl } from "@/platform/components/RefreshControl";
import { Button } from "@/ui/base/Button";
import { Picker } from "@/ui/form/Picker";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { accountStyles } from "./accountStyles";
import { InstitutionList } from "./InstitutionList";
import { useAccountListLogic } from "./useAccountListLogic";

export function AccountListPage() {
  const { isLandscape } = useContext(OrientationContext);
  const styles = useStyles(accountStyles);
  const { accountListState: state, ...logic } = useAccountListLogic();
  const { transactions, Common } = MessageConstants;
  const spoken = AccessibilityConstants.Transactions;
  // Sideways there is little height for the rows: it scrolls away with them.
  const band = (
    <SectionBand
      title={transactions.yourAccounts}
      button={
        state.accounts.length > 0 && {
          text: transactions.preferences,
          icon: <AppThemeIcon materialIcon name={Icons.materialIcon.settings} size={styles.gear.fontSize} />,
          hint: spoken.preferencesButtonHint,
          onPress: logic.showPreference,
        }
      }
    />
  );
  return (
    <LoadedPage state={state} onRetry={logic.onRefresh}>
      {!isLandscape && band}
      <InstitutionList
        ListHeaderComponent={isLandscape ? band : undefined}
        sections={logic.financialInstitutionList}
        row={{ showAccountDetails: logic.showAccountDetails }}
        refreshControl={<RefreshControl refreshing={state.isRefreshing} onRefresh={logic.onRefresh} />}
        ListFooterComponent={
          <Button
            buttonPrimary
            title={` + ${transactions.addAccountTitle} `}
            titleStyle={styles.buttonTitle}
            containerStyle={styles.button}
            accessibilityLabel={spoken.addAccountButtonLabel}
            accessibilityHint={spoken.addAccountButtonHint}
            onPress={logic.openAddAccount}
          />
        }
      />
      <Picker
        title={Common.select}
        dropDownArray={logic.dropDownArrayValue}
        pickerVisible={state.showPicker}
        onSelect={logic.onItemSelect}
        dismissPicker={logic.hidePicker}
      />
    </LoadedPage>
  );
}
