import { useContext } from "react";
import { Switch as PlatformSwitch, type StyleProp, type ViewStyle } from "react-native";
import { Colors } from "@/tables/Colors";
import { ThemeContext } from "@/ui/theme/ThemeContext";

export interface SwitchProps {
  /** The caller's: a press doesn't change it. */
  value: boolean;
  onValueChange: (newValue: boolean) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  testID?: string;
}

const colors = {
  light: { on: [Colors.white, Colors.lightModeGreen], off: [Colors.white, Colors.gray700] },
  dark: { on: [Colors.lightModeGreen, Colors.white], off: [Colors.white, Colors.gray600] },
} as const;

export function Switch(props: SwitchProps) {
  const { mode } = useContext(ThemeContext);
  const [thumb, track] = colors[mode][props.value ? "on" : "off"];
  return (
    <PlatformSwitch
      {...props}
      thumbColor={thumb}
      // A browser has a name of its own for the thumb's colour when on.
      {...{ activeThumbColor: thumb }}
      // One colour for both ends: the track doesn't change before the value does.
      trackColor={{ true: track, false: track }}
      ios_backgroundColor={track}
    />
  );
}
