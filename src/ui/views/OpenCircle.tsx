import { useContext } from "react";
import { AppThemeIcon, type AppThemeIconProps } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { OrientationContext } from "@/ui/theme/OrientationContext";

/** Marks an entry that is still open, above or below those with a `CircleWithCheckMark`. */
export function OpenCircle(look: Pick<AppThemeIconProps, "overrideIconColor" | "placeholders" | "style">) {
  const { scaleFont } = useContext(OrientationContext);
  return (
    <AppThemeIcon
      {...look}
      materialCommunityIcon
      name={Icons.materialCommunityIcon.checkboxBlankCircleOutline}
      // On a tablet it grows with the check mark.
      size={Math.max(25, scaleFont(23))}
    />
  );
}
