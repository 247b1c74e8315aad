const { withInfoPlist } = require("expo/config-plugins");

/** The task manager claims this background mode for every app. This one fetches nothing in the background. */
module.exports = (config) =>
  withInfoPlist(config, (project) => {
    const { UIBackgroundModes = [], ...others } = project.modResults;
    const modes = UIBackgroundModes.filter((mode) => mode !== "fetch");
    project.modResults = modes.length > 0 ? { ...others, UIBackgroundModes: modes } : others;
    return project;
  });
