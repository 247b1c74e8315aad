import { type PropsWithChildren, useContext, useState } from "react";
import { View as PlatformView } from "react-native";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useChange } from "@/screen/useChange";
import { DeviceStore } from "@/stores/DeviceStore";
import { Colors } from "@/tables/Colors";
import { Button } from "@/ui/base/Button";
import { CommonStyles } from "@/ui/base/commonStyles";
import { SafeArea } from "@/ui/base/SafeArea";
import { Text } from "@/ui/base/Text";
import { OrientationContext, type OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { ThemeContext } from "@/ui/theme/ThemeContext";
import { SpinnerView } from "@/ui/views/SpinnerView";
import { UnderNotice } from "@/ui/views/UnderNotice";
import { lateDialogs } from "./lateDialogs";
import { asksForDialogs, type IdentityDialogsProps } from "./useBaseContainerLogic";

const IdentityDialogs = lateDialogs(async () => (await import("./IdentityDialogs")).IdentityDialogs);

export interface BaseContainerProps extends IdentityDialogsProps {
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
  const orientation = useContext(OrientationContext);
  const { mode } = useContext(ThemeContext);
  const { internetConnection } = DeviceStore;
  const [isOnline, setOnline] = useState(() => props.fromPinScreen || internetConnection.isConnected);
  useChange(internetConnection, "isConnected", setOnline);

  const common = CommonStyles(orientation);
  const notice = (text: string, button?: { title: string; onPress: () => unknown }) => (
    <PlatformView style={common.centerContainer()}>
      <Text center accessibilityLiveRegion="polite" style={getTitleStyle(orientation, 20)}>
        {text}
      </Text>
      {button && (
        <Button
          buttonPrimary
          center
          title={button.title}
          titleStyle={common.getFontSizeStyle(14)}
          onPress={button.onPress}
        />
      )}
    </PlatformView>
  );

  const { noInternet, retry, error, tryAgain } = MessageConstants.Common;
  const retryButton = { title: retry, onPress: () => setOnline(internetConnection.isConnected) };
  const screenArea = () => {
    if (!props.finishedLoading) return <SpinnerView centred />;
    if (!props.hasError) return children;
    const button = { title: props.errorButtonTitle || tryAgain, onPress: () => props.onRefreshCall?.() };
    return notice(props.errorMessage || error, props.showErrorButton ? button : undefined);
  };

  const backgroundColor = props.backgroundColor ?? (mode === "light" ? Colors.white : Colors.black);
  return (
    <SafeArea style={[common.centerContainer(), { backgroundColor }]}>
      <UnderNotice notice={!isOnline && notice(noInternet, retryButton)}>{screenArea()}</UnderNotice>
      {asksForDialogs(props) && <IdentityDialogs {...props} />}
    </SafeArea>
  );
}

const getTitleStyle = ({ scaleY, scaleFont }: OrientationContextProperties, size: number) => {
  const margin = scaleY(15);
  return {
    fontSize: scaleFont(size),
    textAlign: "center",
    height: "auto",
    marginTop: margin,
    marginHorizontal: margin,
  } as const;
};
