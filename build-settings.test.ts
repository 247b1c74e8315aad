import { readBuildSettings } from "./build-settings";

test("a build for customers names every setting that it lacks, and any build a misspelt one", () => {
  expect(readBuildSettings({}, {})).toMatchObject({ FLAVOR: "myCorvane", HIDE_SIGN_UP: true });
  expect(() => readBuildSettings({ VARIANT: "STAGE", API_HOST: "api.example" }, {})).toThrow(
    /CLIENT_SECRET is missing/,
  );
  expect(() => readBuildSettings({ VARIANT: "STAGE", API_HOST: "api.example" }, {})).not.toThrow(/API_HOST/);
  expect(() => readBuildSettings({}, { API_HOSTT: "api.example" })).toThrow(/API_HOSTT .* is no build setting/);
  expect(() => readBuildSettings({ FLAVOR: "mycorvane" }, {})).toThrow(/FLAVOR is "mycorvane"/);
});
