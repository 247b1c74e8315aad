import { FlatList, type FlatListProps } from "react-native";
import { MessageConstants } from "@/i18n/MessageConstants";
import { RefreshControl } from "@/platform/components/RefreshControl";
import type { OrientationContextProperties } from "@/ui/theme/OrientationContext";
import { useStyles } from "@/ui/theme/useStyles";
import { EmptyViewWithTitle } from "@/ui/views/EmptyViewWithTitle";

interface VaultListProps<Entry> extends Omit<FlatListProps<Entry>, "refreshing" | "refreshControl"> {
  isRefreshing: boolean;
  onRefresh: () => unknown;
}

const contentStyle = ({ pageMargin }: OrientationContextProperties) => ({ paddingHorizontal: pageMargin });

/** The empty view has margins of its own: it stands in one place in all tabs. */
const emptyStyle = { flexGrow: 1 };

/** A list of the vault with pull to refresh. Without entries it says so, and can still be pulled. */
export function VaultList<Entry>({ isRefreshing, onRefresh, contentContainerStyle, ...list }: VaultListProps<Entry>) {
  const content = useStyles(contentStyle);
  return (
    <FlatList
      // A row that is tapped during a search opens at once.
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      initialNumToRender={14}
      maxToRenderPerBatch={20}
      ListEmptyComponent={<EmptyViewWithTitle title={MessageConstants.Common.noDataFound} />}
      {...list}
      contentContainerStyle={list.data?.length ? [content, contentContainerStyle] : emptyStyle}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={() => onRefresh()} />}
    />
  );
}
