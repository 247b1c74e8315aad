/**
 * Builds the Expo configuration of one brand's app from the build settings in the environment. The
 * exported function reads the settings, picks the brand by `FLAVOR`, and derives from both the
 * application ids, link schemes, picture paths and plugin options. The fonts and permission texts
 * are tables built once, when the module loads, and both platforms draw on them. The settings are
 * also handed on whole as `extra`.
 */
const { existsSync } = require("node:fs");
const { pushFile, readBuildSettings } = require("./build-settings");

/**
 * The keys are the values that `FLAVOR` may take and also the names of the picture folders that
 * assets/draw.ts fills, so a new brand needs the same key in both places. A brand without
 * `aggregatorId` gets no scheme for returning from the aggregator.
 */
const brands = {
  myCorvane: { name: "MyCorvane", id: "com.corvane.mobile", iconGround: "#004364", aggregatorId: "com.corvane" },
  bwd: { name: "Brightward", id: "com.brightward.mobile", iconGround: "#FFFFFF", aggregatorId: "com.bwd" },
  corvaneBusiness: { name: "Corvane Business Suite", id: "com.corvane.business", iconGround: "#262626" },
};

/** Android finds a font by the name given here, iOS by the one in the font itself; both are the same. */
const fonts = [
  ["OpenSans-Regular", "400Regular/OpenSans_400Regular", 400],
  ["OpenSans-Medium", "500Medium/OpenSans_500Medium", 500],
  ["OpenSans-SemiBold", "600SemiBold/OpenSans_600SemiBold", 600],
  ["OpenSans-Bold", "700Bold/OpenSans_700Bold", 700],
  ["OpenSans-ExtraBold", "800ExtraBold/OpenSans_800ExtraBold", 800],
  ["OpenSans-LightItalic", "300Light_Italic/OpenSans_300Light_Italic", 300, "italic"],
].map(([fontFamily, file, weight, style]) => {
  // `file` holds folder and file name together: "400Regular/OpenSans_400Regular" leads to
  // open-sans/400Regular/OpenSans_400Regular.ttf.
  const path = `./node_modules/@expo-google-fonts/open-sans/${file}.ttf`;
  // Rows without a fourth entry leave `style` undefined. The iOS list below reads just
  // `fontDefinitions[0]`, so a second definition in a family would reach Android but not iOS.
  return { fontFamily, fontDefinitions: [{ path, weight, style }] };
});

/** What iOS shows with its questions for a permission. */
const usageTexts = {
  en: {
    NSCameraUsageDescription: "The camera takes the photos and scans the cards that you add to your vault.",
    NSPhotoLibraryUsageDescription: "The photos that you choose are added to your vault.",
    NSFaceIDUsageDescription: "Face ID signs you in and unlocks the app.",
    NSLocationWhenInUseUsageDescription:
      "The phone scan needs your location to identify your Wi-Fi network and check that it is secure.",
  },
  fr: {
    NSCameraUsageDescription:
      "L’appareil photo sert à prendre les photos et à numériser les cartes que vous ajoutez à votre chambre forte.",
    NSPhotoLibraryUsageDescription: "Les photos que vous choisissez sont ajoutées à votre chambre forte.",
    NSFaceIDUsageDescription: "Face ID sert à ouvrir votre session et à déverrouiller l’application.",
    NSLocationWhenInUseUsageDescription:
      "L’analyse du téléphone a besoin de votre position pour reconnaître votre réseau Wi-Fi et vérifier qu’il est sécurisé.",
  },
};

module.exports = () => {
  const settings = readBuildSettings(process.env);
  // `FLAVOR` has to be a key of `brands`: for another value `brand` is undefined, and reading
  // `brand.aggregatorId` below throws.
  const brand = brands[settings.FLAVOR];
  // With the flavor "bwd", `drawn("icon")` is "./assets/bwd/icon.png". The names asked for below
  // must be among the pictures that assets/draw.ts writes.
  const drawn = (name) => `./assets/${settings.FLAVOR}/${name}.png`;
  const { VARIANT } = settings;
  // "com.bwd" becomes "com.bwd.prod.mx" for PRODUCTION and "com.bwd.stage.mx" for any other
  // variant. Without an aggregator id the value is undefined, which `filter(Boolean)` takes out of
  // `scheme`.
  const aggregatorScheme =
    brand.aggregatorId && `${brand.aggregatorId}.${VARIANT === "PRODUCTION" ? "prod" : "stage"}.mx`;
  // The set under `scheme` keeps one entry if the client id equals the brand's id. Android takes
  // its build number as a number and iOS as a text, hence the two conversions. `LINK_HOST` feeds
  // both the Android intent filter and the iOS associated domain, so https links open the app on
  // either platform for the same host.
  return {
    name: brand.name,
    slug: "protect-suite",
    version: "6.0.0",
    // Sign-on pages come back by them, the banks' by the account aggregator's.
    scheme: [...new Set([brand.id, settings.CLIENT_ID, aggregatorScheme])].filter(Boolean),
    locales: { en: { ios: usageTexts.en }, fr: { ios: usageTexts.fr } },
    userInterfaceStyle: "automatic",
    icon: drawn("icon"),
    web: { bundler: "metro", output: "single", favicon: drawn("icon") },
    android: {
      package: brand.id,
      versionCode: Number(settings.ANDROID_BUILD_NUMBER),
      allowBackup: false,
      googleServicesFile: existsSync(pushFile) ? pushFile : undefined,
      blockedPermissions: ["android.permission.SYSTEM_ALERT_WINDOW"], // the template's; a debug build keeps its own
      intentFilters: [
        {
          action: "VIEW",
          autoVerify: true,
          data: [{ scheme: "https", host: settings.LINK_HOST }],
          category: ["BROWSABLE", "DEFAULT"],
        },
      ],
      adaptiveIcon: {
        foregroundImage: drawn("foreground"),
        monochromeImage: drawn("monochrome"),
        backgroundColor: brand.iconGround,
      },
    },
    ios: {
      bundleIdentifier: brand.id,
      buildNumber: `${settings.IOS_BUILD_NUMBER}`,
      infoPlist: { ...usageTexts.en },
      // Only what Apple exempts: https, and the deciphering of credentials for a sign-on. A VPN client needs its own answer.
      config: { usesNonExemptEncryption: false },
      supportsTablet: true,
      associatedDomains: [`applinks:${settings.LINK_HOST}`],
    },
    plugins: [
      [
        "expo-font",
        {
          android: { fonts },
          ios: { fonts: fonts.map(({ fontDefinitions }) => fontDefinitions[0].path) },
        },
      ],
      [
        "expo-splash-screen",
        {
          image: drawn("launch"),
          imageWidth: 288,
          backgroundColor: "#FFFFFF",
          dark: { image: drawn("launchDark"), backgroundColor: "#000000" },
        },
      ],
      "expo-secure-store",
      "expo-local-authentication",
      [
        "expo-notifications",
        {
          icon: drawn("notification"),
          color: "#004364",
          defaultChannel: "my_channel_01", // else Android makes one of its own for what comes in the background
          mode: ["PRODUCTION", "STAGE"].includes(VARIANT) ? "production" : "development",
        },
      ],
      [
        "expo-location",
        { locationAlwaysAndWhenInUsePermission: false, locationAlwaysPermission: false, motionUsagePermission: false },
      ],
      ["expo-image-picker", { microphonePermission: false }],
      "./plugins/otherApps",
      "./plugins/savedFiles",
      "./plugins/newWindow",
      "./plugins/sameSettings",
      ["./plugins/registeredName", { name: "ProtectSuiteApp" }],
    ],
    extra: settings,
  };
};
