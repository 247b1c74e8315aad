import { ScrollView } from "react-native";
import { LoadedPage } from "@/features/page/LoadedPage";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { PageProps } from "@/tables/routes";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { ListRow } from "@/ui/views/ListRow";
import { isCreditSafe } from "@/utils/businessBureaus";
import { businessStyles } from "./businessStyles";
import { useBusinessCreditLandingLogic } from "./useBusinessCreditLandingLogic";

const businessCreditLandingStyle = (orientation: OrientationContextProperties) => ({
  container: { ...businessStyles(orientation).container, paddingTop: 0 },
  title: { fontSize: orientation.scaleFont(orientation.isLandscape ? 22 : 20) },
});

/** The choice between the two business bureaus. */
export function BusinessCreditLandingPage(props: PageProps<"BusinessCreditLanding">) {
  const styles = useStyles(businessCreditLandingStyle);
  const {
    businessCreditLandingState: state,
    initialLoad,
    handleCreditTypeSelection,
  } = useBusinessCreditLandingLogic(props);

  const renderCreditType = (creditType: string) => {
    const { creditSafeListDisplayName, dnbListDisplayName } = MessageConstants.businessCredit;
    const name = isCreditSafe(creditType) ? creditSafeListDisplayName : dnbListDisplayName;
    return (
      <ListRow
        key={creditType}
        title={name}
        titleStyle={styles.title}
        accessibilityLabel={`${name} ,${AccessibilityConstants.Common.rightArrowIconLabel}`}
        accessibilityHint={AccessibilityConstants.BusinessCredit.creditSafeAndDNBItemHint.replace("%@", name)}
        onPress={() => handleCreditTypeSelection(creditType)}
      />
    );
  };

  return (
    <LoadedPage state={state} onRetry={initialLoad}>
      <ScrollView contentContainerStyle={styles.container}>{state.creditArray.map(renderCreditType)}</ScrollView>
    </LoadedPage>
  );
}
