import { MessageConstants } from "@/i18n/MessageConstants";
import { Container } from "@/ui/base/Container";
import { PageNotice } from "./PageNotice";

/** Stands in the place of a page that couldn't be loaded or drawn. */
export function FailurePage({ onRetry }: { onRetry: () => void }) {
  const { error, tryAgain } = MessageConstants.Common;
  return (
    <Container screenBackground>
      <PageNotice text={error} button={{ title: tryAgain, onPress: onRetry }} />
    </Container>
  );
}
