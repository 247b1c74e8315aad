/*
 * Measures how paging holds up as the transaction list grows to 2,000 rows. The test seeds the
 * rows, pages through them ten at a time, reports the median of the first five and of the last
 * five waits, then jumps back to the top for the blank frames. The last statement registers the
 * same list as an ordinary screen.
 */
import { addDays } from "../../back-end/world";
import { expect, test } from "../../e2e/app";
import { openTransactions, transactionRows } from "../../e2e/transactionSteps";
import { median, records, report, reportBlankFrames, screen } from "../row";

const phone = { os: "ios" } as const;

/** Runs in the page: goes near the list's end, and times the way from there until the next page's last row is drawn. */
async function timeNextPage([list, lastRow]: readonly [Element, string]) {
  const frame = () => new Promise(requestAnimationFrame);
  // The list is at rest, as when a user reads on.
  await new Promise((resolve) => setTimeout(resolve, 150));
  const began = performance.now();
  const isNear = () => list.scrollHeight - list.clientHeight - list.scrollTop < 100;
  // Within 100 px of the end counts as near, so a jump to 50 px before it is enough; a list that
  // is near already is not moved.
  if (!isNear()) list.scrollTop = list.scrollHeight - list.clientHeight - 50;
  while (!list.textContent?.includes(lastRow)) await frame();
  return Math.round(performance.now() - began);
}

test("Transactions, paging to 2,000", async ({ app, page, backEnd }) => {
  test.setTimeout(5 * 60_000);
  // Three to a day: indexes 0 to 2 share the first day and index 3 falls one day earlier. The dot
  // after the number keeps a search for #30. from finding #300.
  const transactions = records(2000, (index) => ({
    accountId: "A1",
    day: addDays("2024-03-05", -Math.floor(index / 3)),
    description: `Millpond Market #${index + 1}.`,
    category: "Groceries",
    amount: 20 + (index % 70),
    isCredit: false,
  }));
  backEnd.change("nora", { finances: { transactions } });
  await app.openSignedIn("nora", phone);
  await openTransactions(page);
  await expect(transactionRows(page)).toHaveCount(20);
  const list = await transactionRows(page)
    .first()
    .evaluateHandle((row) => {
      let around: Element = row;
      while (around.parentElement && getComputedStyle(around).overflowY !== "auto") around = around.parentElement;
      return around;
    });

  const times = [];
  // With 20 rows drawn, row 30 ends the next page; 198 rounds follow, whose rests alone take about
  // 30 seconds.
  for (let count = 30; count <= 2000; count += 10)
    times.push(await page.evaluate(timeNextPage, [list, `#${count}.`] as const));
  report(`first further pages: ${median(times.slice(0, 5))} ms`);
  report(`last pages: ${median(times.slice(-5))} ms`);

  await list.evaluate((element) => element.scrollTo(0, 0));
  await expect(page.getByText("Millpond Market #60.")).toBeAttached();
  await reportBlankFrames(transactionRows(page).first());
});

screen("Transactions", { phone, open: openTransactions, content: transactionRows });
