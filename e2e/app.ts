import { test as base, expect, type Page } from "@playwright/test";
import { type BackEnd, startBackEnd } from "../back-end/server";

/** What the page pretends to be. */
export interface Phone {
  os?: "android" | "ios";
  brand?: "myCorvane" | "bwd" | "corvaneBusiness";
  tablet?: boolean;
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

  async open({ os = "android", brand, tablet, sideways, dark, fontScale, version }: Phone = {}) {
    const [width, height] = tablet ? [820, 1180] : [390, 844];
    await this.page.setViewportSize(sideways ? { width: height, height: width } : { width, height });
    await this.page.emulateMedia({ colorScheme: dark ? "dark" : "light" });
    const options = { os, brand, tablet, fontScale, version, backEnd: `localhost:${this.backEnd.port}` };
    const given = Object.entries(options).filter(([, value]) => value);
    await this.page.goto(`/?${new URLSearchParams(given.map(([name, value]) => [name, `${value}`]))}`);
  }
}

/** Each worker has a back end of its own; each test finds it as at its start. */
export const test = base.extend<{ app: App }, { backEnd: BackEnd }>({
  backEnd: [
    // biome-ignore lint/correctness/noEmptyPattern: the test runner reads the pattern
    async ({}, use) => {
      const backEnd = await startBackEnd({ port: 0 });
      await use(backEnd);
      await backEnd.close();
    },
    { scope: "worker" },
  ],
  app: async ({ page, backEnd }, use) => {
    backEnd.reset();
    await use(new App(page, backEnd));
  },
});

export { expect };
