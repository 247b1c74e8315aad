const Environment = require("@react-native/jest-preset/jest/react-native-env");

// Jest waits half a second for a worker that has nothing more to do, and then reports a leak. To free its gigabyte in good
// order takes longer, so it ends at once. A true leak keeps this event from coming.
if (process.send) process.once("beforeExit", () => process.kill(process.pid, "SIGKILL"));

/** React Native's, with Node's own `fetch`: the requests of a test reach the local back end. */
module.exports = class extends Environment {
  constructor(config, context) {
    super(config, context);
    Object.assign(this.global, { nodeFetch: fetch, isPhoneTest: /\.phone\.test\./.test(context.testPath) });
  }
};
