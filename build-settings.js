/**
 * Decides which values a build runs with, and stops a build whose values are unfit. The table
 * gives each setting a development value and its rules; readBuildSettings walks through it once,
 * looks for a name in the environment and then in the local file, and falls back to the table.
 * Faults are gathered on the way and thrown together, so a caller gets either a full set of values
 * or one error that lists what is wrong. The order of the table matters, because the rules of a
 * brand's settings read the FLAVOR found before them.
 */
const { existsSync, readFileSync } = require("node:fs");

/**
 * The one place for what a build may be given. Each setting has a value for development, which is all that a clone
 * needs: those with a secret's name are throwaway values that only the local back end knows.
 *
 * A build for customers takes its values from the environment, or from build-settings.local.json, which git ignores.
 * The environment wins. A staging or production build must be given every setting marked `required`, not empty
 * and in its `form`; those of a `brand` only in that brand's build. One with a `released` value has that there, unless it
 * is given another.
 */
const settings = {
  FLAVOR: { development: "myCorvane", oneOf: ["myCorvane", "bwd", "corvaneBusiness"], means: "the brand" },
  VARIANT: { development: "DEVELOPMENT", means: '"PRODUCTION", "STAGE", or anything else for development' },
  ANDROID_BUILD_NUMBER: {
    development: "1",
    required: true,
    form: /^[1-9]\d*$/,
    means: "a whole number, higher for each upload to the Android store",
  },
  IOS_BUILD_NUMBER: {
    development: "1",
    required: true,
    form: /^\d+(\.\d+){0,2}$/,
    means: "up to three numbers with dots between them, higher for each upload to the iOS store",
  },
  LOCAL_BACK_END: {
    development: "localhost:4100",
    means: "host and port of the local back end; read by development builds alone, empty to use API_HOST",
  },
  API_HOST: {
    development: "api.development.invalid",
    required: true,
    means: "host of the API, without scheme or path",
  },
  TOKEN_ISSUER: {
    development: "https://identity.development.invalid",
    required: true,
    form: /^https:\/\/\S+$/i,
    means: "https address of the token service, without a trailing slash",
  },
  CLIENT_ID: { development: "com.corvane.mobile", required: true, means: "OAuth client id, also the redirect scheme" },
  CLIENT_SECRET: { development: "0123456789abcdef0123456789abcdef", required: true, means: "OAuth client secret" },
  PARTNER_CIPHER_KEY: { development: "household-key-16", required: true, means: "key of the partners' credentials" },
  PARTNER_CIPHER_IV: { development: "household-iv--16", required: true, means: "vector of the partners' credentials" },
  SUPPORT_PHONE: { development: "800-555-0100", required: true, means: "phone number of customer support" },
  OUTAGE_PAGE: {
    development: "http://localhost:4100/__offline",
    required: true,
    means: "address of the page that announces an outage",
  },
  LINK_HOST: {
    development: "links.development.invalid",
    required: true,
    means: "host of the https links that open the app",
  },
  SERVICE_SITE: {
    development: "https://www.development.invalid",
    required: true,
    means: "https address of the service's web site with its terms and privacy policy; no trailing slash, as below",
  },
  PRIVACY_FORMS_SITE: {
    development: "https://privacy.development.invalid",
    required: true,
    means: "https address of the site with the opt-out and deletion forms",
  },
  NIMBLE_GUARD_SITE: {
    development: "https://nimbleguard.development.invalid",
    required: true,
    means: "https address of partner 544's site, with its own terms",
  },
  NEWS_SITE: {
    development: "https://news.development.invalid",
    required: true,
    means: "https address of the site whose articles the education centre lists",
  },
  PARTNER_PORTAL: {
    development: "https://partners.development.invalid",
    required: true,
    means: "https address of the partner portal, with the breach-readiness documents",
  },
  RISK_SUITE_SITE: {
    development: "https://risk-suite.development.invalid",
    required: true,
    means: "https address of the site with the business risk suite",
  },
  FORMER_BRAND_SITE: {
    development: "https://former-brand.development.invalid",
    required: true,
    means: "https address of the older consumer brand's site, where its passwords are reset",
  },
  FEEDBACK_SURVEY: {
    development: "https://survey.development.invalid/feedback",
    required: true,
    means: "address of the survey that asks for feedback",
  },
  STORE_MYCORVANE_ANDROID: {
    development: "https://store.development.invalid/android/mycorvane",
    required: true,
    brand: "myCorvane",
    means: "address of the first brand's page in the Android store",
  },
  STORE_MYCORVANE_IOS: {
    development: "https://store.development.invalid/ios/mycorvane",
    required: true,
    brand: "myCorvane",
    means: "the same in the iOS store",
  },
  STORE_BWD_ANDROID: {
    development: "https://store.development.invalid/android/brightward",
    required: true,
    brand: "bwd",
    means: "address of the second brand's page in the Android store",
  },
  STORE_BWD_IOS: {
    development: "https://store.development.invalid/ios/brightward",
    required: true,
    brand: "bwd",
    means: "the same in the iOS store",
  },
  STORE_BUSINESS_ANDROID: {
    development: "https://store.development.invalid/android/business-suite",
    required: true,
    brand: "corvaneBusiness",
    means: "address of the business edition's page in the Android store",
  },
  STORE_BUSINESS_IOS: {
    development: "https://store.development.invalid/ios/business-suite",
    required: true,
    brand: "corvaneBusiness",
    means: "the same in the iOS store",
  },
  STORE_PROVIDER_TOKEN: {
    development: "123456",
    required: true,
    means: "six digits by which the iOS store knows the service in campaign data",
  },
  CREDIT_FREEZE_PAGE: {
    development: "https://www.veltrum.invalid/credit-freeze",
    required: true,
    means: "address of the parent bureau's page on credit freezes",
  },
  HALVORIX_FREEZE_PAGE: {
    development: "https://www.halvorix.invalid/freeze-center",
    required: true,
    means: "address of the second bureau's freeze centre",
  },
  QUENBRIDGE_FREEZE_PAGE: {
    development: "https://www.quenbridge.invalid/credit-report-services",
    required: true,
    means: "address of the third bureau's page on credit report services",
  },
  FRAUD_ALERT_PAGE: {
    development: "https://www.veltrum.invalid/fraud-alerts",
    required: true,
    means: "address of the parent bureau's page on fraud alerts",
  },
  HIDE_SIGN_UP: { development: false, released: true, means: "whether sign-up is hidden at start" },
  RISK_VENDOR_ID: { development: "", means: "vendor id for the risk library, in a build that has one" },
  RISK_APPLICATION_ID: { development: "", means: "application id for the same library" },
  ANALYTICS_KEY: { development: "", means: "key of the analytics and crash service; empty sends nothing" },
};

/** What stands in the place of the secrets where any web page may read them: in the script that `npm start` serves. */
const developmentSecrets = Object.fromEntries(
  ["CLIENT_SECRET", "PARTNER_CIPHER_KEY", "PARTNER_CIPHER_IV"].map((name) => [name, settings[name].development]),
);

/**
 * Looked for beside this script and not in the working directory, so it does not matter where the
 * build is started.
 */
const localFile = `${__dirname}/build-settings.local.json`;
/** Of the push service. */
const pushFile = `${__dirname}/google-services.json`;
/**
 * A missing file counts as an empty one, but text that is not valid JSON makes JSON.parse throw
 * before any setting is looked at.
 */
const readLocalFile = () => (existsSync(localFile) ? JSON.parse(readFileSync(localFile, "utf8")) : {});

/** The settings of this build. Fails with the name of each one that is missing, misspelt or not a fit value. */
function readBuildSettings(environment, local = readLocalFile(), hasPushFile = existsSync(pushFile)) {
  // Unknown names are searched for in the local file alone, since the environment also holds
  // variables that have nothing to do with the build, such as PATH. For an API_HOSTT in the
  // environment, a build for customers reports API_HOST as missing instead.
  const faults = Object.keys(local)
    .filter((name) => !(name in settings))
    .map((name) => `${name} in build-settings.local.json is no build setting`);
  // The file has its say only where the environment gives undefined or null. An empty string
  // counts as given and can blank out a value of the file, which LOCAL_BACK_END relies on.
  const given = (name) => environment[name] ?? local[name];
  const variant = given("VARIANT");
  // Compared letter by letter: "production" in small letters makes a development build, for which
  // no required setting is checked.
  const forCustomers = variant === "PRODUCTION" || variant === "STAGE";
  if (forCustomers && !hasPushFile) {
    faults.push(`google-services.json is missing: without it a ${variant} build gets no push messages on Android`);
  }
  // Filled in the order of the table. FLAVOR must stand before the settings with a brand, or
  // values.FLAVOR would still be undefined when their rule reads it.
  const values = {};
  // Unset and empty differ here. With LOCAL_BACK_END unset, a development build talks to
  // localhost:4100 and keeps the secrets known there; the empty string sends it to API_HOST and
  // lets its own secrets through.
  const hasOwnSecrets = forCustomers || given("LOCAL_BACK_END") === "";
  for (const [name, { development, released, required, brand, form, oneOf, means }] of Object.entries(settings)) {
    // The local back end knows no other secrets than its own.
    const value = name in developmentSecrets && !hasOwnSecrets ? undefined : given(name);
    // A setting without a brand matches undefined, and one with a brand matches in that brand's
    // build. With FLAVOR "bwd", STORE_BWD_IOS is checked and STORE_BUSINESS_IOS is not.
    if (forCustomers && required && [undefined, values.FLAVOR].includes(brand)) {
      // Made into text first, as the JSON file may hold numbers: 0 becomes "0" and counts as
      // given, while undefined, "" and " " are missing. The message about the form quotes the
      // value, so giving a secret a form would put that secret into the error.
      if (`${value ?? ""}`.trim() === "") faults.push(`${name} is missing: a ${variant} build needs it`);
      else if (form && !form.test(value)) faults.push(`${name} is "${value}", but must be: ${means}`);
    }
    // HIDE_SIGN_UP has a released value and so starts as true for customers, but as false in
    // development. With ?? a released value of false would hold too, where || would pass over it.
    const unlessGiven = forCustomers ? (released ?? development) : development;
    // The environment holds only text, so a setting whose development value is a boolean is turned
    // back into one. "false", or false from the JSON file, gives false; anything else that is
    // given, even "0" or "", gives true.
    values[name] =
      value === undefined ? unlessGiven : typeof development === "boolean" ? `${value}` !== "false" : value;
    // Holds for development builds too, and looks at the final value, after the fallback. The
    // match is exact, so "mycorvane" is refused.
    if (oneOf && !oneOf.includes(values[name])) faults.push(`${name} is "${values[name]}", not ${oneOf.join(" or ")}`);
  }
  if (faults.length > 0) throw new Error(`Build settings:\n${faults.map((fault) => `- ${fault}`).join("\n")}`);
  return values;
}

module.exports = { settings, developmentSecrets, readBuildSettings, pushFile };
