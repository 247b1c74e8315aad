/*
 * Works out how an alert dialog looks and where it stands in the window. The styles depend on the
 * orientation's scale functions, the platform and the font scale. The placing goes through its
 * cases in a fixed order, credit disclosure, enlarged font, short text, long text, and the first
 * that fits decides.
 */
import type { ViewStyle } from "react-native";
import type { EdgeInsets } from "react-native-safe-area-context";
import { os } from "@/platform/os";
import { type WindowSize, windowSize } from "@/platform/windowSize";
import { CommonStyles } from "@/ui/base/commonStyles";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import type { AlertDialogProps } from "./AlertDialogProps";

/**
 * The title's limit grows with the system font but never shrinks below the scaled 150 or 250: a
 * fontScale of 1.5 makes 150 into 225, one of 0.8 leaves it.
 */
export const alertDialogStyles = (orientation: OrientationContextProperties, isFromBreach?: boolean) => {
  const { isLandscape, scaleX, scaleY, scaleFont } = orientation;
  const isIOS = os === "ios";
  return {
    container: { flex: 1 },
    title: { fontSize: scaleFont(20), textAlign: "center", height: "auto", marginHorizontal: scaleX(2) },
    titleContainer: {
      minHeight: scaleY(50),
      maxHeight: scaleY(isFromBreach ? 250 : 150) * Math.max(1, windowSize.current().fontScale),
      justifyContent: "center",
      marginVertical: scaleY(5),
      padding: 5,
    },
    description: { fontSize: scaleFont(15), textAlign: "center", height: "auto" },
    descriptionContainer: { margin: scaleX(15), paddingBottom: scaleY(15) },
    separatorStyle: { height: 1, width: "100%" },
    buttonRow: { flexDirection: "row" },
    buttonStyle: { flex: 1, alignItems: "center", justifyContent: "center", paddingVertical: 20, paddingHorizontal: 4 },
    buttonTextStyle: { fontSize: scaleFont(16), textAlign: "center" },
    inputContainer: {
      borderWidth: 1,
      borderRadius: 10,
      paddingHorizontal: isIOS ? 10 : 5,
      marginBottom: scaleY(20),
      marginHorizontal: scaleX(15),
      height: scaleY(isIOS ? 40 : 50),
      justifyContent: "center",
    },
    inputTitle: { fontSize: scaleFont(isLandscape ? 14 : 10), textAlign: "left", paddingTop: 0 },
    inputField: { paddingLeft: 0 },
    dropdownTitle: {
      fontSize: scaleFont(isLandscape ? 14 : 18),
      paddingVertical: scaleY(10),
      marginLeft: scaleX(15),
    },
  } as const;
};

/**
 * Where the dialog stands: an area that the box fills as far as its content needs it, or on Android, for a long text, the
 * box itself. Whatever the text, the buttons stay on the screen.
 */
export function placeDialog(
  dialog: AlertDialogProps,
  { height, width, fontScale }: WindowSize,
  orientation: OrientationContextProperties,
  insets: EdgeInsets,
): { area?: ViewStyle; box: ViewStyle } {
  const { scaleY, isLandscape } = orientation;
  const isIOS = os === "ios";
  const isLong = dialog.termsAndConditions || dialog.longText;
  // Leaves 30 on either side, so a window 375 wide gives a width of 315.
  const place = (marginTop: number, placeHeight: number) =>
    ({ width: width - 60, height: placeHeight, alignSelf: "center", marginTop }) as const;
  // The 100% is measured against the area around the box, so a text that is too long can't push
  // the box out of it.
  const box = { ...CommonStyles(orientation).getModelViewStyle(), maxHeight: "100%" } as const;

  // Comes before the check of the font scale, so an enlarged font changes the numbers here but not
  // the case. Where scaling changes nothing, an iOS window 800 high has a margin of 75, a room of
  // 650 and an area of 390; one 667 high has a margin of 25 and the whole room of 617. The minimum
  // keeps a scaled height from outgrowing the room.
  if (dialog.creditDisclosureDialog) {
    const isSmallPhone = isIOS && height <= 667;
    const marginTop = scaleY(isSmallPhone && fontScale <= 1 ? 25 : 75);
    const spared = isSmallPhone || fontScale > 1 ? 0 : isIOS ? 260 : 200;
    const room = height - 2 * marginTop;
    return { area: place(marginTop, Math.min(scaleY(room - spared), room)), box };
  }
  if (fontScale > 1) {
    // A large title and large buttons would leave a slit of half the window to the text.
    const marginTop = insets.top + 20;
    // With a height of 800 and insets of 40 and 30, the area starts at 60 and is 690 high.
    return { area: { ...place(marginTop, height - marginTop - insets.bottom - 20), justifyContent: "center" }, box };
  }
  // In a window 800 high the area starts at 300 and is 480 high, or at 200 and 580 high when
  // centred. The last 20 stay free at the bottom.
  if (!isLong) {
    const marginTop = dialog.centerDialog ? height / 4 : height / 2 - 100;
    return { area: place(marginTop, height - marginTop - 20), box };
  }
  // A window 800 high gives a top of 140 and a height of 400. In landscape the margin is repeated
  // below instead: 400 high gives 40 and 320.
  const marginTop = dialog.centerDialog ? height / 4 : height / 4 - 60;
  const long = place(marginTop, isLandscape ? height - 2 * marginTop : height / 2);
  // The placing is spread last, so that its width, height and margin win over those of the common
  // style.
  return isIOS ? { area: long, box } : { box: { ...box, ...long } };
}
