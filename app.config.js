const { existsSync, readFileSync } = require("node:fs");
const { readBuildSettings } = require("./build-settings");

const localFile = `${__dirname}/build-settings.local.json`;
const brands = {
  myCorvane: { name: "MyCorvane", id: "com.corvane.mobile" },
  bwd: { name: "Brightward", id: "com.brightward.mobile" },
  corvaneBusiness: { name: "Corvane Business Suite", id: "com.corvane.business" },
};

module.exports = () => {
  const settings = readBuildSettings(
    process.env,
    existsSync(localFile) ? JSON.parse(readFileSync(localFile, "utf8")) : {},
  );
  const brand = brands[settings.FLAVOR];
  return {
    name: brand.name,
    slug: "protect-suite",
    version: "6.0.0",
    scheme: brand.id,
    userInterfaceStyle: "automatic",
    web: { bundler: "metro", output: "single" },
    android: { package: brand.id },
    ios: { bundleIdentifier: brand.id, supportsTablet: true },
    plugins: [
      "expo-secure-store",
      "expo-local-authentication",
      "expo-notifications",
      "expo-location",
      "expo-image-picker",
      "expo-background-task",
      ["./plugins/registeredName", { name: "ProtectSuiteApp" }],
    ],
    extra: settings,
  };
};
