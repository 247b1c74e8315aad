import { expect, test } from "./app";

test("a browser sends no request again whose answer is lost", async ({ app, page }) => {
  await page.goto("/metadata.json");
  app.backEnd.answer("GetStates", { lost: true, times: 1 });
  const address = `${app.backEnd.url}/PublicAPIV3/RegistrationService/rest/`;
  const answers = await page.evaluate(async (rest) => {
    const status = (name: string) => fetch(rest + name, { method: "POST" }).then((answer) => answer.status, String);
    // It would over a connection that an earlier request has left open.
    return [await status("GetCountries"), await status("GetStates"), await status("GetStates")];
  }, address);
  expect(answers).toEqual([200, "TypeError: Failed to fetch", 200]);
  expect(app.backEnd.requests("GetStates")).toHaveLength(2);
});
