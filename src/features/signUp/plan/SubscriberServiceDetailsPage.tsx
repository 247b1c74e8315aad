/*
 * Shows the services of the chosen plan before the person signs up for it. The services scroll in
 * a list, while the cost, if it is to be shown, and the continue button stay in a footer below.
 * Data and actions come from useSubscriberServiceDetailsLogic, which also controls the language
 * sheet. Each service is drawn by a memoized block that turns its HTML description and points into
 * views.
 */
import { memo } from "react";
import { FlatList, View as PlatformView } from "react-native";
import { BaseContainer } from "@/features/page/BaseContainer";
import { StepButton } from "@/features/signUp/step/StepButton";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import type { PageProps } from "@/tables/routes";
import { Text } from "@/ui/base/Text";
import { ActionSheet } from "@/ui/dialogs/ActionSheet";
import { useStyles } from "@/ui/theme/useStyles";
import { HtmlTheme } from "@/ui/views/HtmlTheme";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { plainText } from "@/ui/views/safeHtml";
import { subscriberStyles } from "./subscriberStyles";
import type { PlanService } from "./takePlan";
import { useSubscriberServiceDetailsLogic } from "./useSubscriberServiceDetailsLogic";

export function SubscriberServiceDetailsPage(props: PageProps<"SubscriberServiceDetails">) {
  const styles = useStyles(subscriberStyles);
  // The state is taken out under a shorter name, and the handlers and the language options stay
  // together in logic.
  const { subscriberState: state, ...logic } = useSubscriberServiceDetailsLogic(props);
  const { subscriberDetails, Register, accountLanguage } = MessageConstants;
  // The list uses the id of a service as its key, so ids have to differ within a plan. The sheet
  // treats index 0 as cancel, so the first entry of languageActionSheetItems has to be the cancel
  // option.
  return (
    <BaseContainer fromPinScreen finishedLoading={state.finishedLoading}>
      <FlatList
        persistentScrollbar
        contentContainerStyle={styles.container}
        data={state.subscriberServicesArray}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <ServiceBlock service={item} />}
        ListHeaderComponent={
          <Text bold sectionHeaderTitle accessibilityRole={AppAccessibilityRole.header} style={styles.heading}>
            {subscriberDetails.headerTitle}
          </Text>
        }
      />
      <ListViewItemSeparator />
      <PlatformView style={styles.footer}>
        {state.isPriceShown && (
          <Text semiBold greenPalette style={styles.cost}>
            {`${Register.yourCost}${state.totalCost}`}
          </Text>
        )}
        <StepButton
          noTopMargin
          accessibilityHint={AccessibilityConstants.signUp.subscriberServiceDetailContinueButtonHint}
          testID={AutomationTestIds.registration.subscriptionServiceContinueButton}
          onPress={logic.handleContinueButton}
        />
      </PlatformView>
      <ActionSheet
        title={accountLanguage.title}
        options={logic.languageActionSheetItems}
        cancelButtonIndex={0}
        showActionSheet={state.showLanguageActionSheet}
        onPress={logic.handleLanguageActionSheetAction}
      />
    </BaseContainer>
  );
}

/**
 * Paragraphs and lists keep a gap of 5 below and none above, so a point stays level with its
 * bullet. Being outside the component, the object is the same at each drawing.
 */
const closeTogether = { p: { marginTop: 0, marginBottom: 5 }, ul: { marginTop: 0, marginBottom: 5 } };

/** HTML is slow to draw: not again when only the header or the language sheet changes. */
const ServiceBlock = memo(({ service: { name, description, points } }: { service: PlanService }) => {
  // memo compares the service by reference, so a block is skipped as long as the state keeps the
  // same service objects. Copying them on each update would draw the HTML again.
  const styles = useStyles(subscriberStyles);
  // An empty name isn't accessible, so a screen reader has no empty stop there. Bullet and HTML of
  // a point form one accessible element, labelled with the point's plain text instead of its
  // markup.
  return (
    <PlatformView style={styles.service}>
      <Text semiBold sectionTitle accessible={!!name} style={styles.name}>
        {name}
      </Text>
      {!!description && <HtmlTheme source={description} style={styles.text} tagsStyles={closeTogether} />}
      {points.map((point) => (
        <PlatformView key={point} accessible accessibilityLabel={plainText(point)} style={styles.point}>
          <Text style={styles.text}>{"•  "}</Text>
          <PlatformView style={styles.pointText}>
            <HtmlTheme source={point} style={styles.text} tagsStyles={closeTogether} />
          </PlatformView>
        </PlatformView>
      ))}
    </PlatformView>
  );
});
