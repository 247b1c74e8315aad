import { PostHog } from "posthog-react-native";
import { telemetry } from "./telemetry";

jest.mock("expo-constants", () => ({ expoConfig: { extra: { ANALYTICS_KEY: "key" } } }));
jest.mock("posthog-react-native", () => ({ PostHog: jest.fn(() => ({ capture() {} })) }));

test("the library sends no events of its own, which would tell the link that opened the app", () => {
  telemetry.logEvent("LoginSuccess");
  expect(PostHog).toHaveBeenCalledWith("key", expect.objectContaining({ captureAppLifecycleEvents: false }));
});
