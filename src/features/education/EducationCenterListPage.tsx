import { FlatList } from "react-native";
import { BaseContainer } from "@/features/signin/wrapper/BaseContainer";
import { useStyles } from "@/ui/theme/useStyles";
import { EducationCenterItem } from "./EducationCenterItem";
import { educationCenterListStyles } from "./educationCenterListStyles";
import { useEducationCenterListLogic } from "./useEducationCenterListLogic";

export function EducationCenterListPage(props: { feedUrl: string }) {
  const styles = useStyles(educationCenterListStyles);
  const { listState: state, keyExtractor, onRssFeedPress } = useEducationCenterListLogic(props);
  return (
    <BaseContainer finishedLoading={state.finishedLoading} hasError={state.hasError} errorMessage={state.errorText}>
      <FlatList
        data={state.educationData}
        keyExtractor={keyExtractor}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => <EducationCenterItem rssFeed={item} onItemPress={() => onRssFeedPress(item)} />}
      />
    </BaseContainer>
  );
}
