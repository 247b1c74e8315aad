import { spawn } from "node:child_process";
import { existsSync, readdirSync, statSync } from "node:fs";
import { join } from "node:path";
import { buildKit } from "../e2e/kit/build.mjs";
import { fail, installPackages, provideChromium, root } from "./setup.mjs";

/**
 * npm run bench              everything, built as a release is
 * npm run bench -- start     the script that a phone evaluates at its start, and whose it is
 * npm run bench -- vault     the rows of bench/rows/vault.ts, on the web build that lies in dist/web
 */
const mostKilobytesAtStart = 1500;
const empty = { name: "empty", folder: join(root, "bench/empty"), isGoal: ({ text }) => text === "Hello" };
const app = { name: "app", folder: root, isGoal: ({ testID }) => testID === "login_button" };
const webBuild = join(root, "dist/web");

const kilobytes = (files) => Math.round(files.reduce((sum, { bytes }) => sum + bytes, 0) / 1024);
const printRow = (title, ...cells) =>
  console.log(title.padEnd(48) + cells.map((cell) => `${cell}`.padStart(12)).join(""));

installPackages();
// The hollow phone keeps none of its promises to the app, whose start runs in this process.
process.on("unhandledRejection", () => {});
const words = process.argv.slice(2);
let passed;
if (words[0] === "start") {
  const modules = await evaluatedAtStart(app);
  printHeaviest(modules);
  passed = meetsGoal(modules);
} else if (words.length > 0) {
  if (!existsSync(webBuild)) fail("There is no web build yet: `npm test -- web` and `npm run bench` make one.");
  passed = await measureRows(words);
} else {
  const starts = [await evaluatedAtStart(empty), await evaluatedAtStart(app)];
  const builds = [await buildForAndroid(empty, "release"), await buildForAndroid(app, "release")];
  await build(root, ["-p", "web", "--output-dir", webBuild]);
  if (!(await buildKit("dist/web"))) fail("The kit's page could not be built.");

  const sizesOf = (part) => builds.map((folder) => kilobytes(filesIn(join(folder, part))));
  printRow("\nAndroid, in KB".padEnd(49), "empty app", "this app");
  printRow("script evaluated until the first page's button", ...starts.map(kilobytes));
  printRow("bytecode", ...sizesOf("_expo/static/js/android"));
  printRow("assets of the bundle", ...sizesOf("assets"));
  const isLight = meetsGoal(starts[1]);
  passed = (await measureRows([])) && isLight;
}
process.exit(passed ? 0 : 1); // the started app's timers would run on

async function evaluatedAtStart(which) {
  const { startOnPhone } = await import("../bench/phoneStart.mjs"); // it needs the packages
  const folder = await buildForAndroid(which, "script", "--no-bytecode", "--source-maps");
  return startOnPhone(folder, which.isGoal).catch((error) => fail(error.stack));
}

function meetsGoal(modules) {
  const size = kilobytes(modules);
  console.log(`\nThe start evaluates ${size} KB; at most ${mostKilobytesAtStart} are allowed.`);
  return size <= mostKilobytesAtStart;
}

/** Libraries as a whole, our own code file by file. */
function printHeaviest(modules) {
  const byOwner = new Map();
  for (const module of modules) {
    const owner = module.source.match(/.*node_modules\/((@[^/]+\/)?[^/]+)/)?.[1] ?? module.source;
    byOwner.set(owner, [...(byOwner.get(owner) ?? []), module]);
  }
  const sizes = [...byOwner].map(([owner, own]) => [owner, kilobytes(own)]).sort(([, one], [, other]) => other - one);
  for (const [owner, size] of sizes.filter(([, size]) => size >= 3)) printRow(owner, `${size} KB`);
}

function measureRows(filters) {
  return tool("@playwright/test/cli.js", ["test", "--config", "bench", ...filters], {
    env: { ...process.env, CHROMIUM: provideChromium() },
    stdio: ["ignore", "inherit", "inherit"],
  });
}

/** Answers the folder. */
async function buildForAndroid({ name, folder }, kind, ...options) {
  const output = join(root, "dist/bench", `${name}-${kind}`);
  await build(folder, ["-p", "android", "--output-dir", output, ...options]);
  return output;
}

async function build(folder, options) {
  console.log(`Building ${options[options.indexOf("--output-dir") + 1]} ...`);
  const isBuilt = await tool("expo/bin/cli", ["export", ...options], {
    cwd: folder,
    env: { ...process.env, CI: "1", EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1" },
    stdio: ["ignore", "ignore", "inherit"],
  });
  if (!isBuilt) fail("The build failed.");
}

/** Runs a tool of node_modules and answers whether it ended well. */
function tool(path, words, options) {
  const running = spawn(process.execPath, [join(root, "node_modules", path), ...words], { cwd: root, ...options });
  return new Promise((done) => running.on("close", (code) => done(code === 0)));
}

function filesIn(folder) {
  if (!existsSync(folder)) return [];
  const entries = readdirSync(folder, { recursive: true }).map((name) => statSync(join(folder, name)));
  return entries.filter((entry) => entry.isFile()).map(({ size }) => ({ bytes: size }));
}
