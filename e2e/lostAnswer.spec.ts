import { expect, test } from "./app";

test("a browser sends no request again whose answer is lost", async ({ app, page }) => {
  await page.goto("/metadata.json");
  app.backEnd.answer("GetStatesByCountry", { times: 1 });
  app.backEnd.answer("GetStatesByCountry", { lost: true, times: 1 });
  const answers = await page.evaluate(async (address) => {
    const send = () => fetch(address, { method: "POST", body: '{"Country":"CA"}' }).then(({ ok }) => ok, String);
    // It would over a connection that an earlier request has left open.
    return [await send(), await send(), await send()];
  }, `${app.backEnd.url}/PublicAPIV3/RegistrationService/rest/GetStatesByCountry`);
  expect(answers).toEqual([true, "TypeError: Failed to fetch", true]);
  expect(app.backEnd.requests("GetStatesByCountry")).toHaveLength(3);
});
