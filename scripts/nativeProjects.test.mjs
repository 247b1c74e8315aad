import assert from "node:assert/strict";
import { execSync, spawnSync } from "node:child_process";
import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from "node:fs";
import { createRequire } from "node:module";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { after, before, test } from "node:test";
import { readBuildSettings } from "../build-settings.js";
import { root } from "./setup.mjs";

const require = createRequire(import.meta.url);
const plist = require("@expo/plist").default;

/** A release of the second brand, generated in a copy: the developer's own projects and settings stay out of it. */
const copy = mkdtempSync(join(tmpdir(), "native-projects-"));
const development = readBuildSettings({}, {});
const release = {
  ...development,
  FLAVOR: "bwd",
  VARIANT: "PRODUCTION",
  CLIENT_ID: "com.brightward.signon",
  ANDROID_BUILD_NUMBER: "412",
  IOS_BUILD_NUMBER: "6.0.7",
};

const read = (path) => readFileSync(join(copy, path), "utf8");
const manifest = () => read("android/app/src/main/AndroidManifest.xml");
const info = () => plist.parse(read("ios/Brightward/Info.plist"));
const found = (text, pattern) => [...text.matchAll(pattern)].map(([, part]) => part);

before(() => {
  for (const name of ["package.json", "app.config.js", "build-settings.js", "plugins", "assets"]) {
    cpSync(join(root, name), join(copy, name), { recursive: true });
  }
  symlinkSync(join(root, "node_modules"), join(copy, "node_modules"), "junction");
  execSync("npm run native", { cwd: copy, env: { ...process.env, ...release }, stdio: "pipe" });
});
after(() => rmSync(copy, { recursive: true }));

/** The step by which Gradle and Xcode put the settings into the app. */
function embedSettings(environment) {
  const script = join(root, "node_modules/expo-constants/scripts/getAppConfig.js");
  return spawnSync(process.execPath, [script, copy, join(copy, "android")], {
    env: { ...process.env, ...environment },
    encoding: "utf8",
  });
}

test("a build goes through with the settings of its project, and with no others", () => {
  for (const tool of [{}, { PODS_ROOT: "ios/Pods" }]) {
    assert.equal(embedSettings({ ...release, ...tool }).status, 0);
    const { status, stderr } = embedSettings({ ...development, ...tool });
    assert.notEqual(status, 0);
    assert.match(stderr, /FLAVOR is "myCorvane", but \w+\/ was generated for "bwd"/);
    assert.match(stderr, /VARIANT is "DEVELOPMENT", but \w+\/ was generated for "PRODUCTION"/);
  }
});

test("both projects carry their build number, and iOS the push service for customers", () => {
  assert.match(read("android/app/build.gradle"), /versionCode 412\n/);
  assert.equal(info().CFBundleVersion, "6.0.7");
  assert.equal(plist.parse(read("ios/Brightward/Brightward.entitlements"))["aps-environment"], "production");
});

test("sign-on pages and banks find their way back, and iOS may ask for Chrome", () => {
  for (const scheme of ["com.brightward.signon", "com.bwd.prod.mx"]) {
    assert.ok(found(manifest(), /android:scheme="(.*?)"/g).includes(scheme), scheme);
    assert.ok(info().CFBundleURLTypes[0].CFBundleURLSchemes.includes(scheme), scheme);
  }
  assert.ok(info().LSApplicationQueriesSchemes.includes("googlechromes"));
});

test("each brand and environment has the aggregator's scheme that its widget is given", () => {
  const schemes = ["myCorvane", "bwd", "corvaneBusiness"].flatMap((FLAVOR) =>
    ["PRODUCTION", "STAGE"].flatMap((VARIANT) => {
      Object.assign(process.env, development, { FLAVOR, VARIANT });
      return require(join(copy, "app.config.js"))().scheme.filter((scheme) => scheme.endsWith(".mx"));
    }),
  );
  assert.deepEqual(schemes, found(readFileSync(join(root, "src/config/AppConstants.ts"), "utf8"), /"(.*\.mx)"/g));
});

test("Android asks for no permission that nothing uses, the libraries' own included", () => {
  const libraries = Object.keys(JSON.parse(read("package.json")).dependencies)
    .map((name) => `node_modules/${name}/android/src/main/AndroidManifest.xml`)
    .filter((path) => existsSync(join(copy, path)));
  const entries = [manifest(), ...libraries.map(read)].flatMap((text) => found(text, /<uses-permission([^>]*)>/g));
  const nameOf = (entry) => entry.match(/android:name="(?:android\.permission\.)?(.*?)"/)[1];
  const removed = entries.filter((entry) => entry.includes('tools:node="remove"')).map(nameOf);
  const uses = {
    "the back end": ["INTERNET", "ACCESS_NETWORK_STATE"],
    "signing in": ["USE_BIOMETRIC", "USE_FINGERPRINT"],
    notifications: ["POST_NOTIFICATIONS", "VIBRATE"],
    "the notifications' library, for those set for later": ["RECEIVE_BOOT_COMPLETED"],
    "the vault and downloads": ["CAMERA", "READ_EXTERNAL_STORAGE", "WRITE_EXTERNAL_STORAGE"],
    "the Wi-Fi check": ["ACCESS_WIFI_STATE", "ACCESS_COARSE_LOCATION", "ACCESS_FINE_LOCATION"],
  };
  const asked = new Set(entries.map(nameOf).filter((name) => !removed.includes(name)));
  assert.deepEqual([...asked].sort(), Object.values(uses).flat().sort());
});

test("iOS names only what the app uses, in its own words and in both languages", () => {
  const keys = Object.keys(info()).filter((key) => key.endsWith("UsageDescription"));
  assert.deepEqual(keys.map((key) => key.slice(2, -16)).sort(), [
    "Camera",
    "FaceID",
    "LocationWhenInUse",
    "PhotoLibrary",
  ]);
  const [english, french] = ["en", "fr"].map((code) =>
    read(`ios/Brightward/Supporting/${code}.lproj/InfoPlist.strings`),
  );
  for (const key of keys) {
    const line = `${key} = "${info()[key]}";`;
    assert.ok(english.includes(line) && french.includes(`${key} = "`) && !french.includes(line), key);
  }
  assert.equal(info().UIBackgroundModes, undefined);
});

test("push messages in the background use the app's own channel, and a window made anew starts without them", () => {
  const { id } = /const channelId = "(?<id>.*)"/.exec(
    readFileSync(join(root, "src/services/LocalNotificationService.ts"), "utf8"),
  ).groups;
  assert.ok(manifest().includes(`default_notification_channel_id" android:value="${id}"`));
  const activity = read("android/app/src/main/java/com/brightward/mobile/MainActivity.kt");
  assert.match(
    activity,
    /if \(savedInstanceState != null\) setIntent\(android.content.Intent\(\)\)[^}]*super\.onCreate/,
  );
});

test("saved files can be found, and Android backs nothing up", () => {
  assert.deepEqual([info().UIFileSharingEnabled, info().LSSupportsOpeningDocumentsInPlace], [true, true]);
  assert.match(manifest(), /android:requestLegacyExternalStorage="true"/);
  assert.match(manifest(), /android:allowBackup="false"/);
});
