import { type NavigationProp, useFocusEffect, useNavigation } from "@react-navigation/native";
import { type Ref, useContext, useEffect, useImperativeHandle, useRef } from "react";
import { View as PlatformView, TextInput } from "react-native";
import { loginCommonStyles } from "@/features/signin/form/loginCommonStyles";
import { useFocusOnOpening } from "@/features/signin/form/useFocusOnOpening";
import { I18nService } from "@/i18n/I18nService";
import { os } from "@/platform/os";
import { DeviceStore } from "@/stores/DeviceStore";
import { Colors } from "@/tables/Colors";
import type { Routes } from "@/tables/routes";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { ThemeContext } from "@/ui/theme/ThemeContext";

export const pinLength = 4;
const boxes = Array.from({ length: pinLength }, (_, index) => index);

/** Fills a box instead of its digit: no PIN stands in the view tree. */
const dot = "•";

export interface PinRowHandle {
  focus(): void;
}

interface PinRowProps {
  ref?: Ref<PinRowHandle>;
  filled: number;
  isWrong: boolean;
  accessibilityLabel: string;
  testID?: string;
  onDigit: (digit: string) => void;
  onBackspace: () => void;
}

/** Four round boxes for a PIN. The keyboard always writes into the next empty one. */
export function PinRow({ ref, filled, isWrong, accessibilityLabel, testID, onDigit, onBackspace }: PinRowProps) {
  const orientation = useContext(OrientationContext);
  const theme = useContext(ThemeContext);
  const navigation = useNavigation<NavigationProp<Routes>>();
  const inputs = useRef<(TextInput | null)[]>([]);
  /** What the keyboard has last made of each box's text, until the box is emptied. */
  const texts = useRef<string[]>([]);

  const focus = useFocusOnOpening(navigation, () => inputs.current[filled]?.focus());
  useImperativeHandle(ref, () => ({ focus }));
  useFocusEffect(focus); // a notice or another page lay over it
  useEffect(() => {
    texts.current = texts.current.slice(0, filled);
    focus();
  }, [filled, focus]);

  const take = (key: string) => {
    if (/^[0-9]$/.test(key)) onDigit(key);
  };

  const isDeleting = useRef(false);
  /** Until the app has moved the keyboard on, all keys land in the same box, and several may arrive as one text. */
  const handleText = (index: number, text: string) => {
    const before = texts.current[index] ?? "";
    const isDeleted = isDeleting.current && text === before.slice(0, -1);
    texts.current[index] = text;
    isDeleting.current = false;
    if (isDeleted) return;
    // Unless it goes on from there, the app has filled the box meanwhile.
    const goesOn = text.length > before.length && text.startsWith(before);
    for (const key of goesOn ? text.slice(before.length) : text) take(key);
  };
  const handleKey = (key: string) => {
    isDeleting.current = key === "Backspace";
    if (isDeleting.current) onBackspace();
    else if (os === "ios") take(key);
  };
  const colorOf = (index: number) => {
    if (isWrong) return Colors.lightModeRed;
    return index < filled ? loginCommonStyles.getBorderAndBackColorForPin(theme) : Colors.transparent;
  };

  return (
    <PlatformView style={loginCommonStyles.getPinContainer(orientation, 25)}>
      {boxes.map((index) => (
        <PlatformView key={index} style={loginCommonStyles.getPinViewStyle(orientation, index)}>
          <TextInput
            ref={(input) => {
              inputs.current[index] = input;
            }}
            value={index < filled ? dot : ""}
            // Android's keyboards don't tell their keys, except for Backspace.
            onChangeText={os === "android" ? (text) => handleText(index, text) : undefined}
            onKeyPress={({ nativeEvent }) => handleKey(nativeEvent.key)}
            maxLength={os === "ios" ? 1 : undefined}
            secureTextEntry
            caretHidden
            contextMenuHidden
            keyboardType="number-pad"
            textContentType="none"
            autoComplete="off"
            importantForAutofill="no"
            testID={testID}
            accessibilityLabel={accessibilityLabel}
            accessibilityLanguage={I18nService.getLanguageTag()}
            style={loginCommonStyles.getPinFieldStyle(orientation, theme, colorOf(index), DeviceStore.isTablet())}
          />
        </PlatformView>
      ))}
    </PlatformView>
  );
}
