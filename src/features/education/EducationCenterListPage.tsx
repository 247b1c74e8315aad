import { FlatList } from "react-native";
import { LoadedPage } from "@/features/page/LoadedPage";
import { useStyles } from "@/ui/theme/useStyles";
import { EducationCenterItem } from "./EducationCenterItem";
import { educationCenterListStyles } from "./educationCenterListStyles";
import { useEducationCenterListLogic } from "./useEducationCenterListLogic";

export function EducationCenterListPage(props: { feedUrl: string }) {
  const styles = useStyles(educationCenterListStyles);
  const { listState: state, initialLoad, keyExtractor, onRssFeedPress } = useEducationCenterListLogic(props);
  return (
    <LoadedPage state={state} onRetry={initialLoad}>
      <FlatList
        data={state.educationData}
        keyExtractor={keyExtractor}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => <EducationCenterItem rssFeed={item} onItemPress={() => onRssFeedPress(item)} />}
      />
    </LoadedPage>
  );
}
