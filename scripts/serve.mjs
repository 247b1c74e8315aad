import { createReadStream, statSync } from "node:fs";
import { createServer } from "node:http";
import { extname, join, normalize } from "node:path";

/** Serves a built page on this machine: `node scripts/serve.mjs dist/web 8085`, or on any free port. */
const [folder, port = 0] = process.argv.slice(2);
const types = {
  ".html": "text/html; charset=utf-8",
  ".js": "text/javascript; charset=utf-8",
  ".json": "application/json",
  ".png": "image/png",
  ".ico": "image/x-icon",
  ".svg": "image/svg+xml",
  ".ttf": "font/ttf",
  ".woff2": "font/woff2",
};

/** The file that an address names, else the app's page; nothing for an address that can't be read. */
function fileAt(address) {
  try {
    const asked = join(folder, normalize(decodeURIComponent(new URL(address, "http://localhost").pathname)));
    return statSync(asked, { throwIfNoEntry: false })?.isFile() ? asked : join(folder, "index.html");
  } catch {
    return undefined;
  }
}

const server = createServer((request, response) => {
  const path = fileAt(request.url);
  if (!path) return response.writeHead(400).end();
  response.writeHead(200, { "content-type": types[extname(path)] ?? "application/octet-stream" });
  createReadStream(path)
    .on("error", () => response.destroy())
    .pipe(response);
});
server.listen(Number(port), "127.0.0.1", () => console.log(`Serving http://localhost:${server.address().port}`));
