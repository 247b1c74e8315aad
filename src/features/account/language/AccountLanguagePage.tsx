import { ScrollView } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { SaveButton } from "@/features/account/SaveButton";
import { SettingsHeading } from "@/features/account/SettingsHeading";
import { settingsStyles } from "@/features/account/settingsStyles";
import { LoadedPage } from "@/features/page/LoadedPage";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { PageProps } from "@/tables/routes";
import { Text } from "@/ui/base/Text";
import { RadioButton } from "@/ui/form/RadioButton";
import { useStyles } from "@/ui/theme/useStyles";
import { Card } from "@/ui/views/Card";
import { useAccountLanguageLogic } from "./useAccountLanguageLogic";

export function AccountLanguagePage(props: PageProps<"AccountLanding">) {
  const styles = useStyles(settingsStyles);
  const { accountLanguageState: state, ...logic } = useAccountLanguageLogic(props);
  const { selectLanguage, noteTitle, noteDescription } = MessageConstants.accountLanguage;
  return (
    <LoadedPage state={state} onRetry={logic.initialLoad}>
      <ScrollView contentContainerStyle={styles.page}>
        <SettingsHeading title={selectLanguage} />
        <Card>
          <RadioButton
            data={[...AppConstants.availableLanguageOptions]}
            initialState={String(state.language.id)}
            styling={styles.radio}
            onSelect={logic.handleLanguageSelect}
          />
        </Card>
        <Text style={styles.text}>
          <Text bold style={styles.text}>
            {noteTitle}
          </Text>
          {noteDescription}
        </Text>
        <SaveButton onPress={logic.saveLanguageChange} />
      </ScrollView>
    </LoadedPage>
  );
}
