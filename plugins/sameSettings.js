const { readFileSync, writeFileSync } = require("node:fs");
const { basename, join } = require("node:path");
const { withDangerousMod } = require("expo/config-plugins");

/** What the generated projects hold in their icons, names, schemes and links. */
const names = ["FLAVOR", "VARIANT", "CLIENT_ID", "LINK_HOST"];
const noteName = "generated-for.json";

/** Gradle and Xcode run this script of expo-constants to put the settings into the app; only Xcode has PODS_ROOT. */
function platformBeingBuilt() {
  if (basename(process.argv[1] ?? "") !== "getAppConfig.js") return undefined;
  return process.env.PODS_ROOT ? "ios" : "android";
}

function refuseOtherSettings(platform, settings) {
  const generated = JSON.parse(readFileSync(join(__dirname, "..", platform, noteName), "utf8"));
  const faults = names
    .filter((name) => settings[name] !== generated[name])
    .map((name) => `- ${name} is "${settings[name]}", but ${platform}/ was generated for "${generated[name]}"\n`);
  if (faults.length === 0) return;
  const remedy = "Put the settings into build-settings.local.json, which every tool reads, and run `npm run native`.";
  throw new Error(`Build settings:\n${faults.join("")}${remedy}`);
}

/**
 * Gradle and Xcode read the settings anew, without the variables that `npm run native` was given. So each project notes
 * what it was generated for, and a build with other settings fails.
 */
module.exports = (config) => {
  const settings = config.extra;
  const platform = platformBeingBuilt();
  if (platform) refuseOtherSettings(platform, settings);
  const note = (project) => {
    writeFileSync(join(project.modRequest.platformProjectRoot, noteName), JSON.stringify(settings, names, 2));
    return project;
  };
  return withDangerousMod(withDangerousMod(config, ["android", note]), ["ios", note]);
};
