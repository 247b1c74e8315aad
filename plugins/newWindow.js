const { withMainActivity } = require("expo/config-plugins");

const start = "super.onCreate(null)";

/**
 * After a change of font size, display size or language Android makes the app's window anew and hands it the link or push
 * message that started the app, which was answered long ago. Only a start from new brings one that counts.
 */
module.exports = (config) =>
  withMainActivity(config, (project) => {
    const { contents } = project.modResults;
    if (!contents.includes(start)) throw new Error("The template no longer starts its window as this plugin expects.");
    const forget = "if (savedInstanceState != null) setIntent(android.content.Intent())";
    project.modResults.contents = contents.replace(start, `${forget}\n    ${start}`);
    return project;
  });
