const { existsSync } = require("node:fs");
const { readBuildSettings } = require("./build-settings");

/** Of the push service; a build without it gets no push messages. */
const pushFile = `${__dirname}/google-services.json`;
const brands = {
  myCorvane: { name: "MyCorvane", id: "com.corvane.mobile", iconGround: "#004364" },
  bwd: { name: "Brightward", id: "com.brightward.mobile", iconGround: "#FFFFFF" },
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
  const path = `./node_modules/@expo-google-fonts/open-sans/${file}.ttf`;
  return { fontFamily, fontDefinitions: [{ path, weight, style }] };
});

module.exports = () => {
  const settings = readBuildSettings(process.env);
  const brand = brands[settings.FLAVOR];
  const drawn = (name) => `./assets/${settings.FLAVOR}/${name}.png`;
  return {
    name: brand.name,
    slug: "protect-suite",
    version: "6.0.0",
    scheme: [...new Set([brand.id, settings.CLIENT_ID])], // sign-on pages come back by them
    userInterfaceStyle: "automatic",
    icon: drawn("icon"),
    web: { bundler: "metro", output: "single", favicon: drawn("icon") },
    android: {
      package: brand.id,
      googleServicesFile: existsSync(pushFile) ? pushFile : undefined,
      permissions: ["ACCESS_BACKGROUND_LOCATION", "READ_PHONE_STATE"],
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
      ["expo-notifications", { icon: drawn("notification"), color: "#004364" }],
      "expo-location",
      ["expo-image-picker", { microphonePermission: false }],
      "./plugins/contactApps",
      ["./plugins/registeredName", { name: "ProtectSuiteApp" }],
    ],
    extra: settings,
  };
};
