/*
 * Provides the pressable icon at the end of a field, and the eye that shows or hides a password,
 * which is built on it. The button keeps no state: the caller decides what is drawn and what a
 * press does.
 */
import { type PropsWithChildren, useContext } from "react";
import { TouchableOpacity } from "react-native";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { AppThemeIcon, type AppThemeIconProps } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { getIconSize } from "@/utils/icons";

export interface FieldButtonProps extends AppThemeIconProps {
  /** Before scaling. */
  size?: number;
  /**
   * Required, because an icon has no text that a screen reader could read.
   */
  accessibilityLabel: string;
  /** For the end of a line of text; a field's icon sits on the field's line. */
  isCentred?: boolean;
  onPress: () => unknown;
}

/**
 * The area stays at least 44 by 40 however small the icon is, with the icon in its bottom right
 * corner.
 */
const touchable = { minWidth: 44, minHeight: 40, alignItems: "flex-end", justifyContent: "flex-end" } as const;
/**
 * Comes after `touchable` in the style list, so it overrides the height and the vertical place but
 * keeps the icon at the right.
 */
const centred = { minHeight: 44, justifyContent: "center" } as const;

/** An icon, or `children` in its place, at the right end of a field. */
export function FieldButton(props: PropsWithChildren<FieldButtonProps>) {
  // What is left in `icon` goes to the icon itself; the hint is taken out, so it is set on the
  // button alone.
  const { accessibilityLabel, accessibilityHint, isCentred, onPress, children, ...icon } = props;
  const { scaleFont } = useContext(OrientationContext);
  return (
    <TouchableOpacity
      accessibilityRole={AppAccessibilityRole.imageButton}
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      style={[touchable, isCentred && centred]}
      onPress={() => onPress()}
    >
      {children ?? <AppThemeIcon {...icon} size={scaleFont(icon.size ?? getIconSize(16, 20))} />}
    </TouchableOpacity>
  );
}

/** Open while the value is hidden. */
export function FieldEye({ isHidden, onPress }: { isHidden: boolean; onPress: () => unknown }) {
  // Icon and label tell what a press will do, not the present state: a hidden value gets the plain
  // eye and the "show" label.
  const { showPasswordImageButtonLabel, hidePasswordImageButtonLabel } = AccessibilityConstants.Common;
  return (
    <FieldButton
      entypoIcon
      name={isHidden ? Icons.entypoIcon.eye : Icons.entypoIcon.eyeWithLine}
      accessibilityLabel={isHidden ? showPasswordImageButtonLabel : hidePasswordImageButtonLabel}
      onPress={onPress}
    />
  );
}
