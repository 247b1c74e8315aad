/*
 * Prepares the page, then starts the component in the `root` element. A `ResizeObserver` created
 * before `keepCoveredLayouts` ran would still report the zero sizes of covered pages.
 */
import "expo"; // loads the code of late screens
import type { ComponentType } from "react";
import { AppRegistry } from "react-native";
import { keepCoveredLayouts } from "./scripting/keepCoveredLayouts";
import { loadFakes } from "./scripting/loadFakes";
import { playNotch } from "./scripting/playNotch";

export function registerApp(name: string, component: ComponentType) {
  playNotch();
  keepCoveredLayouts();
  loadFakes();
  AppRegistry.registerComponent(name, () => component);
  AppRegistry.runApplication(name, { rootTag: document.getElementById("root") });
}
