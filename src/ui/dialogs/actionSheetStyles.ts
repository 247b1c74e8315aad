/*
 * Gives the default look of an action sheet as one table, with the corners and spacing that
 * several entries share. The exported type takes its keys from that table, and useActionSheetLogic
 * reckons the sheet's height from the button height here when the caller gives none.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { Colors } from "@/tables/Colors";
import { Fonts } from "@/ui/theme/fonts";

const { hairlineWidth } = StyleSheet;
const roundedTop = { borderTopLeftRadius: 12, borderTopRightRadius: 12 };
const aroundText = { paddingHorizontal: 15, paddingVertical: 5 };
/**
 * Takes back roundedTop where it comes later in a style list. Both corners are named because a
 * style overrides only the keys it has.
 */
export const squareTop = { borderTopLeftRadius: 0, borderTopRightRadius: 0 };

/**
 * The hairline is the top margin of buttonContainer, so the sum of the button heights includes the
 * gaps.
 */
export const defaultButtonHeight = 58 + hairlineWidth;

export const defaultStyles = {
  overlay: { position: "absolute", top: 0, right: 0, bottom: 0, left: 0, backgroundColor: Colors.modalOpacity },
  wrapper: { flex: 1, flexDirection: "row" },
  backdrop: { flex: 1, alignSelf: "flex-end", marginHorizontal: 10, marginBottom: 10 },
  title: {
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: Colors.white,
    ...aroundText,
    ...roundedTop,
  },
  titleText: { color: Colors.gray500, fontSize: 13, fontFamily: Fonts.OpenSansSemiBold, textAlign: "center" },
  message: { alignItems: "center", backgroundColor: Colors.white, ...aroundText, ...roundedTop },
  messageText: { color: Colors.gray500, fontSize: 13, textAlign: "center" },
  optionsContainer: { borderRadius: 12 },
  options: { backgroundColor: Colors.white },
  buttonContainer: {
    marginTop: hairlineWidth,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: Colors.white,
    borderBottomWidth: 1,
    borderBottomColor: Colors.gray400,
    ...aroundText,
  },
  buttonTitle: { fontSize: 20, textAlign: "center" },
  cancelButton: { borderRadius: 12 },
  cancelTitle: { fontFamily: Fonts.OpenSansSemiBold },
} as const satisfies Record<string, ViewStyle | TextStyle>;

/**
 * An override may mix view and text properties, whichever kind the default entry is.
 */
export type ActionSheetStyles = { [Entry in keyof typeof defaultStyles]: ViewStyle & TextStyle };
