import { defineConfig } from "@playwright/test";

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
    baseURL: process.env.BASE_URL,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    launchOptions: {
      executablePath: process.env.CHROMIUM ?? "/usr/bin/chromium",
      // Chromium 156 now and then freezes a page for good when it collects garbage on several threads.
      args: ["--js-flags=--single-threaded-gc"],
    },
    screenshot: "only-on-failure",
  },
  // On a free port, which reaches the workers as BASE_URL.
  webServer: process.env.BASE_URL
    ? undefined
    : { command: "node scripts/serve.mjs dist/web", wait: { stdout: /Serving (?<base_url>\S+)/ } },
});
