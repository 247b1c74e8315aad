/*
 * Checks the rules for build settings by handing readBuildSettings a made-up environment and local
 * file, so that the machine's own do not decide the outcome. Where the push file matters, the
 * third argument says whether it is there.
 */
import { developmentSecrets, readBuildSettings } from "./build-settings";

test("a build for customers names every setting that it lacks, and any build a misspelt one", () => {
  expect(readBuildSettings({}, {})).toMatchObject({ FLAVOR: "myCorvane" });
  // Without the third argument, a fault about google-services.json may stand among the others;
  // toThrow is content when one part of the message matches.
  expect(() => readBuildSettings({ VARIANT: "STAGE", API_HOST: "api.example" }, {})).toThrow(
    /CLIENT_SECRET is missing/,
  );
  // This call still throws, for the other settings; it passes because the message does not name
  // API_HOST.
  expect(() => readBuildSettings({ VARIANT: "STAGE", API_HOST: "api.example" }, {})).not.toThrow(/API_HOST/);
  expect(() => readBuildSettings({}, { API_HOSTT: "api.example" })).toThrow(/API_HOSTT .* is no build setting/);
  expect(() => readBuildSettings({ FLAVOR: "mycorvane" }, {})).toThrow(/FLAVOR is "mycorvane"/);
});

test.each([
  ["CLIENT_SECRET", "", /CLIENT_SECRET is missing/],
  ["API_HOST", " ", /API_HOST is missing/],
  ["TOKEN_ISSUER", "http://identity.example", /TOKEN_ISSUER is "http:.*https address/],
  ["ANDROID_BUILD_NUMBER", "6.0.1", /ANDROID_BUILD_NUMBER is "6.0.1"/],
])("a build for customers refuses %s of '%s'", (name, value, fault) => {
  const complete = { ...readBuildSettings({}, {}), VARIANT: "PRODUCTION" };
  // A complete set must come back unchanged, which shows that the one value replaced below causes
  // the fault.
  expect(readBuildSettings(complete, {}, true)).toEqual(complete);
  expect(() => readBuildSettings({ ...complete, [name]: value }, {}, true)).toThrow(fault);
  expect(() => readBuildSettings(complete, {}, false)).toThrow(/google-services.json is missing/);
});

test("only a build that leaves the local back end gets the secrets, and the script that any page can read never does", () => {
  const mine = { CLIENT_SECRET: "mine", PARTNER_CIPHER_KEY: "mine", PARTNER_CIPHER_IV: "mine", SUPPORT_PHONE: "mine" };
  const real = { ...mine, LOCAL_BACK_END: "" };
  const harmless = { ...developmentSecrets, SUPPORT_PHONE: "mine" };
  expect(readBuildSettings(mine, {})).toMatchObject(harmless);
  expect(readBuildSettings({}, mine)).toMatchObject(harmless);
  expect(readBuildSettings(real, {})).toMatchObject(real);
  // LOCAL_BACK_END is empty here, so given secrets count; those for development win because the
  // environment goes before the file.
  expect(readBuildSettings({ ...real, ...developmentSecrets }, real)).toMatchObject(harmless);
});

test("a build for customers needs its own brand's pages in the stores, and no other's", () => {
  const stores = { STORE_BUSINESS_ANDROID: "", STORE_BUSINESS_IOS: "", STORE_BWD_ANDROID: "" };
  const complete = { ...readBuildSettings({}, {}), ...stores, VARIANT: "PRODUCTION" };
  expect(() => readBuildSettings(complete, {}, true)).not.toThrow();
  // The pattern is anchored at both ends and its dots stop at a line break, so exactly two faults
  // fit. The blank STORE_BWD_ANDROID must not be a third.
  expect(() => readBuildSettings({ ...complete, FLAVOR: "corvaneBusiness" }, {}, true)).toThrow(
    /^Build settings:\n- STORE_BUSINESS_ANDROID .*\n- STORE_BUSINESS_IOS .*$/,
  );
});

test("sign-up is open in development, and hidden from customers unless their build opens it", () => {
  expect(readBuildSettings({}, {})).toMatchObject({ HIDE_SIGN_UP: false });
  // An explicit undefined counts as not given, which lets the released value in.
  const others = { ...readBuildSettings({}, {}), HIDE_SIGN_UP: undefined };
  expect(readBuildSettings({ ...others, VARIANT: "PRODUCTION" }, {}, true)).toMatchObject({ HIDE_SIGN_UP: true });
  expect(readBuildSettings({ ...others, VARIANT: "STAGE", HIDE_SIGN_UP: "false" }, {}, true)).toMatchObject({
    HIDE_SIGN_UP: false,
  });
});
