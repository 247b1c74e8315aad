/*
 * Shows the payment method on file, with ways to edit it and to open the payment history. The hook
 * loads the record and turns it into rows and an address text, which this page only lays out. Both
 * links go through the same handler, whose flag tells history (true) from editing (false).
 */
import type { PropsWithChildren } from "react";
import { View as PlatformView, ScrollView, TouchableOpacity } from "react-native";
import { LoadedPage } from "@/features/page/LoadedPage";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import type { PageProps } from "@/tables/routes";
import { CommonStyles, leastTouchSize } from "@/ui/base/commonStyles";
import { Text } from "@/ui/base/Text";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { RowArrow } from "@/ui/views/RowArrow";
import { CardPage } from "./CardPage";
import { useBillingInformationLogic } from "./useBillingInformationLogic";

export function BillingInformationPage(props: PageProps<"BillingInfo">) {
  const styles = useStyles(billingInformationStyles);
  // Without a method on file only the title for a card number is shown, and its link still leads
  // to editing. With one, the summary, the history link and, unless isBWDUser is set, the billing
  // address appear.
  const { billingState: state, initialLoad, handleEditBillingTap } = useBillingInformationLogic(props);
  const { Common, PaymentHistory, manageAccount } = MessageConstants;
  const { billingCardHint, paymentHistoryCardHint } = AccessibilityConstants.ManageAccount.billingInformation;
  // A plain function that returns an element, not a component, so it may be called in the middle
  // of the markup and has no state or hooks.
  const rowTitle = (title: string) => (
    <Text semiBold style={styles.text}>
      {title}
    </Text>
  );
  // The record is null until a load has succeeded, so the content waits for it as well as for
  // LoadedPage.
  return (
    <LoadedPage state={state} onRetry={initialLoad}>
      {state.paymentInfoObj && (
        <ScrollView contentContainerStyle={styles.container}>
          <Text bold accessibilityRole={AppAccessibilityRole.header} style={styles.title}>
            {manageAccount.changeBilling.title}
          </Text>
          <ListViewItemSeparator />
          <LinkedBlock hint={billingCardHint} onPress={() => handleEditBillingTap(false)}>
            {state.hasMethod ? <CardPage summary={state.billingInfoArray} /> : rowTitle(Common.cardNumber)}
          </LinkedBlock>
          {state.hasMethod && (
            <>
              <ListViewItemSeparator />
              <LinkedBlock hint={paymentHistoryCardHint} onPress={() => handleEditBillingTap(true)}>
                {rowTitle(PaymentHistory.viewPaymentHistory)}
              </LinkedBlock>
              <ListViewItemSeparator />
            </>
          )}
          {state.hasMethod && !state.isBWDUser && (
            <PlatformView style={styles.address}>
              {rowTitle(manageAccount.billing.billingAddress)}
              <Text style={styles.text}>{state.billingAddress}</Text>
            </PlatformView>
          )}
        </ScrollView>
      )}
    </LoadedPage>
  );
}

/** A finger may tap anywhere; a screen reader reads the lines one by one and finds the button at the arrow. */
function LinkedBlock({ hint, onPress, children }: PropsWithChildren<{ hint: string; onPress: () => void }>) {
  // Styles are fetched here again because this component stands outside the page and gets only its
  // hint, action and content.
  const styles = useStyles(billingInformationStyles);
  // Both touchables run the same action. The first is hidden as a button, which leaves the texts
  // inside it to be reached singly; the second carries the role, label and hint. If only one of
  // them got a new action, touch and screen reader users would end up in different places.
  return (
    <PlatformView style={styles.block}>
      <TouchableOpacity accessible={false} focusable={false} style={styles.blockContent} onPress={onPress}>
        {children}
      </TouchableOpacity>
      <TouchableOpacity
        accessibilityRole={AppAccessibilityRole.imageButton}
        accessibilityLabel={AccessibilityConstants.Common.rightArrowIconLabel}
        accessibilityHint={hint}
        style={styles.arrow}
        onPress={onPress}
      >
        <RowArrow />
      </TouchableOpacity>
    </PlatformView>
  );
}

function billingInformationStyles(orientation: OrientationContextProperties) {
  const { isLandscape, scaleY, scaleFont } = orientation;
  // The content takes the width that the arrow leaves. The least touch size is the arrow's width
  // and the content's least height, and the arrow stretches to the height of the row, so both stay
  // large enough to tap even beside a single line of text.
  return {
    container: CommonStyles(orientation).getContainerStyle(isLandscape ? 30 : 15),
    title: { fontSize: scaleFont(15), marginBottom: scaleY(10) },
    text: { fontSize: scaleFont(isLandscape ? 16 : 14) },
    block: { flexDirection: "row" },
    blockContent: { flex: 1, minHeight: leastTouchSize, justifyContent: "center", paddingVertical: scaleY(10) },
    arrow: { width: leastTouchSize, alignItems: "flex-end", justifyContent: "center" },
    address: { marginTop: scaleY(15), rowGap: scaleY(5) },
  } as const;
}
