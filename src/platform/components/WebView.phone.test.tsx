import { fireEvent, render, screen } from "@testing-library/react-native";
import { os } from "@/platform/os";
import { WebView } from "./WebView";

test("a page that the phone has ended to get its memory loads anew; one that ends at once has failed", () => {
  const handleError = jest.fn();
  render(<WebView testID="page" source={{ uri: "file:///will.pdf" }} onError={handleError} />);
  const page = () => screen.getByTestId("page");
  const end = () =>
    fireEvent(page(), os === "ios" ? "contentProcessDidTerminate" : "renderProcessGone", { nativeEvent: {} });

  const first = page();
  expect(first.props.incognito).toBe(os === "ios"); // a logout can clear Android's pages alone
  jest.setSystemTime(Date.now() + 3_600_000);
  end();
  const second = page();
  expect([second === first, handleError.mock.calls.length]).toEqual([false, 0]);
  end();
  expect([page() === second, handleError.mock.calls.length]).toEqual([true, 1]);
});
