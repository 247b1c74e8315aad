import { ScrollView, View } from "react-native";
import { AlertStatusComponent } from "@/features/alerts/AlertStatusComponent";
import { LockedNotice } from "@/features/credit/identityCheck/LockedNotice";
import { BaseContainer } from "@/features/page/BaseContainer";
import { LoadedPage } from "@/features/page/LoadedPage";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { PageProps } from "@/tables/routes";
import { Button } from "@/ui/base/Button";
import { Text } from "@/ui/base/Text";
import { Loader } from "@/ui/dialogs/Loader";
import { useHeader } from "@/ui/headers/useHeader";
import { Icons } from "@/ui/icons/Icons";
import { useStyles } from "@/ui/theme/useStyles";
import { HtmlTheme } from "@/ui/views/HtmlTheme";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { bucketOf } from "@/utils/alertBuckets";
import { AlertBody } from "./AlertBody";
import { AlertDetailFooter } from "./AlertDetailFooter";
import { alertDetailStyles } from "./alertDetailStyles";
import { getAlertHelp } from "./alertHelp";
import { type AlertDetail, useAlertDetailLogic } from "./useAlertDetailLogic";
import { WhatShouldIDo } from "./WhatShouldIDo";

function AlertDetailPage(props: PageProps<"AlertDetails">) {
  const logic = useAlertDetailLogic(props);
  const state = logic.alertDetailPageState;
  useHeader({
    title: MessageConstants.Alerts.alertDetail,
    left: null,
    right: {
      icon: Icons.materialIcon.close,
      accessibilityLabel: AccessibilityConstants.Common.closeButton,
      accessibilityHint: AccessibilityConstants.Alerts.goBackButtonHint,
      onPress: () => props.navigation.goBack(),
    },
  });
  if (logic.isGateLocked) {
    return (
      <BaseContainer finishedLoading>
        <LockedNotice />
      </BaseContainer>
    );
  }
  return (
    <LoadedPage state={state} onRetry={logic.handleInitialLoad} {...logic.identitySteps}>
      {state.alertDetail && <Details detail={state.alertDetail} logic={logic} />}
      <Loader loaderVisible={logic.loaderVisible} />
    </LoadedPage>
  );
}

export { AlertDetailPage as AlertDetailsPage };

interface DetailsProps {
  detail: AlertDetail;
  logic: ReturnType<typeof useAlertDetailLogic>;
}

const textOf = (value: unknown) => (typeof value === "string" ? value : "");

function Details({ detail, logic }: DetailsProps) {
  const styles = useStyles(alertDetailStyles);
  const { selectedAlert, alertDetailPageState: state } = logic;
  const { entry, isBreachAlert } = detail;
  const { messageContent, alertBreachDetails } = entry;
  const advice = textOf(messageContent?.alertHelpContent?.content);
  const bucket = bucketOf(selectedAlert.alertStatus);
  const isCase = bucket === "open" || bucket === "resolved";
  return (
    <>
      <ScrollView style={styles.innerView}>
        <AlertStatusComponent
          isDetailPage
          helpIcon
          isAlert={logic.isAlert}
          selectedAlert={selectedAlert}
          title={textOf(entry.title)}
          helpText={textOf(messageContent?.tooltip)}
        />
        <ListViewItemSeparator />
        <View style={styles.container}>
          <Introduction {...detail} />
          <AlertBody detail={detail} offset={state.offset} />
          {logic.showLoadMore && !!messageContent && (
            <Button
              buttonPrimary
              noMargin
              title={MessageConstants.Common.loadMore}
              titleStyle={styles.buttonTitle}
              containerStyle={styles.button}
              accessibilityHint={AccessibilityConstants.Alerts.loadMoreButtonHint}
              onPress={logic.loadMoreAlertResults}
            />
          )}
          {!!advice && !alertBreachDetails && !detail.isExpiredCreditAlert && !isCase && (
            <WhatShouldIDo
              help={getAlertHelp(entry, advice, state.showCreditLock)}
              links={{
                creditLock: logic.handleCreditLockLinkPress,
                transactions: logic.handleMXTransactionsLinkPress,
                vault: logic.handleIdentityVaultLinkPress,
              }}
            />
          )}
        </View>
      </ScrollView>
      {!!messageContent && (
        <AlertDetailFooter
          selectedAlert={selectedAlert}
          isBreachAlert={isBreachAlert}
          isSexOffenderAlert={detail.isSexOffenderAlert}
          hideOpenCase={!selectedAlert.isMelissaAlert && !entry.isOpenCase}
          updateAlert={(status) =>
            isBreachAlert ? logic.handleBreachSelection(alertBreachDetails) : logic.handleUpdateAlertAPI(status)
          }
        />
      )}
    </>
  );
}

const introductions = {
  new: "introMessageAlert",
  archived: "introMessageAlert",
  open: "introMessageOpenCase",
  resolved: "introMessageResolvedCase",
} as const;

function Introduction({ entry, isExpiredCreditAlert }: AlertDetail) {
  const styles = useStyles(alertDetailStyles);
  const bucket = bucketOf(entry.status) ?? "new";
  if (isExpiredCreditAlert) {
    return (
      bucket === "open" && <Text style={styles.actionText}>{MessageConstants.Alerts.openCaseExpiredAlertTitle}</Text>
    );
  }
  const html = textOf(entry.messageContent?.[introductions[bucket]]);
  return !!html && <HtmlTheme source={html} style={styles.actionText} tagsStyles={styles.paragraphs} />;
}
