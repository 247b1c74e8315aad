const { withMainActivity } = require("expo/config-plugins");

const head = "class MainActivity : ReactActivity() {";
const start = "super.onCreate(null)";

/**
 * Android hands out the link or push message that opened the app's window again, though it was answered long ago: when it
 * makes the window anew (after a change of font size, display size or language), and to who comes back by the list of
 * recent apps.
 */
const forgetAnswered = `val isFromHistory = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) setIntent(android.content.Intent())`;

/** A link that finds the app ended in the background arrives before the script, which asks for it once it has loaded. */
const keepNew = `override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }`;

module.exports = (config) =>
  withMainActivity(config, (project) => {
    const { contents } = project.modResults;
    if (![head, start].every((line) => contents.includes(line))) {
      throw new Error("The template no longer starts its window as this plugin expects.");
    }
    project.modResults.contents = contents
      .replace(head, `${head}\n  ${keepNew}\n`)
      .replace(start, `${forgetAnswered}\n    ${start}`);
    return project;
  });
