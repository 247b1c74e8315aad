jest.mock("@react-native-async-storage/async-storage", () =>
  require("@react-native-async-storage/async-storage/jest/async-storage-mock"),
);
// Icons otherwise draw themselves a second time, once their font has loaded.
jest.mock("expo-font", () => ({ ...jest.requireActual("expo-font"), isLoaded: () => true }));
// The drawer reads this deprecated property, which warns.
Object.defineProperty(require("react-native"), "InteractionManager", { value: undefined });
require("./src/stores/allowAssignments");
global.fetch = global.nodeFetch;
// It meets the network that the tests play in the place of `fetch`.
global.XMLHttpRequest = class {
  open(method, url) {
    this.given = [url, { method }];
  }
  send() {
    global.fetch(...this.given).then(this.onload, this.onerror);
  }
  abort() {}
};
// The app's configuration as it stands in a clone, whatever this machine builds.
Object.assign(require("expo-constants").default.expoConfig, {
  version: "6.0.0",
  extra: require("./build-settings").readBuildSettings({}, {}),
});
if (global.isPhoneTest) require("./src/test/phone/phoneSide");
