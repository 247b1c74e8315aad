import { type ComponentType, useState } from "react";
import { Modal, StyleSheet, Text, View } from "react-native";
import { appearance } from "@/platform/appearance";
import { clock } from "@/platform/clock";

export interface DatePickerButtonProps {
  text: string;
  isCancel: boolean;
  onPress: () => void;
}

export interface DatePickerProps {
  visible: boolean;
  /** The day that it opens on; today unless given. */
  date?: Date;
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
    <Modal visible={visible} transparent animationType="fade" onRequestClose={rest.onCancel}>
      {visible && <Sheet {...rest} />}
    </Modal>
  );
}

function Sheet({ date, minimum, maximum, title, Input, ...rest }: Omit<Props, "visible">) {
  const { confirmText, cancelText, Button, onConfirm, onCancel } = rest;
  const [chosen, choose] = useState(date ?? new Date(clock.now()));
  const dark = appearance.useColorScheme() === "dark";
  const text = { color: dark ? "#ffffff" : "#000000" };
  return (
    <View style={styles.backdrop}>
      <View style={[styles.sheet, { backgroundColor: dark ? "#1c1c1e" : "#ffffff" }]}>
        <Text style={[styles.title, text]}>{title}</Text>
        <Input value={chosen} minimum={minimum} maximum={maximum} title={title} dark={dark} onChange={choose} />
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
  sheet: { width: "96%", maxWidth: 480, marginBottom: 10, borderRadius: 13, paddingTop: 16, overflow: "hidden" },
  cancel: { width: "96%", maxWidth: 480 },
  title: { textAlign: "center", fontSize: 15 },
});
