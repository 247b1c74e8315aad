import { getIconSize } from "@/utils/icons";

/** Sizes that grow with the system's font size, up to a limit. */
export const useIconSize = () => ({ iconSize: getIconSize(18), customIconSize: getIconSize });
