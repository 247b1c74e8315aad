import assert from "node:assert/strict";
import { exec, spawnSync } from "node:child_process";
import {
  cpSync,
  existsSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from "node:fs";
import { createRequire } from "node:module";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { after, before, test } from "node:test";
import { promisify } from "node:util";
import { readBuildSettings } from "../build-settings.js";
import { root } from "./setup.mjs";

const require = createRequire(import.meta.url);
const plist = require("@expo/plist").default;

/** A release of each brand, generated in copies: the developer's own projects and settings stay out of it. */
const folder = mkdtempSync(join(tmpdir(), "native-projects-"));
const development = readBuildSettings({}, {});
const releaseOf = (FLAVOR) => ({
  ...development,
  FLAVOR,
  VARIANT: "PRODUCTION",
  CLIENT_ID: `${FLAVOR}.signon`,
  ANDROID_BUILD_NUMBER: "412",
  IOS_BUILD_NUMBER: "6.0.7",
});

const projects = [
  { brand: "myCorvane", id: "com.corvane.mobile", schemes: ["com.corvane.prod.mx"] },
  { brand: "bwd", id: "com.brightward.mobile", schemes: ["com.bwd.prod.mx"] },
  { brand: "corvaneBusiness", id: "com.corvane.business", schemes: [] },
].map((brand) => new Project(brand));

function Project({ brand, id, schemes }) {
  const copy = join(folder, brand);
  const read = (path) => readFileSync(join(copy, path), "utf8");
  const iosName = () =>
    readdirSync(join(copy, "ios")).find((name) => existsSync(join(copy, "ios", name, "Info.plist")));
  const ofIOS = (path) => read(join("ios", iosName(), path));
  Object.assign(this, { brand, id, copy, read, ofIOS, schemes: [id, `${brand}.signon`, ...schemes] });
  this.release = releaseOf(brand);
  this.manifest = () => read("android/app/src/main/AndroidManifest.xml");
  this.info = () => plist.parse(ofIOS("Info.plist"));
}

const found = (text, pattern) => [...text.matchAll(pattern)].map(([, part]) => part);

async function generate({ copy, id, release }) {
  for (const name of ["package.json", "app.config.js", "build-settings.js", "plugins", "assets"]) {
    cpSync(join(root, name), join(copy, name), { recursive: true });
  }
  writeFileSync(
    join(copy, "google-services.json"),
    JSON.stringify({ client: [{ client_info: { package_name: id } }] }),
  );
  symlinkSync(join(root, "node_modules"), join(copy, "node_modules"), "junction");
  await promisify(exec)("npm run native", { cwd: copy, env: { ...process.env, ...release } });
}

before(() => Promise.all(projects.map(generate)));
after(() => rmSync(folder, { recursive: true }));

/** For what each brand's projects must hold. */
const testEach = (title, check) => {
  for (const project of projects) test(`${project.brand}: ${title}`, () => check(project));
};

/** The step by which Gradle and Xcode put the settings into the app. */
function embedSettings({ copy }, environment) {
  const script = join(root, "node_modules/expo-constants/scripts/getAppConfig.js");
  return spawnSync(process.execPath, [script, copy, join(copy, "android")], {
    env: { ...process.env, ...environment },
    encoding: "utf8",
  });
}

test("a build goes through with the settings of its project, and with no others", () => {
  const [, project] = projects;
  for (const tool of [{}, { PODS_ROOT: "ios/Pods" }]) {
    assert.equal(embedSettings(project, { ...project.release, ...tool }).status, 0);
    const { status, stderr } = embedSettings(project, { ...development, ...tool });
    assert.notEqual(status, 0);
    assert.match(stderr, /FLAVOR is "myCorvane", but \w+\/ was generated for "bwd"/);
    assert.match(stderr, /VARIANT is "DEVELOPMENT", but \w+\/ was generated for "PRODUCTION"/);
  }
});

testEach("both projects carry name and number, and what the stores and the push services ask for", (project) => {
  const gradle = project.read("android/app/build.gradle");
  assert.match(gradle, /versionCode 412\n/);
  assert.ok(gradle.includes(`applicationId '${project.id}'`));
  assert.match(gradle, /apply plugin: 'com.google.gms.google-services'/);
  assert.ok(project.read("android/app/google-services.json").includes(project.id));
  const { CFBundleVersion, ITSAppUsesNonExemptEncryption } = project.info();
  assert.deepEqual([CFBundleVersion, ITSAppUsesNonExemptEncryption], ["6.0.7", false]);
  const [entitlements] = readdirSync(join(project.copy, "ios"), { recursive: true }).filter((path) =>
    path.endsWith(".entitlements"),
  );
  assert.equal(plist.parse(project.read(join("ios", entitlements)))["aps-environment"], "production");
});

testEach("sign-on pages and banks find their way back, and iOS may ask for Chrome", (project) => {
  const { CFBundleURLTypes, LSApplicationQueriesSchemes } = project.info();
  for (const scheme of project.schemes) {
    assert.ok(found(project.manifest(), /android:scheme="(.*?)"/g).includes(scheme), scheme);
    assert.ok(CFBundleURLTypes[0].CFBundleURLSchemes.includes(scheme), scheme);
  }
  assert.ok(LSApplicationQueriesSchemes.includes("googlechromes"));
});

test("each brand and environment has the aggregator's scheme that its widget is given", () => {
  const schemes = projects.flatMap(({ brand, copy }) =>
    ["PRODUCTION", "STAGE"].flatMap((VARIANT) => {
      Object.assign(process.env, releaseOf(brand), { VARIANT });
      return require(join(copy, "app.config.js"))().scheme.filter((scheme) => scheme.endsWith(".mx"));
    }),
  );
  assert.deepEqual(schemes, found(readFileSync(join(root, "src/config/AppConstants.ts"), "utf8"), /"(.*\.mx)"/g));
});

testEach(
  "Android asks for no permission that nothing uses, the libraries' own included",
  ({ copy, read, manifest }) => {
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
  },
);

testEach("iOS names only what the app uses, in its own words and in both languages", ({ info, ofIOS }) => {
  const keys = Object.keys(info()).filter((key) => key.endsWith("UsageDescription"));
  assert.deepEqual(keys.map((key) => key.slice(2, -16)).sort(), [
    "Camera",
    "FaceID",
    "LocationWhenInUse",
    "PhotoLibrary",
  ]);
  const [english, french] = ["en", "fr"].map((code) => ofIOS(`Supporting/${code}.lproj/InfoPlist.strings`));
  for (const key of keys) {
    const line = `${key} = "${info()[key]}";`;
    assert.ok(english.includes(line) && french.includes(`${key} = "`) && !french.includes(line), key);
  }
  assert.equal(info().UIBackgroundModes, undefined);
});

testEach("Android uses the app's channel in the background, and hands out each link once", (project) => {
  const service = readFileSync(join(root, "src/services/LocalNotificationService.ts"), "utf8");
  const [channel] = found(service, /const channelId = "(.*)"/g);
  assert.ok(project.manifest().includes(`default_notification_channel_id" android:value="${channel}"`));
  const activity = project.read(`android/app/src/main/java/${project.id.replaceAll(".", "/")}/MainActivity.kt`);
  const forgotten =
    /LAUNCHED_FROM_HISTORY\) != 0\s*if \(savedInstanceState != null [^}]* setIntent\([^}]*super\.onCreate/;
  assert.match(activity, forgotten);
  assert.match(activity, /fun onNewIntent\(intent: .*\) \{\s*setIntent\(intent\)/);
});

testEach("saved files can be found, and Android backs nothing up", ({ info, manifest }) => {
  assert.deepEqual([info().UIFileSharingEnabled, info().LSSupportsOpeningDocumentsInPlace], [true, true]);
  assert.match(manifest(), /android:requestLegacyExternalStorage="true"/);
  assert.match(manifest(), /android:allowBackup="false"/);
});
