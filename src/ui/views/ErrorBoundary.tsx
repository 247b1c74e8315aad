import { Component, type PropsWithChildren } from "react";
import { AnalyticsManager } from "@/api/AnalyticsManager";
import { CrashContexts } from "@/tables/CrashContexts";
import { RouteNames } from "@/tables/RouteNames";
import { FailurePage } from "./FailurePage";

/** A PIN check that fails takes the whole app along: the dialogs beneath it would come forth otherwise. */
export const failsAlone = (route?: { name: string }) => route?.name !== RouteNames.CheckPin;

/** An error while drawing ends here; React would blank the whole app for it. Retry starts what lies in it anew. */
export class ErrorBoundary extends Component<PropsWithChildren<{ onFailure?: () => void }>, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    AnalyticsManager.recordErrorOnCrashReport(error, CrashContexts.screen.draw);
    this.props.onFailure?.();
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return <FailurePage onRetry={() => this.setState({ hasFailed: false })} />;
  }
}
