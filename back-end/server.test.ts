/*
 * Runs a real back end on a free port and talks to it over HTTP, while its control methods force
 * answers, change accounts and read what was received. The tests share this one instance, and a
 * reset before each test renews the accounts, forced answers and recorded requests. The collected
 * log lines outlive the reset. Tests that need another host, or that close the back end, start one
 * of their own.
 */
import { networkInterfaces } from "node:os";
import { startBackEnd } from "./server";
import { testClient } from "./testClient";

let backEnd: Awaited<ReturnType<typeof startBackEnd>>;
let client: ReturnType<typeof testClient>;
/**
 * The reset doesn't empty this, so a test must clear it or look at the last line.
 */
const lines: string[] = [];

beforeAll(async () => {
  // With checksMarks, the closing in afterAll fails if a route without a mark changed an account,
  // so a fault there shows after the last test and not in the one that caused it.
  backEnd = await startBackEnd({ port: 0, checksMarks: true, today: "2024-03-15", log: (line) => lines.push(line) });
  client = testClient(backEnd);
});
beforeEach(() => backEnd.reset());
afterAll(() => backEnd.close());

const check = "RegistrationService/rest";

test("a route is found with and without an installation identifier, whatever the slashes", async () => {
  // The second path doubles a slash; the third has a 32-character identifier, the length that the
  // server strips, and a slash at the end.
  const paths = [
    `/PublicAPIV3/${check}/GetCountries`,
    `/PublicAPIV3/${check}//GetCountries`,
    `/PublicAPIV3/${check}/ABCDEFGHIJKLMNOPQRSTUVWXYZ012345/GetCountries/`,
  ];
  const statuses = await Promise.all(paths.map((path) => fetch(client.url + path).then(({ status }) => status)));
  expect(statuses).toEqual([200, 200, 200]);
  expect((await client.post(`/PublicAPIV3/${check}/GetContries`, {})).status).toBe(404);
});

test("routes that follow the edition take both prefixes, the others their own", async () => {
  const nora = await client.signIn("nora");
  const status = async (endpoint: string, ...body: [] | [unknown]) => (await nora(endpoint, ...body)).status;
  const services = "api/userServices/Get-User-Active-Service-Details";
  expect(await status(`corvane:${services}`, { isBWDUser: false })).toBe(200);
  expect(await status(`corvaneBusiness:${services}`, { isBWDUser: false })).toBe(200);
  // This route is registered under corvane: itself. The other prefix is rewritten to {edition}:,
  // under which there is no such route.
  expect(await status("corvaneBusiness:api/accountInfo/MobileLogout")).toBe(404);
  // A name that every plain object inherits: the routes must be looked up in a Map for this to be
  // a 404.
  expect(await status("toString")).toBe(404);
});

test("a body that the contract doesn't know is refused by the key's name", async () => {
  const nora = await client.signIn("nora");
  const validate = "corvane:api/MFA/ValidateMFA";
  const details = "corvane:api/userServices/GetContractChangeDetails";
  // The order matches the messages below. The first body has an unknown key and also lacks
  // SecureCode; the unknown key is the one reported.
  const refusals = [
    await nora(validate, { MFAAuthToken: "a", SecurCode: "1" }),
    await nora(validate, { MFAAuthToken: "a" }),
    await nora(validate, { MFAAuthToken: "a", SecureCode: 1 }),
    await nora(validate),
    await nora("corvane:api/accountInfo/MobileLogout", {}),
    await nora(details, "api/userServices/other"),
    await client.post(`/PublicAPIV3/${check}/ValidateIfEmailExist`, { email: "nora@household.example" }),
  ];
  expect(refusals.map(({ status }) => status)).toEqual(Array(7).fill(400));
  expect(refusals.map(({ body }) => body.error)).toEqual([
    "body.SecurCode isn't known",
    "body.SecureCode is missing",
    "body.SecureCode isn't a text",
    "body isn't a record",
    "body isn't left out",
    "body isn't the route's text",
    "body.email isn't known",
  ]);
});

test("every answer may be read by any page, and a browser may ask first", async () => {
  const asked = await fetch(`${client.url}/identity/connect/token`, { method: "OPTIONS" });
  expect(asked.status).toBe(204);
  // No route fits here, yet the headers must be there: they are set before the request is routed.
  const refused = await fetch(`${client.url}/nowhere`);
  for (const { headers } of [asked, refused]) {
    expect(headers.get("access-control-allow-origin")).toBe("*");
    expect(headers.get("access-control-allow-headers")).toBe("Content-Type, Authorization, BWDAuthToken");
  }
});

test("a route answers as it is told, for as long as it is told", async () => {
  const nora = await client.signIn("nora");
  const terms = () => nora("corvane:api/termsandcondition/getPartnerLatestTermsConditions", {});
  // Answers with `times` queue up and are served in order. The last has none, so it stays until it
  // is taken back.
  backEnd.answer("getPartnerLatestTermsConditions", { status: 500, times: 1 });
  backEnd.answer("getPartnerLatestTermsConditions", { drop: true, times: 1 });
  backEnd.answer("getPartnerLatestTermsConditions", { body: { odd: true } });
  expect((await terms()).status).toBe(500);
  await expect(terms()).rejects.toThrow();
  expect(await terms()).toEqual({ status: 200, body: { odd: true } });
  expect(await terms()).toEqual({ status: 200, body: { odd: true } });
  backEnd.answer("getPartnerLatestTermsConditions");
  expect((await terms()).body.isTermsAndConditionUpdated).toBe(false);
  // Five calls were made, and the failed and the dropped one count too, since a body is recorded
  // before the forced answer is applied.
  expect(backEnd.requests("getPartnerLatestTermsConditions")).toEqual(Array(5).fill({}));
});

test("a lost and a late answer belong to requests that were carried out on their arrival", async () => {
  const nora = await client.signIn("nora");
  const lock = () => nora("corvane:api/credit-lock/lock");
  const unlock = () => nora("corvane:api/credit-lock/unlock");
  const status = async () =>
    (await nora("corvane:api/credit-lock/GetLockStatus")).body.getStatusResponse.actionData.statusCode;
  // `lost` carries the request out and then cuts the connection, so the account is locked although
  // the call fails.
  backEnd.answer("credit-lock/lock", { lost: true, times: 1 });
  await expect(lock()).rejects.toThrow();
  expect(await status()).toBe("LOCKED");
  backEnd.answer("GetLockStatus", { delay: 50, times: 1 });
  const late = status();
  // The first status() was request one, the late one is two. Without this wait the unlock could
  // overtake it, and the late answer would be UN_LOCKED.
  while (backEnd.requests("GetLockStatus").length < 2) await new Promise(setImmediate);
  await unlock();
  expect([await late, await status()]).toEqual(["LOCKED", "UN_LOCKED"]);
  expect((await lock()).status).toBe(200);
});

test("a wait passes while the timers of a test stand still", async () => {
  // The fake clock never advances by itself, so the delay passes only if the server waits on a
  // real timer. The three functions left real are ones that network calls depend on.
  jest.useFakeTimers({ advanceTimers: false, doNotFake: ["queueMicrotask", "nextTick", "setImmediate"] });
  backEnd.answer("GetCountries", { delay: 20 });
  expect((await fetch(`${client.url}/PublicAPIV3/${check}/GetCountries`)).status).toBe(200);
});

test("an ending that fits no route, or several, names the candidates", () => {
  expect(() => backEnd.answer("ValidateMFA", {})).toThrow(/MFA\/rest\/ValidateMFA.*|api\/MFA\/ValidateMFA/);
  // Endings are matched with their case, so this finds none; the search for candidates ignores
  // case and still offers GetCountries.
  expect(() => backEnd.answer("getcountries", {})).toThrow(/GetCountries/);
  expect(() => backEnd.change("nora", { passwrd: "x" } as object)).toThrow('nora has no "passwrd"');
});

test("a change of an account shows in its answers, until the reset", async () => {
  const status = async () => {
    // Signs in each time, because sessions belong to the world that a reset replaces.
    const ivy = await client.signIn("ivy");
    return (await ivy("corvane:api/credit-monitoring/validateAuthentication", { IsVQUser: true, IsBWDUser: false }))
      .body;
  };
  backEnd.change("ivy", { identityCheck: { state: "locked" } });
  expect(await status()).toMatchObject({ "auth-status": "locked", "ssn-status": "REQUIRED" });
  backEnd.reset();
  expect(await status()).toMatchObject({ "auth-status": "not authenticated" });
});

test("a change reaches neither the other accounts nor the time after the reset", () => {
  // Gives four cities: the person's and the payment method's for nora, then for ivy. Seeded
  // records may be shared, so a change that wrote into an address instead of copying it could show
  // up in the others.
  const cities = () =>
    ["nora", "ivy"].flatMap((name) => {
      const { person, paymentMethod } = backEnd.account(name);
      return [person.address.city, paymentMethod?.address.city];
    });
  backEnd.change("nora", { person: { address: { city: "Elmira" } } });
  expect(cities()).toEqual(["Elmira", "Fairport", "Fairport", "Fairport"]);
  backEnd.reset();
  expect(cities()).toEqual(["Fairport", "Fairport", "Fairport", "Fairport"]);
});

test("no console line tells what was sent or answered", async () => {
  lines.length = 0;
  const nora = await client.signIn("nora");
  await nora("corvane:api/MFA/GenerateAndSendMFA", { MFAPreference: 0 });
  await nora("corvane:api/accountInfo/ChangePassword", {
    currentPassword: "Household-1",
    newPassword: "Household-2",
    confirmPassword: "Household-2",
  });
  await fetch(`${client.url}/control/identity-token?email=hugo@household.example`);
  // Durations vary, so they are evened out. The sign-in code is logged while its route runs, hence
  // before that request's own line. The address is masked, and the query with hugo's is left out.
  expect(lines.map((line) => line.replace(/\d+ ms/, "1 ms"))).toEqual([
    "POST /identity/connect/token 200 1 ms",
    "Sign-in code 123456 for n***@household.example",
    "POST corvane:api/MFA/GenerateAndSendMFA 200 1 ms",
    "POST corvane:api/accountInfo/ChangePassword 200 1 ms",
    "GET /control/identity-token 200 1 ms",
  ]);
});

test("the controls answer the app's page and the tests, no other page that the developer has open", async () => {
  const ask = (origin: string | undefined, method: string, path = "/control/reset") =>
    fetch(`${client.url}${path}`, { method, headers: origin ? { Origin: origin } : {} }).then(({ status }) => status);
  backEnd.change("nora", { hasNewTerms: true });
  // A foreign site, a host that merely begins with localhost, and "null", which can't be parsed as
  // an address.
  for (const origin of ["https://elsewhere.example", "http://localhost.elsewhere.example:8081", "null"])
    expect([await ask(origin, "POST"), await ask(origin, "GET", "/control")]).toEqual([403, 403]);
  expect(await ask(undefined, "GET")).toBe(405); // as a picture in a page asks
  // Still true, so none of the refused resets took place.
  expect(backEnd.account("nora").hasNewTerms).toBe(true);
  expect(await ask("http://localhost:8081", "GET", "/control")).toBe(200);
  expect([await ask("http://127.0.0.1:8081", "POST"), await ask(undefined, "POST")]).toEqual([200, 200]);
  expect(backEnd.account("nora").hasNewTerms).toBe(false);
});

test("an unknown endpoint can't steer the terminal, and null can be asked for as an answer", async () => {
  const send = (endpoint: string) =>
    fetch(`${client.url}/MobileBusinessAPI/api/v1/MobileApi/ProcessRequest`, {
      method: "POST",
      body: JSON.stringify({ endpoint }),
    });
  await send("a\u001b[2J\nb");
  // The escape character and the line break each become "?", so the entry stays on one line.
  expect(lines.at(-1)).toMatch(/^POST a\?\[2J\?b 404/);
  // Null counts as a given body, because only undefined means that none was given. The forced
  // answer also comes before the session check, so no sign-in is needed.
  backEnd.answer("MobileLogout", { body: null, times: 1 });
  expect(await (await send("corvane:api/accountInfo/MobileLogout")).text()).toBe("null");
});

test("other machines reach it only when asked to", async () => {
  const outside = Object.values(networkInterfaces())
    .flat()
    .find((address) => address?.family === "IPv4" && !address.internal);
  // Without an outside IPv4 address there is nothing to try, and the test passes unchecked.
  if (!outside) return;
  const open = await startBackEnd({ port: 0, host: "0.0.0.0" });
  expect((await fetch(`http://${outside.address}:${open.port}/__offline`)).status).toBe(200);
  await open.close();
  await expect(fetch(`http://${outside.address}:${backEnd.port}/__offline`)).rejects.toThrow();
});

test("builds for customers aren't served", async () => {
  process.env.VARIANT = "PRODUCTION";
  await expect(startBackEnd({ port: 0 })).rejects.toThrow("development builds alone");
  // The variable holds for the whole process: left in place, it would make the start in the next
  // test fail.
  delete process.env.VARIANT;
});

test("closing waits for nobody", async () => {
  const other = await startBackEnd({ port: 0 });
  other.answer("GetCountries", { delay: 60_000 });
  const waiting = fetch(`${other.url}/PublicAPIV3/${check}/GetCountries`);
  // The fetch fails during close(), before the last line looks at it. This handler keeps that from
  // counting as an unhandled rejection.
  waiting.catch(() => {});
  // Two turns of the event loop give the request time to set out before the closing.
  await new Promise((done) => setImmediate(() => setImmediate(done)));
  await other.close();
  await expect(waiting).rejects.toThrow();
});
