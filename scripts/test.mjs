import { spawn } from "node:child_process";
import { buildKit } from "../e2e/kit/build.mjs";
import { fail, installPackages, provideChromium, root } from "./setup.mjs";

/** All checks, or those named: `npm test -- types unit`. Further words after "--" go to the last stage's tool. */
const stages = {
  lint: () => tool("@biomejs/biome/bin/biome", ["check", ".", "--error-on-warnings"]),
  types: () => tool("typescript/bin/tsc", ["--noEmit"]),
  unit: async (...words) => (await tool("patch-package/index.js", [])) && tool("jest/bin/jest.js", words),
  web: async (...words) => {
    const chromium = provideChromium();
    return (
      (await tool("expo/bin/cli", ["export", "-p", "web", "--output-dir", "dist/web", "--clear"], build)) &&
      (await buildKit("dist/web")) &&
      (await tool("@playwright/test/cli.js", ["test", ...words], { CHROMIUM: chromium }))
    );
  },
  phones: () => tool("expo/bin/cli", ["export", "-p", "android", "-p", "ios", "--output-dir", "dist/phones"], build),
  native: () => node(["--test", "--test-reporter=spec", "scripts/nativeProjects.test.mjs"], build),
};
const build = { EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1", CI: "1" };

const words = process.argv.slice(2);
const cut = words.findIndex((word) => !(word in stages));
const named = cut < 0 ? words : words.slice(0, cut);
const rest = cut < 0 ? [] : words.slice(cut);
if (rest.length > 0 && named.length === 0) fail(`Stages: ${Object.keys(stages).join(", ")}. "${rest[0]}" is none.`);

installPackages();

const results = [];
for (const name of named.length > 0 ? named : Object.keys(stages)) {
  console.log(`\n--- ${name}`);
  const start = Date.now();
  const passed = await stages[name](...(name === named.at(-1) ? rest : []));
  results.push({ name, passed, seconds: Math.round((Date.now() - start) / 1000) });
}

const failed = results.filter(({ passed }) => !passed);
console.log(
  `\n${results.map(({ name, passed, seconds }) => `${name} ${passed ? "ok" : "FAILED"} ${seconds} s`).join(", ")}`,
);
console.log(`stages: ${results.length - failed.length} passed, ${failed.length} failed`);
process.exitCode = failed.length > 0 ? 1 : 0;

/** Runs a tool of node_modules and answers whether it ended well. */
function tool(path, words, environment) {
  return node([`${root}/node_modules/${path}`, ...words], environment);
}

function node(words, environment = {}) {
  return new Promise((done) => {
    spawn(process.execPath, words, {
      cwd: root,
      env: { ...process.env, ...environment },
      stdio: ["ignore", "inherit", "inherit"],
    }).on("close", (code) => done(code === 0));
  });
}
