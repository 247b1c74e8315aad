import { useIsFocused } from "@react-navigation/native";
import { ScrollView } from "react-native";
import { BaseContainer } from "@/features/page/BaseContainer";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { PageProps } from "@/tables/routes";
import { Loader } from "@/ui/dialogs/Loader";
import { useStyles } from "@/ui/theme/useStyles";
import { AccountLimits } from "./AccountLimits";
import { AlertSwitch } from "./AlertSwitch";
import { alertPreferenceStyles } from "./alertPreferenceStyles";
import { no, yes } from "./alertPreferencesDataSet";
import { withTypeName } from "./limitCards";
import { useAlertPreferenceLimitLogic } from "./useAlertPreferenceLimitLogic";

export function AlertPreferenceLimitPage(props: PageProps<"AlertPreferenceLimit">) {
  const styles = useStyles(alertPreferenceStyles);
  const { limitState: state, selectedAlertPreference, ...logic } = useAlertPreferenceLimitLogic(props);
  // The editor of a limit has a loader of its own while this page saves.
  const isFocused = useIsFocused();
  const { "setting-name": name, off } = selectedAlertPreference;
  const { limitTitle, limitSubTitle } = MessageConstants.transactions;
  return (
    <BaseContainer finishedLoading>
      <ScrollView contentContainerStyle={styles.list}>
        <AlertSwitch
          title={withTypeName(limitTitle, name)}
          subtitle={withTypeName(limitSubTitle, name.toLocaleLowerCase())}
          value={off === no}
          onValueChange={logic.onSwitchValueChange}
        />
        {off !== yes &&
          logic.cards.map((card) => (
            <AccountLimits
              key={card.title}
              data={card}
              onSelect={logic.onOptionChange}
              onRowPress={logic.onAccountLimitPress}
            />
          ))}
      </ScrollView>
      <Loader loaderVisible={state.processing && isFocused} />
    </BaseContainer>
  );
}
