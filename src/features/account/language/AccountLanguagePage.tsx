import { ScrollView } from "react-native";
import { AppConstants } from "@/config/AppConstants";
import { BaseContainer } from "@/features/signin/wrapper/BaseContainer";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { PageProps } from "@/tables/routes";
import { Text } from "@/ui/base/Text";
import { Loader } from "@/ui/dialogs/Loader";
import { RadioButton } from "@/ui/form/RadioButton";
import { useStyles } from "@/ui/theme/useStyles";
import { Card } from "@/ui/views/Card";
import { SaveButton } from "../SaveButton";
import { SettingsHeading } from "../SettingsHeading";
import { settingsStyles } from "../settingsStyles";
import { useAccountLanguageLogic } from "./useAccountLanguageLogic";

export function AccountLanguagePage(props: PageProps<"AccountLanding">) {
  const styles = useStyles(settingsStyles);
  const { accountLanguageState: state, ...logic } = useAccountLanguageLogic(props);
  const { selectLanguage, noteTitle, noteDescription } = MessageConstants.accountLanguage;
  return (
    <BaseContainer
      finishedLoading={state.finishedLoading}
      hasError={state.hasError}
      showErrorButton
      onRefreshCall={logic.initialLoad}
    >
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
      <Loader loaderVisible={state.processing} />
    </BaseContainer>
  );
}
