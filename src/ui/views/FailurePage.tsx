import { MessageConstants } from "@/i18n/MessageConstants";
import { Button } from "@/ui/base/Button";
import { Container } from "@/ui/base/Container";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";

const centred = { flex: 1, justifyContent: "center", padding: 20 } as const;
const message = { fontSize: 18, textAlign: "center" } as const;
const caption = { fontSize: 14 };

/** Stands in the place of a page that couldn't be loaded or drawn. */
export function FailurePage({ onRetry }: { onRetry: () => void }) {
  const { error, retry } = MessageConstants.Common;
  return (
    <Container screenBackground>
      <View override enforceChildProperties viewStyle={centred}>
        <Text accessibilityRole="alert" style={message}>
          {error}
        </Text>
        <Button buttonPrimary center title={retry} titleStyle={caption} onPress={onRetry} />
      </View>
    </Container>
  );
}
