import { defineConfig } from "@playwright/test";
import browserTests from "../playwright.config";

/** Every file in `rows/` adds its rows to the table. One at a time: they would slow each other down. */
export default defineConfig({
  ...browserTests,
  testDir: "rows",
  testMatch: "*.ts",
  outputDir: "../test-results",
  workers: 1,
  timeout: 180_000,
  // Times are taken with the browser's usual garbage collector.
  use: { ...browserTests.use, actionTimeout: 20_000, launchOptions: { ...browserTests.use?.launchOptions, args: [] } },
  reporter: [["dot"], ["./Table.ts"]],
  webServer: browserTests.webServer && { ...(browserTests.webServer as { command: string }), cwd: ".." },
});
