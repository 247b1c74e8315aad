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
  use: { ...browserTests.use, actionTimeout: 20_000 },
  reporter: [["dot"], ["./Table.ts"]],
  webServer: browserTests.webServer && { ...(browserTests.webServer as { command: string }), cwd: ".." },
});
