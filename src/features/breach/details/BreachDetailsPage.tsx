import type { PropsWithChildren } from "react";
import { ScrollView, View } from "react-native";
import { BreachComponent } from "@/features/breach/BreachComponent";
import { RemoveBreachDialog } from "@/features/breach/RemoveBreachDialog";
import { LoadedPage } from "@/features/page/LoadedPage";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import type { PageProps } from "@/tables/routes";
import { Text } from "@/ui/base/Text";
import { backArrow } from "@/ui/headers/BackArrow";
import { useHeader } from "@/ui/headers/useHeader";
import { useStyles } from "@/ui/theme/useStyles";
import { EmptyViewWithTitle } from "@/ui/views/EmptyViewWithTitle";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { BreachDataAffectedComponent } from "./BreachDataAffectedComponent";
import { BreachDetailsFooterComponent } from "./BreachDetailsFooterComponent";
import { BreachDetailsGraph } from "./BreachDetailsGraph";
import { BreachTopRisksComponent } from "./BreachTopRisksComponent";
import { breachDetailsStyles } from "./breachDetailsStyles";
import { useBreachDetailsLogic } from "./useBreachDetailsLogic";

export function BreachDetailsPage(props: PageProps<"BreachDetails">) {
  const styles = useStyles(breachDetailsStyles);
  const { breachDetailsState: state, selectedBreachName, isServiceActive, ...logic } = useBreachDetailsLogic(props);
  const { Breach } = MessageConstants;
  useHeader({ title: Breach.breachDetails, left: backArrow(() => logic.handleBackButton(false)) });
  const { breachDetails } = state;
  const breach = breachDetails?.body;
  return (
    <LoadedPage state={state} onRetry={logic.handleInitialLoad}>
      <Content>
        {breach ? (
          <>
            <View style={styles.breachRow}>
              <BreachComponent
                selectedBreach={{
                  breach_ID: breach.breachID,
                  organization: breach.organizationName,
                  date_Of_Breach: breach.dateOfBreach,
                  score: breach.score,
                }}
              />
            </View>
            <ListViewItemSeparator />
            {!!breach.score && <BreachDetailsGraph riskScore={breach.score} />}
            <BreachTopRisksComponent breachTopRisks={breach.harmList} />
            {isServiceActive && (breach.inSavedBreachList || breach.inDetectedBreachList) && (
              <ProtectionSteps onActionPlan={() => logic.handleBackButton(true)} />
            )}
            <BreachDataAffectedComponent breachDataAffected={breach.credentialList} />
          </>
        ) : (
          <EmptyViewWithTitle
            title={Breach.emptyBreachDetails}
            subtitle={`'${selectedBreachName}'${Breach.notEnoughDetails}`}
          />
        )}
      </Content>
      {breachDetails && isServiceActive && (
        <BreachDetailsFooterComponent breachData={breachDetails} onFooterButtonPress={logic.handleFooterAction} />
      )}
      <RemoveBreachDialog
        isVisible={state.showRemoveBreachAlert}
        organization={selectedBreachName}
        onCancel={logic.hideRemoveBreachAlertDialog}
        onRemove={logic.saveOrRemoveBreach}
      />
    </LoadedPage>
  );
}

/** Drawn within the page, whose margins it takes. */
const Content = ({ children }: PropsWithChildren) => (
  <ScrollView contentContainerStyle={useStyles(breachDetailsStyles).container}>{children}</ScrollView>
);

function ProtectionSteps({ onActionPlan }: { onActionPlan: () => void }) {
  const styles = useStyles(breachDetailsStyles);
  const { Breach, Common } = MessageConstants;
  return (
    <View style={styles.section}>
      <Text bold sectionHeaderTitle accessibilityRole={AppAccessibilityRole.header} style={styles.content}>
        {Breach.protectionStepsHeader}
      </Text>
      <Text style={styles.content}>
        {`${Breach.protectionStepsContent1} `}
        <Text link semiBold accessibilityRole={AppAccessibilityRole.link} style={styles.link} onPress={onActionPlan}>
          {Common.actionPlan}
        </Text>
        {` ${Breach.protectionStepsContent2}`}
      </Text>
    </View>
  );
}
