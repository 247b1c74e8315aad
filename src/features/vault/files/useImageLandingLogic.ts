import { useNavigation } from "@react-navigation/native";
import { VaultApi } from "@/api/VaultApi";
import type { PickedImage } from "@/platform/photos";
import { attempt } from "@/screen/attempt";
import { buttonTaps } from "@/screen/buttonTaps";
import { carryOut } from "@/screen/carryOut";
import { Refusal } from "@/screen/Refusal";
import { useChange } from "@/screen/useChange";
import { useLatest } from "@/screen/useLatest";
import { useReload } from "@/screen/useReload";
import { useScreenState } from "@/screen/useScreenState";
import { type VaultFile, VaultStore } from "@/stores/VaultStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import { fetchFileList, fileChange, getFileList, imagesIn } from "./fileLists";
import { pickImage } from "./pickImage";

export const addOption = { cancel: 0, camera: 1 };

const logTap = buttonTaps(AnalyticsCategories.Images);
const logVaultTap = buttonTaps(AnalyticsCategories.Vault);
const events = AnalyticsEvents.vault.image;
const noImages: VaultFile[] = [];

export function useImageLandingLogic() {
  const navigation = useNavigation();
  const { state, load, refresh, run, update, openEntry } = useScreenState({
    initialImagesArray: noImages,
    showActionSheetView: false,
  });

  const loadImages = ({ isOnShow = false }) =>
    load(CrashContexts.vault.imageList, async (show) => show({ initialImagesArray: imagesIn(await getFileList()) }), {
      keepContent: isOnShow && state.initialImagesArray.length > 0,
    });
  const getImageData = useReload(VaultStore, "isImageUpdated", loadImages);

  const pull = () => {
    VaultStore.documentData = undefined;
    return getImageData();
  };
  useChange(VaultStore.isDocumentApiCall, "isDocumentApiCall", (isPulled) => {
    VaultStore.isDocumentApiCall.isDocumentApiCall = false;
    if (isPulled) void getImageData({ isOnShow: true });
  });

  /** The loader stays until the grid has the new image. */
  const uploadImage = (image: PickedImage) => {
    const label = CrashContexts.vault.uploadImage;
    const upload = async () => {
      const { HasError, ErrorText } = await VaultApi.uploadSecureFiles({ assets: [image] });
      if (HasError) throw new Refusal(ErrorText || "Something Went wrong while uploading image.");
    };
    // Another photo may have the same name.
    const isStored = async ({ id, label }: VaultFile) =>
      label === image.fileName && (await VaultApi.downloadSecureFile(id)).fileContent === image.base64;
    const isDone = async () => {
      for (const file of imagesIn(await fetchFileList())) if (await isStored(file)) return true;
      return false;
    };
    return run(label, async () => {
      await carryOut(label, upload, { isDone, ...fileChange(undefined, "isImageUpdated") });
      logVaultTap(events.upload);
      await getImageData({ isOnShow: true });
    });
  };

  const viewImage = useLatest(({ id }: VaultFile) => {
    logTap(events.detail);
    return openEntry(({ initialImagesArray }) => {
      const selectedVaultItem = initialImagesArray.find((image) => image.id === id);
      if (selectedVaultItem) navigation.navigate("DocumentsImagesDetailPage", { selectedVaultItem, isImage: true });
    });
  });

  return {
    imageLandingState: state,
    viewImage,
    onRefresh: () => refresh(pull),

    handleActionSheetDisplay() {
      logTap(events.add);
      update({ showActionSheetView: true });
    },

    async handleActionSheetAction(index: number) {
      update({ showActionSheetView: false });
      if (index === addOption.cancel) return;
      await attempt(CrashContexts.vault.imagePickerData, async () => {
        const image = await pickImage(index === addOption.camera ? "camera" : "gallery");
        if (image) await uploadImage(image);
      });
    },
  };
}
