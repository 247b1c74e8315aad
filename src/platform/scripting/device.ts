/** What plays the phone in the browser and in unit tests. Both reach it as `device`, the browser's console too. */
export interface Device {
  /** Every answer as at the start, every record empty. */
  reset(): void;
  /**
   * `typeof import` takes a type alone: naming a fake here loads no module, and its type follows
   * what the module exports.
   */
  alert: typeof import("@/platform/alert.web").alerts;
  appearance: typeof import("@/platform/appearance.web").appearance;
  appState: typeof import("@/platform/appState.web").appState;
  backButton: typeof import("@/platform/backButton.web").backButton;
  backgroundTask: typeof import("@/platform/backgroundTask.web").backgroundTask;
  /**
   * Assigning to a method here replaces its answer until the next `reset`; the app's calls still
   * land in `calls`.
   */
  biometrics: typeof import("@/platform/biometrics.web").biometrics;
  cardScanner: typeof import("@/platform/modules/cardScanner.web").cardScanner;
  clipboard: typeof import("@/platform/clipboard.web").clipboard;
  clock: typeof import("@/platform/clock.web").clock;
  deviceInfo: typeof import("@/platform/deviceInfo.web").deviceInfo;
  deviceRisk: typeof import("@/platform/modules/deviceRisk.web").deviceRisk;
  dynamicLinks: typeof import("@/platform/dynamicLinks.web").dynamicLinks;
  files: typeof import("@/platform/files.web").files;
  /**
   * The key, not the export's name, is what `expose` takes and what a test writes after `device.`.
   */
  hostedIdentity: typeof import("@/platform/hostedIdentity.web").identityService;
  keyboard: typeof import("@/platform/keyboard.web").keyboard;
  links: typeof import("@/platform/links.web").links;
  localNotifications: typeof import("@/platform/localNotifications.web").localNotifications;
  locationServices: typeof import("@/platform/permissions.web").locationServices;
  oauth: typeof import("@/platform/oauth.web").oauth;
  permissions: typeof import("@/platform/permissions.web").permissions;
  pickers: typeof import("@/platform/pickers.web").pickers;
  push: typeof import("@/platform/push.web").push;
  /**
   * Made without `scripted`, so it has no `calls`. `device.reachability.change({ isConnected:
   * false })` plays an outage.
   */
  reachability: typeof import("@/platform/reachability.web").reachability;
  /**
   * Has lists of its own in place of `calls`, such as `device.telemetry.events`.
   */
  telemetry: typeof import("@/platform/telemetry.web").telemetry;
  TokenModule: typeof import("@/platform/modules/TokenModule.web").TokenModule;
  VAZIdariz: typeof import("@/platform/modules/VAZIdariz.web").VAZIdariz;
  VPNModule: typeof import("@/platform/modules/VPNModule.web").VPNModule;
  webPages: typeof import("@/platform/webPages.web").webPages;
  windowSize: typeof import("@/platform/windowSize.web").windowSize;
}

declare global {
  // It must be `var`: `let` or `const` would not declare a property of `globalThis`, which
  // `expose` assigns. In a build that isn't for development `expose` returns before that, so app
  // code can't count on `device`.
  var device: Device;
}
