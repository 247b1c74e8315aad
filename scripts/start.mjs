import { spawn } from "node:child_process";
import { createServer } from "node:net";
import { parseArgs } from "node:util";
import { developmentSecrets, readBuildSettings } from "../build-settings.js";
import { fail, installPackages, root } from "./setup.mjs";

const help = `npm start -- [--brand myCorvane|bwd|corvaneBusiness] [--os android|ios] [--tablet]
             [--port 8081] [--back-end-port 4100] [--no-open]
             [--host 0.0.0.0]   lets other devices reach both servers; without it only this machine does`;

const { values: options } = readOptions();
const brands = ["myCorvane", "bwd", "corvaneBusiness"];
if (options.help) {
  console.log(help);
  process.exit(0);
}
if (!brands.includes(options.brand)) fail(`--brand is one of ${brands.join(", ")}.`);
if (!["android", "ios"].includes(options.os)) fail("--os is android or ios.");

try {
  readBuildSettings(process.env);
} catch (error) {
  fail(error.message);
}
installPackages();

const backEndPort = await freePort(options["back-end-port"], "back-end-port");
const port = await freePort(options.port, "port");
const page = new URL(`http://localhost:${port}/phone.html`);
if (options.brand !== "myCorvane") page.searchParams.set("brand", options.brand);
if (options.os !== "android") page.searchParams.set("os", options.os);
if (options.tablet) page.searchParams.set("tablet", "1");
if (backEndPort !== 4100) page.searchParams.set("backEnd", `localhost:${backEndPort}`);

const children = new Set();
let ending = false;

/** Ends both servers with all that they have started, then this process. */
function end(code) {
  if (ending) return;
  ending = true;
  for (const child of children) {
    try {
      process.kill(process.platform === "win32" ? child.pid : -child.pid, "SIGTERM");
    } catch {
      // It had ended by itself.
    }
  }
  process.exitCode = code;
  setTimeout(() => process.exit(code), 3000).unref();
}
process.on("SIGINT", () => end(0));
process.on("SIGTERM", () => end(0));
process.on("SIGHUP", () => end(0));

run("The local back end", [
  "tsx/dist/cli.mjs",
  "watch",
  "--clear-screen=false",
  "back-end/start.ts",
  "--port",
  `${backEndPort}`,
  ...(options.host ? ["--host", options.host] : []),
]);
run("The app's server", ["expo/bin/cli", "start", "--port", `${port}`, options.host ? "--lan" : "--localhost"], {
  BROWSER: "none",
  EXPO_NO_TELEMETRY: "1",
  EXPO_OFFLINE: "1",
  EXPO_UNSTABLE_HEADLESS: "1",
});
await answering(new URL("/", page));
if (!ending) {
  buildEarly().catch(() => {}); // Whoever opens the app sees what is wrong.
  console.log(`\n  The app: ${page}\n  Its first build takes about half a minute. Ctrl-C ends everything.\n`);
  if (!options["no-open"]) openBrowser(page.href);
}

function readOptions() {
  try {
    return parseArgs({
      options: {
        brand: { type: "string", default: "myCorvane" },
        os: { type: "string", default: "android" },
        tablet: { type: "boolean", default: false },
        port: { type: "string", default: "8081" },
        "back-end-port": { type: "string", default: "4100" },
        host: { type: "string" },
        "no-open": { type: "boolean", default: false },
        help: { type: "boolean", default: false },
      },
    });
  } catch (error) {
    return fail(`${error.message}\n${help}`);
  }
}

function run(name, [tool, ...words], environment = {}) {
  const child = spawn(process.execPath, [`${root}/node_modules/${tool}`, ...words], {
    cwd: root,
    env: { ...process.env, ...developmentSecrets, ...environment },
    stdio: ["ignore", "inherit", "inherit"],
    detached: process.platform !== "win32",
  });
  children.add(child);
  child.on("exit", (code) => {
    children.delete(child);
    if (!ending) console.error(`${name} has ended${code ? ` with code ${code}` : ""}.`);
    end(code || 1);
  });
}

/** The wanted port, else the next free one, which is then told. */
async function freePort(wanted, option) {
  const first = Number(wanted);
  if (!Number.isInteger(first) || first < 1 || first > 65535) fail(`--${option} is a number from 1 to 65535.`);
  for (let port = first; port < Math.min(first + 50, 65536); port++) {
    if (await isFree(port)) {
      if (port !== first) console.log(`Port ${first} is taken, using ${port}.`);
      return port;
    }
  }
  return fail(`No free port from ${first} on: choose one with --${option}.`);
}

async function isFree(port) {
  // Both: a server on all addresses and one on the loopback address alone don't always exclude each other.
  for (const host of [undefined, "127.0.0.1"]) {
    const free = await new Promise((done) => {
      const server = createServer();
      server.once("error", () => done(false));
      server.listen({ port, host }, () => server.close(() => done(true)));
    });
    if (!free) return false;
  }
  return true;
}

async function answering(address) {
  while (!ending) {
    const answer = await fetch(address).catch(() => undefined);
    if (answer?.ok) return;
    await new Promise((done) => setTimeout(done, 300));
  }
}

/**
 * The server builds a part of the app when its script is first asked for. So these are asked for now, and stand ready when
 * somebody who has just seen the page signs in.
 */
async function buildEarly() {
  const read = async (address) => (await fetch(new URL(address, page))).text();
  const [, script] = (await read("/")).match(/<script src="([^"]+)"/);
  const app = await read(script.replaceAll("&amp;", "&"));
  for (const part of ["LoginFlow", "DrawerMenuFlow"]) await read(app.match(`"(/[^"]*/${part}\\.bundle[^"]*)"`)[1]);
}

function openBrowser(address) {
  const opener = { darwin: "open", win32: "explorer" }[process.platform] ?? "xdg-open";
  if (opener === "xdg-open" && !process.env.DISPLAY && !process.env.WAYLAND_DISPLAY) return;
  spawn(opener, [address], { stdio: "ignore", detached: true })
    .on("error", () => {}) // The address stands above.
    .unref();
}
