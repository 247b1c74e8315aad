/*
 * Draws a scrolling list of package cards under a common heading, for both the business and the
 * consumer page. The pages decide the wording, look, prices and tap action beforehand and pass
 * them in as PackageCard values, so no pricing rule lives here. What the two pages need in
 * addition, a seat selector or a credit notice, comes in as children and scrolls with the heading.
 */
import type { PropsWithChildren } from "react";
import { FlatList, TouchableOpacity } from "react-native";
import type { PackageListResponse } from "@/api/useServicesApi";
import { ActivePlanBilling } from "@/features/billing/packages/ActivePlanBilling";
import type { PackageLook } from "@/features/billing/packages/PackageBox";
import { PackageBox, SeatLine } from "@/features/billing/packages/PackageBox";
import type { ShownPrice } from "@/features/billing/packages/PriceLine";
import { PriceLine } from "@/features/billing/packages/PriceLine";
import type { ChosenPackage } from "@/features/billing/packages/packagePrices";
import { packageStyles } from "@/features/billing/packages/packageStyles";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import type { Navigation } from "@/tables/routes";
import { Text } from "@/ui/base/Text";
import { useStyles } from "@/ui/theme/useStyles";

/**
 * Both list pages take these same props, which lets the landing page pick either component and
 * render it the same way.
 */
export interface PackageListPageProps {
  navigation: Navigation;
  response: PackageListResponse;
}

/**
 * A package together with what its page has decided about it. The card's tap goes through onPress
 * alone, so the list itself needs no navigation.
 */
export interface PackageCard {
  item: ChosenPackage;
  action: string;
  /**
   * Billing details need "active" here as well as IsActive on the item. The account's own package
   * shown at another seat count has IsActive but not this look, so it gets no billing details.
   */
  look: PackageLook;
  isActionBold: boolean;
  /**
   * Drawn in this order, one line for each; an empty array leaves the card without a price.
   */
  prices: ShownPrice[];
  onPress: () => void;
}

interface PackageListProps {
  cards: PackageCard[];
  /**
   * Passed on to the billing details of the active card.
   */
  partnerId: number;
}

/** `children` stand between the heading and the cards. */
export function PackageList({ cards, partnerId, children }: PropsWithChildren<PackageListProps>) {
  const styles = useStyles(packageStyles);
  const { choosePackage, packageSubtext } = MessageConstants.manageAccount.service;
  return (
    <FlatList
      data={cards}
      contentContainerStyle={styles.container}
      ListHeaderComponent={
        <>
          <Text bold accessibilityRole={AppAccessibilityRole.header} style={styles.title}>
            {choosePackage}
          </Text>
          <Text style={styles.subtitle}>{packageSubtext}</Text>
          {children}
        </>
      }
      renderItem={({ item: { item, action, look, isActionBold, prices, onPress } }) => (
        <TouchableOpacity
          activeOpacity={0.6}
          accessibilityRole={AppAccessibilityRole.button}
          accessibilityHint={AccessibilityConstants.ManageAccount.services.packageCardHint}
          onPress={onPress}
        >
          <PackageBox
            hasArrow
            look={look}
            heading={action}
            isHeadingBold={isActionBold}
            spaceBelow={item.IsActive ? 15 : 5}
          >
            <Text semiBold style={styles.name}>
              {item.PackageName}
            </Text>
            {prices.map((price, line) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: two lines may read alike
              <PriceLine key={line} {...price} />
            ))}
            <SeatLine item={item} />
            {item.IsActive && look === "active" && (
              <ActivePlanBilling item={item} billingText={item.BillingText} partnerId={partnerId} />
            )}
          </PackageBox>
        </TouchableOpacity>
      )}
    />
  );
}
