/*
 * Tries the kit's pages in a browser, with no back end set up: each test opens one page by its
 * name in the address, acts on it with mouse or keyboard, and checks what is shown, focused or
 * measured. Tests about room set the size of the window before they open the page, and double the
 * texts with `&fontScale=2`. What settles only after a redraw is polled instead of read once.
 */
import { expect, type Page, test } from "@playwright/test";

/**
 * `options` is put behind the name as it stands, so it has to bring its own `&`.
 */
const open = (page: Page, name: string, options = "") => page.goto(`/kit/index.html?page=${name}${options}`);

test("a form tells the first field that fails, focuses it and keeps all that was typed", async ({ page }) => {
  await open(page, "form");
  const typed = { firstName: "Jane", middleInitial: "Q", lastName: "Doe", email: "jane@", city: "Springfield" };
  for (const [name, text] of Object.entries(typed)) await page.getByTestId(name).fill(text);
  await page.getByRole("button", { name: "Save" }).click();

  await expect(page.getByText("* Please enter a valid email address")).toBeVisible();
  await expect(page.getByTestId("email")).toBeFocused();
  // The phone number is still empty and fails too, but only the first failing field may carry a
  // message.
  await expect(page.getByText(/^\* /)).toHaveCount(1);
  for (const [name, text] of Object.entries(typed)) await expect(page.getByTestId(name)).toHaveValue(text);

  // The return key goes on from here, to the next field that fails.
  await page.keyboard.type("example.com");
  await page.keyboard.press("Enter");
  await expect(page.getByTestId("phoneNumber")).toBeFocused();
  await page.getByRole("button", { name: "Save" }).click();
  await expect(page.getByText("* Field is required")).toBeVisible();
  await page.getByRole("textbox", { name: "phoneNumber" }).fill("2125550100");
  await page.getByRole("button", { name: "Save" }).click();
  // The two bars in a row enclose a field that was left blank and yet didn't hold up the form.
  await expect(page.getByTestId("sent")).toContainText("Jane|Q|Doe|jane@example.com|2125550100||Springfield|");
});

test("typing draws the field, not the form", async ({ page }) => {
  await open(page, "form");
  await page.getByTestId("firstName").focus();
  // The form's page counts its drawings in a global of the browser, which TypeScript doesn't know,
  // hence the cast.
  const drawn = () => page.evaluate(() => (globalThis as unknown as { drawn: { form: number } }).drawn.form);
  const before = await drawn();
  await page.keyboard.type("Jane");
  // Waits until the keys have been handled. A count taken sooner could miss a drawing that they
  // cause.
  await expect(page.getByTestId("firstName")).toHaveValue("Jane");
  expect(await drawn()).toBe(before);
});

test("a dialog keeps the keyboard to itself and gives it back", async ({ page }) => {
  await open(page, "dialogs");
  const opener = page.getByRole("button", { name: "Two buttons" });
  await opener.focus();
  await page.keyboard.press("Enter");
  const dialog = page.getByRole("dialog");
  await expect(dialog.getByRole("button", { name: "Cancel" })).toBeFocused();
  await page.keyboard.press("Tab");
  await expect(dialog.getByRole("button", { name: "Ok" })).toBeFocused();
  // From the last button Tab goes round to the first, instead of out to the page behind.
  await page.keyboard.press("Tab");
  await expect(dialog.getByRole("button", { name: "Cancel" })).toBeFocused();
  await page.keyboard.press("Escape");
  // Comes right after Escape, when the dialog may still be closing. It must neither give a second
  // answer nor open the dialog again.
  await page.keyboard.press("Enter");
  await expect(dialog).toBeHidden();
  await expect(page.getByTestId("answer")).toContainText("left");
  await expect(opener).toBeFocused();
});

test("no script of a page from outside runs", async ({ page }) => {
  await open(page, "views");
  await expect(page.getByText("After")).toBeVisible();
  await page.getByText("no link").click();
  await page.getByText("bold").click();
  await expect(page).toHaveTitle("The UI kit");
  // Frames, forms and inline handlers have to be gone from the document, not just without effect
  // during the two clicks.
  await expect(page.locator("iframe, form, [onclick], [onerror]")).toHaveCount(0);
});

for (const [name, size] of Object.entries({ phone: [360, 640], sideways: [640, 360], tablet: [820, 1180] })) {
  test(`the buttons of every dialog stay on the screen of a ${name}, with large texts too`, async ({ page }) => {
    // The defaults are for the compiler, to which a size is a list of any length. Each size above
    // has both numbers.
    const [width = 0, height = 0] = size;
    await page.setViewportSize({ width, height });
    await open(page, "dialogs", "&fontScale=2");
    for (const dialog of ["Two buttons", "Long text", "Terms", "Disclosure", "List", "Text field"]) {
      await page.getByRole("button", { name: dialog, exact: true }).click();
      const answer = page.getByRole("dialog").getByRole("button").last();
      // A ratio of 1 asks for the whole button, not just an edge of it.
      await expect(answer).toBeInViewport({ ratio: 1 });
      await answer.click();
      await expect(page.getByRole("dialog")).toBeHidden();
    }
  });
}

test("a link has room for a finger and is followed once, by a tap at its edge as by the Enter key", async ({
  page,
}) => {
  await open(page, "cards");
  const link = page.getByRole("link", { name: "Edit" });
  // Counted from the link's top left corner, so the link must reach beyond 43 pixels to the right
  // and down. With the Enter key below that makes 2 taps; a tap that was followed twice would make
  // 3.
  await link.click({ position: { x: 43, y: 43 } });
  await link.press("Enter");
  await expect(page.getByText("Links, tapped 2 times")).toBeVisible();
});

test("a chart that is scrolled to its end tells the value under the finger", async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await open(page, "charts");
  const chart = page.getByRole("img", { name: "Business scores" });
  await expect(chart.getByText("Sep 15 2024")).toBeInViewport();
  // `force` drops the check that the label itself would receive the click, so whatever the chart
  // has on top may take it.
  await chart.getByText("Jun 15 2024").click({ force: true });
  await expect(chart.getByText("66")).toBeInViewport({ ratio: 1 });
});

test("large texts get room: a long dialog grows, a header's title shrinks", async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await open(page, "dialogs", "&fontScale=2");
  await page.getByRole("button", { name: "Terms", exact: true }).click();
  // More than 550 of the window's 640 pixels.
  await expect.poll(async () => (await page.getByTestId("dialog").boundingBox())?.height).toBeGreaterThan(550);

  await open(page, "headers", "&fontScale=2");
  const title = page.getByText("A long title that doesn't fit");
  // The difference is the part of the title that is cut off, so 0 means that it fits whole.
  await expect.poll(() => title.evaluate((text) => text.scrollWidth - text.clientWidth)).toBe(0);
});

test("a field of several lines grows with its text", async ({ page }) => {
  await open(page, "fields");
  const notes = page.getByRole("textbox", { name: "Notes" });
  await notes.fill("A line\n".repeat(8));
  // Eight lines and the empty one after the last break must show without scrolling inside the
  // field.
  await expect.poll(() => notes.evaluate((field) => field.scrollHeight - field.clientHeight)).toBe(0);
});
