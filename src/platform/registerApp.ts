import "expo"; // sets up the process
import type { ComponentType } from "react";
import { AppRegistry } from "react-native";

/** The native side starts the component of this name. */
export const registerApp = (name: string, component: ComponentType) =>
  AppRegistry.registerComponent(name, () => component);
