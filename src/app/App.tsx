/*
 * Builds the root of the app: the providers lie around an error boundary, and inside it a spinner
 * gives way to the navigation once the login check has an answer.
 */
import { useEffect } from "react";
import { initialWindowMetrics, SafeAreaProvider } from "react-native-safe-area-context";
import { useUserLoggedIn } from "@/features/onboarding/userLoggedIn";
import { ModalQueue } from "@/platform/components/QueuedModal";
import { launchScreen } from "@/platform/launchScreen";
import { os } from "@/platform/os";
import { windowSize } from "@/platform/windowSize";
import { OrientationProvider } from "@/ui/theme/OrientationContext";
import { ThemeProvider } from "@/ui/theme/ThemeContext";
import { ErrorBoundary } from "@/ui/views/ErrorBoundary";
import { SpinnerPage } from "@/ui/views/SpinnerPage";
import { Navigation } from "./Navigation";

/** A browser measures its edges after it has drawn for the first time. */
const windowMetrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...windowSize.current() },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

export function App() {
  // A result of false counts as an answer too; undefined alone keeps the spinner.
  const isChecked = useUserLoggedIn() !== undefined;
  useEffect(() => {
    // The empty dependency list runs this once, after the first commit, so the launch screen does
    // not wait for the login check.
    if (os === "android") launchScreen.hide();
  }, []);
  return (
    <SafeAreaProvider initialMetrics={windowMetrics}>
      <OrientationProvider>
        <ThemeProvider>
          <ModalQueue>
            <ErrorBoundary>{isChecked ? <Navigation /> : <SpinnerPage />}</ErrorBoundary>
          </ModalQueue>
        </ThemeProvider>
      </OrientationProvider>
    </SafeAreaProvider>
  );
}
