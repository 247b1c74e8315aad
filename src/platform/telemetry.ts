import type { PostHog } from "posthog-react-native";
import { buildSettings } from "./buildSettings";
import { keyValueStore } from "./keyValueStore";

export interface ScreenView {
  screen_name: string;
  screen_class: string;
}

export interface Telemetry {
  setUserId(id: string): void;
  /** What is sent from now on belongs to nobody. */
  forgetUser(): void;
  logScreenView(view: ScreenView): void;
  logEvent(name: string, parameters?: Record<string, unknown>): void;
  /** The label tells in which step of which flow the error was caught. */
  recordError(error: unknown, label?: string): void;
  /** What was sent, kept in the browser and in unit tests only: the labels of errors, without one their texts. */
  readonly errors: string[];
  readonly events: { name: string; parameters?: Record<string, unknown> }[];
  readonly screens: ScreenView[];
}

let client: PostHog | undefined;

/** Loaded at the first use, and only in a build that has a key: it is the heaviest library of all. */
function service() {
  const { ANALYTICS_KEY } = buildSettings;
  if (!ANALYTICS_KEY) return undefined;
  if (!client) {
    const library: typeof import("posthog-react-native") = require("posthog-react-native");
    client = new library.PostHog(ANALYTICS_KEY, {
      // Its own events would report the link that opened the app, and with it an access code.
      captureAppLifecycleEvents: false,
      // Its own file would lie among the documents, which iOS shows to the user.
      customStorage: { getItem: keyValueStore.get, setItem: keyValueStore.set },
    });
  }
  return client;
}

export const telemetry: Telemetry = {
  setUserId: (id) => service()?.identify(id),
  forgetUser: () => service()?.reset(),
  logScreenView: (view) => void service()?.screen(view.screen_name, { ...view }),
  logEvent: (name, parameters) => service()?.capture(name, parameters as Parameters<PostHog["capture"]>[1]),
  recordError: (error, label) => service()?.captureException(error, label ? { label } : undefined),
  errors: [],
  events: [],
  screens: [],
};
