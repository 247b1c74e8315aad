/*
 * Checks what `HtmlTheme` makes of a source: which words reach the screen, which links open, how
 * text grows and what happens to markup that it doesn't draw or that isn't markup at all. Each
 * test renders a source and reads the resulting tree. The global `device` sets the window's font
 * scale and records the links that were opened.
 */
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
  // The tree as text holds props as well as words, so an address left in a prop would be found
  // too. Functions aren't part of it, which is why the links are pressed below.
  const drawn = JSON.stringify(screen.toJSON());
  // The quote after "object" ties the match to the end of a string, where that element's words
  // would stand.
  expect(drawn).not.toMatch(/steal|javascript|onerror|frame|Send|drawn|object"|example\.com/i);
  for (const link of ["bad link", "worse link", "data"]) fireEvent.press(screen.getByText(link));
  // Compares the whole record, not just its last entry, so no link may have been opened before in
  // this test.
  expect(device.links.calls).toEqual([]);
  expect(screen.getByText("apply")).toBeOnTheScreen();
});

test.each(["https://example.com/a?b=c", "mailto:help@example.com", "tel:8005550100"])("%s opens", async (address) => {
  render(<HtmlTheme source={`<p>See <a href="${address}" onclick="steal()">here</a></p>`} />);
  fireEvent.press(screen.getByText("here"));
  // Opening goes through asynchronous steps; advancing by 0 ms lets them finish before the record
  // is read.
  await jest.advanceTimersByTimeAsync(0);
  expect(device.links.calls.at(-1)).toEqual({ name: "open", arguments: [address] });
});

test("the numbers of a list grow with its text, and no further", () => {
  // Twice the normal size, which is above the limit that the text may grow to.
  device.windowSize.change({ fontScale: 2 });
  render(<HtmlTheme source="<ol><li>One</li></ol>" style={{ fontSize: 10 }} />);
  // 10 grows to 15, not to 20: the limit is 1.5 times. The number beside the item has to stop at
  // the same size, or the two would no longer line up.
  expect(screen.getByText("One")).toHaveStyle({ fontSize: 15 });
  expect(screen.getByText("1.", { exact: false })).toHaveStyle({ fontSize: 15, lineHeight: 20 });
});

test("links keep the app's colour", () => {
  // The red is passed for the same tag, so the test fails if a caller's tag style can win over the
  // link colour.
  render(<HtmlTheme source='<a href="https://example.com">here</a>' tagsStyles={{ a: { color: "red" } }} />);
  expect(screen.getByText("here")).toHaveStyle({ color: "#004364" });
});

// The expected words leave out the input's value, the option and the page title, while the text in
// unknown or prefixed tags such as `o:p` stays.
test.each([
  ['<form action="/accept"><p>The terms</p><input value="x"><select><option>No</option></select></form>', "The terms"],
  ["<center>To <font color='red'>all</font></center>", "To all"],
  [
    "<html><head><title>Page</title></head><body><o:p>From <label>a <st1:place w:st='on'>letter</st1:place></label></o:p></body></html>",
    "From a letter",
  ],
])("a tag that isn't drawn keeps its words: %s", (source, words) => {
  render(<HtmlTheme source={source} />);
  expect(screen.root).toHaveTextContent(words);
});

// Names, mail addresses and a lone "<" are kept as typed, while real tags beside them still work:
// "router" loses its `b`. A ">" inside a quoted attribute doesn't end the tag. "&amp;" is decoded,
// but "&copy" without its semicolon isn't. The last case opens 1,000 quotes in a row and has to
// come back whole; the test's name uses the case's index instead of such a source.
test.each([
  ["a <b c", "a <b c"],
  ["Ask <Bob> for the gate code", "Ask <Bob> for the gate code"],
  ["Write to <john@x.com>, <mailto:x@y.z>", "Write to <john@x.com>, <mailto:x@y.z>"],
  ["Wi-Fi key x<Kd83, <b>router</b> in the hall", "Wi-Fi key x<Kd83, router in the hall"],
  ["a <i>b</i> </ c> <", "a b </ c> <"],
  ['<p>Read <a href="https://example.com?a=1&region=2', 'Read <a href="https://example.com?a=1&region=2'],
  ['<p title="x > y">5 < 7 &amp; 7 &gt; 5 &copy</p>', "5 < 7 & 7 > 5 &copy"],
  [`<b a="${"<b a='".repeat(1000)}`, `<b a="${"<b a='".repeat(1000)}`],
])("what is no tag is shown as it stands: %#", (source, words) => {
  render(<HtmlTheme source={source} />);
  expect(screen.root).toHaveTextContent(words);
});
