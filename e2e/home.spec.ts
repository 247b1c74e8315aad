/*
 * Checks the dashboard and what its cards, banners and steps lead to: the features, the articles
 * and the support pages. A test first shapes the account or the answers in `app.backEnd`, then
 * signs in and taps. What happened is read from the page, from the requests the back end received,
 * and from the `device` object in the page, which keeps the opened links and the screens shown.
 * Those records grow during a test, so their order matters and some checks look only at the end of
 * the list.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./app";
import { goBack } from "./controls";
import { enterPin, leaveAndComeBack, loggedEvents, openTab, selectedTab } from "./steps";

const cards = (page: Page) => page.getByTestId("dashboard_card");
const link = (page: Page, name: string | RegExp) => page.getByRole("link", { name });
/**
 * Gives the first argument of each recorded `open` call as text, in the order of the calls. Other
 * calls on the links are left out.
 */
const opened = (page: Page) =>
  page.evaluate(() => device.links.calls.filter(({ name }) => name === "open").map((call) => `${call.arguments[0]}`));
const screens = (page: Page) => page.evaluate(() => device.telemetry.screens.map(({ screen_name }) => screen_name));
/**
 * `as const` keeps "unlinked" a literal type; without it the state would widen to string.
 */
const unlinked = { bureaus: { CREDITSAFE: { state: "unlinked" } } } as const;

/** Follows a card's link to its route, and comes home again. */
async function follow(page: Page, text: string, route: string) {
  // The poll has to come before the look at the tabs, since textContent reads once and could still
  // see the old tab. A page opened within Home leaves Home selected and is closed with the back
  // arrow; one in another tab is left by switching tabs. A route that was recorded earlier would
  // pass the poll at once, so a test should follow it only once.
  await cards(page).getByText(text).click();
  await expect.poll(() => screens(page)).toContain(route);
  if ((await selectedTab(page).textContent()) === "Home") await goBack(page);
  else await openTab(page, "Home");
}

test("a subscriber dismisses the banners, and each of the five cards opens its feature", async ({ app, page }) => {
  await app.openSignedIn("nora", { os: "ios" });
  // A list asks for exactly these five cards in this order. The \1 ties two numbers together: a
  // score of 85 must also read "(85 out of 100)".
  await expect(cards(page)).toHaveText([
    /^ALERTSReview >\d+$/,
    /^CREDIT SCORESView Credit Reports >\d{3}Veltrum\d{3}Halvorix\d{3}Quenbridge$/,
    /^ID SAFETY SCOREView ExposureRadar >(\d+)\w+ Protected \(\1 out of 100\)$/,
    /^TRANSACTIONSReview Transactions >\d+in \w+ \d{4}$/,
    "EDUCATION CENTERRead More >Learn about breach news and identity protection strategies.",
  ]);
  await expect(page.getByText("Scheduled maintenance")).toBeVisible();
  // The first banner has to go before the second is dismissed, so there is one "Dismiss" link to
  // find at a time.
  await link(page, "Dismiss").click();
  await expect(page.getByText("New: lock your credit file")).toBeVisible();
  await link(page, "Dismiss").click();
  await expect(link(page, "Dismiss")).toHaveCount(0);

  await follow(page, "Review >", "Alerts");
  await follow(page, "Veltrum", "Credit Score");
  await follow(page, "View ExposureRadar >", "BreachLanding");
  await follow(page, "Review Transactions >", "TransactionsLanding");
  await follow(page, "Read More >", "EducationLanding");
  // Compares the whole list, so an event that is logged twice or out of order fails too.
  expect((await loggedEvents(page)).filter((name) => /^Dashboard./.test(name))).toEqual([
    "DashboardReViewAlert",
    "DashboardViewCreditReport",
    "DashboardViewExposureRadar",
    "DashboardReViewTransactions",
    "DashboardViewEducationCenter",
  ]);
});

test("cards whose routes fail show dashes until a refresh, and a banner's script doesn't run", async ({
  app,
  page,
}) => {
  // The failures must be in place before the sign-in, as the dashboard loads its cards right after
  // it.
  for (const route of ["getBreachSummaryDetails", "stats"]) app.backEnd.answer(route, { status: 500 });
  // Two ways to run code: the script element, and the error handler of an image that can't load.
  // Either would leave `ran` on the window.
  const message = `<p>Hello</p><script>window.ran = 1</script><img src="x" onerror="window.ran = 1">`;
  app.backEnd.change("nora", { banners: [{ id: 1, title: "", message, dismissible: false, level: 1 }] });
  await app.openSignedIn("nora", { os: "ios" });
  await expect(cards(page).filter({ hasText: />---$/ })).toContainText(["ID SAFETY SCORE", "TRANSACTIONS"]);
  await expect(page.getByText("Hello")).toBeVisible();
  await expect(link(page, "Dismiss")).toHaveCount(0);

  // Without a second argument the 500 no longer applies, so the refresh can fill the dashes.
  for (const route of ["getBreachSummaryDetails", "stats"]) app.backEnd.answer(route);
  await page.getByRole("button", { name: "Refresh" }).click();
  await expect(page.getByText("---")).toHaveCount(0);
  // Looked up by name, so any value of `ran` would be noticed. By now the message has been on the
  // page, and the refresh has passed as well.
  expect(await page.evaluate(() => "ran" in window)).toBe(false);
});

test("who has no service reads so", async ({ app, page }) => {
  await app.openSignedIn("zoe", { os: "ios" });
  await expect(page.getByText("You currently have no active service in your account.")).toBeVisible();
});

test("a step is done in its feature, and the finished list can be hidden for good", async ({ app, page }) => {
  // Both steps are stored as not done, yet the list starts at 50%: with the questions and the
  // identity check in place, the profile step already counts. The credit score is the one still
  // pending. The ids 0 and 1 come from the position in the list.
  app.backEnd.change("ivy", {
    securityQuestions: [{ question: "What is your favorite book?", answer: "The Lantern" }],
    identityCheck: { number: "666010005", birthDateKnown: true, state: "AUTHENTICATED" },
    steps: ["CREATE-YOUR-PROFILE", "REVIEW-YOUR-CREDIT-SCORE"].map((code, id) => ({ id, code, done: false })),
  });
  await app.openSignedIn("ivy", { os: "ios" });
  await expect(page.getByText("50% Complete")).toBeVisible();
  await link(page, "Review your credit score, action pending").click();
  await expect(selectedTab(page)).toHaveText("Credit");
  // The page alone can't show that the step was saved, so the request is awaited, and it may come
  // only once.
  await expect.poll(() => app.backEnd.requests("updateUserStepItem")).toHaveLength(1);
  await openTab(page, "Home");
  await expect(page.getByText("100% Complete")).toBeVisible();
  await link(page, "Hide").click();
  await expect(page.getByText("Let's Get Started")).toHaveCount(0);
  await expect.poll(() => app.backEnd.requests("DismissAllItemsByFlowType")).toHaveLength(1);
});

test("a business confirms its company after an unlock, and its cards and steps open their features", async ({
  app,
  page,
}) => {
  app.backEnd.change("bruno", unlinked);
  await app.openSignedIn("bruno", { os: "ios" });
  const company = page.getByRole("dialog").getByText("Fairport, NY");
  await expect(company).toBeVisible();
  // Escape closes the dialog without an answer, which leaves the question open for the next
  // unlock.
  await page.keyboard.press("Escape");
  await leaveAndComeBack(page);
  // While the app is locked the company must not show; it returns after the PIN.
  await expect(company).toHaveCount(0);
  await enterPin(page);
  await expect(company).toBeVisible();
  // The dialog has been shown twice by now, but one search has to serve both.
  expect(app.backEnd.requests("SearchCompany")).toHaveLength(1);

  await link(page, "Yes, this is my business").click();
  await expect(cards(page)).toContainText(["EMPLOYEES", /\d+Creditsafe\d+DNB$/, "THREAT BOARD", "CYBER", "EDUCATION"]);
  await follow(page, "Manage >", "EmployeeLanding");
  await follow(page, "View Credit Reports >", "BusinessCreditLanding");
  await follow(page, "View More >", "HandsetThreatBoardLanding");
  await cards(page).getByText("Call >").click();
  // The cards followed before lead to pages inside the app, so the phone number is the only link
  // handed to the device.
  expect(await opened(page)).toEqual(["tel:800-555-0130"]);
  await link(page, "Take your security assessment").click();
  await expect.poll(() => screens(page)).toContain("SecurityToolsLanding");
});

test("a company that isn't theirs leads to the search; a failed search can be closed", async ({ app, page }) => {
  app.backEnd.change("bruno", unlinked);
  await app.openSignedIn("bruno", { os: "ios" });
  await link(page, "No, this is not my business").click();
  await expect.poll(() => screens(page)).toContain("AddBusiness");

  // The failure is set before the second sign-in, which starts the search anew for a company that
  // is still unlinked.
  app.backEnd.answer("SearchCompany", { status: 500 });
  await app.openSignedIn("bruno", { os: "ios" });
  await expect(page.getByText("Not able to get business right now.")).toBeVisible();
  await page.getByRole("button", { name: "close" }).click();
  await link(page, "Skip").click();
  await expect(page.getByText("Let's Get Started")).toHaveCount(0);
});

test("articles of both feeds open; one that can't be loaded leaves the way back", async ({ app, page }) => {
  await app.openSignedIn("nora", { os: "ios" });
  await cards(page).getByText("Read More >").click();
  await page.getByRole("button", { name: "The parcel that nobody sent" }).click();
  // The article lies in a frame of its own, so its text is found only through contentFrame.
  await expect(
    page
      .getByTestId("article")
      .contentFrame()
      .getByText(/small customs fee/),
  ).toBeVisible();
  await goBack(page);

  await page.getByRole("tab", { name: "Personal Protection" }).click();
  // Blocked after the first article was read, so that this one fails to load while the page around
  // it still works.
  await page.route("**/articles/*", (route) => route.abort());
  await page.getByRole("button", { name: "What a lost wallet really costs" }).click();
  await expect(page.getByTestId("article")).toBeVisible();
  await goBack(page);
  await expect(page.getByTestId("article")).toHaveCount(0);
  // Of the names recorded here only the chosen tab's contains a space, so the filter leaves that
  // one and shows it was recorded once.
  expect((await screens(page)).filter((name) => name.includes(" "))).toEqual(["Personal Protection"]);
});

test("a link that is no web address isn't opened, and an empty feed says so", async ({ app, page }) => {
  await app.openSignedIn("bruno", { os: "ios" });
  await expect(cards(page).getByText("Read More >")).toBeVisible();
  app.backEnd.answer("GetRSSFeedDetails", { body: [{ title: "Odd", link: "javascript:alert(1)" }] });
  await cards(page).getByText("Read More >").click();
  await expect(page.getByRole("tab")).toHaveText([/Breach & Scam News/, /Business Protection/]);
  // Both tabs get the same answer and so both may hold an "Odd"; the first one is taken.
  await page.getByRole("button", { name: "Odd" }).first().click();
  const failure = page.getByText("Something went wrong. Please try again!");
  await expect(failure).toBeVisible();
  await goBack(page);
  await expect(failure).toHaveCount(0);
  await goBack(page);

  app.backEnd.answer("GetRSSFeedDetails", { body: [] });
  await cards(page).getByText("Read More >").click();
  // One message for each of the two feeds, also for the one whose tab isn't selected.
  await expect(failure).toHaveCount(2);
});

test("support is reached by mail, phone and text message", async ({ app, page, context }) => {
  await context.grantPermissions(["clipboard-write"]);
  await app.openSignedIn("nora", { os: "ios" });
  // Opening does nothing from here on, so no link leads away from the page. The calls are still
  // recorded, as the check of `opened` shows.
  await page.evaluate(() => Object.assign(device.links, { open: async () => {} }));
  await openTab(page, "Support");
  for (const name of ["via Email", "via Phone", "Add Feedback", "copy to clipboard", "via Text"])
    await link(page, name).click();
  await expect(page.getByText(/will call you back/)).toBeVisible();
  await page.getByRole("button", { name: "OK" }).click();
  await expect(page.getByTestId("dialog")).toHaveCount(0);
  // encodeURIComponent turns each of the four line breaks into %0A. The mail address joins this
  // body with "?", the text message with "&", the form that iOS takes.
  const body = `body=${encodeURIComponent("\n\n\n\n--MemberId: 70100001")}`;
  expect(await opened(page)).toEqual([
    `mailto:support@corvane.example?${body}`,
    "tel:800-555-0110",
    expect.stringMatching(/^https:/),
    `sms:800-555-0101&${body}`,
  ]);
  expect(await page.evaluate(() => device.clipboard.text)).toBe("70100001");
  // Five links were tapped but four events are expected: copying to the clipboard logs none
  // between the feedback and the text message.
  expect((await loggedEvents(page)).slice(-4)).toEqual([
    "SupportViaEmail",
    "SupportViaPhone",
    "AppFeedback",
    "SupportViaSMS",
  ]);
});

test("a business calls the claims line from each of its three tabs", async ({ app, page }) => {
  await app.openSignedIn("bruno", { os: "ios" });
  await openTab(page, "Support");
  // Pages of the other tabs stay in the document as inert. Without this condition the phone link
  // could match several times, and Playwright refuses to click then.
  const shown = page.locator(":not([inert] *)");
  // Maps each tab to the rows to open in it before the call. The three rows, one and two, match
  // the three events expected at the end.
  const tabs = { "Submit a Claim": [], "Breach Support": ["Step One"], Forensics: ["Suspect", "Ransomware"] };
  for (const [tab, rows] of Object.entries(tabs)) {
    await page.getByRole("tab", { name: tab }).click();
    for (const name of rows) await page.getByRole("button", { name }).click();
    await link(page, "800-555-0130").and(shown).click();
  }
  await expect(page.getByText("•")).toHaveCount(6);
  expect(await opened(page)).toEqual(Array(3).fill("tel:800-555-0130"));
  expect((await screens(page)).slice(-4)).toEqual(["BusinessLanding", ...Object.keys(tabs)]);
  expect((await loggedEvents(page)).slice(-3)).toEqual([
    "BreachSupportDetailsSelect",
    ...Array(2).fill("IncidentForensicSupportDetailsSelect"),
  ]);
});
