/*
 * Draws the credit lock tab: the present state with its switch, advice that fits the state, and an
 * accordion. The hook holds the state and the handlers; the page passes isLocked down to the two
 * parts below it, so the switch and the advice change together. A system error takes the place of
 * the whole content, while the loader and the freeze dialog stand outside that choice and can
 * appear with either.
 */
import { useIsFocused } from "@react-navigation/native";
import { View as PlatformView, ScrollView } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { ErrorUIForCredit } from "@/features/credit/ErrorUIForCredit";
import { BaseContainer } from "@/features/page/BaseContainer";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { CreditLockData } from "@/i18n/CreditLockData";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AppAccessibilityRole } from "@/tables/AppAccessibilityRole";
import { AutomationTestIds } from "@/tables/AutomationTestIds";
import { Images } from "@/tables/Images";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { AlertDialog } from "@/ui/dialogs/AlertDialog";
import { Loader } from "@/ui/dialogs/Loader";
import { Image } from "@/ui/icons/Image";
import { useStyles } from "@/ui/theme/useStyles";
import { Accordion } from "@/ui/views/Accordion";
import { HtmlTheme } from "@/ui/views/HtmlTheme";
import { Switch } from "@/ui/views/Switch";
import { useIsTabShown } from "@/ui/views/TabPage";
import { creditLockStyles } from "./creditLockStyles";
import { useCreditLockLogic } from "./useCreditLockLogic";

export function CreditLockPage() {
  const styles = useStyles(creditLockStyles);
  // The handler for the first load is also given to the error view as its refresh, so a failed
  // load is repeated from there in the same way.
  const { creditLockState: state, isLocked, ...logic } = useCreditLockLogic();
  // Both this and the focus are needed for the freeze dialog: the tab can be the chosen one while
  // another screen lies over it, and the screen can be in front with another tab chosen.
  const isTabShown = useIsTabShown();
  const isFocused = useIsFocused();
  const texts = MessageConstants.Credit.creditLock;
  return (
    <BaseContainer finishedLoading={state.finishedLoading}>
      {logic.showSystemError ? (
        <ErrorUIForCredit
          vqStatus={AppConstants.CreditLock.Status.creditLockSystemFailure}
          onRefreshCall={logic.handleInitialLoad}
        />
      ) : (
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.container}
          testID={AutomationTestIds.credit.creditLockScrollView}
        >
          <Text medium style={styles.text}>
            {texts.tabDescription}
          </Text>
          <LockStatus isLocked={isLocked} onSwitchPress={logic.onSwitchPress} />
          <LockAdvice isLocked={isLocked} />
          <Accordion items={logic.accordionData} onPress={logic.updateLayout} />
        </ScrollView>
      )}
      <Loader loaderVisible={state.processing} />
      <AlertDialog
        // All tabs load together: it must not open over the scores, nor over the dashboard.
        isVisible={state.isStatusFreeze && isTabShown && isFocused}
        title={texts.creditFreezeDialogTitle}
        message={texts.creditFreezeDialogMessage}
        termsAndConditions
        isFromBreach // HTML in letters of the usual size, not in the small print of terms
        isSingleButton
        singleButtonText={MessageConstants.Common.close}
        singleButtonAction={() => logic.setIsStatusFreeze(false)}
      />
    </BaseContainer>
  );
}

/**
 * The position of the switch comes from isLocked alone, and nothing is remembered here. The value
 * that the switch reports is dropped, so the handler has to know the direction from its own state,
 * and the text and the switch follow once isLocked changes.
 */
function LockStatus({ isLocked, onSwitchPress }: { isLocked: boolean; onSwitchPress: () => unknown }) {
  const styles = useStyles(creditLockStyles);
  const texts = MessageConstants.Credit.creditLock;
  // The label names the tab, while the hint tells what a press would do: in the locked state it is
  // the one for unlocking.
  const spoken = AccessibilityConstants.Credit;
  return (
    <View placeholders borderPalette noBackground enforceChildProperties viewStyle={styles.statusBox}>
      <PlatformView style={styles.status}>
        <Image
          source={Images.credit.veltrum}
          style={styles.logo}
          accessibilityRole={AppAccessibilityRole.image}
          accessibilityLabel={spoken.veltrumImageLabel}
        />
        <Text style={styles.text}>
          {`${texts.status} `}
          <Text bold style={styles.text}>
            {isLocked ? texts.locked : texts.unlocked}
          </Text>
        </Text>
      </PlatformView>
      <Switch
        value={isLocked}
        accessibilityLabel={texts.tabTitle}
        accessibilityHint={isLocked ? spoken.creditUnLockSwitchHint : spoken.creditLockSwitchHint}
        onValueChange={() => onSwitchPress()}
      />
    </View>
  );
}

/** What the present state means, and when to change it. */
function LockAdvice({ isLocked }: { isLocked: boolean }) {
  const styles = useStyles(creditLockStyles);
  // Each text brings a key, a plain title and a description that is drawn as HTML. The keys must
  // differ within a pair, since React tells the blocks apart by them.
  const { lockDescription, whenShouldUnLock, unLockDescription, whenShouldLock } = CreditLockData;
  // The pairs cross over: the locked state is described as locked but followed by when to unlock,
  // and the other way round. The order in the array is the order on the page.
  const blocks = isLocked ? [lockDescription, whenShouldUnLock] : [unLockDescription, whenShouldLock];
  return (
    <View sectionBackground enforceChildProperties viewStyle={styles.blocks}>
      {blocks.map(({ key, title, description }) => (
        <PlatformView key={key} accessible>
          <Text bold style={styles.text}>
            {title}
          </Text>
          <PlatformView style={styles.description}>
            <HtmlTheme source={description} style={styles.text} />
          </PlatformView>
        </PlatformView>
      ))}
    </View>
  );
}
