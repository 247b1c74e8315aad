import { fireEvent, render, screen } from "@testing-library/react-native";
import { HtmlTheme } from "./HtmlTheme";

test("hostile HTML shows its words and nothing else", () => {
  render(
    <HtmlTheme
      source={`<p onclick="steal()">Terms <script>steal("cookie")</script><style>p {}</style><b>apply</b></p>
        <a href="javascript:steal()">bad link</a><a href=" JaVaScRiPt:steal()">worse link</a><a href="data:text/html,x">data</a>
        <img src="x" onerror="steal()"><img src="javascript:steal()"><iframe src="https://example.com">frame</iframe>
        <form action="https://example.com"><input value="typed"><button>Send</button></form>
        <svg onload="steal()"><a href="https://example.com">drawn</a></svg><object data="x">object</object>`}
    />,
  );
  const drawn = JSON.stringify(screen.toJSON());
  expect(drawn).not.toMatch(/steal|javascript|onerror|frame|Send|drawn|object"|example\.com/i);
  for (const link of ["bad link", "worse link", "data"]) fireEvent.press(screen.getByText(link));
  expect(device.links.calls).toEqual([]);
  expect(screen.getByText("apply")).toBeOnTheScreen();
});

test.each(["https://example.com/a?b=c", "mailto:help@example.com", "tel:8005550100"])("%s opens", async (address) => {
  render(<HtmlTheme source={`<p>See <a href="${address}" onclick="steal()">here</a></p>`} />);
  fireEvent.press(screen.getByText("here"));
  await jest.advanceTimersByTimeAsync(0);
  expect(device.links.calls.at(-1)).toEqual({ name: "open", arguments: [address] });
});

test("links keep the app's colour", () => {
  render(<HtmlTheme source='<a href="https://example.com">here</a>' tagsStyles={{ a: { color: "red" } }} />);
  expect(screen.getByText("here")).toHaveStyle({ color: "#004364" });
});

test.each([
  ['<form action="/accept"><p>The terms</p><input value="x"><select><option>No</option></select></form>', "The terms"],
  ["Write to <john@x.com> and ask for Bob", "Write to and ask for Bob"],
  [
    "<html><head><title>Page</title></head><body><o:p>From <label>a letter</label></o:p></body></html>",
    "From a letter",
  ],
])("a tag that isn't drawn keeps its words: %s", (source, words) => {
  render(<HtmlTheme source={source} />);
  expect(screen.root).toHaveTextContent(words);
});
