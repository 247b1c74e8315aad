import { FlatList, type FlatListProps } from "react-native";
import { EmptyViewWithTitle } from "@/ui/views/EmptyViewWithTitle";

interface ReportListProps<Row> extends FlatListProps<Row> {
  emptyText: string;
}

const fillsPage = { flexGrow: 1 };

/** Rows of a credit report: they have no ids, and their order never changes. */
export const ReportList = <Row,>({ emptyText, contentContainerStyle, ...props }: ReportListProps<Row>) => (
  <FlatList
    keyExtractor={(_row, index) => `${index}`}
    ListEmptyComponent={<EmptyViewWithTitle title={emptyText} />}
    contentContainerStyle={[fillsPage, contentContainerStyle]}
    {...props}
  />
);
