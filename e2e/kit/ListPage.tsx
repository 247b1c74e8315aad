/*
 * Fills a virtual list with many rows, each built from several of the kit's components, to try out
 * scrolling. The rows are plain numbers, and a row draws everything from its number.
 */
import { FlatList } from "react-native";
import { Container } from "@/ui/base/Container";
import { Text } from "@/ui/base/Text";
import { View } from "@/ui/base/View";
import { AppThemeIcon } from "@/ui/icons/AppThemeIcon";
import { ListViewItemSeparator } from "@/ui/views/ListViewItemSeparator";
import { Switch } from "@/ui/views/Switch";

/**
 * The numbers run from 1 to 500 without repeats, so each one, turned into a string, serves as its
 * row's key.
 */
const rows = Array.from({ length: 500 }, (_row, index) => index + 1);

/**
 * The number also sets the switch: on in row 2, off in row 3. Its handler does nothing, so the
 * value passed in never changes.
 */
const Row = ({ number }: { number: number }) => (
  <View
    screenBackground
    enforceChildProperties
    viewStyle={{ flexDirection: "row", alignItems: "center", gap: 12, padding: 14 }}
  >
    <AppThemeIcon materialIcon overrideIconColor sectionHeaderTitle name="star-border" size={24} />
    <View enforceChildProperties viewStyle={{ flex: 1 }}>
      <Text semiBold style={{ fontSize: 15 }}>{`Row ${number}`}</Text>
      <Text subTabTitle style={{ fontSize: 12 }}>
        Made of the kit's components
      </Text>
    </View>
    <Switch value={number % 2 === 0} onValueChange={() => {}} accessibilityLabel={`switch ${number}`} />
  </View>
);

/** 500 rows, to be scrolled without blank areas. */
export const ListPage = () => (
  <Container screenBackground>
    <View override enforceChildProperties viewStyle={{ flex: 1 }}>
      <FlatList
        testID="list"
        data={rows}
        keyExtractor={String}
        ItemSeparatorComponent={ListViewItemSeparator}
        renderItem={({ item }) => <Row number={item} />}
      />
    </View>
  </Container>
);
