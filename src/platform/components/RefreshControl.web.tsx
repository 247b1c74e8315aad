import { cloneElement, type ReactElement, type ReactNode } from "react";
import { Pressable, type RefreshControlProps, StyleSheet, Text, View } from "react-native";

/** A mouse can't pull: a button over the list's lower right corner does it. The list comes as the control's child. */
export function RefreshControl({ refreshing, onRefresh, children, style }: RefreshControlProps) {
  const list = children as ReactElement<{ children: ReactNode }>;
  return (
    <View style={style}>
      {cloneElement(list, undefined, list.props.children, <View style={styles.room} />)}
      <Pressable role="button" aria-label="Refresh" disabled={refreshing} onPress={onRefresh} style={styles.button}>
        <Text style={[styles.sign, refreshing && styles.busy]}>↻</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    position: "absolute",
    right: 12,
    bottom: 12,
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: "#5b6770",
  },
  sign: { fontSize: 24, lineHeight: 44, textAlign: "center", color: "#fff" },
  busy: { opacity: 0.3 },
  /** So that the last row can be scrolled out from under the button. */
  room: { height: 68, flexShrink: 0 },
});
