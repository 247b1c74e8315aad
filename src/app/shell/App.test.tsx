/*
 * Checks that `fetch` posts to a real local HTTP server and reads its delayed JSON answer.
 */
import { createServer } from "node:http";

test("http", async () => {
  const server = createServer((_q, r) => setTimeout(() => r.end('{"a":1}'), 20));
  // Port 0 lets the system choose a free port.
  await new Promise<void>((done) => server.listen(0, "127.0.0.1", () => done()));
  const { port } = server.address() as { port: number };
  const answer = await fetch(`http://127.0.0.1:${port}/`, { method: "POST", body: "x" });
  expect(await answer.json()).toEqual({ a: 1 });
  server.close();
});
