import { buttonTaps } from "@/screen/buttonTaps";
import { useScreenState } from "@/screen/useScreenState";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { CrashContexts } from "@/tables/CrashContexts";
import type { PageProps } from "@/tables/routes";
import { deleteFile, saveToPhone } from "./storedFile";

const logTap = buttonTaps(AnalyticsCategories.Images);

export function useViewImageLogic({ navigation, route }: PageProps<"ViewImagePage">) {
  const { selectedVaultItem: image } = route.params;
  const { state, run, update } = useScreenState({ isDialogVisible: false });
  const hideAlert = () => update({ isDialogVisible: false });

  /** After a failure the question is still open. */
  const handleConfirmButton = async () => {
    const label = CrashContexts.vault.viewDetailImageScreen;
    const deleteImage = () => deleteFile(label, image, "isImageUpdated");
    if (!(await run(label, deleteImage))) return;
    hideAlert();
    logTap(AnalyticsEvents.vault.image.delete);
    navigation.popTo("VaultLanding");
  };

  return {
    viewImageState: { isDialogVisible: state.isDialogVisible, finishedLoading: !state.processing },
    showAlert: () => update({ isDialogVisible: true }),
    hideAlert,
    handleConfirmButton,
    download: () => saveToPhone(image),
  };
}
