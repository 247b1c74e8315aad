import { type PropsWithChildren, useContext, useState } from "react";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useChange } from "@/screen/useChange";
import { DeviceStore } from "@/stores/DeviceStore";
import { Colors } from "@/tables/Colors";
import { SafeArea, type SafeAreaProps } from "@/ui/base/SafeArea";
import { ThemeContext } from "@/ui/theme/ThemeContext";
import { PageNotice } from "@/ui/views/PageNotice";
import { SpinnerView } from "@/ui/views/SpinnerView";
import { UnderNotice } from "@/ui/views/UnderNotice";
import { lateDialogs } from "./lateDialogs";
import { asksForDialogs, type IdentityDialogsProps } from "./useBaseContainerLogic";

const IdentityDialogs = lateDialogs(async () => (await import("./IdentityDialogs")).IdentityDialogs);

export interface BaseContainerProps extends IdentityDialogsProps, Pick<SafeAreaProps, "besideNotch"> {
  /** The screen's data is there. Until then a spinner stands in the place of the content. */
  finishedLoading?: boolean;
  hasError?: boolean;
  errorMessage?: string;
  showErrorButton?: boolean;
  errorButtonTitle?: string;
  /** What the error view's button does. */
  onRefreshCall?: () => unknown;
  /** For a screen that is there before the connection is: a PIN can be entered without one. */
  fromPinScreen?: boolean;
  /** For a screen that isn't white or black: sideways the colour also shows beside the notch. */
  backgroundColor?: string;
}

/** What nearly every screen stands in: shows the offline notice, a spinner, an error or the screen's own content. */
export function BaseContainer({ children, ...props }: PropsWithChildren<BaseContainerProps>) {
  const { mode } = useContext(ThemeContext);
  const { internetConnection } = DeviceStore;
  const [isOnline, setOnline] = useState(() => props.fromPinScreen || internetConnection.isConnected);
  useChange(internetConnection, "isConnected", setOnline);

  const { noInternet, retry, error, tryAgain } = MessageConstants.Common;
  const retryButton = { title: retry, onPress: () => setOnline(internetConnection.isConnected) };
  const screenArea = () => {
    if (!props.finishedLoading) return <SpinnerView centred />;
    if (!props.hasError) return children;
    const button = { title: props.errorButtonTitle || tryAgain, onPress: () => props.onRefreshCall?.() };
    return <PageNotice text={props.errorMessage || error} button={props.showErrorButton ? button : undefined} />;
  };

  const backgroundColor = props.backgroundColor ?? (mode === "light" ? Colors.white : Colors.black);
  return (
    <SafeArea besideNotch={props.besideNotch} style={{ flex: 1, justifyContent: "center", backgroundColor }}>
      <UnderNotice notice={!isOnline && <PageNotice text={noInternet} button={retryButton} />}>
        {screenArea()}
      </UnderNotice>
      {asksForDialogs(props) && <IdentityDialogs {...props} />}
    </SafeArea>
  );
}
