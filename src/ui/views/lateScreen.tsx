import { type ComponentType, type FunctionComponent, useEffect, useState } from "react";
import { AnalyticsManager } from "@/api/AnalyticsManager";
import { onBackButton } from "@/platform/backButton";
import { CrashContexts } from "@/tables/CrashContexts";
import { loadIconFonts } from "@/ui/icons/loadIconFonts";
import { ErrorBoundary, failsAlone } from "./ErrorBoundary";
import { FailurePage } from "./FailurePage";
import { SpinnerPage } from "./SpinnerPage";

const routeOf = ({ route }: { route?: { name: string } }) => route;

/**
 * A screen or stack whose code isn't loaded before it is first opened. From then on it draws at once. In the browser the
 * code comes over the network, so loading can fail and be tried again. If it can't be drawn, the rest of the app stays.
 */
export function lateScreen<Props extends object>(load: () => Promise<ComponentType<Props>>): FunctionComponent<Props> {
  let Screen: ComponentType<Props> | undefined;

  // biome-ignore lint/correctness/noComponentHookFactories: made once for a screen, while its module loads
  return function LateScreen(props: Props) {
    const [status, setStatus] = useState<"loading" | "loaded" | "failed">("loading");
    useEffect(() => {
      if (Screen || status !== "loading") return;
      let isMounted = true;
      // Else Back could take the PIN check away before it stands.
      const releaseBackButton = onBackButton(() => true);
      const end = (result: "loaded" | "failed") => isMounted && setStatus(result);
      loadIconFonts(); // the landing page has no icon
      load().then(
        (loaded) => {
          Screen = loaded;
          end("loaded");
        },
        (error) => {
          AnalyticsManager.recordErrorOnCrashReport(error, CrashContexts.screen.load);
          end("failed");
        },
      );
      return () => {
        isMounted = false;
        releaseBackButton();
      };
    }, [status]);

    if (!Screen) return status === "failed" ? <FailurePage onRetry={() => setStatus("loading")} /> : <SpinnerPage />;
    if (!failsAlone(routeOf(props))) return <Screen {...props} />;
    return (
      <ErrorBoundary>
        <Screen {...props} />
      </ErrorBoundary>
    );
  };
}
