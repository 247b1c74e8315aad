import { createContext, type PropsWithChildren, useContext } from "react";
import { View } from "react-native";

const wholeArea = { flex: 1 };

const ShownContext = createContext(true);

/** Whether the user sees this page: no other tab, of its own view or of one around it, is chosen. */
export const useIsTabShown = () => useContext(ShownContext);

/** One of several pages that stay open. A browser's Tab key would walk through those that aren't shown. */
export const TabPage = ({ isShown, children }: PropsWithChildren<{ isShown: boolean }>) => (
  <View testID="tab_page" style={wholeArea} {...{ inert: !isShown }}>
    <ShownContext value={useIsTabShown() && isShown}>{children}</ShownContext>
  </View>
);
