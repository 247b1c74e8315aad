import { requireOptionalNativeModule } from "expo";
import { NativeEventEmitter, NativeModules } from "react-native";
import type { Unsubscribe } from "@/platform/listeners";
import { MissingModuleError } from "./MissingModuleError";

export const findNativeModule = <Module>(name: string) =>
  requireOptionalNativeModule<Module>(name) ?? (NativeModules[name] as Module | undefined);

/** One of the app's own native modules. A build that it isn't linked into fails at the first call. */
export function nativeModule<Module>(name: string): Module {
  const module = findNativeModule<Module>(name);
  if (!module) throw new MissingModuleError(name);
  return module;
}

interface Emitter {
  addListener(event: string, listener: (data: unknown) => void): { remove(): void };
}

/** Without the module no event ever comes. */
export function onNativeEvent<Data>(name: string, event: string, listener: (data: Data) => void): Unsubscribe {
  const old = NativeModules[name];
  const emitter: Emitter | null = requireOptionalNativeModule<Emitter>(name) ?? (old && new NativeEventEmitter(old));
  const subscription = emitter?.addListener(event, listener as (data: unknown) => void);
  return () => subscription?.remove();
}
