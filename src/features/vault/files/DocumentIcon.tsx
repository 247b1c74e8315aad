import type { ImageStyle } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Images } from "@/tables/Images";
import { Image } from "@/ui/icons/Image";
import { useThemeMode } from "@/ui/theme/useThemeMode";

const wordIcon = { light: "vaultDocLM", dark: "vaultDocDM", label: "wordImageLabel" } as const;
const otherIcons = [
  { type: "PDF", light: "vaultPdfLM", dark: "vaultPdfDM", label: "pdfImageLabel" },
  { type: "PPT", light: "vaultPptLM", dark: "vaultPptDM", label: "pptImageLabel" },
  { type: "Excel", light: "vaultXlsLM", dark: "vaultXlsDM", label: "excelImageLabel" },
] as const;

/** A type without an icon of its own has that of "Word". */
export function DocumentIcon({ type, style }: { type: string; style: ImageStyle }) {
  const { isLight } = useThemeMode();
  const { light, dark, label } = otherIcons.find((icon) => icon.type === type) ?? wordIcon;
  return (
    <Image
      source={Images.vault[isLight ? light : dark]}
      style={style}
      accessibilityRole={AppAccessibilityRole.image}
      accessibilityLabel={AccessibilityConstants.Vault[label]}
    />
  );
}
