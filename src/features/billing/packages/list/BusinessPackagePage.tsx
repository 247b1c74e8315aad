/*
 * Shows the packages on offer for a number of seats, with a selector above the cards that opens a
 * sheet of seat counts. The logic hook keeps the chosen count and supplies the packages with their
 * action texts; this component turns them into cards and leaves the drawing to PackageList. A
 * press in the sheet goes back to the hook, which swaps the packages, refuses the count or just
 * closes the sheet.
 */
import { TouchableOpacity } from "react-native";
import { packageStyles } from "@/features/billing/packages/packageStyles";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { Text } from "@/ui/base/Text";
import { ActionSheet } from "@/ui/dialogs/ActionSheet";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { Icons } from "@/ui/icons/Icons";
import { FontCap } from "@/ui/theme/FontCap";
import { useStyles } from "@/ui/theme/useStyles";
import type { PackageCard, PackageListPageProps } from "./PackageList";
import { PackageList } from "./PackageList";
import { businessPrices } from "./packageLists";
import { useBusinessPackageLogic } from "./useBusinessPackageLogic";

/**
 * The hook puts Cancel first in its options and ignores a press at this index, and the sheet takes
 * its cancel button from it, so all three have to agree.
 */
const cancelIndex = 0;

export function BusinessPackagePage(props: PackageListPageProps) {
  const styles = useStyles(packageStyles);
  const logic = useBusinessPackageLogic(props, cancelIndex);
  const { licenseLimitLabel, downgradePlan } = MessageConstants.manageAccount.service;
  const cards = logic.currentDisplayPackageData.map((item): PackageCard => {
    const action = item.ActionButtonText;
    // The held package is known by its text, not by IsActive: at another seat count it stays
    // IsActive but reads as the keep text, and so gets the "gain" look without bold. Both sides
    // come from MessageConstants, so they must be in the same language.
    const isHeld = action === MessageConstants.Common.activePackage;
    return {
      item,
      action,
      look: isHeld ? "active" : action === downgradePlan ? "plain" : "gain",
      isActionBold: isHeld,
      prices: businessPrices(item),
      onPress: () => logic.handlePackageTap(item),
    };
  });
  return (
    <>
      <PackageList cards={cards} partnerId={props.response.PartnerId}>
        {!logic.isVSKPackage && (
          <TouchableOpacity
            accessibilityRole={AppAccessibilityRole.button}
            accessibilityLabel={licenseLimitLabel + logic.selectedLicenseLimit}
            accessibilityHint={AccessibilityConstants.Common.doubleTapToEditTextHint + licenseLimitLabel}
            style={styles.selector}
            onPress={logic.showLicenseLimitSelection}
          >
            <FontCap size="small">
              <Text semiBold style={styles.selectorValue}>
                <Text subTabTitle>{`${licenseLimitLabel}: `}</Text>
                {logic.selectedLicenseLimit}
              </Text>
            </FontCap>
            <AppThemeIcon entypoIcon name={Icons.entypoIcon.circleDown} size={styles.selectorIconSize} />
          </TouchableOpacity>
        )}
      </PackageList>
      <ActionSheet
        showActionSheet={logic.showActionSheet}
        title={licenseLimitLabel}
        options={logic.licenseLimitArr}
        cancelButtonIndex={cancelIndex}
        titleHeight={50}
        buttonHeight={45}
        buttonFontSize={16}
        cancelButtonSize={16}
        onPress={logic.setLicenseLimitValue}
      />
    </>
  );
}
