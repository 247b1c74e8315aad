const { withAndroidManifest, withInfoPlist } = require("expo/config-plugins");

const schemes = ["mailto", "tel", "sms"];
/** The partner sign-on on iOS can run in Chrome. */
const browserSchemes = ["googlechrome", "googlechromes"];

/** Without these entries the phones say that no app can write a mail, call a number or send a text message. */
module.exports = (config) => {
  const forAndroid = withAndroidManifest(config, (project) => {
    const { manifest } = project.modResults;
    const intents = schemes.map((scheme) => ({
      action: [{ $: { "android:name": "android.intent.action.VIEW" } }],
      data: [{ $: { "android:scheme": scheme } }],
    }));
    const [first, ...others] = manifest.queries ?? [];
    manifest.queries = [{ ...first, intent: [...(first?.intent ?? []), ...intents] }, ...others];
    return project;
  });
  return withInfoPlist(forAndroid, (project) => {
    project.modResults.LSApplicationQueriesSchemes = [...schemes, ...browserSchemes];
    return project;
  });
};
