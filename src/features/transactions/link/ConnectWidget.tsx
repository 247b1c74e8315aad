import { useEffect, useRef } from "react";
import { WebView, type WebViewHandle } from "@/platform/components/WebView";
import { dynamicLinks } from "@/platform/dynamicLinks";
import { Colors } from "@/tables/Colors";
import { isSamePage, readOAuthOutcome, readWidgetMessage } from "./widgetAddresses";

interface ConnectWidgetProps {
  url: string;
  /** The scheme of the addresses by which the widget talks; "mx" when empty. */
  messageScheme: string;
  onLoad: () => void;
  onStepChange: (current: string) => void;
  /** A bank's sign-in page, or any other page that the widget leads to. */
  onOpenLink: (url: string) => void;
}

/** Else the web view hands the widget's messages to the system, as links. */
const everyOrigin = ["*"];

/** The widget is light in both modes. */
const lightPage = { backgroundColor: Colors.white };

/** Android's web view delivers to the document; pages listen at their window. */
const passMessagesOn = `document.addEventListener("message", function (event) { window.postMessage(event.data, location.origin); }); true;`;

/** The aggregator's page, on which a user links a bank. */
export function ConnectWidget({ url, messageScheme, onLoad, onStepChange, onOpenLink }: ConnectWidgetProps) {
  const page = useRef<WebViewHandle>(null);

  useEffect(
    () =>
      dynamicLinks.onAnyLink((link) => {
        const outcome = readOAuthOutcome(link);
        if (outcome) page.current?.postMessage(JSON.stringify(outcome));
      }),
    [],
  );

  /** The page has no say over the phone's other apps and files. */
  const openOutside = (address: unknown) => {
    if (typeof address === "string" && /^(https?|mailto|tel):/i.test(address)) onOpenLink(address);
  };

  const mayLoad = ({ url: address, isTopFrame }: { url: string; isTopFrame?: boolean }) => {
    // A frame within the widget loads its own content, and doesn't speak for the widget.
    if (isTopFrame === false) return /^(https?|about):/i.test(address);
    if (isSamePage(address, url)) return true;
    const message = readWidgetMessage(address, messageScheme);
    if (!message) openOutside(address);
    else if (message.type === "mx/load") onLoad();
    else if (message.type === "mx/connect/oauthRequested") openOutside(message.metadata.url);
    else if (message.type === "mx/connect/stepChange") onStepChange(`${message.metadata.current}`);
    return false;
  };

  return (
    <WebView
      ref={page}
      testID="connect_widget"
      style={lightPage}
      source={{ uri: url }}
      originWhitelist={everyOrigin}
      injectedJavaScript={passMessagesOn}
      onShouldStartLoadWithRequest={mayLoad}
    />
  );
}
