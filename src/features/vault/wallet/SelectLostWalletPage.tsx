import { Fragment } from "react";
import { ScrollView, TouchableOpacity, View } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { BaseContainer } from "@/features/page/BaseContainer";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { buttonTaps } from "@/screen/buttonTaps";
import { AnalyticsCategories } from "@/tables/AnalyticsCategories";
import { AnalyticsEvents } from "@/tables/AnalyticsEvents";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import type { PageProps } from "@/tables/routes";
import { CommonStyles, leastTouchSize } from "@/ui/base/commonStyles";
import { Text } from "@/ui/base/Text";
import { useHeader } from "@/ui/headers/useHeader";
import { FontCap } from "@/ui/theme/FontCap";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { RowArrow } from "@/ui/views/RowArrow";
import { offeredKinds } from "./offeredKinds";
import type { WalletKind } from "./VaultType";
import { walletKinds } from "./walletKinds";

const logTap = buttonTaps(AnalyticsCategories.LostWallet);

export function SelectLostWalletPage({ navigation }: PageProps<"SelectLostWallet">) {
  const styles = useStyles(selectLostWalletStyle);
  const { selectLostWalletTitle, selectCategory } = MessageConstants.Vault.lostWallet;
  useHeader({ title: selectLostWalletTitle, maxFontSizeMultiplier: AppConstants.maxFontSizeMultiplier.medium });

  const handleAddWalletTap = (kind: WalletKind) => {
    logTap(AnalyticsEvents.vault.lostWallet.selectLostWalletCategory);
    navigation.navigate("AddLostWallet", { isEditFlow: false, selectedAssetType: kind });
  };

  return (
    <BaseContainer finishedLoading>
      <ScrollView contentContainerStyle={styles.container}>
        <FontCap size="larger">
          <Text bold sectionHeaderTitle accessibilityRole={AppAccessibilityRole.header} style={styles.heading}>
            {selectCategory.toUpperCase()}
          </Text>
        </FontCap>
        {offeredKinds().map((kind) => (
          <Fragment key={kind}>
            <TouchableOpacity
              style={styles.row}
              accessibilityRole={AppAccessibilityRole.button}
              accessibilityHint={AccessibilityConstants.Vault.lostWalletCategoryHint}
              onPress={() => handleAddWalletTap(kind)}
            >
              <Text semiBold style={styles.name}>
                {walletKinds[kind].title}
              </Text>
              <View style={styles.arrow}>
                <RowArrow accessibilityLabel={`, ${AccessibilityConstants.Common.rightArrowIconLabel}`} />
              </View>
            </TouchableOpacity>
            <ListViewItemSeparator />
          </Fragment>
        ))}
      </ScrollView>
    </BaseContainer>
  );
}

function selectLostWalletStyle(orientation: OrientationContextProperties) {
  const { isLandscape, scaleY, scaleFont } = orientation;
  return {
    container: CommonStyles(orientation).getContainerStyle(isLandscape ? 30 : 15),
    heading: { fontSize: scaleFont(14), marginBottom: scaleY(5) },
    row: { flexDirection: "row", alignItems: "center", minHeight: leastTouchSize, paddingVertical: scaleY(10) },
    name: { flex: 9, fontSize: scaleFont(16) },
    arrow: { flex: 1, alignItems: "flex-end" },
  } as const;
}
