/** What plays the phone in the browser and in unit tests. Both reach it as `device`, the browser's console too. */
export interface Device {
  /** Every answer as at the start, every record empty. */
  reset(): void;
  alert: typeof import("./alert.web").alerts;
  appearance: typeof import("./appearance.web").appearance;
  appState: typeof import("./appState.web").appState;
  backButton: typeof import("./backButton.web").backButton;
  backgroundTask: typeof import("./backgroundTask.web").backgroundTask;
  biometrics: typeof import("./biometrics.web").biometrics;
  cardScanner: typeof import("./cardScanner.web").cardScanner;
  clipboard: typeof import("./clipboard.web").clipboard;
  clock: typeof import("./clock.web").clock;
  deviceInfo: typeof import("./deviceInfo.web").deviceInfo;
  deviceRisk: typeof import("./deviceRisk.web").deviceRisk;
  dynamicLinks: typeof import("./dynamicLinks.web").dynamicLinks;
  files: typeof import("./files.web").files;
  hostedIdentity: typeof import("./hostedIdentity.web").identityService;
  keyboard: typeof import("./keyboard.web").keyboard;
  links: typeof import("./links.web").links;
  localNotifications: typeof import("./localNotifications.web").localNotifications;
  locationServices: typeof import("./permissions.web").locationServices;
  oauth: typeof import("./oauth.web").oauth;
  permissions: typeof import("./permissions.web").permissions;
  pickers: typeof import("./pickers.web").pickers;
  push: typeof import("./push.web").push;
  reachability: typeof import("./reachability.web").reachability;
  telemetry: typeof import("./telemetry.web").telemetry;
  TokenModule: typeof import("./TokenModule.web").TokenModule;
  VAZIdariz: typeof import("./VAZIdariz.web").VAZIdariz;
  VPNModule: typeof import("./VPNModule.web").VPNModule;
  windowSize: typeof import("./windowSize.web").windowSize;
}

declare global {
  var device: Device;
}
