import { TouchableOpacity } from "react-native";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { NavigationHeaderLeft } from "@/ui/views/NavigationHeaderLeft";

interface HeaderButtonProps {
  /** Of Material Icons. */
  icon: string;
  accessibilityLabel: string;
  onPress: () => void;
}

/** Stands where the stack's own back button does. */
const touchable = {
  marginHorizontal: 2,
  minWidth: 44,
  minHeight: 44,
  alignItems: "center",
  justifyContent: "center",
} as const;

export const HeaderButton = ({ icon, ...button }: HeaderButtonProps) => (
  <TouchableOpacity {...button} accessibilityRole={AppAccessibilityRole.button} style={touchable}>
    <NavigationHeaderLeft name={icon} />
  </TouchableOpacity>
);
