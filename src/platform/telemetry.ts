export interface ScreenView {
  screen_name: string;
  screen_class: string;
}

export interface Telemetry {
  setUserId(id: string): void;
  logScreenView(view: ScreenView): void;
  logEvent(name: string, parameters?: Record<string, unknown>): void;
  /** The label tells in which step of which flow the error was caught. */
  recordError(error: unknown, label?: string): void;
  /** What was sent, kept in the browser and in unit tests only: the labels of errors, without one their texts. */
  readonly errors: string[];
  readonly events: { name: string; parameters?: Record<string, unknown> }[];
  readonly screens: ScreenView[];
}

export const telemetry: Telemetry = {
  setUserId() {},
  logScreenView() {},
  logEvent() {},
  recordError() {},
  errors: [],
  events: [],
  screens: [],
};
