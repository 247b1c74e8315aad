import { Image, ScrollView, TouchableOpacity, View } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { LoadedPage } from "@/features/page/LoadedPage";
import { DeleteDialog } from "@/features/vault/DeleteDialog";
import { menuButton } from "@/features/vault/menuButton";
import { vaultSheetLook } from "@/features/vault/vaultSheetLook";
import { MessageConstants } from "@/i18n/MessageConstants";
import { os } from "@/platform/os";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import type { PageProps } from "@/tables/routes";
import { CommonStyles, leastTouchSize } from "@/ui/base/commonStyles";
import { Text } from "@/ui/base/Text";
import { ActionSheet } from "@/ui/dialogs/ActionSheet";
import { AlertDialog } from "@/ui/dialogs/AlertDialog";
import { useHeader } from "@/ui/headers/useHeader";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { pictureOf } from "./storedFile";
import { fileOption, useDocumentsImagesDetailLogic } from "./useDocumentsImagesDetailLogic";

export function DocumentsImagesDetailPage(props: PageProps<"DocumentsImagesDetailPage">) {
  const styles = useStyles(viewDocImageStyle);
  const { viewDocImageState: state, isImageSelected, ...logic } = useDocumentsImagesDetailLogic(props);
  useHeader({
    title: state.titleToDisplay,
    maxFontSizeMultiplier: AppConstants.maxFontSizeMultiplier.small,
    right: menuButton(logic.showActionSheet),
  });

  const { cancel, save } = MessageConstants.Common;
  const texts = MessageConstants.Vault.vaultDocuments;
  const [renameTitle, deleteTitle, deleteMessage] = isImageSelected
    ? [texts.renameImage, texts.deleteImage, texts.deleteImageMessage]
    : [texts.renameDocument, texts.deleteDocument, texts.deleteDocumentMessage];
  const downloadOption = isImageSelected && os === "android" ? [texts.downloadImage] : [];
  const hasContent = state.content !== "";

  return (
    <>
      <LoadedPage state={state} onRetry={logic.getDocData}>
        <ScrollView contentContainerStyle={styles.container}>
          {logic.valuesToDisplay.map(({ key, value }) => (
            <View key={key} accessible style={styles.row}>
              <Text sectionTitle semiBold style={styles.text}>
                {key}
              </Text>
              <Text style={styles.text}>{value}</Text>
              <ListViewItemSeparator />
            </View>
          ))}
          {hasContent && props.route.params.isImage && (
            <Image
              source={pictureOf(state.content)}
              resizeMode="contain"
              style={styles.picture}
              accessibilityRole={AppAccessibilityRole.image}
              accessibilityLabel={state.titleToDisplay}
            />
          )}
          {hasContent && (
            <>
              <TouchableOpacity
                style={styles.link}
                accessibilityRole={AppAccessibilityRole.button}
                onPress={logic.handleVaultDetails}
              >
                <Text link style={styles.text}>{`${texts.previewDocument}>`}</Text>
              </TouchableOpacity>
              <ListViewItemSeparator />
            </>
          )}
        </ScrollView>
      </LoadedPage>
      {/* A file whose content doesn't come can still be renamed and deleted. */}
      <ActionSheet
        {...styles.sheet}
        options={[cancel, renameTitle, deleteTitle, ...downloadOption]}
        cancelButtonIndex={fileOption.cancel}
        showActionSheet={state.showOptionsActionSheet}
        onPress={logic.handleActionSheetAction}
      />
      <DeleteDialog
        isVisible={state.showDeleteDialog}
        title={deleteTitle}
        message={deleteMessage}
        onCancel={logic.hideDeleteAlert}
        onConfirm={logic.handleConfirmButton}
      />
      <AlertDialog
        isEditable
        isVisible={state.showRenameDialog}
        title={renameTitle}
        textValue={state.nameToEdit}
        leftButtonAction={logic.hideRenameAlert}
        rightButtonText={save}
        rightButtonAction={logic.editDoc}
      />
    </>
  );
}

function viewDocImageStyle(orientation: OrientationContextProperties) {
  const { scaleY, scaleFont } = orientation;
  return {
    container: CommonStyles(orientation).getContainerStyle(15),
    row: { marginTop: scaleY(5), rowGap: scaleY(5) },
    text: { fontSize: scaleFont(14) },
    picture: { width: 100, height: 200 },
    link: { minHeight: leastTouchSize, marginTop: scaleY(10), justifyContent: "center" },
    sheet: vaultSheetLook(orientation),
  } as const;
}
