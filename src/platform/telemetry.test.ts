/*
 * Checks the options that the phone's telemetry hands to a mocked PostHog, in a build that has a
 * key.
 */
import { PostHog } from "posthog-react-native";
import { keyValueStore } from "./keyValueStore";
import { telemetry } from "./telemetry";

jest.mock("expo-constants", () => ({ expoConfig: { extra: { ANALYTICS_KEY: "key" } } }));
jest.mock("posthog-react-native", () => ({ PostHog: jest.fn(() => ({ capture() {} })) }));

test("the library neither tells the link that opened the app nor leaves a file among the user's documents", async () => {
  // The client is created at the first use, so without an event there would be no constructor call
  // to look at.
  telemetry.logEvent("LoginSuccess");
  const [key, options] = jest.mocked(PostHog).mock.lastCall ?? [];
  expect([key, options]).toEqual(["key", expect.objectContaining({ captureAppLifecycleEvents: false })]);
  await options?.customStorage?.setItem(".posthog-rn.json", "{}");
  expect(await keyValueStore.get(".posthog-rn.json")).toBe("{}");
});
