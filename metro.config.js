const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);
const serialize = config.serializer.customSerializer;

/**
 * In a built web page the late parts share a script, which the page would load before its start. It comes with the first
 * late part instead: `registerApp` looks for its address.
 */
config.serializer.customSerializer = async (...input) => {
  const output = await serialize(...input);
  const scripts = output.artifacts?.filter(({ type }) => type === "js") ?? [];
  const shared = scripts.find(({ filename }) => filename.includes("/__common-"));
  const first = scripts.find(({ filename }) => filename.includes("/__expo-metro-runtime-"));
  if (shared && first) {
    shared.metadata.isAsync = true;
    first.source = `var __SHARED_PART__=${JSON.stringify(`/${shared.filename}`)};${first.source}`;
  }
  return output;
};

module.exports = config;
