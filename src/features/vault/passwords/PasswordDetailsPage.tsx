import { BaseContainer } from "@/features/page/BaseContainer";
import { DeleteDialog } from "@/features/vault/DeleteDialog";
import { menuButton } from "@/features/vault/menuButton";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { KeyboardAwareScrollView } from "@/platform/components/KeyboardAwareScrollView";
import type { PageProps } from "@/tables/routes";
import { Text } from "@/ui/base/Text";
import { ActionSheet } from "@/ui/dialogs/ActionSheet";
import { Loader } from "@/ui/dialogs/Loader";
import { useHeader } from "@/ui/headers/useHeader";
import { useStyles } from "@/ui/theme/useStyles";
import { getIconSize } from "@/utils/icons";
import { FavoriteStar } from "./FavoriteStar";
import { GeneratorPanel } from "./GeneratorPanel";
import { LastChange } from "./LastChange";
import { FormRow, SecretRow, UrlRow, UserNameRow } from "./PasswordFormRows";
import { passwordDetailStyles } from "./passwordDetailStyles";
import { StrengthMeter } from "./StrengthMeter";
import { menuOption, usePasswordDetailsLogic } from "./usePasswordDetailsLogic";

/** Adds a password, or shows one, which its menu makes editable. */
export function PasswordDetailsPage(props: PageProps<"PasswordDetail">) {
  const styles = useStyles(passwordDetailStyles);
  const { passwordDetailState: state, form, ...logic } = usePasswordDetailsLogic(props);
  const { Common } = MessageConstants;
  const texts = MessageConstants.Vault.vaultPassword;
  const spoken = AccessibilityConstants;
  const row = { form, isEditable: state.isEditFlow };

  const saveButton = {
    text: state.isNew ? Common.addPasswordButton : Common.save,
    accessibilityLabel: state.isNew ? spoken.Common.addButtonLabel : spoken.Common.saveHeaderButtonLabel,
    accessibilityHint: state.isNew ? spoken.Vault.passwordAddHeaderButtonHint : spoken.Vault.saveHeaderButtonHint,
    onPress: logic.handleContinueButton,
  };
  useHeader({
    title: state.isNew ? texts.addPassword : texts.passwordDetail,
    right: state.isEditFlow ? saveButton : menuButton(logic.showOptionsActionSheet),
  });

  return (
    <BaseContainer finishedLoading={state.finishLoading}>
      <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.container}>
        <FavoriteStar
          isFavorite={state.isFavorite}
          size={getIconSize(22, 30)}
          style={styles.favorite}
          onPress={logic.manageFavoriteTap}
        >
          <Text style={styles.text}>{texts.favorite}</Text>
        </FavoriteStar>
        <FormRow {...row} name="websiteName" />
        <UserNameRow {...row} />
        <SecretRow {...row} />
        {state.isEditFlow && <GeneratorPanel generator={logic.generator} />}
        <StrengthMeter texts={form.texts} />
        <UrlRow {...row} />
        <FormRow {...row} name="notes" />
        {!state.isNew && <LastChange date={state.passwordObj?.lastPasswordChangedDate} />}
      </KeyboardAwareScrollView>
      <ActionSheet
        {...styles.sheet}
        options={[Common.cancel, Common.edit, Common.delete]}
        cancelButtonIndex={menuOption.cancel}
        destructiveButtonIndex={menuOption.delete}
        showActionSheet={logic.showActionSheet}
        onPress={logic.handleActionSheetAction}
      />
      <DeleteDialog
        isVisible={logic.dialogVisible}
        title={texts.deletePassword}
        message={texts.deletePassWordText}
        onCancel={() => logic.showAlertDialog(false)}
        onConfirm={logic.removePassword}
      />
      <Loader loaderVisible={state.processing} />
    </BaseContainer>
  );
}
