import { useContext, useState } from "react";
import { View } from "react-native";
import { MessageConstants } from "@/i18n/MessageConstants";
import { WebView } from "@/platform/components/WebView";
import { os } from "@/platform/os";
import { windowSize } from "@/platform/windowSize";
import { Colors } from "@/tables/Colors";
import { OrientationContext } from "@/ui/theme/OrientationContext";
import { WebPageSpinner } from "@/ui/views/WebPageSpinner";
import { viewportScript } from "@/utils/viewportScript";
import { Section } from "./KeyValueBoxes";

function loadedHeight(windowHeight: number) {
  if (os === "ios") return 290;
  return windowHeight <= 480 ? 450 : 420;
}

/** The bureau's page of a credit alert, which scrolls inside the details. */
export function CreditAlertReport({ address }: { address: string }) {
  const { scaleY } = useContext(OrientationContext);
  const height = scaleY(loadedHeight(windowSize.useWindowSize().height));
  const [creditLoading, setCreditLoading] = useState(true);
  const androidScale = height <= 568 ? 0.85 : 0.95;
  return (
    <Section title={MessageConstants.Alerts.detailSummary}>
      <View style={{ minHeight: creditLoading ? scaleY(30) : height }}>
        <WebView
          source={{ uri: address }}
          injectedJavaScript={viewportScript(os === "ios" ? 1 : androidScale)}
          onMessage={() => {}} // without a listener iOS doesn't run the script
          javaScriptEnabled
          nestedScrollEnabled
          scalesPageToFit
          bounces={false}
          startInLoadingState
          renderLoading={() => <WebPageSpinner />}
          onLoadEnd={() => setCreditLoading(false)}
          style={{ backgroundColor: creditLoading ? Colors.transparent : Colors.white }}
          testID="credit_alert_report"
        />
      </View>
    </Section>
  );
}
