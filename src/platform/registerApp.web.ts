import "expo"; // loads the code of late screens
import type { ComponentType } from "react";
import { AppRegistry } from "react-native";

export function registerApp(name: string, component: ComponentType) {
  AppRegistry.registerComponent(name, () => component);
  AppRegistry.runApplication(name, { rootTag: document.getElementById("root") });
}
