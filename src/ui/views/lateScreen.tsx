import { type ComponentType, type FunctionComponent, useEffect, useReducer } from "react";
import { MessageConstants } from "@/i18n/MessageConstants";
import { onBackButton } from "@/platform/backButton";
import { Button } from "@/ui/base/Button";
import { Container } from "@/ui/base/Container";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { SpinnerView } from "./SpinnerView";

const centred = { flex: 1, justifyContent: "center", alignItems: "center", gap: 20, padding: 20 } as const;

/**
 * A screen or stack whose code isn't loaded before it is first opened. From then on it draws at once. In the browser the
 * code comes over the network, so loading can fail and be tried again.
 */
export function lateScreen<Props extends object>(load: () => Promise<ComponentType<Props>>): FunctionComponent<Props> {
  let Screen: ComponentType<Props> | undefined;
  let failed = false;

  return function LateScreen(props: Props) {
    const [attempts, redraw] = useReducer((count: number) => count + 1, 0);
    useEffect(() => {
      if (Screen || failed) return;
      let isMounted = true;
      // Else Back could take the PIN check away before it stands.
      const releaseBackButton = onBackButton(() => true);
      load()
        .then((loaded) => {
          Screen = loaded;
        })
        .catch(() => {
          failed = true;
        })
        .finally(() => isMounted && redraw());
      return () => {
        isMounted = false;
        releaseBackButton();
      };
    }, [attempts]);

    const tryAgain = () => {
      failed = false;
      redraw();
    };
    if (Screen) return <Screen {...props} />;
    return (
      <Container screenBackground>
        {failed ? (
          <View viewStyle={centred} override>
            <Text>{MessageConstants.Common.error}</Text>
            <Button title={MessageConstants.Common.retry} onPress={tryAgain} buttonPrimary />
          </View>
        ) : (
          <SpinnerView centred />
        )}
      </Container>
    );
  };
}
