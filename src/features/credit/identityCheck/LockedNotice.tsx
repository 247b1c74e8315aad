/*
 * Draws three blocks of title and text: why the check is locked, whom to call now, and what to do
 * when calling later. The reason depends on the provider flags in `AccountStore` and the lock's
 * cause in `CreditStore`.
 */
import type { ReactNode } from "react";
import { View as PlatformView, ScrollView } from "react-native";
import { SupportPhoneLink } from "@/features/credit/SupportPhoneLink";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AccountStore } from "@/stores/AccountStore";
import { CreditStore } from "@/stores/CreditStore";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";
import { l3Style } from "./l3Style";

/** The bureau has locked the identity check: says why, and whom to call. */
export function LockedNotice({ persistentScrollbar }: { persistentScrollbar?: boolean }) {
  const styles = useStyles(l3Style);
  const { Common, Credit } = MessageConstants;
  // Without provider data both flags are undefined, and the notice falls back to the general text
  // `l3locked`.
  const { isVQ, isBWD } = AccountStore.l3AuthProviderData ?? {};
  // Used only if `isVQ` or `isBWD` is set; it tells too little information from failed attempts.
  const vqReason = CreditStore.isL3FlowLockedForNotEnoughInfo
    ? Credit.l3LockedNotEnoughInfo
    : Credit.l3LockedFailedAttempts;
  // `accessible` makes title and text a single stop for a screen reader, and the comma in the
  // title's label puts a pause after it.
  const block = (title: string, text: ReactNode) => (
    <PlatformView accessible>
      <Text bold sectionHeaderTitle accessibilityLabel={`${title}, `} style={styles.lockedTitle}>
        {title}
      </Text>
      <Text style={styles.lockedText}>{text}</Text>
    </PlatformView>
  );
  return (
    <ScrollView persistentScrollbar={persistentScrollbar} contentContainerStyle={styles.content}>
      {block(Credit.l3LockedTitle, (isVQ || isBWD ? vqReason : Credit.l3locked) + Credit.l3LockedCallToVerify)}
      {block(
        Credit.l3LockedCallNow,
        <>
          {`${Common.call} `}
          <SupportPhoneLink style={styles.phoneLink} />
          {Credit.l3LockedCallNowDesc}
        </>,
      )}
      {block(Credit.l3LockedCallLater, Credit.l3LockedCallLaterDesc)}
    </ScrollView>
  );
}
