import "expo"; // loads the code of late screens
import type { ComponentType } from "react";
import { AppRegistry } from "react-native";
import { playNotch } from "./scripting/playNotch";

/** What metro.config.js and the bundler leave for the page. */
const page = globalThis as unknown as { __SHARED_PART__?: string; __loadBundleAsync: (part: string) => Promise<void> };

const { __SHARED_PART__: sharedPart, __loadBundleAsync: load } = page;
if (sharedPart) page.__loadBundleAsync = (part) => load(sharedPart).then(() => load(part));

export function registerApp(name: string, component: ComponentType) {
  playNotch();
  AppRegistry.registerComponent(name, () => component);
  AppRegistry.runApplication(name, { rootTag: document.getElementById("root") });
}
