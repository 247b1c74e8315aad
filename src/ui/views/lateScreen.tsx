import { type ComponentType, type FunctionComponent, useEffect, useState } from "react";
import { MessageConstants } from "@/i18n/MessageConstants";
import { onBackButton } from "@/platform/backButton";
import { Button } from "@/ui/base/Button";
import { Container } from "@/ui/base/Container";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { SpinnerPage } from "./SpinnerPage";

const centred = { flex: 1, justifyContent: "center", alignItems: "center", gap: 20, padding: 20 } as const;

/**
 * A screen or stack whose code isn't loaded before it is first opened. From then on it draws at once. In the browser the
 * code comes over the network, so loading can fail and be tried again.
 */
export function lateScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Meanwhile: ComponentType = SpinnerPage,
): FunctionComponent<Props> {
  let Screen: ComponentType<Props> | undefined;

  return function LateScreen(props: Props) {
    const [status, setStatus] = useState<"loading" | "loaded" | "failed">("loading");
    useEffect(() => {
      if (Screen || status !== "loading") return;
      let isMounted = true;
      // Else Back could take the PIN check away before it stands.
      const releaseBackButton = onBackButton(() => true);
      const end = (result: "loaded" | "failed") => isMounted && setStatus(result);
      load().then(
        (loaded) => {
          Screen = loaded;
          end("loaded");
        },
        () => end("failed"),
      );
      return () => {
        isMounted = false;
        releaseBackButton();
      };
    }, [status]);

    if (Screen) return <Screen {...props} />;
    if (status !== "failed") return <Meanwhile />;
    return (
      <Container screenBackground>
        <View viewStyle={centred} override>
          <Text>{MessageConstants.Common.error}</Text>
          <Button title={MessageConstants.Common.retry} onPress={() => setStatus("loading")} buttonPrimary />
        </View>
      </Container>
    );
  };
}
