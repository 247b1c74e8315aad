const { withAppDelegate, withMainActivity } = require("expo/config-plugins");

/** The native side starts the component that the app registers; the template looks for "main". */
const started = (source, name) => {
  const changed = source.replace(/(getMainComponentName\(\): String = |withModuleName: )"main"/, `$1"${name}"`);
  if (changed === source) throw new Error("The template no longer names its component where this plugin looks for it.");
  return changed;
};

module.exports = (config, { name }) => {
  const rename = (project) => {
    project.modResults.contents = started(project.modResults.contents, name);
    return project;
  };
  return withAppDelegate(withMainActivity(config, rename), rename);
};
