const Environment = require("@react-native/jest-preset/jest/react-native-env");

/** React Native's, with Node's own `fetch`: the requests of a test reach the local back end. */
module.exports = class extends Environment {
  constructor(config, context) {
    super(config, context);
    Object.assign(this.global, { nodeFetch: fetch, isPhoneTest: /\.phone\.test\./.test(context.testPath) });
  }
};
