import { View as PlatformView, ScrollView } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { ActivePlanBilling, ProvidedBy } from "@/features/billing/packages/ActivePlanBilling";
import { PackageBox, SeatLine } from "@/features/billing/packages/PackageBox";
import { PriceLine } from "@/features/billing/packages/PriceLine";
import type { ChosenPackage } from "@/features/billing/packages/packagePrices";
import { ownPrice } from "@/features/billing/packages/packagePrices";
import { packageStyles } from "@/features/billing/packages/packageStyles";
import { LoadedPage } from "@/features/page/LoadedPage";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { DeviceStore } from "@/stores/DeviceStore";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import type { PageProps, Routes } from "@/tables/routes";
import type { ButtonProps } from "@/ui/base/Button";
import { Button } from "@/ui/base/Button";
import { leastTouchSize } from "@/ui/base/commonStyles";
import { Text } from "@/ui/base/Text";
import { AlertDialog } from "@/ui/dialogs/AlertDialog";
import { FontCap } from "@/ui/theme/FontCap";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { activePlanPrice, featureLines } from "./packageDetailLines";
import { usePackageDetailsLogic } from "./usePackageDetailsLogic";

type Logic = ReturnType<typeof usePackageDetailsLogic>;

/** One package before it is chosen or cancelled, and the thanks after it was paid for. */
export function PackageDetailsPage(props: PageProps<"PackageDetails">) {
  const styles = useStyles(packageDetailStyles);
  const logic = usePackageDetailsLogic(props);
  const { detailState: state, packageInfoObj: item } = logic;
  const { purchaseDone, displayPrice } = props.route.params;
  const isActive = item.IsActive || purchaseDone;
  const { Common, manageAccount } = MessageConstants;
  const { service } = manageAccount;
  const [title, subtitle] = purchaseDone
    ? [service.thankYou, service.thankyouText]
    : item.IsActive
      ? [service.activeServiceDetailsTitle, service.activeServiceDetailsSubtitle]
      : [service.nonActiveServiceDetailsTitle, service.nonActiveServiceDetailsSubtitle];
  const button = buttonOf(logic, props.route.params);

  return (
    <LoadedPage
      state={state}
      onRetry={logic.retry}
      showSSNFlow={state.showSSNPopUp}
      showVQAuthFlow={state.showAuthPopup}
    >
      {/* The key: the thanks stand at the top, however far the page was scrolled. */}
      <ScrollView key={title} contentContainerStyle={styles.container}>
        <Text bold accessibilityRole={AppAccessibilityRole.header} style={styles.title}>
          {title}
        </Text>
        <Text style={styles.subtitle}>{subtitle}</Text>
        <PackageBox look={isActive ? "active" : "plain"} heading={isActive ? Common.active : undefined}>
          <Text semiBold style={styles.name}>
            {item.PackageName}
          </Text>
          {displayPrice && (isActive ? <ActivePrice item={item} /> : <OfferLine item={item} />)}
          <SeatLine item={item} />
          {isActive && <ActivePlanBilling item={item} billingText={state.billingText} partnerId={logic.partnerId} />}
          <PlatformView style={styles.features}>
            {featureLines(item).map((feature, row) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: two features may read alike
              <PlatformView key={row} accessible style={styles.feature}>
                <Text style={styles.text}>{"• "}</Text>
                <Text style={styles.featureText}>{feature}</Text>
              </PlatformView>
            ))}
          </PlatformView>
          {button && <Button noMargin titleStyle={styles.buttonText} containerStyle={styles.button} {...button} />}
        </PackageBox>
      </ScrollView>
      <AlertDialog
        isVisible={state.isCancelSubscription}
        title={service.manageSubscription}
        message={service.cptCancelAlertMessage}
        leftButtonText={service.returnToMyServices}
        leftButtonAction={logic.closeCancelDialog}
        rightButtonText={service.continueToCancel}
        rightButtonAction={logic.onCancelSubscriptionPress}
      />
      <AlertDialog
        isDropdown
        isSingleButton
        isVisible={state.showNoOfEmployeesPopUp}
        title={service.licenseLimitLabel}
        dropDownArray={AppConstants.numberOfEmployeeOptions}
        singleButtonText={Common.continue}
        singleButtonAction={logic.handleNoOfEmployeesChange}
      />
    </LoadedPage>
  );
}

function buttonOf(
  logic: Logic,
  { purchaseDone, isContractChangeFlow }: Routes["PackageDetails"],
): ButtonProps | undefined {
  const { Common, drawer, manageAccount } = MessageConstants;
  const { continueTo, selectPackage, manageSubscription } = manageAccount.service;
  const hints = AccessibilityConstants.ManageAccount.services;
  const { IsActive, IsPackageCancel } = logic.packageInfoObj;
  if (purchaseDone) {
    const [title, accessibilityHint] = isContractChangeFlow
      ? [Common.continue, hints.packageContinueButtonHint]
      : [`${continueTo} ${drawer.dashboard}`, hints.continueToDashboardButtonHint];
    return { buttonPrimary: true, title, accessibilityHint, onPress: logic.handleContinueTap };
  }
  if (logic.detailState.blockUpgradeDowngradeCancel || (IsActive && !IsPackageCancel)) return undefined;
  return IsActive
    ? {
        outline: true,
        title: `${manageSubscription} >`,
        accessibilityHint: hints.manageSubscriptionButtonHint,
        onPress: logic.onManagePress,
      }
    : {
        buttonPrimary: true,
        title: selectPackage,
        accessibilityHint: hints.selectPlanButtonHint,
        onPress: logic.selectPackagePressed,
      };
}

function ActivePrice({ item }: { item: ChosenPackage }) {
  const price = activePlanPrice(item);
  return <FontCap size={DeviceStore.isTablet() ? "larger" : "large"}>{price && <PriceLine {...price} />}</FontCap>;
}

/** Stands in the place of the price of a package that isn't held. */
function OfferLine({ item }: { item: ChosenPackage }) {
  const styles = useStyles(packageDetailStyles);
  if (ownPrice(item) === 0) return !!item.PartnerName && <ProvidedBy partnerName={item.PartnerName} />;
  return <Text style={styles.text}>{MessageConstants.manageAccount.service.followingServices}</Text>;
}

function packageDetailStyles(orientation: OrientationContextProperties) {
  const { scaleY, scaleFont } = orientation;
  const { container, title, subtitle, name } = packageStyles(orientation);
  const text = { fontSize: scaleFont(14) };
  return {
    container,
    title,
    subtitle,
    name,
    text,
    features: { marginTop: scaleY(5), rowGap: scaleY(5) },
    feature: { flexDirection: "row" },
    featureText: { ...text, flex: 1 },
    button: { marginTop: scaleY(15), minHeight: leastTouchSize },
    buttonText: { ...text, textAlign: "center" },
  } as const;
}
