import { Pressable, type RefreshControlProps, StyleSheet, Text, View } from "react-native";

/** A mouse can't pull: a button above the list does it. The list comes as the control's child. */
export function RefreshControl({ refreshing, onRefresh, children, style }: RefreshControlProps) {
  return (
    <View style={style}>
      <Pressable role="button" aria-label="Refresh" disabled={refreshing} onPress={onRefresh} style={styles.button}>
        <Text style={[styles.sign, refreshing && styles.busy]}>↻</Text>
      </Pressable>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  button: { position: "absolute", zIndex: 1, top: 0, right: 0, width: 28, height: 28 },
  sign: { fontSize: 20, lineHeight: 28, textAlign: "center", color: "#808080" },
  busy: { opacity: 0.3 },
});
