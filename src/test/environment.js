const { setFlagsFromString } = require("node:v8");
const { runInNewContext } = require("node:vm");
const Environment = require("@react-native/jest-preset/jest/react-native-env");

// Left to itself, a worker keeps the garbage of earlier files, up to gigabytes.
setFlagsFromString("--expose-gc");
const collectGarbage = runInNewContext("gc");
const mostMemory = 500e6; // bytes

/** React Native's, with Node's own `fetch`: the requests of a test reach the local back end. */
module.exports = class extends Environment {
  constructor(config, context) {
    if (process.memoryUsage.rss() > mostMemory) collectGarbage();
    super(config, context);
    Object.assign(this.global, { nodeFetch: fetch, isPhoneTest: /\.phone\.test\./.test(context.testPath) });
  }
};
