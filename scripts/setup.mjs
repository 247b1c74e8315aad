import { spawnSync } from "node:child_process";
import { existsSync, readFileSync } from "node:fs";
import { delimiter, join } from "node:path";
import { fileURLToPath } from "node:url";

/** What a machine needs before anything else here can run. Uses Node's own modules alone. */

export const root = fileURLToPath(new URL("..", import.meta.url));

/** Whether node_modules holds what the lock file names. npm keeps a list of what it installed there. */
function isInstalled() {
  const installedList = join(root, "node_modules/.package-lock.json");
  if (!existsSync(installedList)) return false;
  const read = (path) => JSON.parse(readFileSync(path, "utf8")).packages;
  const installed = read(installedList);
  return Object.entries(read(join(root, "package-lock.json"))).every(
    ([path, { version, optional }]) => path === "" || optional || installed[path]?.version === version,
  );
}

/** Installs the packages when they are missing or not those of the lock file. */
export function installPackages() {
  const major = Number(process.versions.node.split(".")[0]);
  if (major < 20) fail(`Node.js 20 or newer is needed; this is ${process.versions.node}.`);
  if (isInstalled()) return;
  console.log("Installing packages, about a minute ...");
  const npm = process.platform === "win32" ? "npm.cmd" : "npm";
  const { status } = spawnSync(npm, ["ci", "--no-audit", "--no-fund", "--loglevel=error"], {
    cwd: root,
    stdio: ["ignore", "inherit", "inherit"],
    shell: process.platform === "win32",
  });
  if (status !== 0) fail("The packages could not be installed; npm tells above why.");
}

/** The first starts a page two seconds sooner than the others. */
const browserNames = [
  "chromium-headless-shell",
  "chromium",
  "chromium-browser",
  "google-chrome",
  "google-chrome-stable",
];
const findChromium = () =>
  process.env.CHROMIUM ??
  browserNames
    .flatMap((name) => (process.env.PATH ?? "").split(delimiter).map((folder) => join(folder, name)))
    .find(existsSync);

/** The path of a Chromium. Installs Debian's where this user may. */
export function provideChromium() {
  const found = findChromium();
  if (found) return found;
  if (process.getuid?.() === 0 && existsSync("/usr/bin/apt-get")) {
    console.log("Installing Chromium ...");
    const apt = (...words) =>
      spawnSync("apt-get", words, {
        stdio: ["ignore", "ignore", "inherit"],
        env: { ...process.env, DEBIAN_FRONTEND: "noninteractive" },
      });
    apt("update", "-qq");
    if (apt("install", "-y", "-qq", "chromium-headless-shell").status !== 0) apt("install", "-y", "-qq", "chromium");
  }
  return (
    findChromium() ?? fail('The browser tests need Chromium: install the package "chromium", or name it in CHROMIUM.')
  );
}

export function fail(message) {
  console.error(message);
  process.exit(1);
}
