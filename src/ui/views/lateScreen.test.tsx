/*
 * Checks that a screen which fails to load or to draw leaves one telemetry record and a button
 * that brings it back. Each case sets the failure, opens the screen, clears the failure and
 * presses the button.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { telemetry } from "@/platform/telemetry";
import { ErrorBoundary } from "./ErrorBoundary";
import { lateScreen } from "./lateScreen";

/**
 * Read anew at each load and each drawing, so clearing it lets the next try succeed.
 */
let failing: "load" | "drawing" | undefined;

function Page(_props: { route: { name: string } }) {
  if (failing === "drawing") throw new TypeError("No list");
  return <Text>Page</Text>;
}

function open(name: string) {
  // Made afresh for each case, since a late screen keeps the component it has loaded.
  const Late = lateScreen(async () => (failing === "load" ? Promise.reject(new Error("Offline")) : Page));
  render(
    <ErrorBoundary>
      <Text>Rest of the app</Text>
      <Late route={{ name }} />
    </ErrorBoundary>,
  );
}

beforeEach(() => jest.spyOn(console, "error").mockImplementation(() => {})); // React's own report
afterEach(() => {
  jest.restoreAllMocks();
  device.reset();
});

// A failure of CheckPin isn't contained around the screen: it reaches the outer boundary and takes
// the rest of the app along.
test.each([
  ["load", "Vault", "Load Screen", true],
  ["drawing", "Vault", "Draw Screen", true],
  ["drawing", "CheckPin", "Draw Screen", false],
] as const)("a failed %s of %s is recorded and can be tried again", async (failure, name, label, restStays) => {
  failing = failure;
  open(name);
  const retry = await screen.findByText("Try Again");
  expect(telemetry.errors).toEqual([label]);
  expect(screen.queryByText("Rest of the app") !== null).toBe(restStays);
  failing = undefined;
  fireEvent.press(retry);
  expect(await screen.findByText("Page")).toBeOnTheScreen();
});
