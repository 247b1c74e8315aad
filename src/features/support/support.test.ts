import { AppConstants } from "@/config/AppConstants";
import { links } from "@/platform/links";
import { AccountStore } from "@/stores/AccountStore";
import type { PartnerDetails } from "@/stores/accountRecords";
import { renderLogic } from "@/test/renderLogic";
import { setAccount, setSections, signInAfresh } from "@/test/signedInAccount";
import { useClaimsContact } from "./business/useClaimsContact";
import { useSupportLandingLogic } from "./useSupportLandingLogic";
import { useSupportTabLogic } from "./useSupportTabLogic";

beforeEach(() => signInAfresh());

test("a partner without numbers: no text row, and the phone row dials the default; French has no survey", async () => {
  await AccountStore.partnerDetails.set({ restorationEmail: "help@partner.example" } as PartnerDetails);
  await setAccount({ _languagePreference: { displayName: "English" } });
  const open = jest.spyOn(links, "open");
  const screen = await renderLogic(useSupportLandingLogic);
  await screen.act((logic) => logic.handleContactTapped("phone"));
  expect(open.mock.calls).toEqual([[`tel:${AppConstants.support.defaultPhoneNumber}`]]);

  const rowsAtNextVisit = async () => {
    await screen.navigation.blur();
    await screen.navigation.focus();
    return screen.logic.rows.map(({ kind }) => kind);
  };
  await setAccount({ _languagePreference: { displayName: "French" } });
  expect(await rowsAtNextVisit()).toEqual(["email", "phone", "feedback"]);
  AccountStore.isSupportTabNeedsToReload = true;
  expect(await rowsAtNextVisit()).toEqual(["email", "phone"]);
});

test("without a stored partner the pages show the error view", async () => {
  const failed = { finishedLoading: true, hasError: true, errorText: "Something went wrong. Please try again!" };
  expect((await renderLogic(useSupportLandingLogic)).logic.supportState).toMatchObject(failed);
  expect((await renderLogic(useClaimsContact)).logic).toMatchObject(failed);
});

test("a rebuilt list of tabs opens on the remembered one, or on the first when that is gone", async () => {
  await setSections({ support: { showBreachSupport: true, showIncidentResponse: true } });
  const screen = await renderLogic(useSupportTabLogic);
  await screen.act((logic) => logic.handleScreenEventForSupportTab(2));
  const rebuild = async () => {
    await screen.navigation.blur();
    AccountStore.isSupportTabNeedsToReload = true;
    await screen.navigation.focus();
    const { sceneRoute, indexSelected } = screen.logic.supportTabState;
    return [sceneRoute.map(({ value }) => value), indexSelected];
  };
  expect(await rebuild()).toEqual([["General Support", "Breach Support", "Forensics"], 2]);
  await setSections({ support: { showCyberClaimSupport: true } });
  expect(await rebuild()).toEqual([["General Support", "Submit a Claim"], 0]);
});
