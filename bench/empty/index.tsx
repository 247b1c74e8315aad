import { registerRootComponent } from "expo";
import { Text } from "react-native";

/** What the toolchain weighs by itself. */
registerRootComponent(() => <Text>Hello</Text>);
