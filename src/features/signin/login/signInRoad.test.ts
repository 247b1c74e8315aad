/*
 * Checks how signInRoad turns the answer about an address into a way of signing in. Each case lays
 * a few differing fields over the same plain answer, so a row shows just what makes it special.
 */
import { ConfigService } from "@/config/ConfigService";
import { buildSettings } from "@/platform/buildSettings";
import { signInRoad } from "./signInRoad";

const answer = { MobileAppToUse: "Corvane", Errors: [], PartnerId: 100, PhoneNumber: "", isUsername: false };
const partner = { IsSSOUser: false, PartnerId: [100], Errors: [], IsBusinessUser: false };
const none = (message: string) => ({ by: "none", message });
const byPassword = { by: "password", hasSeveralPartners: false };

afterEach(() => {
  buildSettings.FLAVOR = "myCorvane";
});

// Some rows pin the order of the checks. Partner 428 comes with the error "Expired" but gets the
// bank's text, because the bank is looked for before the first error. Partners 1 and 2 of an
// IsSSOUser account don't count as several, whereas 12 and 34 of an ordinary one do.
test.each([
  ["an account without a partner", {}, byPassword],
  ["an account of the hosted identity service", { ssoAuthType: "SSO", SSO: partner }, { by: "hostedSignOn" }],
  [
    "a hosted account whose service has no valid address",
    { ssoAuthType: "SSO", Errors: ["Invalid URI: empty"], SSO: partner },
    byPassword,
  ],
  [
    "a customer of several partners",
    { SSO: { ...partner, PartnerId: [12, 34] } },
    { by: "password", hasSeveralPartners: true },
  ],
  [
    "a customer of the partner bank, whatever else is wrong",
    { SSO: { ...partner, IsSSOUser: true, PartnerId: [428], Errors: ["Expired"] } },
    none(expect.stringContaining("Log in to the Pellmont Mobile App")),
  ],
  [
    "another partner's customer with an error",
    { SSO: { ...partner, IsSSOUser: true, Errors: ["Expired"] } },
    none("Expired"),
  ],
  ["another partner's customer", { SSO: { ...partner, IsSSOUser: true, PartnerId: [1, 2] } }, byPassword],
  ["a partner's block without a list of errors", { SSO: { ...partner, Errors: undefined } }, byPassword],
  ["a hosted account whose list of errors is null", { ssoAuthType: "SSO", Errors: null }, { by: "hostedSignOn" }],
  [
    "a business user without an error text",
    { SSO: { ...partner, IsBusinessUser: true } },
    none("Something went wrong. Please try again!"),
  ],
])("%s", (_case, more, road) => {
  expect(signInRoad({ ...answer, ...more })).toEqual(road);
});

// "Corvane" differs from the business app's name and is turned away. An empty name says nothing
// about the app, so it passes like the matching one.
test("only the business app turns the accounts of other apps away", () => {
  buildSettings.FLAVOR = "corvaneBusiness";
  ConfigService.get();
  const roads = ["Corvane", "CorvaneBusiness", ""].map((MobileAppToUse) => signInRoad({ ...answer, MobileAppToUse }));
  expect(roads).toEqual([{ by: "wrongApp" }, byPassword, byPassword]);
});
