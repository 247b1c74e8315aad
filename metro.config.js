const { getDefaultConfig } = require("expo/metro-config");
const { readBuildSettings } = require("./build-settings");
const { cutIconFonts } = require("./icon-fonts");

const config = getDefaultConfig(__dirname);

// The browser's build has the settings written into a module, which the cache would keep when they change.
config.cacheVersion = JSON.stringify(readBuildSettings(process.env));

// A module is evaluated when something of it is first used. One that is there for its effect is imported by index.ts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = cutIconFonts().then((cutFileOf) => {
  config.resolver.resolveRequest = (context, name, platform) =>
    context.resolveRequest(context, cutFileOf(name) ?? name, platform);
  return config;
});
