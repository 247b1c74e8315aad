/*
 * Lists past payments, each in a box of its own, under a common heading. The hook supplies the
 * rows for every payment, and CardPage draws them as it does for the billing summary.
 */
import { FlatList } from "react-native";
import { LoadedPage } from "@/features/page/LoadedPage";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Text } from "@/ui/base/Text";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { CardPage } from "./CardPage";
import { usePaymentHistoryLogic } from "./usePaymentHistoryLogic";

export function PaymentHistoryPage() {
  const styles = useStyles(paymentHistoryStyles);
  const { paymentHistoryState, paymentArray, initialLoad } = usePaymentHistoryLogic();
  // The item is itself a list of rows, and wrapping it in another list makes CardPage draw a box
  // around it. Passed bare, its rows would stand without one. The items have no key or id, so
  // FlatList goes by their position.
  return (
    <LoadedPage state={paymentHistoryState} onRetry={initialLoad}>
      <FlatList
        data={paymentArray}
        contentContainerStyle={styles.container}
        ListHeaderComponent={
          <>
            <Text bold style={styles.heading}>
              {MessageConstants.PaymentHistory.subTitle}
            </Text>
            <ListViewItemSeparator />
          </>
        }
        renderItem={({ item }) => <CardPage summary={[item]} />}
      />
    </LoadedPage>
  );
}

const paymentHistoryStyles = ({ pageMargin, scaleY, scaleFont }: OrientationContextProperties) => ({
  container: { paddingHorizontal: pageMargin, paddingVertical: scaleY(15) },
  heading: { fontSize: scaleFont(15), marginBottom: scaleY(10) },
});
