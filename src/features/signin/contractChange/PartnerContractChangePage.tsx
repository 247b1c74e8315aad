/*
 * Shows the outcome of a partner's contract change in one of two forms. When the contract is
 * cancelled, the page lists the package with its products and offers to go on at a price or to
 * cancel; otherwise it lists added and removed services with a single button to continue. The
 * route params decide the form, `usePartnerContractChangeLogic` supplies the button handlers, and
 * `CurrentPackage`, `ServiceRow` and `priceOf` draw the parts. One style object is built in the
 * page and passed down to them.
 */
import { View as PlatformView, ScrollView } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AccountStore } from "@/stores/AccountStore";
import type { PageProps } from "@/tables/routes";
import { Button } from "@/ui/base/Button";
import { Container } from "@/ui/base/Container";
import { CommonStyles } from "@/ui/base/commonStyles";
import { SafeArea } from "@/ui/base/SafeArea";
import { Text } from "@/ui/base/Text";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { getIconSize } from "@/utils/icons";
import { isPackageMonthly } from "@/utils/packages";
import { type ContractPackage, usePartnerContractChangeLogic } from "./usePartnerContractChangeLogic";

/** Tells what a partner has changed in the services that it pays for, or that it no longer pays. */
export function PartnerContractChangePage(props: PageProps<"PartnerContractChange">) {
  const styles = useStyles(partnerContractStyle);
  const details = props.route.params?.partnerContractChange;
  // Missing params make this false, so the page then falls back to the "change" form with no
  // service rows. Being a `const`, it also tells TypeScript that `details` exists wherever it is
  // true, which is why the next line needs no `?.`.
  const isCancelled = details?.ContractStatus === AppConstants.ContractStatus.cancel;
  // Set for a cancelled contract only. The hook's purchase and cancel handlers do nothing without
  // it.
  const packageInfo = isCancelled ? details.PackageInfo : undefined;
  const logic = usePartnerContractChangeLogic(props, packageInfo);
  const { contractChange, Common } = MessageConstants;
  const { doubleTapToTextHint, serviceAddedTextLabel, serviceRemovedTextLabel } = AccessibilityConstants.Common;
  // Joined without a separator, so any space between the two texts must come from the texts
  // themselves.
  const continueHint = doubleTapToTextHint + Common.continue;

  // Service names double as React keys and so must be unique within a list. The same name may
  // stand among both the added and the removed services, since each list is an array of its own. A
  // list that is absent simply draws no rows.
  return (
    <Container screenBackground>
      <SafeArea style={styles.container}>
        <ScrollView contentContainerStyle={styles.content}>
          <PlatformView style={styles.upperBlock}>
            <Text sectionTitle style={styles.title}>
              {isCancelled ? contractChange.cancel : contractChange.change}
            </Text>
            {packageInfo && <CurrentPackage packageInfo={packageInfo} styles={styles} />}
            {!isCancelled &&
              details?.AddedServiceList?.map(({ DisplayName }) => (
                <ServiceRow key={DisplayName} name={DisplayName} change={serviceAddedTextLabel} styles={styles} />
              ))}
            {!isCancelled &&
              details?.RemovedServiceList?.map(({ DisplayName }) => (
                <ServiceRow
                  key={DisplayName}
                  name={DisplayName}
                  change={serviceRemovedTextLabel}
                  isRemoved
                  styles={styles}
                />
              ))}
          </PlatformView>
          <PlatformView>
            <Text
              sectionTitle
              accessibilityLabel={isCancelled ? undefined : `${contractChange.help}, ${AccountStore.partnerPhone}`}
              style={styles.title}
            >
              {`${contractChange.help} ${AccountStore.partnerPhone}`}
            </Text>
            {isCancelled ? (
              <>
                <Button
                  buttonPrimary
                  title={`${contractChange.continueAt} $${priceOf(packageInfo)}`}
                  accessibilityLabel={`${contractChange.continueAt} $${priceOf(packageInfo)}`}
                  accessibilityHint={continueHint}
                  onPress={logic.purchaseButtonTapped}
                  containerStyle={styles.button}
                  titleStyle={styles.buttonText}
                />
                <Button
                  outline
                  noTopMargin
                  title={contractChange.cancelServices}
                  accessibilityHint={AccessibilityConstants.dashboard.cancelMyServicesButtonLabel}
                  onPress={logic.cancelButtonTapped}
                  containerStyle={styles.button}
                  titleStyle={styles.buttonText}
                />
              </>
            ) : (
              <Button
                buttonPrimary
                title={Common.continue}
                accessibilityHint={continueHint}
                onPress={logic.continueButtonTapped}
                containerStyle={styles.button}
                titleStyle={styles.buttonText}
              />
            )}
          </PlatformView>
        </ScrollView>
      </SafeArea>
    </Container>
  );
}

/**
 * Derived from the style function, so a style added there is known to the helper components
 * without a second declaration.
 */
type Styles = ReturnType<typeof partnerContractStyle>;

/**
 * Rows here get neither `change` nor `isRemoved`: they carry the plus icon, and a screen reader
 * speaks the bare name. A package without `Products` shows just its name and the heading.
 */
function CurrentPackage({ packageInfo, styles }: { packageInfo: ContractPackage; styles: Styles }) {
  const { currentServices } = MessageConstants.contractChange;
  const { packageTextLabel, areTextLabel } = AccessibilityConstants.Common;
  return (
    <>
      <Text
        bold
        sectionHeaderTitle
        accessibilityLabel={`${packageInfo.PackageName} ${packageTextLabel}`}
        style={styles.packageName}
      >
        {packageInfo.PackageName}
      </Text>
      <Text semiBold greenPalette accessibilityLabel={currentServices + areTextLabel} style={styles.currentServices}>
        {currentServices}
      </Text>
      {packageInfo.Products?.map(({ DisplayName }) => (
        <ServiceRow key={DisplayName} name={DisplayName} styles={styles} />
      ))}
    </>
  );
}

interface ServiceRowProps {
  name: string;
  /** Spoken after the name. */
  change?: string;
  /**
   * Swaps the plus icon for a minus and changes the colour. The spoken text does not follow from
   * it: the caller has to pass a matching `change`.
   */
  isRemoved?: boolean;
  styles: Styles;
}

function ServiceRow({ name, change, isRemoved = false, styles }: ServiceRowProps) {
  // Spread into both the icon and the text below, so the two cannot differ in colour.
  const colour = isRemoved ? { subTabTitle: true } : { sectionTitle: true };
  // The two icons come from different icon sets, so the flag that names the set has to change
  // along with the icon name. `as const` keeps those values as literal types.
  const icon = isRemoved
    ? ({ materialCommunityIcon: true, name: Icons.materialCommunityIcon.minusCircleOutline } as const)
    : ({ materialIcon: true, name: Icons.materialIcon.addCircleOutline } as const);
  // `accessible` joins icon and text into one element for screen readers, which then speak this
  // label. With the name "Alerts" and the change "added" it is "Alerts, added"; without a change
  // it is "Alerts".
  return (
    <PlatformView accessible accessibilityLabel={change ? `${name}, ${change}` : name} style={styles.serviceRow}>
      <PlatformView style={styles.icon}>
        <AppThemeIcon overrideIconColor size={styles.iconSize} {...icon} {...colour} />
      </PlatformView>
      <Text style={styles.serviceName} {...colour}>
        {name}
      </Text>
    </PlatformView>
  );
}

/** "9.50/month"; nothing without a price. */
function priceOf(packageInfo?: ContractPackage) {
  // The page calls this with `undefined` when a cancelled contract carries no package.
  if (!packageInfo) return "";
  const { month, year } = MessageConstants.manageAccount.service;
  // Price and period are chosen as a pair, so a yearly price can never be shown with the monthly
  // suffix.
  const [price, period] = isPackageMonthly(packageInfo)
    ? [packageInfo.BasePackagePrice, month]
    : [packageInfo.BasePackagePriceYearly, year];
  // `Number` also accepts a price that arrives as text. A yearly price of 120 becomes "120.00"
  // followed by the yearly suffix; a missing price or a numeric 0 gives an empty string, without
  // any suffix.
  return price ? Number(price).toFixed(2) + period : "";
}

/**
 * Rebuilt from the orientation's scale functions, so sizes follow the screen instead of being
 * fixed at module load.
 */
const partnerContractStyle = (orientation: OrientationContextProperties) => {
  const { scaleY, scaleFont } = orientation;
  const common = CommonStyles(orientation);
  // `flexGrow` with `space-between` pushes the help text and buttons to the bottom when the
  // content is short; longer content scrolls. `iconSize` is a plain number for the icon's `size`
  // prop, not a style.
  return {
    container: { flex: 1 },
    content: { ...common.getContainerStyle(15), paddingTop: 10, flexGrow: 1, justifyContent: "space-between" },
    upperBlock: { marginBottom: scaleY(25) },
    title: common.getTitleStyle(16, 0),
    packageName: { fontSize: scaleFont(24), marginTop: scaleY(10) },
    currentServices: { fontSize: scaleFont(16), marginTop: scaleY(5) },
    serviceRow: { flexDirection: "row", alignItems: "center", marginTop: scaleY(20) },
    iconSize: scaleFont(getIconSize(20)),
    icon: { width: scaleFont(35) },
    serviceName: { flex: 1, fontSize: scaleFont(16) },
    button: { marginHorizontal: 0 },
    buttonText: { fontSize: scaleFont(16) },
  } as const;
};
