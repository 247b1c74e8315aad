import { isDevelopmentBuild } from "@/platform/buildSettings";
import type { Device } from "./device";

export interface Call {
  name: string;
  arguments: unknown[];
}

export type Scripted<T> = T & {
  /** What the app called, the latest last. */
  readonly calls: Call[];
};

const mostCalls = 500;
const resets: (() => void)[] = [];

/** Puts a fake where tests and the browser's console reach it: `device.NAME`. */
export function expose<Name extends keyof Device>(name: Name, fake: Device[Name], reset: () => void) {
  if (!isDevelopmentBuild) return;
  resets.push(reset);
  globalThis.device ??= {
    reset: () => {
      for (const restore of resets) restore();
    },
  } as Device;
  globalThis.device[name] = fake;
}

/**
 * A facility that the browser lacks, played by a script. A test replaces an answer:
 * `device.biometrics.authenticate = async () => { throw new Error("UserCancel") }`.
 */
export function scripted<T extends object>(name: Exclude<keyof Device, "reset">, defaults: T): Scripted<T> {
  const calls: Call[] = [];
  const fake = { ...defaults, calls };
  const answers = new Map<string, unknown>();
  for (const [key, answer] of Object.entries(defaults)) {
    if (typeof answer !== "function") continue;
    const recorded = (...given: unknown[]) => {
      calls.push({ name: key, arguments: given });
      if (calls.length > mostCalls) calls.shift();
      return (answers.get(key) ?? answer).apply(fake, given);
    };
    Object.defineProperty(fake, key, {
      configurable: true, // a unit test may spy on it
      enumerable: true,
      get: () => recorded,
      set: (replacement: unknown) => answers.set(key, replacement),
    });
  }
  expose(name, fake as never, () => {
    calls.length = 0;
    answers.clear();
  });
  return fake;
}
