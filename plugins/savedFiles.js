const { AndroidConfig, withAndroidManifest, withInfoPlist } = require("expo/config-plugins");

/** Lets the user find what the app saves: Android 10 opens its Downloads, iOS shows the app's documents in Files. */
module.exports = (config) => {
  const forAndroid = withAndroidManifest(config, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    application.$["android:requestLegacyExternalStorage"] = "true";
    return project;
  });
  return withInfoPlist(forAndroid, (project) => {
    Object.assign(project.modResults, { UIFileSharingEnabled: true, LSSupportsOpeningDocumentsInPlace: true });
    return project;
  });
};
