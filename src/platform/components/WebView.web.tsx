import { useEffect, useImperativeHandle, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { WebViewProps } from "./WebView";

/** Only a page from elsewhere keeps its own origin: with it, a page of ours could leave the sandbox. */
function keptOrigin(page: string | undefined) {
  const origin = page && new URL(page).origin;
  return origin === globalThis.location?.origin ? undefined : origin;
}

function allowed(origin: string | undefined, scripts: boolean) {
  return ["allow-forms allow-popups", scripts && "allow-scripts", origin && "allow-same-origin"]
    .filter(Boolean)
    .join(" ");
}

export function WebView({ ref, source, style, testID, javaScriptEnabled = true, ...rest }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [loading, setLoading] = useState(rest.startInLoadingState === true);
  const latest = useRef(rest);
  latest.current = rest;
  const page = "uri" in source && /^https?:/i.test(source.uri) ? source.uri : undefined;
  const origin = keptOrigin(page);

  useImperativeHandle(ref, () => ({
    postMessage: (data) => frame.current?.contentWindow?.postMessage(data, origin ?? "*"),
  }));

  useEffect(() => {
    if (typeof document === "undefined") return;
    const hear = ({ data, source: sender, origin: sendersOrigin }: MessageEvent) => {
      if (sender !== frame.current?.contentWindow || typeof data !== "string") return;
      if (origin && sendersOrigin !== origin) return; // the frame has gone on to another site
      // Nobody outside a frame sees where it goes: a page that calls the app by an address sends it here instead.
      if (/^[a-z][\w.+-]*:\/\//i.test(data)) latest.current.onShouldStartLoadWithRequest?.({ url: data });
      else latest.current.onMessage?.({ nativeEvent: { data } });
    };
    window.addEventListener("message", hear);
    return () => window.removeEventListener("message", hear);
  }, [origin]);

  const script = rest.injectedJavaScript ? `<script>${rest.injectedJavaScript}</script>` : "";
  return (
    <View style={[styles.page, style]}>
      <iframe
        ref={frame}
        title={testID ?? "page"}
        data-testid={testID}
        src={page}
        srcDoc={"html" in source ? source.html + script : undefined}
        sandbox={allowed(origin, javaScriptEnabled)}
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
