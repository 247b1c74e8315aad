import type { ComponentProps, ReactNode } from "react";
import { SectionList, type SectionListProps, View } from "react-native";
import type { FinancialAccount } from "@/api/useTransactionsApi";
import { MessageConstants } from "@/i18n/MessageConstants";
import { useStyles } from "@/ui/theme/useStyles";
import { EmptyViewWithTitle } from "@/ui/views/EmptyViewWithTitle";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { AccountItem } from "./AccountItem";
import { AccountListHeader } from "./AccountListHeader";
import { accountStyles } from "./accountStyles";
import type { InstitutionGroup } from "./institutionGroups";

interface InstitutionListProps extends SectionListProps<FinancialAccount, InstitutionGroup> {
  row: Omit<ComponentProps<typeof AccountItem>, "accountItem">;
  /** Between an institution's accounts and the line that closes it. */
  below?: (institution: InstitutionGroup["title"]) => ReactNode;
}

const fillsPage = { flexGrow: 1 };

const IndentedLine = () => (
  <View style={useStyles(accountStyles).indented}>
    <ListViewItemSeparator />
  </View>
);

export const InstitutionList = ({ row, below, ...list }: InstitutionListProps) => (
  <SectionList
    contentContainerStyle={fillsPage}
    {...list}
    keyExtractor={(_account, index) => `${index}`}
    initialNumToRender={25} // headers and footers count too
    renderSectionHeader={({ section }) => <AccountListHeader accountHeaderItem={section.title} />}
    renderItem={({ item }) => <AccountItem {...row} accountItem={item} />}
    renderSectionFooter={({ section }) => (
      <>
        {below?.(section.title)}
        <ListViewItemSeparator />
      </>
    )}
    ItemSeparatorComponent={IndentedLine}
    ListEmptyComponent={<EmptyViewWithTitle title={MessageConstants.transactions.noAccounts} />}
  />
);
