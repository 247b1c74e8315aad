import { Component, type PropsWithChildren } from "react";
import { AnalyticsManager } from "@/api/AnalyticsManager";
import { CrashContexts } from "@/tables/CrashContexts";
import { FailurePage } from "./FailurePage";

/** An error while drawing ends here; React would blank the whole app for it. Retry starts what lies in it anew. */
export class ErrorBoundary extends Component<PropsWithChildren, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    AnalyticsManager.recordErrorOnCrashReport(error, CrashContexts.screen.draw);
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return <FailurePage onRetry={() => this.setState({ hasFailed: false })} />;
  }
}
