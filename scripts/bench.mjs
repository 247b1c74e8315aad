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
  if (!(await buildKit("dist/bench/app"))) fail("The kit's page could not be built.");
}

const servers = [];
process.on("exit", () => {
  for (const server of servers) server.kill(); // after a failure, too, they would run on
});
const browser = await chromium.launch({ executablePath: provideChromium() });
print(...(await measure(empty, app)));
await measureKit();
await browser.close();
process.exit();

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
  const kitPage = `${await serve(app.build)}/kit/index.html?page=`;
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.goto(`${kitPage}list`);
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
  // The list gets longer while it is scrolled.
  const isAtEnd = () => list.scrollTop + height > list.scrollHeight - 1 && list.textContent.includes("Row 500");
  let frames = 0;
  let blank = 0;
  let last = performance.now();
  for (const end = last + 15_000; !isAtEnd() && last < end; frames++) {
    await new Promise(requestAnimationFrame);
    const now = performance.now();
    list.scrollTop += ((now - last) / 1000) * speed;
    last = now;
    if ([0.05, 0.5, 0.95].some(isBlank)) blank++;
  }
  return [frames, blank];
}

/** Answers the address. */
async function serve(folder) {
  const port = await freePort();
  servers.push(spawn(process.execPath, [join(root, "scripts/serve.mjs"), folder, `${port}`], { stdio: "inherit" }));
  const address = `http://localhost:${port}`;
  while (!(await fetch(address).catch(() => undefined))) await new Promise((done) => setTimeout(done, 50));
  return address;
}

/** In turns, so that both have the same share of whatever else the machine does. */
async function measure(...apps) {
  const addresses = [];
  for (const { build } of apps) addresses.push(await serve(build));
  for (const address of addresses) await open(address); // the first start pays for the browser's own caches
  const starts = apps.map(() => []);
  for (let run = 0; run < runs; run++) {
    for (const [index, address] of addresses.entries()) starts[index].push(await open(address));
  }
  return apps.map(({ name, build }, index) => {
    const medianOf = (key) => median(starts[index].map((start) => start[key]));
    return {
      name,
      neededScript: medianOf("neededScript"),
      firstText: medianOf("firstText"),
      script: medianOf("script"),
      memory: medianOf("memory"),
      android: sizeOf(join(build, "_expo/static/js/android")),
    };
  });
}

/** One start in a browser that knows nothing of the page. Nothing touches the page before it has drawn. */
async function open(address) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const scripts = [];
  page.on("response", (response) => {
    if (response.request().resourceType() === "script") scripts.push(response.body());
  });
  await page.addInitScript(() => {
    const look = () => {
      if (document.getElementById("root")?.textContent.trim()) console.log("first text", performance.now());
      else requestAnimationFrame(look);
    };
    look();
  });
  const drawn = page.waitForEvent("console", (message) => message.text().startsWith("first text"));
  await page.goto(address, { waitUntil: "commit" });
  const firstText = Number((await drawn).text().split(" ").at(-1));
  const neededScript = await compressed(scripts);
  await page.waitForTimeout(1000);
  const devTools = await context.newCDPSession(page);
  await devTools.send("HeapProfiler.collectGarbage");
  const memory = (await devTools.send("Runtime.getHeapUsage")).usedSize;
  const script = await compressed(scripts);
  await context.close();
  return { neededScript, firstText, script, memory };
}

async function compressed(scripts) {
  return (await Promise.all(scripts)).reduce((sum, body) => sum + gzipSync(body).length, 0);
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
    ["script up to the first text, compressed", "neededScript", (bytes) => `${Math.round(bytes / 1024)} KB`],
    ["first text of the landing page", "firstText", (time) => `${Math.round(time)} ms`],
    ["all script of the start, compressed", "script", (bytes) => `${Math.round(bytes / 1024)} KB`],
    ["memory after the start", "memory", (bytes) => `${(bytes / 1024 / 1024).toFixed(1)} MB`],
    ["Android bundle", "android", (bytes) => `${(bytes / 1024 / 1024).toFixed(1)} MB`],
  ];
  console.log(`\n${"".padEnd(42)}${empty.name.padStart(12)}${ours.name.padStart(12)}${"ratio".padStart(8)}`);
  for (const [title, key, show] of rows) {
    const ratio = (ours[key] / empty[key]).toFixed(1);
    console.log(title.padEnd(42) + show(empty[key]).padStart(12) + show(ours[key]).padStart(12) + ratio.padStart(8));
  }
}
