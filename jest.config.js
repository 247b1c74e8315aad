const shared = {
  // The app's time passes only when a test says so: no animation outlives its test, and a busy machine ends no pause.
  fakeTimers: {
    enableGlobally: true,
    doNotFake: ["nextTick", "setImmediate", "clearImmediate", "queueMicrotask", "performance", "hrtime"],
  },
  testEnvironment: "<rootDir>/src/test/environment.js",
  resolver: "react-native-worklets/jest/resolver.js",
  setupFiles: ["react-native-gesture-handler/jestSetup.js", "<rootDir>/jest.setup.js"],
  // The browser's side of an adapter, where there is one, serves the tests too.
  moduleNameMapper: { "^@/platform/(?!os$)(.*)$": ["<rootDir>/src/platform/$1.web", "<rootDir>/src/platform/$1"] },
  transform: { "\\.mjs$": "babel-jest" }, // beside the preset's, which knows no such files
  // Many packages are ES modules only. The preset's snapshot resolvers load side by side after the last test:
  // Babel would then translate itself and fail.
  transformIgnorePatterns: [
    "/react-native-reanimated/plugin/",
    "/@react-native/babel-preset/",
    "/jest-expo/src/snapshot/",
  ],
  testPathIgnorePatterns: ["/node_modules/", "/e2e/"],
};

module.exports = {
  testTimeout: 60_000, // the first test of a file loads its modules, which takes long on a busy machine
  projects: [
    { preset: "jest-expo/ios", ...shared },
    { preset: "jest-expo/android", ...shared },
  ],
};
