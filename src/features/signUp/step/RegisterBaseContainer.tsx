import { observer } from "mobx-react-lite";
import type { PropsWithChildren } from "react";
import { StyleSheet } from "react-native";
import { MessageConstants } from "@/i18n/MessageConstants";
import { DeviceStore } from "@/stores/DeviceStore";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { ModalLayer } from "@/ui/dialogs/ModalLayer";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { SpinnerView } from "@/ui/views/SpinnerView";
import { UnderNotice } from "@/ui/views/UnderNotice";
import { BaseStore } from "./BaseStore";
import { StepButton } from "./StepButton";
import { useRegisterBaseContainerLogic } from "./useRegisterBaseContainerLogic";

interface RegisterBaseContainerProps extends PropsWithChildren {
  finishedLoading: boolean;
  hasError?: boolean;
  errorMessage?: string;
}

/** Shows the offline notice, a spinner, an error or the step's own content. */
export const RegisterBaseContainer = observer(
  ({ finishedLoading, hasError, errorMessage, children }: RegisterBaseContainerProps) => {
    const styles = useStyles(registerBaseStyle);
    const { handleInternetChange } = useRegisterBaseContainerLogic(finishedLoading);
    const { noInternet, retry, error } = MessageConstants.Common;

    const offlineNotice = (
      <>
        <Text sectionHeaderTitle accessibilityLiveRegion="polite" style={styles.title}>
          {noInternet}
        </Text>
        <StepButton
          center
          title={retry}
          containerStyle={styles.button}
          onPress={() => handleInternetChange(DeviceStore.internetConnection.isConnected)}
        />
      </>
    );

    const content = () => {
      if (!finishedLoading) return <SpinnerView centred />;
      if (!hasError) return children;
      return (
        <Text sectionTitle accessibilityLiveRegion="polite" style={styles.title}>
          {errorMessage || error}
        </Text>
      );
    };

    return (
      <View screenBackground enforceChildProperties viewStyle={styles.background}>
        <UnderNotice notice={!BaseStore.isOnline && offlineNotice}>{content()}</UnderNotice>
        <ModalLayer visible={BaseStore.isVisible} animationType="slide">
          <SpinnerView centred />
        </ModalLayer>
      </View>
    );
  },
);

const registerBaseStyle = ({ pageMargin, scaleX, scaleFont }: OrientationContextProperties) =>
  StyleSheet.create({
    background: { flex: 1, justifyContent: "center" },
    title: { fontSize: scaleFont(20), textAlign: "center", paddingHorizontal: pageMargin },
    button: { width: scaleX(200) },
  });
