import { type ReactNode, useEffect, useRef, useState } from "react";
import { Animated, type LayoutChangeEvent } from "react-native";
import { isAnimationNative } from "@/platform/isAnimationNative";
import { os } from "@/platform/os";
import { windowSize } from "@/platform/windowSize";
import { useLatest } from "@/screen/useLatest";
import { type ActionSheetStyles, defaultButtonHeight } from "./actionSheetStyles";

export type ActionSheetOption = string | { component: ReactNode; height: number };

export interface ActionSheetProps {
  options: ActionSheetOption[];
  /** Each change to true opens the sheet; a choice closes it. Put it back in `onPress`. */
  showActionSheet: boolean;
  /** Once the sheet is gone. */
  onPress?: (index: number) => void;
  /** The option that stands alone below the others. */
  cancelButtonIndex?: number;
  destructiveButtonIndex?: number;
  /** What a screen reader says of choosing an option, before the option's name. */
  optionHint?: string;
  title?: ReactNode;
  message?: ReactNode;
  titleHeight?: number;
  messageHeight?: number;
  buttonHeight?: number;
  buttonFontSize?: number;
  cancelButtonSize?: number;
  cancelMargin?: number;
  tintColor?: string;
  warnColor?: string;
  buttonUnderlayColor?: string;
  /** 0: without limit. */
  maxFontSizeMultiplier?: number;
  styles?: Partial<ActionSheetStyles>;
}

export const sizesOf = (props: ActionSheetProps) => ({
  titleHeight: props.titleHeight ?? 40,
  messageHeight: props.messageHeight ?? 50,
  buttonHeight: props.buttonHeight ?? defaultButtonHeight,
  cancelMargin: props.cancelMargin ?? (os === "ios" ? 10 : 6),
});

function heightOf(props: ActionSheetProps) {
  const { titleHeight, messageHeight, buttonHeight, cancelMargin } = sizesOf(props);
  const heights = props.options.map((option) => (typeof option === "string" ? buttonHeight : option.height));
  return (
    cancelMargin +
    heights.reduce((sum, height) => sum + height, 0) +
    (props.title ? titleHeight : 0) +
    (props.message ? messageHeight : 0)
  );
}

export function useActionSheetLogic(props: ActionSheetProps) {
  const { showActionSheet, cancelButtonIndex = -1, onPress } = props;
  const [visible, setVisible] = useState(false);
  const [sheetPositionY] = useState(() => new Animated.Value(10));
  const isClosing = useRef(false);
  const drawnHeight = useRef(0);
  const maxHeight = windowSize.useWindowSize().height * 0.7;
  const minHeight = Math.min(heightOf(props), maxHeight);

  const slide = (toValue: number, duration: number) =>
    Animated.timing(sheetPositionY, { toValue, duration, useNativeDriver: isAnimationNative });

  const showSheet = useLatest(() => {
    setVisible(true);
    slide(0, 100).start();
  });
  useEffect(() => {
    if (showActionSheet) showSheet();
  }, [showActionSheet]);

  const hide = (index: number) => {
    // A second tap on the way down would choose twice.
    if (isClosing.current) return;
    isClosing.current = true;
    slide(Math.max(minHeight, drawnHeight.current), 200).start(() => {
      isClosing.current = false;
      setVisible(false);
      onPress?.(index);
    });
  };
  return {
    visible,
    sheetPositionY,
    /** A text that wraps makes the sheet higher; at the limit its options scroll. */
    heightLimits: { minHeight, maxHeight },
    handleLayout({ nativeEvent }: LayoutChangeEvent) {
      drawnHeight.current = nativeEvent.layout.height;
    },
    hide,
    /** Without an option to cancel with, only a choice closes the sheet. */
    cancel: () => cancelButtonIndex > -1 && hide(cancelButtonIndex),
  };
}
