import { memo } from "react";
import { Image, TouchableOpacity } from "react-native";
import { LoadedPage } from "@/features/page/LoadedPage";
import { VaultList } from "@/features/vault/VaultList";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { VaultFile } from "@/stores/VaultStore";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Button } from "@/ui/base/Button";
import { View } from "@/ui/base/View";
import { ActionSheet } from "@/ui/dialogs/ActionSheet";
import { FontCap } from "@/ui/theme/FontCap";
import { useStyles } from "@/ui/theme/useStyles";
import { imageStyles } from "./imageStyles";
import { addOption, useImageLandingLogic } from "./useImageLandingLogic";

const Thumbnail = memo(({ image, onOpen }: { image: VaultFile; onOpen: (image: VaultFile) => void }) => {
  const styles = useStyles(imageStyles);
  return (
    <TouchableOpacity
      accessibilityRole={AppAccessibilityRole.image}
      accessibilityLabel={image.label}
      accessibilityHint={AccessibilityConstants.Vault.imageItemHint}
      onPress={() => onOpen(image)}
    >
      <Image source={{ uri: `data:image/jpeg;base64,${image.thumbnail ?? ""}` }} style={styles.thumbnail} />
    </TouchableOpacity>
  );
});

export function ImageLandingPage() {
  const styles = useStyles(imageStyles);
  const { imageLandingState: state, ...logic } = useImageLandingLogic();
  const { addImageTitle, addImageDesc, takePic, chooseFromGallery } = MessageConstants.Vault.vaultDocuments;
  return (
    <LoadedPage state={state} onRetry={logic.onRefresh}>
      <FontCap size="larger">
        <View sectionBackground enforceChildProperties viewStyle={styles.addRow}>
          <Button
            buttonPrimary
            noMargin
            title={MessageConstants.Common.addPlus}
            titleStyle={styles.addTitle}
            containerStyle={styles.addButton}
            accessibilityLabel={AccessibilityConstants.Common.addButtonLabel}
            accessibilityHint={AccessibilityConstants.Vault.addImageButtonHint}
            onPress={logic.handleActionSheetDisplay}
          />
        </View>
      </FontCap>
      <VaultList
        data={state.initialImagesArray}
        numColumns={3}
        initialNumToRender={6}
        keyExtractor={(_image, position) => `${position}`}
        renderItem={({ item }) => <Thumbnail image={item} onOpen={logic.viewImage} />}
        contentContainerStyle={styles.grid}
        isRefreshing={state.isRefreshing}
        onRefresh={logic.onRefresh}
      />
      <ActionSheet
        {...styles.sheet}
        title={addImageTitle}
        message={addImageDesc}
        options={[MessageConstants.Common.cancel, takePic, chooseFromGallery]}
        cancelButtonIndex={addOption.cancel}
        showActionSheet={state.showActionSheetView}
        onPress={logic.handleActionSheetAction}
      />
    </LoadedPage>
  );
}
