import { type ComponentType, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { appearance } from "@/platform/appearance";
import { useEdgeInsets } from "@/platform/useEdgeInsets";
import { QueuedModal } from "./QueuedModal";

export interface DatePickerButtonProps {
  text: string;
  isCancel: boolean;
  onPress: () => void;
}

export interface DatePickerProps {
  visible: boolean;
  /** The day that it opens on. */
  date: Date;
  minimum?: Date;
  maximum?: Date;
  /** Header text (iOS). */
  title: string;
  confirmText: string;
  cancelText: string;
  /** Draws each of the two buttons (iOS). */
  Button: ComponentType<DatePickerButtonProps>;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
}

export interface DateInputProps {
  value: Date;
  minimum?: Date;
  maximum?: Date;
  title: string;
  dark: boolean;
  onChange: (date: Date) => void;
}

interface Props extends DatePickerProps {
  Input: ComponentType<DateInputProps>;
}

/** A header text, a way to choose the date and a button to confirm it; below them one to cancel. */
export function DatePickerSheet({ visible, ...rest }: Props) {
  return (
    <QueuedModal
      visible={visible}
      transparent
      animationType="fade"
      supportedOrientations={["portrait", "landscape"]}
      onRequestClose={rest.onCancel}
    >
      {visible && <Sheet {...rest} />}
    </QueuedModal>
  );
}

function Sheet({ date, minimum, maximum, title, Input, ...rest }: Omit<Props, "visible">) {
  const { confirmText, cancelText, Button, onConfirm, onCancel } = rest;
  const [chosen, choose] = useState(date);
  const { top, bottom } = useEdgeInsets();
  const dark = appearance.useColorScheme() === "dark";
  const text = { color: dark ? "#ffffff" : "#000000" };
  return (
    <View style={[styles.backdrop, { paddingTop: top, paddingBottom: bottom }]}>
      <View style={[styles.sheet, { backgroundColor: dark ? "#1c1c1e" : "#ffffff" }]}>
        <Text style={[styles.title, text]}>{title}</Text>
        <View style={styles.input}>
          <Input value={chosen} minimum={minimum} maximum={maximum} title={title} dark={dark} onChange={choose} />
        </View>
        <Button text={confirmText} isCancel={false} onPress={() => onConfirm(chosen)} />
      </View>
      <View style={styles.cancel}>
        <Button text={cancelText} isCancel onPress={onCancel} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: "flex-end", alignItems: "center", backgroundColor: "#00000066" },
  sheet: {
    flexShrink: 1,
    width: "96%",
    maxWidth: 480,
    marginBottom: 10,
    borderRadius: 13,
    paddingTop: 16,
    overflow: "hidden",
  },
  // Sideways the wheels are too high: they lose their outer rows.
  input: { flexShrink: 1, alignItems: "center", justifyContent: "center", overflow: "hidden" },
  cancel: { width: "96%", maxWidth: 480 },
  title: { textAlign: "center", fontSize: 15 },
});
