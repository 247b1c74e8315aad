/*
 * Shows a local document in a web view inside the app, under the title and address that the route
 * hands over. A failed load sets a flag that goes to the container as `hasError`, and the
 * container's refresh call clears it again.
 */
import { useState } from "react";
import { AppConstants } from "@/config/AppConstants";
import { BaseContainer } from "@/features/page/BaseContainer";
import { WebView } from "@/platform/components/WebView";
import { Colors } from "@/tables/Colors";
import type { PageProps } from "@/tables/routes";
import { useHeader } from "@/ui/headers/useHeader";
import { WebPageSpinner } from "@/ui/views/WebPageSpinner";

const paper = { backgroundColor: Colors.white };
/** A link in the document opens in the browser. */
const onlyFiles = ["file://"];

/** A document from the vault, where the phone has no viewer that covers the app. */
export function ViewDocumentPage({ route }: PageProps<"ViewDocumentPage">) {
  const { title, address } = route.params;
  // Set by the web view's `onError` and cleared by `onRefreshCall`. A failure has to be kept here
  // because the web view reports it just once, as an event.
  const [hasError, setHasError] = useState(false);
  useHeader({ title, maxFontSizeMultiplier: AppConstants.maxFontSizeMultiplier.small });
  return (
    <BaseContainer
      besideNotch
      finishedLoading
      hasError={hasError}
      showErrorButton
      onRefreshCall={() => setHasError(false)}
    >
      <WebView
        testID="document"
        source={{ uri: address }}
        originWhitelist={onlyFiles}
        javaScriptEnabled={false}
        style={paper}
        startInLoadingState
        renderLoading={() => <WebPageSpinner />}
        onError={() => setHasError(true)}
      />
    </BaseContainer>
  );
}
