/*
 * Runs Expo's bundler in a process of its own and puts the script next to a copy of the HTML page.
 * It can be imported or started from the command line.
 */
import { spawn } from "node:child_process";
import { copyFileSync, mkdirSync } from "node:fs";
import { join } from "node:path";
import { root } from "../../scripts/setup.mjs";

/**
 * Bundles the kit's page from its own entry, apart from the app: `/kit/index.html?page=fields` of a built folder.
 * `node e2e/kit/build.mjs dist/web`
 */
export async function buildKit(folder) {
  const page = join(root, folder, "kit");
  // The folder has to exist before the copy; recursive also accepts one that is already there.
  mkdirSync(page, { recursive: true });
  copyFileSync(join(root, "e2e/kit/index.html"), join(page, "index.html"));
  const words = ["export:embed", "--platform", "web", "--dev", "false", "--entry-file", "e2e/kit/index.tsx"];
  const output = ["--bundle-output", join(page, "index.js"), "--assets-dest", join(root, folder)];
  const bundler = spawn(process.execPath, [join(root, "node_modules/expo/bin/cli"), ...words, ...output], {
    cwd: root,
    stdio: ["ignore", "ignore", "inherit"],
    env: {
      ...process.env,
      CI: "1",
      EXPO_OFFLINE: "1",
      EXPO_NO_TELEMETRY: "1",
    },
  });
  // A bundler ended by a signal has the code null, which counts as failure too.
  return (await new Promise((done) => bundler.on("close", done))) === 0;
}

if (process.argv[1]?.endsWith("kit/build.mjs"))
  process.exitCode = (await buildKit(process.argv[2] ?? "dist/web")) ? 0 : 1;
