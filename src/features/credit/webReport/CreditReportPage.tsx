import { AppConstants } from "@/config/AppConstants";
import { LoadedPage } from "@/features/page/LoadedPage";
import { WebView } from "@/platform/components/WebView";
import { Colors } from "@/tables/Colors";
import type { PageProps } from "@/tables/routes";
import { View } from "@/ui/base/View";
import { useHeader } from "@/ui/headers/useHeader";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { WebPageSpinner } from "@/ui/views/WebPageSpinner";
import { useCreditReportLogic } from "./useCreditReportLogic";

/** The report of a bureau that sends it as a web page: the latest as a tab, a past one as a page of the stack. */
export function CreditReportPage({ route }: Partial<PageProps<"ReportDetail">>) {
  const { selectedAlert, title = "" } = route?.params ?? {};
  const styles = useStyles(creditReportStyle);
  const { creditReportState: state, ...logic } = useCreditReportLogic({ selectedAlert });
  useHeader(selectedAlert ? { title, maxFontSizeMultiplier: AppConstants.maxFontSizeMultiplier.medium } : {});
  return (
    <LoadedPage besideNotch state={state} onRetry={logic.initialLoad}>
      <View screenBackground enforceChildProperties viewStyle={styles.container}>
        <WebView
          source={{ uri: state.urlToLoad }}
          javaScriptEnabled
          injectedJavaScript={logic.injectedJavaScript}
          // iOS runs the script only where messages are listened to.
          onMessage={() => {}}
          scrollEnabled
          nestedScrollEnabled
          bounces={false}
          accessible
          startInLoadingState
          renderLoading={() => <WebPageSpinner />}
          onLoadEnd={logic.hideWebviewLoading}
          style={{ backgroundColor: state.reportLoading ? Colors.transparent : Colors.white }}
        />
      </View>
    </LoadedPage>
  );
}

const creditReportStyle = ({ scaleX }: OrientationContextProperties) => ({
  container: { flex: 1, padding: scaleX(5) },
});
