import { defineConfig } from "@playwright/test";

const port = 8085;

export default defineConfig({
  testDir: "e2e",
  // Pictures are for looking at: they are taken when asked for.
  testMatch: process.env.PICTURES ? "*.pictures.ts" : "*.spec.ts",
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  reporter: [["list"]],
  timeout: 120_000, // on a busy machine a long journey takes most of a minute
  expect: { timeout: 10_000 },
  use: {
    baseURL: process.env.BASE_URL ?? `http://localhost:${port}`,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    launchOptions: { executablePath: process.env.CHROMIUM ?? "/usr/bin/chromium" },
    screenshot: "only-on-failure",
  },
  webServer: process.env.BASE_URL ? undefined : { command: `node scripts/serve.mjs dist/web ${port}`, port },
});
