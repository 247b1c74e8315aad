import { ScrollView, View } from "react-native";
import { settingsStyles } from "@/features/account/settingsStyles";
import { LoadedPage } from "@/features/page/LoadedPage";
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { PageProps } from "@/tables/routes";
import { Text } from "@/ui/base/Text";
import { AlertDialog } from "@/ui/dialogs/AlertDialog";
import { FontCap } from "@/ui/theme/FontCap";
import { useStyles } from "@/ui/theme/useStyles";
import { Card } from "@/ui/views/Card";
import { ListRow } from "@/ui/views/ListRow";
import { RowArrow } from "@/ui/views/RowArrow";
import { getDateToDisplay } from "@/utils/dates";
import { contactSectionNames, contactSections } from "./contactSections";
import { useContactInfoLogic } from "./useContactInfoLogic";

export function ContactInfoPage(props: PageProps<"ContactInfoLanding">) {
  const styles = useStyles(settingsStyles);
  const { contactInfoState: state, ...logic } = useContactInfoLogic(props);
  const { account } = state;
  const { ContactInfo, Common } = MessageConstants;
  return (
    <>
      <LoadedPage state={state} onRetry={logic.initialLoad}>
        <ScrollView contentContainerStyle={styles.page}>
          <View>
            <ListRow title={ContactInfo.memberShipNumber} value={account.memberShipNumber} />
            <ListRow last title={ContactInfo.accountCreation} value={getDateToDisplay(account.accountCreationDate)} />
          </View>
          {contactSectionNames.map((section) => (
            <Card
              key={section}
              containerStyle={styles.line}
              accessibilityHint={AccessibilityConstants.ManageAccount.contactInfo.contactInfoCardHint}
              testID={`contact_${section}_card`}
              onPress={() => logic.handleCardTap(section)}
            >
              <View style={styles.wide}>
                <Text subTabTitle style={styles.label}>
                  {Common[section]}
                </Text>
                <Text semiBold style={styles.text}>
                  {contactSections[section].summary(account).filter(Boolean).join("\n") || ContactInfo.emptyListMessage}
                </Text>
              </View>
              <RowArrow />
            </Card>
          ))}
        </ScrollView>
      </LoadedPage>
      <FontCap size="medium">
        <AlertDialog
          isVisible={state.isVaultPromptShown}
          title={ContactInfo.vaultRedirectionTitle}
          message={ContactInfo.vaultRedirectionMessage}
          leftButtonText={ContactInfo.noClose}
          leftButtonAction={logic.closeVaultPrompt}
          rightButtonText={ContactInfo.yesGoToVault}
          rightButtonAction={logic.handleGoToVault}
        />
      </FontCap>
    </>
  );
}
