import { returningUser } from "@/../back-end/returningUser";
import { type BackEnd, startBackEnd } from "@/../back-end/server";
import { AuthApi } from "@/api/AuthApi";
import { buildSettings } from "@/platform/buildSettings";
import { clock } from "@/platform/clock";
import { AccountStore } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { clearAll } from "@/stores/PersistedValue";
import { endOfRequests } from "./network";

let running: BackEnd;

beforeAll(async () => {
  running = await startBackEnd({ port: 0, checksMarks: true });
  buildSettings.LOCAL_BACK_END = `127.0.0.1:${running.port}`;
  buildSettings.OUTAGE_PAGE = `${running.url}/__offline`;
});
beforeEach(async () => {
  await endOfRequests(); // what the test before left under way must not count for this one
  running.reset();
  await AuthenticationStore.clear();
  await clearAll(AccountStore, AccountStore.accountInfo, AuthenticationStore.biometricsDetailsArray);
});
afterAll(() => running.close());

/** Runs the local back end for a test file that imports it. Each test begins signed out. */
export const localBackEnd = {
  answer: (...given: Parameters<BackEnd["answer"]>) => running.answer(...given),
  account: (name: string) => running.account(name),
  change: (...given: Parameters<BackEnd["change"]>) => running.change(...given),
  requests: (route: string) => running.requests(route),
  today: () => running.today(),
  world: () => running.world(),
  returningUser: (name: string) => returningUser(running, name),

  /** As one of its people, by first name. Only the tokens are there: no PIN, no account data. */
  async signIn(name: string) {
    const tokens = await AuthApi.validateLoginDetails(`${name}@household.example`, "Household-1", "");
    await AuthenticationStore.accessToken.set(tokens.access_token);
    await AuthenticationStore.refreshToken.set(tokens.refresh_token ?? "");
    await AuthenticationStore.expiry.set(new Date(clock.now() + tokens.expires_in * 1000));
    return tokens;
  },
};
