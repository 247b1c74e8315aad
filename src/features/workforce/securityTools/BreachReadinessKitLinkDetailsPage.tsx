import { useState } from "react";
import { BaseContainer } from "@/features/page/BaseContainer";
import { WebView } from "@/platform/components/WebView";
import { Colors } from "@/tables/Colors";
import type { PageProps } from "@/tables/routes";
import { WebPageSpinner } from "@/ui/views/WebPageSpinner";
import { addressOf } from "./readinessKit";

/** A page without a background of its own has dark letters. */
const paper = { backgroundColor: Colors.white };

export function BreachReadinessKitLinkDetailsPage({ route }: PageProps<"BreachReadinessKitLinkDetails">) {
  const [hasError, setHasError] = useState(false);
  return (
    <BaseContainer
      besideNotch
      finishedLoading
      hasError={hasError}
      showErrorButton
      onRefreshCall={() => setHasError(false)}
    >
      <WebView
        testID="readiness_kit"
        source={{ uri: addressOf(route.params.link) }}
        style={paper}
        startInLoadingState
        renderLoading={() => <WebPageSpinner />}
        onError={() => setHasError(true)}
      />
    </BaseContainer>
  );
}
