import { spawn } from "node:child_process";
import { readdirSync, statSync } from "node:fs";
import { createServer } from "node:net";
import { join } from "node:path";
import { gzipSync } from "node:zlib";
import { buildKit } from "../e2e/kit/build.mjs";
import { fail, installPackages, provideChromium, root } from "./setup.mjs";

/**
 * Weighs this app beside an empty one of the same toolchain: production builds, medians of several runs on this machine.
 * `npm run bench -- --keep` measures what was built last.
 */
installPackages();
const { chromium } = await import("playwright-core");
const runs = 9;
const median = (numbers) => numbers.toSorted((one, other) => one - other)[Math.floor(numbers.length / 2)];

const empty = { name: "empty app", folder: join(root, "bench/empty"), build: join(root, "dist/bench/empty") };
const app = { name: "this app", folder: root, build: join(root, "dist/bench/app") };
if (!process.argv.includes("--keep")) {
  await build(empty);
  await build(app);
  await buildKit("dist/bench/app");
}

const browser = await chromium.launch({ executablePath: provideChromium() });
print(await measure(empty), await measure(app));
await measureKit();
await browser.close();

async function build({ name, folder, build }) {
  console.log(`Building the ${name} ...`);
  const words = ["export", "-p", "web", "-p", "android", "--output-dir", build, "--clear"];
  const ended = spawn(process.execPath, [join(root, "node_modules/expo/bin/cli"), ...words], {
    cwd: folder,
    stdio: ["ignore", "ignore", "inherit"],
    env: {
      ...process.env,
      CI: "1",
      EXPO_OFFLINE: "1",
      EXPO_NO_TELEMETRY: "1",
      EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: "1",
      EXPO_UNSTABLE_TREE_SHAKING: "1",
    },
  });
  const code = await new Promise((done) => ended.on("close", done));
  if (code !== 0) fail(`The ${name} could not be built.`);
}

async function measureKit() {
  const port = await freePort();
  const server = serve(app.build, port);
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  const kitPage = `http://localhost:${port}/kit/index.html?page=`;
  while (!(await page.goto(`${kitPage}list`).catch(() => undefined))) await pause(50);
  await page.getByTestId("list").waitFor();
  const [frames, blank] = await page.evaluate(scrollThrough, 6000);

  await page.goto(`${kitPage}form`);
  const field = page.getByTestId("streetNumber");
  await field.click();
  const drawnBefore = await page.evaluate(() => window.drawn.form);
  const start = Date.now();
  await page.keyboard.type("12345678901234567890");
  const perKey = (Date.now() - start) / 20;
  const redraws = (await page.evaluate(() => window.drawn.form)) - drawnBefore;
  await page.close();
  server.kill();
  console.log(
    `\nA list of 500 rows, scrolled by 6,000 points a second: ${blank} of ${frames} frames with a blank area`,
  );
  console.log(`20 keys typed into a form of 15 fields: ${perKey.toFixed(1)} ms a key, ${redraws} redraws of the form`);
}

/** Runs in the page. Counts the frames, and those in which a place of the list shows no row. */
async function scrollThrough(speed) {
  const list = document.querySelector('[data-testid="list"]');
  const { left, top, width, height } = list.getBoundingClientRect();
  const isBlank = (part) => {
    const shown = document.elementFromPoint(left + width / 3, top + height * part);
    return !shown?.closest('[data-testid="list"] > div > div');
  };
  let frames = 0;
  let blank = 0;
  const start = performance.now();
  while (list.scrollTop + height < list.scrollHeight - 1 && performance.now() - start < 6000) {
    list.scrollTop = ((performance.now() - start) / 1000) * speed;
    await new Promise(requestAnimationFrame);
    frames++;
    if ([0.05, 0.5, 0.95].some(isBlank)) blank++;
  }
  return [frames, blank];
}

function serve(folder, port) {
  return spawn(process.execPath, [join(root, "scripts/serve.mjs"), folder, `${port}`], { stdio: "inherit" });
}

function pause(time) {
  return new Promise((done) => setTimeout(done, time));
}

async function measure({ name, build }) {
  const port = await freePort();
  const server = serve(build, port);
  const starts = [];
  await open(port); // the first start pays for the browser's own caches
  for (let run = 0; run < runs; run++) starts.push(await open(port));
  server.kill();
  return {
    name,
    script: median(starts.map(({ script }) => script)),
    firstText: median(starts.map(({ firstText }) => firstText)),
    memory: median(starts.map(({ memory }) => memory)),
    android: sizeOf(join(build, "_expo/static/js/android")),
  };
}

/** One start in a browser that knows nothing of the page. */
async function open(port) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const scripts = [];
  page.on("response", (response) => {
    if (response.request().resourceType() === "script") scripts.push(response.body());
  });
  await page.addInitScript(() => {
    const look = () => {
      if (document.getElementById("root")?.textContent.trim()) window.firstText = performance.now();
      else requestAnimationFrame(look);
    };
    look();
  });
  const address = `http://localhost:${port}/`;
  while (!(await page.goto(address).catch(() => undefined))) await pause(50);
  await page.waitForFunction(() => window.firstText);
  const firstText = await page.evaluate(() => window.firstText);
  const script = (await Promise.all(scripts)).reduce((sum, body) => sum + gzipSync(body).length, 0);
  await page.waitForTimeout(1000);
  const devTools = await context.newCDPSession(page);
  await devTools.send("HeapProfiler.collectGarbage");
  const memory = (await devTools.send("Runtime.getHeapUsage")).usedSize;
  await context.close();
  return { script, firstText, memory };
}

function sizeOf(folder) {
  return readdirSync(folder).reduce((sum, file) => sum + statSync(join(folder, file)).size, 0);
}

async function freePort() {
  const server = createServer();
  await new Promise((done) => server.listen(0, "127.0.0.1", done));
  const { port } = server.address();
  await new Promise((done) => server.close(done));
  return port;
}

function print(empty, ours) {
  const rows = [
    ["script for the landing page, compressed", "script", (bytes) => `${Math.round(bytes / 1024)} KB`],
    ["its first text", "firstText", (time) => `${Math.round(time)} ms`],
    ["memory after the start", "memory", (bytes) => `${(bytes / 1024 / 1024).toFixed(1)} MB`],
    ["Android bundle", "android", (bytes) => `${(bytes / 1024 / 1024).toFixed(1)} MB`],
  ];
  console.log(`\n${"".padEnd(42)}${empty.name.padStart(12)}${ours.name.padStart(12)}${"ratio".padStart(8)}`);
  for (const [title, key, show] of rows) {
    const ratio = (ours[key] / empty[key]).toFixed(1);
    console.log(title.padEnd(42) + show(empty[key]).padStart(12) + show(ours[key]).padStart(12) + ratio.padStart(8));
  }
}
