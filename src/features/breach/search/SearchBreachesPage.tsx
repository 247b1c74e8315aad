import { FlatList } from "react-native";
import { BreachListRow } from "@/features/breach/BreachListRow";
import { BaseContainer } from "@/features/page/BaseContainer";
import { MessageConstants } from "@/i18n/MessageConstants";
import { Text } from "@/ui/base/Text";
import { Loader } from "@/ui/dialogs/Loader";
import { useStyles } from "@/ui/theme/useStyles";
import { EmptyViewWithTitle } from "@/ui/views/EmptyViewWithTitle";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { BreachSearchBar } from "./BreachSearchBar";
import { breachSearchStyles } from "./breachSearchStyles";
import { useSearchBreachesLogic } from "./useSearchBreachesLogic";

export function SearchBreachesPage() {
  const styles = useStyles(breachSearchStyles);
  const { breachSearchState: state, handleInputText, getBreaches, handleBreachSelection } = useSearchBreachesLogic();
  return (
    <BaseContainer finishedLoading>
      <BreachSearchBar text={state.inputText} onChangeText={handleInputText} onSearch={getBreaches} />
      {state.searchBarError && (
        <Text redPalette accessibilityLiveRegion="polite" style={styles.hint}>
          {MessageConstants.Breach.searchBarErrorText}
        </Text>
      )}
      <FlatList
        data={state.breach?.body}
        keyExtractor={({ breach_ID }) => `${breach_ID}`}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.results}
        ItemSeparatorComponent={ListViewItemSeparator}
        ListEmptyComponent={<EmptyViewWithTitle noFlex title={state.emptyMessage} />}
        renderItem={({ item }) => <BreachListRow isFromBreachSearch breach={item} onPress={handleBreachSelection} />}
      />
      <Loader loaderVisible={state.processing} />
    </BaseContainer>
  );
}
