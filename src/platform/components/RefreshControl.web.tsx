import { Pressable, type RefreshControlProps, StyleSheet, Text, View } from "react-native";

/** A mouse can't pull: a button below the list does it, where it covers nothing. The list comes as the control's child. */
export function RefreshControl({ refreshing, onRefresh, children, style }: RefreshControlProps) {
  return (
    <View style={style}>
      {children}
      <Pressable role="button" aria-label="Refresh" disabled={refreshing} onPress={onRefresh} style={styles.button}>
        <Text style={[styles.sign, refreshing && styles.busy]}>↻</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    alignSelf: "flex-end",
    marginVertical: 4,
    marginRight: 12,
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: "#5b6770",
  },
  sign: { fontSize: 24, lineHeight: 44, textAlign: "center", color: "#fff" },
  busy: { opacity: 0.3 },
});
