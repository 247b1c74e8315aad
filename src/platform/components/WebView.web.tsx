import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { WebViewProps } from "./WebView";

/** What a page may do. Only one from elsewhere keeps its own origin: with it, a page of ours could leave the sandbox. */
function allowed(page: string | undefined, scripts: boolean) {
  const fromElsewhere = page !== undefined && new URL(page).origin !== globalThis.location?.origin;
  return ["allow-forms allow-popups", scripts && "allow-scripts", fromElsewhere && "allow-same-origin"]
    .filter(Boolean)
    .join(" ");
}

export function WebView({ source, style, testID, javaScriptEnabled = true, ...rest }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [loading, setLoading] = useState(rest.startInLoadingState === true);
  const latest = useRef(rest);
  latest.current = rest;

  useEffect(() => {
    if (typeof document === "undefined") return;
    const hear = ({ data, source: sender }: MessageEvent) => {
      if (sender !== frame.current?.contentWindow || typeof data !== "string") return;
      // Nobody outside a frame sees where it goes: a page that calls the app by an address sends it here instead.
      if (/^[a-z][\w.+-]*:\/\//i.test(data)) latest.current.onShouldStartLoadWithRequest?.({ url: data });
      else latest.current.onMessage?.({ nativeEvent: { data } });
    };
    window.addEventListener("message", hear);
    return () => window.removeEventListener("message", hear);
  }, []);

  const page = "uri" in source && /^https?:/i.test(source.uri) ? source.uri : undefined;
  const script = rest.injectedJavaScript ? `<script>${rest.injectedJavaScript}</script>` : "";
  return (
    <View style={[styles.page, style]}>
      <iframe
        ref={frame}
        title={testID ?? "page"}
        data-testid={testID}
        src={page}
        srcDoc={"html" in source ? source.html + script : undefined}
        sandbox={allowed(page, javaScriptEnabled)}
        style={{ flex: 1, width: "100%", border: 0 }}
        onLoad={() => {
          setLoading(false);
          rest.onLoadEnd?.();
        }}
      />
      {loading && rest.renderLoading && <View style={StyleSheet.absoluteFill}>{rest.renderLoading()}</View>}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
