import type { StyleProp, ViewStyle } from "react-native";
import { WebView as NativeWebView } from "react-native-webview";

export interface WebViewProps {
  source: { uri: string } | { html: string };
  /** Runs in the page once it has loaded. The browser allows it only for HTML of the app's own. */
  injectedJavaScript?: string;
  javaScriptEnabled?: boolean;
  /** False keeps the page from going to the address. */
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
  onLoadEnd?: () => void;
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

/** A web page, or HTML of the app's own, inside a screen. */
export function WebView(props: WebViewProps) {
  return <NativeWebView {...props} />;
}
