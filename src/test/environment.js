const Environment = require("@react-native/jest-preset/jest/react-native-env");

// Left to itself, a worker with nothing more to do frees its memory piece by piece. Jest waits half a second for that
// and then reports a leak. A true leak keeps this event from coming.
if (process.send) process.once("beforeExit", () => process.exit());

/** React Native's, with Node's own `fetch`: the requests of a test reach the local back end. */
module.exports = class extends Environment {
  constructor(config, context) {
    super(config, context);
    Object.assign(this.global, { nodeFetch: fetch, isPhoneTest: /\.phone\.test\./.test(context.testPath) });
  }
};
