/*
 * Shows one stored picture between the header and a footer with buttons, and leaves downloading
 * and deleting to `useViewImageLogic`. The record comes whole through the route params, so the
 * picture is drawn from the content it already holds. The footer's save slot carries the delete
 * text and calls `showAlert`, while `handleConfirmButton` hangs on the dialog.
 */
import { Image } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { BaseContainer } from "@/features/page/BaseContainer";
import { DeleteDialog } from "@/features/vault/DeleteDialog";
import { VaultFooter } from "@/features/vault/VaultFooter";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import type { PageProps } from "@/tables/routes";
import { useHeader } from "@/ui/headers/useHeader";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { pictureOf, titleOf } from "./storedFile";
import { useViewImageLogic } from "./useViewImageLogic";

/** All the room between header and buttons: the whole picture shows without scrolling. */
const pictureStyle = ({ sideInset, scaleY }: OrientationContextProperties) => ({
  flex: 1,
  marginHorizontal: sideInset + 10,
  marginVertical: scaleY(20),
});

export function ViewImagePage(props: PageProps<"ViewImagePage">) {
  const picture = useStyles(pictureStyle);
  const { viewImageState: state, ...logic } = useViewImageLogic(props);
  // Without content `ItemBytes` becomes an empty string, because `pictureOf` joins it into a data
  // address and would otherwise write the word undefined there.
  const { label, vaultType, ItemBytes = "" } = props.route.params.selectedVaultItem;
  // The download text goes to the footer just for a `vaultType` of exactly Image; with another
  // type the cancel text is empty.
  const { download, deleteImage, deleteImageMessage } = MessageConstants.Vault.vaultDocuments;
  // The header cuts the label at its first dot, so my.photo.jpg is titled my, while the
  // accessibility label keeps the whole name.
  useHeader({ title: titleOf(label), maxFontSizeMultiplier: AppConstants.maxFontSizeMultiplier.small });
  return (
    <BaseContainer finishedLoading={state.finishedLoading}>
      <Image
        source={pictureOf(ItemBytes)}
        resizeMode="contain"
        style={picture}
        accessibilityRole={AppAccessibilityRole.image}
        accessibilityLabel={label}
      />

      <VaultFooter
        cancelText={vaultType === "Image" ? download : ""}
        saveText={MessageConstants.Common.delete}
        cancelButtonHint={AccessibilityConstants.Vault.downloadButtonHint}
        saveButtonHint={AccessibilityConstants.Vault.deleteButtonHint}
        handleCancelTap={logic.download}
        handleSaveTap={logic.showAlert}
      />
      <DeleteDialog
        isVisible={state.isDialogVisible}
        title={deleteImage}
        message={deleteImageMessage}
        onCancel={logic.hideAlert}
        onConfirm={logic.handleConfirmButton}
      />
    </BaseContainer>
  );
}
