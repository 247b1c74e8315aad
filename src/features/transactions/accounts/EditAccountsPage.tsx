import { View } from "react-native";
import { BaseContainer } from "@/features/page/BaseContainer";
import { editorStyles } from "@/features/transactions/editorStyles";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { KeyboardAwareScrollView } from "@/platform/components/KeyboardAwareScrollView";
import { FieldTypes } from "@/tables/FieldTypes";
import type { PageProps } from "@/tables/routes";
import { Text } from "@/ui/base/Text";
import { Loader } from "@/ui/dialogs/Loader";
import { CustomTextField } from "@/ui/form/CustomTextField";
import { useStyles } from "@/ui/theme/useStyles";
import { EmptyViewWithTitle } from "@/ui/views/EmptyViewWithTitle";
import { useEditAccountsLogic } from "./useEditAccountsLogic";

export function EditAccountsPage(props: PageProps<"EditAccounts">) {
  const styles = useStyles(editorStyles);
  const { editAccountsState: state, valuesToDisplay, ...logic } = useEditAccountsLogic(props);
  const { nickName, noAccounts } = MessageConstants.transactions;
  return (
    <BaseContainer finishedLoading>
      <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.container}>
        {valuesToDisplay.map(({ key, value }) => (
          <View key={key} accessible style={styles.fact}>
            <Text subTabTitle style={styles.text}>
              {key}
            </Text>
            <Text semiBold style={styles.text}>
              {value}
            </Text>
          </View>
        ))}
        {valuesToDisplay.length === 0 && <EmptyViewWithTitle noFlex title={noAccounts} />}
        <CustomTextField
          autoFocus
          isTitleNotCaps
          subTabTitle
          title={nickName}
          titleStyle={styles.text}
          type={FieldTypes.firstName}
          valueToShow={state.typed}
          placeholder={props.route.params.selectedAccountItem["account-nickname"] || nickName}
          autoCapitalize="none"
          returnType="done"
          accessibilityLabel={AccessibilityConstants.Transactions.nickName}
          testID="nickname_field"
          onValueChange={logic.handleNicknameChange}
          onSubmitEditing={logic.saveNickNameFunc}
        />
      </KeyboardAwareScrollView>
      <Loader loaderVisible={state.processing} />
    </BaseContainer>
  );
}
