import { useNavigation } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { VaultApi } from "@/api/VaultApi";
import type { PickedImage } from "@/platform/photos";
import { attempt } from "@/screen/attempt";
import { buttonTaps } from "@/screen/buttonTaps";
import { inBackground } from "@/screen/inBackground";
import { Refusal } from "@/screen/Refusal";
import { useChange } from "@/screen/useChange";
import { useFocus } from "@/screen/useFocus";
import { useLatest } from "@/screen/useLatest";
import { useScreenState } from "@/screen/useScreenState";
import { AccountStore } from "@/stores/AccountStore";
import { type VaultFile, VaultStore } from "@/stores/VaultStore";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import { fetchFileList, imagesIn } from "./fileLists";
import { pickImage } from "./pickImage";

export const addOption = { cancel: 0, camera: 1 };

const logTap = buttonTaps(AnalyticsCategories.Images);
const logVaultTap = buttonTaps(AnalyticsCategories.Vault);
const events = AnalyticsEvents.vault.image;
const noImages: VaultFile[] = [];

export function useImageLandingLogic() {
  const navigation = useNavigation();
  const { state, load, refresh, run, update } = useScreenState({ images: noImages, showActionSheetView: false });

  const hasBegun = useRef(false);

  /** Takes the answer that the documents have left, unless the images have changed since. */
  const getImageData = async (mustFetch = false) => {
    hasBegun.current = true;
    const isFetchDue = mustFetch || VaultStore.isImageUpdated;
    VaultStore.isImageUpdated = false;
    const isLoaded = await load(
      CrashContexts.vault.imageList,
      async (show) => show({ images: imagesIn(isFetchDue ? await fetchFileList() : VaultStore.documentData) }),
      { keepContent: true },
    );
    // The empty grid can't be pulled: the next visit tries again.
    if (!isLoaded) VaultStore.isImageUpdated = true;
  };

  const takeDocumentsAnswer = () => {
    if (!VaultStore.isDocumentApiCall.isDocumentApiCall) return;
    VaultStore.isDocumentApiCall.isDocumentApiCall = false;
    void getImageData();
  };
  useChange(VaultStore.isDocumentApiCall, "isDocumentApiCall", takeDocumentsAnswer);

  /** The documents may be hidden, or have told of their answer before this page was built. */
  const firstLoad = useLatest(async () => {
    const { vault } = await AccountStore.serviceSections.get();
    const areDocumentsHidden = !vault?.showDocuments;
    if (!areDocumentsHidden) takeDocumentsAnswer();
    if (!hasBegun.current && (areDocumentsHidden || VaultStore.documentData)) await getImageData(areDocumentsHidden);
  });
  useEffect(() => inBackground(firstLoad()), []);

  useFocus(() => {
    if (VaultStore.isImageUpdated) void getImageData();
  });

  /** The loader stays until the grid has the new image. */
  const uploadImage = (image: PickedImage) => {
    const upload = async () => {
      const { HasError, ErrorText } = await VaultApi.uploadSecureFiles({ assets: [image] });
      if (HasError) throw new Refusal(ErrorText || "Something Went wrong while uploading image.");
      logVaultTap(events.upload);
      await getImageData(true);
    };
    return run(CrashContexts.vault.uploadImage, upload);
  };

  const viewImage = useLatest((selectedVaultItem: VaultFile) => {
    logTap(events.detail);
    navigation.navigate("DocumentsImagesDetailPage", { selectedVaultItem, isImage: true });
  });

  return {
    // There is no error view: a failed load leaves the empty grid.
    imageLandingState: { ...state, initialImagesArray: state.hasError ? noImages : state.images },
    viewImage,
    onRefresh: () => refresh(() => getImageData(true)),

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
