import type { Locator, Page, Route } from "@playwright/test";
import type { BackEnd } from "../back-end/server";
import { expect, type Phone, test } from "../e2e/app";
import { scrollThrough, timeSinceTap, watchDrawing } from "./inPage";

/** The way to a screen, for a user who is signed in. */
interface Way {
  /** Begins at the PIN check, not on the dashboard. */
  isLocked?: boolean;
  /** One of the back end's accounts. */
  account?: string;
  phone?: Phone;
  /** From the dashboard to the page before. It isn't measured. */
  before?(page: Page): Promise<unknown>;
  /** The tap that opens it. */
  open(page: Page): Promise<unknown>;
}

interface List extends Way {
  /** Makes the back end hold so many records, by its `change` or `answer`. */
  fill(backEnd: BackEnd, count: number): void;
  firstRow(page: Page): Locator;
}

interface Screen extends Partial<Way> {
  /** What shows once the screen has its data. */
  content(page: Page): Locator;
}

/** Some screens open within three frames, so one frame more or less must not decide. */
export const runs = 9;
export const median = (numbers: number[]) =>
  [...numbers].sort((one, other) => one - other)[Math.floor(numbers.length / 2)];

/** Adds a figure to the running row. */
export const report = (figure: string) => test.info().annotations.push({ type: "figure", description: figure });

export const records = <T>(count: number, make: (index: number) => T) =>
  Array.from({ length: count }, (_record, index) => make(index));

/** A row for a list: from the tap to its first rows with 20 and with 2,000 records, and how the long one scrolls. */
export function list(title: string, { account, phone, fill, before, open, firstRow }: List) {
  test(`${title}, list`, async ({ app, page, backEnd }) => {
    await page.addInitScript(watchDrawing);
    const row = firstRow(page).filter({ visible: true }).first();
    for (const count of [20, 2000]) {
      const times = [];
      for (let run = 0; run < runs; run++) {
        backEnd.reset();
        fill(backEnd, count);
        await app.openSignedIn(account, phone);
        await before?.(page);
        await open(page);
        await expect(row).toBeVisible({ timeout: 30_000 });
        times.push(await row.evaluate(timeSinceTap));
      }
      report(`first rows of ${count.toLocaleString("en-US")}: ${median(times)} ms`);
    }
    await reportBlankFrames(row);
  });
}

export async function reportBlankFrames(row: Locator) {
  const { blank, frames } = await row.evaluate(scrollThrough, { pointsASecond: 6000, seconds: 3 });
  report(`blank in ${blank} of ${frames} frames`);
}

/**
 * A row for a screen: how many requests it waits for one after another. Without `open` they count from the app's start.
 * All answers are held back until the app has nothing more to ask, and then given together: each such round counts one.
 */
export function screen(title: string, { isLocked, account, phone, before, open, content }: Screen) {
  test(`${title}, screen`, async ({ app, page, backEnd }) => {
    if (open) {
      await (isLocked ? app.openLocked(account, phone) : app.openSignedIn(account, phone));
      await before?.(page);
      await page.waitForTimeout(1000); // what the page before still asks for isn't this screen's
    }
    const held: Route[] = [];
    await page.route(
      ({ port }) => port === `${backEnd.port}`,
      (route) => void held.push(route),
    );
    const countRounds = async () => {
      const shown = content(page).filter({ visible: true }).first();
      let rounds = 0;
      while (!(await shown.isVisible())) {
        const asked = held.length;
        await page.waitForTimeout(600);
        if (asked === 0 || held.length > asked || (await shown.isVisible())) continue;
        rounds++;
        await Promise.all(held.splice(0).map((route) => route.continue()));
      }
      return rounds;
    };
    await open?.(page);
    const [rounds] = await Promise.all([countRounds(), open ? undefined : app.openSignedIn(account, phone)]);
    report(`requests waited for one after another: ${rounds}`);
  });
}
