/** What plays the phone in the browser and in unit tests. Both reach it as `device`, the browser's console too. */
export interface Device {
  /** Every answer as at the start, every record empty. */
  reset(): void;
  TokenModule: typeof import("./TokenModule.web").TokenModule;
  VAZIdariz: typeof import("./VAZIdariz.web").VAZIdariz;
  VPNModule: typeof import("./VPNModule.web").VPNModule;
  alert: typeof import("./alert.web").alerts;
  appState: typeof import("./appState.web").appState;
  appearance: typeof import("./appearance.web").appearance;
  backButton: typeof import("./backButton.web").backButton;
  biometrics: typeof import("./biometrics.web").biometrics;
  clock: typeof import("./clock.web").clock;
  deviceInfo: typeof import("./deviceInfo.web").deviceInfo;
  links: typeof import("./links.web").links;
  locationServices: typeof import("./permissions.web").locationServices;
  permissions: typeof import("./permissions.web").permissions;
  reachability: typeof import("./reachability.web").reachability;
  telemetry: typeof import("./telemetry.web").telemetry;
  windowSize: typeof import("./windowSize.web").windowSize;
}

declare global {
  var device: Device;
}
