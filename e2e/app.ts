import { test as base, expect, type Page } from "@playwright/test";
import { returningUser } from "../back-end/returningUser";
import { type BackEnd, startBackEnd } from "../back-end/server";
import { storageName } from "../src/platform/scripting/storageName";
import { enterPin, pinBox, tabs } from "./steps";

/** What the page pretends to be. */
export interface Phone {
  os?: "android" | "ios";
  brand?: "myCorvane" | "bwd" | "corvaneBusiness";
  tablet?: boolean;
  /** 360 by 640. */
  small?: boolean;
  sideways?: boolean;
  dark?: boolean;
  fontScale?: number;
  version?: string;
}

export class App {
  constructor(
    readonly page: Page,
    readonly backEnd: BackEnd,
  ) {}

  async open({ os = "android", brand, tablet, small, sideways, dark, fontScale, version }: Phone = {}) {
    const [width, height] = tablet ? [820, 1180] : small ? [360, 640] : [390, 844];
    await this.page.setViewportSize(sideways ? { width: height, height: width } : { width, height });
    await this.page.emulateMedia({ colorScheme: dark ? "dark" : "light" });
    const options = { os, brand, tablet, fontScale, version, backEnd: `localhost:${this.backEnd.port}` };
    const given = Object.entries(options).filter(([, value]) => value);
    await this.page.goto(`/?${new URLSearchParams(given.map(([name, value]) => [name, `${value}`]))}`);
  }

  /**
   * Starts as somebody who signed in earlier, in the account's own brand and with real tokens. `stored` adds to what the
   * phone has kept since then.
   */
  async openLocked(name = "nora", phone: Phone = {}, stored: Record<string, unknown> = {}) {
    const user = returningUser(this.backEnd, name);
    const brand = phone.brand ?? user.brand;
    const values = { ...user.stored, ...stored };
    // Any file of the app's address reaches its storage.
    await this.page.goto("/metadata.json");
    // The tokens of an earlier start in this test would win over the new ones.
    await this.page.evaluate(
      (name) =>
        new Promise((deleted) => indexedDB.deleteDatabase(name).addEventListener("success", () => deleted(true))),
      storageName("secure-store", brand),
    );
    await this.page.evaluate(
      (entries) => {
        for (const [key, text] of entries) localStorage.setItem(key, text);
      },
      Object.entries(values).map(([key, value]) => [storageName(key, brand), JSON.stringify(value)] as const),
    );
    await this.open({ ...phone, brand });
  }

  /** The same, and on through the real PIN check ("1234") to the dashboard. */
  async openSignedIn(...start: Parameters<App["openLocked"]>) {
    await this.openLocked(...start);
    await enterPin(this.page);
    await expect(tabs(this.page).first()).toBeAttached();
    await expect(pinBox(this.page)).toHaveCount(0);
  }
}

/** Each worker has a back end of its own; each test finds it as at its start. */
export const test = base.extend<{ app: App; pageFaults: string[] }, { backEnd: BackEnd }>({
  backEnd: [
    // biome-ignore lint/correctness/noEmptyPattern: the test runner reads the pattern
    async ({}, use) => {
      const backEnd = await startBackEnd({ port: 0, checksMarks: true });
      await use(backEnd);
      await backEnd.close();
    },
    { scope: "worker" },
  ],
  // What went wrong unseen fails the test. One that causes it on purpose takes it out of the list.
  pageFaults: [
    async ({ context }, use) => {
      const faults: string[] = [];
      context.on("weberror", (thrown) => faults.push(thrown.error().stack ?? thrown.error().message));
      context.on("console", (line) => line.text().startsWith("No navigator handles") && faults.push(line.text()));
      await use(faults);
      expect(faults, "uncaught errors and actions that no navigator handles").toEqual([]);
    },
    { auto: true },
  ],
  app: async ({ page, backEnd }, use) => {
    backEnd.reset();
    await use(new App(page, backEnd));
  },
});

export { expect };
