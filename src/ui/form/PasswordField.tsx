import { type Ref, useContext, useState } from "react";
import { TouchableOpacity } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { getIconSize } from "@/utils/icons";
import { CustomTextField, type TextFieldHandle } from "./CustomTextField";
import type { CustomTextFieldProps } from "./CustomTextFieldProps";

const touchable = { minWidth: 44, minHeight: 40, alignItems: "flex-end", justifyContent: "flex-end" } as const;

/** Hides what is typed, until the eye at its end is pressed. */
export function PasswordField({ ref, ...field }: CustomTextFieldProps & { ref?: Ref<TextFieldHandle> }) {
  const { scaleFont } = useContext(OrientationContext);
  const [isHidden, setHidden] = useState(true);
  const { showPasswordImageButtonLabel, hidePasswordImageButtonLabel } = AccessibilityConstants.Common;
  const eye = (
    <TouchableOpacity
      accessibilityRole={AppAccessibilityRole.imageButton}
      accessibilityLabel={isHidden ? showPasswordImageButtonLabel : hidePasswordImageButtonLabel}
      style={touchable}
      onPress={() => setHidden(!isHidden)}
    >
      <AppThemeIcon
        entypoIcon
        name={isHidden ? Icons.entypoIcon.eye : Icons.entypoIcon.eyeWithLine}
        size={scaleFont(getIconSize(16, 20))}
      />
    </TouchableOpacity>
  );
  return (
    <CustomTextField
      {...field}
      ref={ref}
      secure={isHidden}
      autoCapitalize="none"
      autoCorrectType={false}
      showIcons
      showIconBasedOnValue
      iconOneComponent={eye}
    />
  );
}
