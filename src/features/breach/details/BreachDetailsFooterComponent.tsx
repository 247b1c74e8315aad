import { useState } from "react";
import { View as PlatformView } from "react-native";
import type { BreachDetails } from "@/api/useBreachApi";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Button } from "@/ui/base/Button";
import { TextLink } from "@/ui/base/TextLink";
import { View } from "@/ui/base/View";
import { AlertDialog } from "@/ui/dialogs/AlertDialog";
import { FontCap } from "@/ui/theme/FontCap";
import { useStyles } from "@/ui/theme/useStyles";
import { breachDetailsStyles } from "./breachDetailsStyles";
import { type CaseAction, type FooterAction, footerActions } from "./footerActions";

interface Reporting {
  onFooterButtonPress: (action: FooterAction) => void;
}

export function BreachDetailsFooterComponent({
  breachData,
  onFooterButtonPress,
}: Reporting & { breachData: BreachDetails }) {
  const styles = useStyles(breachDetailsStyles);
  const offered = footerActions(breachData);
  if (offered.length === 0) return null;
  return (
    <View sectionSecondaryBackground enforceChildProperties viewStyle={styles.footerContainer}>
      {Array.isArray(offered) ? (
        <CaseFooter actions={offered} onFooterButtonPress={onFooterButtonPress} />
      ) : (
        <SaveOrRemoveFooter action={offered} onFooterButtonPress={onFooterButtonPress} />
      )}
    </View>
  );
}

function SaveOrRemoveFooter({ action, onFooterButtonPress }: Reporting & { action: "save" | "remove" }) {
  const styles = useStyles(breachDetailsStyles);
  const [isDialogVisible, setDialogVisible] = useState(false);
  const { Breach, Common } = MessageConstants;
  const spoken = AccessibilityConstants.exposureRadar;
  const question = Breach[`${action}BreachLinkDialogTitle`];
  return (
    <>
      <TextLink
        title={question}
        align="center"
        titleStyle={styles.footerLink}
        accessibilityLabel={question}
        accessibilityHint={spoken.detailsFooterLinkLabel + spoken[`${action}BreachFooterLinkHint`]}
        onPress={() => setDialogVisible(true)}
      />
      <PlatformView style={styles.footerButtons}>
        <FooterButton action={action} onPress={() => onFooterButtonPress(action)} />
      </PlatformView>
      <FontCap size="medium">
        <AlertDialog
          isVisible={isDialogVisible}
          longText
          title={question}
          message={Breach[`${action}BreachLinkDialogDescription`]}
          isSingleButton
          singleButtonText={Common.close}
          singleButtonAction={() => setDialogVisible(false)}
        />
      </FontCap>
    </>
  );
}

function CaseFooter({ actions, onFooterButtonPress }: Reporting & { actions: CaseAction[] }) {
  const styles = useStyles(breachDetailsStyles);
  // The action outlives the question, whose texts must not change while it slides away.
  const [question, setQuestion] = useState<{ action: CaseAction; isOpen: boolean }>({
    action: "openCase",
    isOpen: false,
  });
  const { Breach, Common } = MessageConstants;
  const wording = question.action === "reOpenCase" ? "openCase" : question.action;
  const close = () => setQuestion({ ...question, isOpen: false });
  return (
    <>
      <PlatformView style={styles.footerButtons}>
        {actions.map((action, position) => (
          <FooterButton
            key={action}
            action={action}
            isSecond={position > 0}
            onPress={() => setQuestion({ action, isOpen: true })}
          />
        ))}
      </PlatformView>
      <FontCap size="small">
        <AlertDialog
          isVisible={question.isOpen}
          centerDialog
          title={Breach[`${wording}DialogTitle`]}
          message={Breach[`${wording}DialogDescription`]}
          leftButtonText={Common.close}
          leftButtonAction={close}
          rightButtonText={Breach[`${wording}DialogButton`]}
          rightButtonAction={() => {
            close();
            onFooterButtonPress(question.action);
          }}
        />
      </FontCap>
    </>
  );
}

function FooterButton({
  action,
  isSecond,
  onPress,
}: {
  action: FooterAction;
  isSecond?: boolean;
  onPress: () => void;
}) {
  const styles = useStyles(breachDetailsStyles);
  const { Breach, Common } = MessageConstants;
  const title = {
    save: Breach.saveBreach,
    remove: Breach.removeFromSaveBreach,
    archive: Breach.archive,
    openCase: Breach.openACase,
    resolveCase: Breach.resolveCaseDialogButton,
    reOpenCase: Common.reOpenCase,
  }[action];
  return (
    <Button
      buttonPrimary={!isSecond}
      outline={isSecond}
      alertSecondary
      noMargin
      title={title}
      titleStyle={styles.buttonText}
      containerStyle={styles.footerButton}
      accessibilityLabel={title}
      accessibilityHint={AccessibilityConstants.Common.tapToTextHint + title}
      onPress={onPress}
    />
  );
}
