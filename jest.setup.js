jest.mock("@react-native-async-storage/async-storage", () =>
  require("@react-native-async-storage/async-storage/jest/async-storage-mock"),
);
// Icons otherwise draw themselves a second time, once their font has loaded.
jest.mock("expo-font", () => ({ ...jest.requireActual("expo-font"), isLoaded: () => true }));
// The drawer reads this deprecated property, which warns.
Object.defineProperty(require("react-native"), "InteractionManager", { value: undefined });
require("./src/stores/allowAssignments");
global.fetch = global.nodeFetch;
// A sign of life goes by React Native's own class. Its Kotlin or Objective-C, played here, meets the network that the
// tests play in the place of `fetch`.
const { DeviceEventEmitter, NativeModules } = require("react-native");
let lastId = 0;
NativeModules.Networking.sendRequest = (...given) => {
  const isIOS = typeof given[0] === "object";
  const [{ method, url }, tellId] = isIOS ? given : [{ method: given[0], url: given[1] }];
  const id = isIOS ? ++lastId : given[2];
  if (isIOS) tellId(id);
  const end = (error) => DeviceEventEmitter.emit("didCompleteNetworkResponse", [id, error, false]);
  global.fetch(url, { method }).then(
    () => end(null),
    ({ message }) => end(message),
  );
};
Object.defineProperty(global, "XMLHttpRequest", {
  get: () => require("react-native/Libraries/Network/XMLHttpRequest").default,
});
// The app's configuration as it stands in a clone, whatever this machine builds.
Object.assign(require("expo-constants").default.expoConfig, {
  version: "6.0.0",
  extra: require("./build-settings").readBuildSettings({}, {}),
});
if (global.isPhoneTest) require("./src/test/phone/phoneSide");
