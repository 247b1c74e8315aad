import { useContext } from "react";
import { View as PlatformView } from "react-native";
import { os } from "@/platform/os";
import { type WindowSize, windowSize } from "@/platform/windowSize";
import { CommonStyles } from "@/ui/base/commonStyles";
import { ClearedEdges } from "@/ui/base/SafeArea";
import { View } from "@/ui/base/View";
import { WhiteStatusBar } from "@/ui/headers/WhiteStatusBar";
import { OrientationContext, type OrientationContextProperties, withSideInset } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { VerifyIdentityPage } from "./VerifyIdentityPage";

/** On a small iPhone the card grows with the system's font size. */
const sharesByFontScale = [
  { above: 1.1, below: 1.3, share: 0.5 },
  { above: 1.3, below: 1.9, share: 0.6 },
  { above: 1.9, below: Infinity, share: 0.65 },
];

function shareOfHeight({ height, fontScale }: WindowSize) {
  if (os === "android") return 0.4;
  if (height > 667) return 0.35;
  return sharesByFontScale.find(({ above, below }) => above < fontScale && fontScale < below)?.share ?? 0.4;
}

/** The bureau's identity check lies over the signed-in frame: it has no button to close it, and ends by itself. */
export function VQAuthModalPage() {
  const styles = useStyles(vqAuthStyle);
  const orientation = useContext(OrientationContext);
  const size = windowSize.useWindowSize();
  const marginTop = size.height / 3 - 60;
  // Sideways and with large texts the share alone has no room for the invitation.
  const leastHeight = Math.min(260 * Math.min(size.fontScale, 1.5), size.height - marginTop - 20);
  const place = { marginTop, height: Math.max(size.height * shareOfHeight(size), leastHeight) };
  return (
    <View opacityPalette enforceChildProperties viewStyle={styles.background}>
      <WhiteStatusBar />
      <PlatformView style={[styles.card, place]}>
        <ClearedEdges value={["top", "bottom"]}>
          <OrientationContext value={withSideInset(orientation, 0)}>
            <VerifyIdentityPage isDashboardModal />
          </OrientationContext>
        </ClearedEdges>
      </PlatformView>
    </View>
  );
}

const vqAuthStyle = (orientation: OrientationContextProperties) =>
  ({
    background: { flex: 1, borderRadius: 10 },
    card: { ...CommonStyles(orientation).getCenterViewStyle(), borderRadius: 20, overflow: "hidden" },
  }) as const;
