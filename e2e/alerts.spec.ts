/*
 * Tests the alerts from the list down to the single alert: moving them between lists, the body of
 * each kind, the links out of them, the identity check before credit data, and odd or failing
 * answers. A test signs in, opens the Alerts tab and works through rows and boxes with the small
 * helpers below. The simulated back end lets it fail or replace a single answer; without a
 * replacement, answer brings the usual one back. Since an alert covers the list and does not
 * remove it, several checks ask what the list beneath still holds or does.
 */
import type { Page } from "@playwright/test";
import { alertRows, closeAlert, openAlert } from "./alertSteps";
import { type App, expect, type Phone, test } from "./app";
import { button, text } from "./controls";
import { openTab, passDisclosure } from "./steps";

/**
 * Exact, because "Cases" would otherwise also match "Open Cases" and "Resolved Cases".
 */
const tab = (page: Page, name: string) => page.getByRole("tab", { name, exact: true });
const row = (page: Page, name: string) => alertRows(page).filter({ hasText: name });
const answerAlert = (page: Page, name: string) => page.getByRole("alertdialog").getByRole("button", { name }).click();
const boxes = (page: Page) => page.getByTestId("alert_box");

/**
 * The disclosure has to be passed before the tabs can be used.
 */
async function openAlerts(app: App, name = "nora", phone: Phone = { os: "ios" }) {
  await app.openSignedIn(name, phone);
  await passDisclosure(app.page);
  await openTab(app.page, "Alerts");
}

test("an alert is archived, made a case, resolved and reopened; the lists and the dashboard follow", async ({
  app,
  page,
  backEnd,
}) => {
  const name = "Change of address";
  await openAlerts(app);
  await expect(alertRows(page)).toHaveCount(11);
  await page.getByText("Filter By:").first().click();
  await button(page, "Identity").click();
  // The filter leaves two rows. The second pattern goes straight on to the date, and the first
  // needs the word NEW.
  await expect(alertRows(page)).toHaveText([/NEW.*Change of address/, /Public record found\d\d\/\d\d\/\d{4}/]);

  // An empty body counts as a failure though no error is reported: the user is told, and the alert
  // stays new in its list.
  backEnd.answer("updateAlertItem", { body: {} });
  // A handle stays bound to this one node, where a locator would search again. So isConnected
  // tells whether the tabs under the alert were kept or built anew.
  const ofOtherTab = await page.getByText("Resolved Cases").elementHandle();
  await openAlert(page, name);
  await expect(page.getByText("Filter By:").first()).toBeHidden();
  await button(page, "Archive").click();
  await expect(page.getByRole("alertdialog")).toContainText("Something went wrong");
  await answerAlert(page, "Ok");
  await expect(row(page, name)).toContainText("NEW");
  expect(await ofOtherTab?.evaluate((node) => node.isConnected), "a covered page keeps its tabs").toBe(true);

  backEnd.answer("updateAlertItem");
  await openAlert(page, name);
  await button(page, "Archive").click();
  // The Identity filter is still on, so the one other row of that kind remains.
  await expect(alertRows(page)).toHaveText([/Public record found/]);
  await tab(page, "Archived Alerts").click();
  await openAlert(page, name);
  await button(page, "Open Case").click();
  await answerAlert(page, "Open Case");
  // Making a case takes the alert out of the archive as well, which leaves the row that was there
  // before.
  await expect(alertRows(page)).toHaveText([/A registered offender has moved/]);

  await tab(page, "Cases").click();
  await openAlert(page, name);
  await expect(page.getByText("A specialist is working on your case")).toBeVisible();
  await expect(page.getByText("What should I do?")).toHaveCount(0);
  await button(page, "Resolve Case").click();
  // Resolving asks for no confirmation, unlike opening or reopening a case.
  await expect(row(page, name)).toHaveCount(0);
  await tab(page, "Resolved Cases").click();
  await openAlert(page, name);
  await button(page, "Reopen Case").click();
  await answerAlert(page, "Open Case");
  await expect(row(page, name)).toHaveCount(0);
  await tab(page, "Open Cases").click();
  await expect(row(page, name)).toContainText("OPEN");

  // Cases was opened once; the inner tabs and the alerts visited since then must not report that
  // screen again.
  const screens = await page.evaluate(() => device.telemetry.screens.map(({ screen_name }) => screen_name));
  expect(screens.filter((screen) => screen === "Cases")).toHaveLength(1);
  await openTab(page, "Home");
  // The dashboard follows without a reload: 11 alerts at the start, less the one that is now a
  // case. The filter on the list does not change this number.
  await expect(page.getByTestId("dashboard_card").filter({ hasText: "ALERTS" })).toContainText("10");
});

test("each kind of alert opens with its body and its help", async ({ app, page }) => {
  await openAlerts(app, "nora", { os: "android" });
  await openAlert(page, "New inquiry");
  // Label and value stand next to each other in the page's text without a blank, hence the
  // run-together words.
  await expect(boxes(page)).toContainText("INQUIRER NAMELantern MobilePHONE NUMBER585-5550163");
  await expect(page.getByText("Please review the credit activity above.")).toBeVisible();
  await expect(button(page, "Open Case")).toBeInViewport();
  await button(page, "help").click();
  await expect(page.getByRole("alertdialog")).toContainText("because you hold credit monitoring");
  await answerAlert(page, "Ok");
  await closeAlert(page);

  await openAlert(page, "Negative data");
  // Zero is a value like any other and must show as $0.00, not as an empty field. A plain string
  // also demands that there is just one box.
  await expect(boxes(page)).toHaveText("PREVIOUS VALUE$0.00NEW VALUE$1,234.50");
  await closeAlert(page);

  await openAlert(page, "Your credit report has changed");
  // The report is a document in a frame of its own, so its text has to be looked for inside that
  // frame.
  await expect(
    page
      .getByTestId("credit_alert_report")
      .contentFrame()
      .getByText(/^Credit report of/),
  ).toBeVisible();
  await closeAlert(page);

  // A credit alert without a report: the text of Message stands directly under the heading NOTICE,
  // without a label of its own. Introduction and advice are in the answer but must not show, as a
  // line about the open case takes their place.
  const expired = {
    serviceType: "CRDALRT",
    status: "OPENCASE",
    messageContent: { introMessageOpenCase: "Introduction", alertHelpContent: { content: "Advice" } },
    alertDetails: { alertItemDetails: { Notice: "", Message: "No longer held" } },
  };
  app.backEnd.answer("getAlertDetails", { body: { _unifiedAlertDetails: [expired] }, times: 1 });
  await openAlert(page, "Your credit report has changed");
  await expect(boxes(page)).toHaveText("NOTICENo longer held");
  await expect(page.getByText("Your Credit Monitoring alert case is currently open.")).toBeVisible();
  await expect(page.getByText(/^(Introduction|Advice)$/)).toHaveCount(0);
  await closeAlert(page);

  await openAlert(page, "Your e-mail address was found");
  // Ten results show at first, and one tap brings the remaining two. The button then goes away,
  // and the heading must not be repeated for the second batch.
  await expect(boxes(page)).toHaveCount(10);
  await button(page, "Load more results").click();
  await expect(boxes(page)).toHaveCount(12);
  await expect(page.getByText("Details Summary")).toHaveCount(1);
  await expect(button(page, "Load more results")).toHaveCount(0);
  await closeAlert(page);

  await openAlert(page, "Registered offenders");
  await button(page, "Load more results").click();
  await page.getByText("Invented Person 12").click();
  await expect(page.getByText("Listed for demonstration")).toBeVisible();
  // Going back from one offender must lead to the list within the alert, not out to the list of
  // alerts.
  await button(page, "back").click();
  await expect(page.getByText("Invented Person 11")).toBeVisible();
});

test("the links of an alert lead to the breach, the credit lock, the transactions and the vault", async ({
  app,
  page,
}) => {
  await openAlerts(app);
  await openAlert(page, "Your data was found in a breach");
  // Reads the raw text, because toContainText would fold the run of blanks between the score and
  // its words into one.
  await expect.poll(() => boxes(page).innerText()).toContain("9     High Risk (9 of 10)");
  await button(page, "View Full Breach Alert").click();
  await expect(page.getByRole("heading", { name: "Breach Details" })).toBeVisible();
  await button(page, "back").click();
  await closeAlert(page);

  await openAlert(page, "Somebody asked for your locked credit file");
  await page.getByRole("link", { name: "unlock your Veltrum report" }).click();
  await expect(tab(page, "Credit Lock")).toHaveAttribute("aria-selected", "true");

  await openTab(page, "Alerts");
  // After the links to the credit lock and to the transactions the list takes the next tap at
  // once, with no alert to close first.
  await openAlert(page, "A purchase over your limit");
  await page.getByRole("link", { name: "Transactions page." }).click();
  await expect(page.getByRole("heading", { name: "Transactions", exact: true })).toBeVisible();

  await openTab(page, "Alerts");
  await openAlert(page, "Change of address");
  await page.getByRole("link", { name: "Rerodure Duzod" }).click();
  await expect(tab(page, "Monitoring")).toHaveAttribute("aria-selected", "true");
  await openTab(page, "Alerts");
  // The alert that led to the vault, however, is still open when the user returns to the tab.
  await expect(button(page, "Archive")).toBeVisible();
});

test("questions passed from a credit alert open it, the next one, and the Credit tab's data", async ({
  app,
  page,
  backEnd,
}) => {
  backEnd.change("nora", { identityCheck: { state: "PENDING", by: "questions" } });
  await app.openSignedIn("nora", { os: "ios" });
  // Opens the Credit tab before the check, so that it has already been shown in its unverified
  // state; the end of the test wants it to catch up.
  await openTab(page, "Credit");
  await expect(page.getByTestId("credit_l3_tabbar")).toBeVisible();
  await openTab(page, "Alerts");
  await openAlert(page, "Your credit report has changed");
  await expect(page.getByText("we need to verify that you are, in fact, Nora")).toBeVisible();
  // Nothing of the alert may be asked for until the identity is confirmed.
  expect(backEnd.requests("getAlertDetails")).toEqual([]);
  await page
    .getByTestId("dialog")
    .getByRole("button", { name: /^Verify/ })
    .click();
  // One answer to each question in turn. The third is picked by exclusion: any amount that does
  // not begin with 212 or 640, so "$212" is passed over.
  for (const answer of ["Lantern Savings Card", "7 Quarry Lane", /^\$(?!212|640)/, "Fairport"]) {
    await page.getByRole("radio", { name: answer }).click();
    await page.getByRole("button", { name: /^(Next|Submit)$/i }).click();
  }
  await page.getByTestId("verification_success_continue_button").click();
  await expect(page.getByTestId("credit_alert_report")).toBeVisible();
  await closeAlert(page);

  // One check is enough: the second alert opens with no further questions.
  await openAlert(page, "No new accounts this month");
  await expect(boxes(page)).toContainText("Nobody opened a bank account");
  await closeAlert(page);
  await openTab(page, "Credit");
  await expect(tab(page, "Credit Score")).toBeVisible();
});

test("a credit alert opens after a check by passcode too", async ({ app, page, backEnd }) => {
  // The same way in as with the questions, except that a code sent by text message stands in their
  // place.
  backEnd.change("nora", { identityCheck: { state: "PENDING", by: "passcode" } });
  await app.openSignedIn("nora", { os: "ios" });
  await openTab(page, "Alerts");
  await openAlert(page, "Your credit report has changed");
  await page
    .getByTestId("dialog")
    .getByRole("button", { name: /^Verify/ })
    .click();
  await page.getByTestId("send_me_text_message_button").click();
  await page.getByTestId("enter_otp_textfield").fill("12345");
  await page.getByTestId("verify_otp_button").click();
  await page.getByTestId("verification_success_continue_button").click();
  await expect(page.getByTestId("credit_alert_report")).toBeVisible();
});

test("what is tapped beneath an alert leaves it on show, and its case is listed though no new list comes", async ({
  app,
  page,
  backEnd,
}) => {
  await openAlerts(app);
  // The row is held before the alert covers it, since the row helper passes over whatever is
  // inert.
  const beneath = await row(page, "A purchase over your limit").elementHandle();
  await openAlert(page, "Change of address");
  await expect(button(page, "Archive")).toBeVisible();
  // Calls the element's own click, which reaches it even under the alert; a click by Playwright
  // would wait until the row could really be hit. Open Case must still be there afterwards.
  await beneath?.evaluate((row) => (row as HTMLElement).click());
  // From here on no new list arrives. The alert must still leave this list and turn up under
  // Cases, so the app has to move it by itself.
  backEnd.answer("getAlertsForConsolidatedUser", { status: 500 });
  await button(page, "Open Case").click();
  await answerAlert(page, "Open Case");
  await expect(text(page, "Not able to get Alerts.")).toBeVisible();
  await expect(row(page, "Change of address")).toHaveCount(0);
  await expect(row(page, "A purchase over your limit")).toHaveCount(1);
  await tab(page, "Cases").click();
  await expect(row(page, "Change of address")).toContainText("OPEN");
});

test("the second brand has alerts without cases, and lists of its own", async ({ app, page }) => {
  await openAlerts(app, "otis");
  await expect(alertRows(page)).toHaveCount(3);
  await expect(tab(page, "Cases")).toHaveCount(0);
  await openAlert(page, "New names");
  // An array asks for exactly these boxes in this order, so a field without a value, such as the
  // first one's address, must not leave a label behind.
  await expect(boxes(page)).toHaveText(["NAMEOtis Brightly", "NAMEO. BrightleyADDRESS4 Mill Street"]);
  await closeAlert(page);
  await openAlert(page, "Short-term loan");
  await expect(boxes(page)).toHaveText([/^LENDER/, /^ADDRESS/, /^AMOUNT/, /^COMPANY/]);
  await button(page, "Archive").click();
  await expect(alertRows(page)).toHaveCount(2);
});

test("failures and nonsense leave no dead screen, and no script of an alert runs", async ({ app, page, backEnd }) => {
  // Fails the very first load, when there is no older list to fall back on. The button must then
  // fetch the list without a new sign-in.
  backEnd.answer("getAlertsForConsolidatedUser", { status: 500 });
  await openAlerts(app, "bruno");
  await expect(text(page, "Not able to get Alerts.")).toBeVisible();
  backEnd.answer("getAlertsForConsolidatedUser");
  await button(page, "Refresh").and(page.locator(":not([inert] *)")).click();
  await expect(alertRows(page)).toHaveText([/Business Company password/]);

  // Sets the answer for the requests that follow, then opens the account's single alert, so each
  // case below differs only in its body.
  const openWith = async (body: object) => {
    backEnd.answer("getAlertDetails", { body });
    await openAlert(page, "Company password");
  };
  // An answer without any details must give a message that can be closed, not an empty or broken
  // screen.
  await openWith({});
  await expect(page.getByText("We are facing issue while fetching alert details")).toBeVisible();
  await closeAlert(page);

  // Either script would set the page's title to "ran", which is what the check below looks for. Of
  // the markup only the word Bold may remain.
  const hostile = `<b>Bold</b><script>document.title = "ran"</script><img src="x" onerror="document.title = 'ran'">`;
  const alertDetails = { alertItemDetails: { Source: hostile, Count: 7, Empty: null } };
  // Three odd entries at once: a title that is an object, a null, and breach details with nothing
  // in them. The number 7 and the null value also leave no box, so one box with the Source
  // remains.
  await openWith({ _unifiedAlertDetails: [{ title: {}, alertDetails }, null, { alertBreachDetails: {} }] });
  await expect(boxes(page)).toHaveText(["SOURCEBold"]);
  await expect(button(page, "Archive")).toHaveCount(0);
  expect(await page.title()).not.toBe("ran");
  await closeAlert(page);

  // An address that is a script and not a page must never become the report's frame; the alert
  // says that its details could not be had.
  const noPage = { serviceType: "ssn-trace", alertDetails: { rawContentUrl: "javascript:alert(1)" } };
  await openWith({ _unifiedAlertDetails: [noPage] });
  await expect(page.getByText("We are facing issue while fetching alert details")).toBeVisible();
  await expect(page.getByTestId("credit_alert_report")).toHaveCount(0);
  await closeAlert(page);

  // The address "{}" stands for no report, so the fields are shown instead. Unlike the credit
  // alert further up, this kind keeps the label MESSAGE.
  const emptyRecord = { rawContentUrl: "{}", alertItemDetails: { Notice: "", Message: "No longer held" } };
  const providerItemType = "Response.VQAlertResponse.Data.Report.Record";
  const record = { providerItemType, serviceType: "CreditActivityAlert", alertDetails: emptyRecord };
  await openWith({ _unifiedAlertDetails: [record] });
  await expect(boxes(page)).toHaveText("NOTICEMESSAGENo longer held");
  await expect(page.getByText("There has been new activity on your credit report.")).toBeVisible();
});

test("a closed alert leaves the browser's memory", async ({ app, page }) => {
  const heading = page.getByRole("heading", { name: "Details Summary" });
  await app.openSignedIn();
  await openTab(page, "Alerts");
  await openAlert(page, "A purchase over your limit");
  // Holds the heading weakly: a plain handle would itself keep the element alive, and the test
  // could never pass.
  const closed = await heading.evaluateHandle((element) => new WeakRef(element));
  await closeAlert(page);
  await expect(heading).toHaveCount(0);
  // Speaks the browser's own debugging protocol, which ties this test to Chromium.
  const browser = await page.context().newCDPSession(page);
  const isKept = async () => {
    // Collects before each look, since an element that nobody holds otherwise stays until the
    // browser chooses to clean up. A deref that gives undefined means that the element is gone.
    await browser.send("HeapProfiler.collectGarbage");
    return closed.evaluate((reference) => reference.deref() !== undefined);
  };
  // Asked repeatedly, as references may be let go a little after the heading has left the page.
  await expect.poll(isKept).toBe(false);
});
