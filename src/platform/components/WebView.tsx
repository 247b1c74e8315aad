import { type Ref, useImperativeHandle, useRef, useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { WebView as NativeWebView } from "react-native-webview";
import { clock } from "@/platform/clock";
import { os } from "@/platform/os";

export interface WebViewHandle {
  /** The page gets the text as the data of a "message" event: on Android at its document, elsewhere at its window. */
  postMessage(data: string): void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  source: { uri: string } | { html: string };
  /** Runs in the page once it has loaded. The browser allows it only for HTML of the app's own. */
  injectedJavaScript?: string;
  javaScriptEnabled?: boolean;
  /** False keeps the page from going to the address. Only iOS tells that it is a frame within the page that asks. */
  onShouldStartLoadWithRequest?: (request: { url: string; isTopFrame?: boolean }) => boolean;
  onLoadEnd?: () => void;
  /** The page couldn't be reached. A browser doesn't tell. */
  onError?: () => void;
  onMessage?: (event: { nativeEvent: { data: string } }) => void;
  /** Shows `renderLoading` until the page has loaded. */
  startInLoadingState?: boolean;
  renderLoading?: () => React.ReactElement;
  originWhitelist?: string[];
  scrollEnabled?: boolean;
  nestedScrollEnabled?: boolean;
  scalesPageToFit?: boolean;
  bounces?: boolean;
  accessible?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Milliseconds. A page that ends sooner would do so again. */
const shortestLife = 10_000;

/** A web page, or HTML of the app's own, inside a screen. */
export function WebView({ ref, ...props }: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  const [startedAt, setStartedAt] = useState(clock.now);
  useImperativeHandle(ref, () => ({ postMessage: (data) => view.current?.postMessage(data) }));

  /** A phone short of memory ends the page, above all while the app is away. The view would stay white. */
  const handleEnd = () => {
    if (clock.now() - startedAt < shortestLife) props.onError?.();
    else setStartedAt(clock.now());
  };

  return (
    <NativeWebView
      key={startedAt}
      ref={view}
      {...props}
      incognito={os === "ios"} // nothing there could clear what a page leaves behind
      onContentProcessDidTerminate={handleEnd}
      onRenderProcessGone={handleEnd}
    />
  );
}
