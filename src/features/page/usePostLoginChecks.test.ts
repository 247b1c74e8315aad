import { ConfigService } from "@/config/ConfigService";
import { os } from "@/platform/os";
import { telemetry } from "@/platform/telemetry";
import { AccountStore, accountParts } from "@/stores/AccountStore";
import { AuthenticationStore } from "@/stores/AuthenticationStore";
import { defaultServiceSections } from "@/stores/accountRecords";
import { CreditStore } from "@/stores/CreditStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { HtgScanStore } from "@/stores/HtgScanStore";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { useBaseContainerLogic } from "./useBaseContainerLogic";
import { usePostLoginChecks } from "./usePostLoginChecks";

const nothingDue = {
  getPartnerLatestTermsConditions: { isTermsAndConditionUpdated: false, legalDocuments: [] },
  acceptTermsConditions: {},
  GetContractChangeDetails: { ContractStatus: "NONE" },
  "get-security-questions": { selectedSecurityQuestion: [{ id: 1, question: "Street?" }] },
  validateAuthentication: { "status-code": "200", "auth-status": "AUTHENTICATED" },
};
const noQuestions = { selectedSecurityQuestion: [], securityQuestions: [{ id: 1, question: "Street?" }] };
const numberMissing = { "status-code": "200", "ssn-status": "REQUIRED" };
const changed = { ContractStatus: "CHANGE_COMPLETE", AddedServiceList: [{ DisplayName: "Alerts" }] };
const typed = { SSN: "666010005", DOB: "12/31/1990", IsVQUser: false };

beforeEach(async () => {
  device.reset();
  await AccountStore.clear();
  AccountStore.loadedParts = [...accountParts];
  await CreditStore.clear();
  AccountStore.memberId = "";
  await AccountStore.permissionDisclosureArray.clear();
  GlobalStore.setCheckUpdatedTermsCondition(true);
  gateway.answers(nothingDue);
});

const asked = () => Object.keys(nothingDue).filter((ending) => gateway.requests(ending).length > 0);
const open = async () => {
  const screen = await renderLogic(usePostLoginChecks);
  return { screen, opened: () => screen.navigation.navigate.mock.calls };
};
const unlock = async ({ blur, focus }: Awaited<ReturnType<typeof open>>["screen"]["navigation"]) => {
  await blur();
  GlobalStore.setCheckUpdatedTermsCondition(true);
  await focus();
};

test("an account in order is asked about once, by the first screen that is there, and nothing comes up", async () => {
  const { screen, opened } = await open();
  await open();
  await screen.navigation.blur();
  await screen.navigation.focus();
  expect(gateway.requests("getPartnerLatestTermsConditions")).toHaveLength(1);
  expect(asked()).toEqual([
    "getPartnerLatestTermsConditions",
    "GetContractChangeDetails",
    "get-security-questions",
    "validateAuthentication",
  ]);
  expect(screen.logic).toMatchObject({ updatedTerms: "", showSSNModal: false, showDisclosureDialog: false });
  expect(opened()).toEqual([]);
});

test("new terms hold up the other checks until they are accepted", async () => {
  const terms = { isTermsAndConditionUpdated: true, legalDocuments: [{ value: "<p>New<br> terms</p><br>" }] };
  const acceptTermsConditions = () => {
    gateway.answers({ getPartnerLatestTermsConditions: { isTermsAndConditionUpdated: false } });
    return {};
  };
  gateway.answers({ acceptTermsConditions });
  gateway.answers({ getPartnerLatestTermsConditions: terms, GetContractChangeDetails: changed });
  const { screen, opened } = await open();
  expect(screen.logic.updatedTerms).toBe("<p>New terms</p>");
  expect(asked()).toEqual(["getPartnerLatestTermsConditions"]);
  await screen.act((logic) => logic.acceptTermsAndConditions());
  expect(screen.logic.updatedTerms).toBe("");
  const params = { partnerContractChange: changed };
  expect(opened()).toEqual([["ContractChange", { screen: "PartnerContractChange", params }]]);
  expect(asked()).not.toContain("get-security-questions");
});

test("an acceptance that fails is told and ends the checks; the next unlock begins them again", async () => {
  device.clock.pause = async () => {};
  const terms = { isTermsAndConditionUpdated: true, legalDocuments: [{ value: "New" }] };
  gateway.answers({ getPartnerLatestTermsConditions: terms, acceptTermsConditions: () => Promise.reject(new Error()) });
  const { screen } = await open();
  await screen.act((logic) => logic.acceptTermsAndConditions());
  expect(screen.logic.updatedTerms).toBe("");
  expect(device.alert.open).toMatchObject([{ message: "Something went wrong. Please try again!" }]);
  expect(asked()).not.toContain("GetContractChangeDetails");
  await unlock(screen.navigation);
  expect(screen.logic.updatedTerms).toBe("New");
});

test("missing security questions lead to their screen, which goes on with the identity", async () => {
  gateway.answers({
    "get-security-questions": noQuestions,
    validateAuthentication: numberMissing,
  });
  const { screen, opened } = await open();
  expect(opened()).toEqual([["SecurityQuestion", expect.objectContaining({ isFromRegistration: false })]]);
  expect(screen.logic.showSSNModal).toBe(false);
  await screen.act(() => opened()[0][1].performNextStep());
  expect(screen.logic.showSSNModal).toBe(true);
});

test.each([
  { selectedSecurityQuestion: [], securityQuestions: [] },
  { securityQuestions: noQuestions.securityQuestions },
])("who is offered no security questions, or has unknown ones, is asked for none: %j", async (answer) => {
  gateway.answers({ "get-security-questions": answer });
  expect((await open()).opened()).toEqual([]);
});

test("a check that fails is recorded and leaves the others their turn", async () => {
  const fails = () => Promise.reject(new Error("down"));
  gateway.answers(Object.fromEntries(Object.keys(nothingDue).map((ending) => [ending, fails])));
  const { screen } = await open();
  expect(telemetry.errors).toEqual([
    "Dashboard Updated Terms",
    "Dashboard Contract Change",
    "Dashboard Contract Change",
    "Validate VQ Auth",
  ]);
  // Unknown isn't missing: nobody is asked for a number that may be on file.
  expect(screen.logic.showSSNModal).toBe(false);
});

test("the bureau's identity check goes before the number, and its end leads back to the frame", async () => {
  gateway.answers({ validateAuthentication: { ...numberMissing, "auth-status": "not authenticated" } });
  const { screen, opened } = await open();
  expect(opened()).toEqual([["VQAuthModalPage", undefined]]);
  expect(screen.logic.showSSNModal).toBe(false);
  HtgScanStore.showHtgScanPopup = false;
  await screen.act(() => {
    AccountStore.l3Complete.l3Complete = true;
    AccountStore.disclosureDialog.isFirstCall = true;
  });
  expect(opened().at(-1)).toEqual(["DrawerMenu", { screen: "Dashboard" }, { pop: true }]);
  expect(HtgScanStore.showHtgScanPopup).toBe(true);
  expect(AccountStore.disclosureDialog.isFirstCall).toBe(false);
});

describe("the identity number", () => {
  beforeEach(() => gateway.answers({ validateAuthentication: numberMissing }));

  test("is sent, and once taken it isn't asked for again", async () => {
    gateway.answers({ EnrollUserInCSID: { message: "OK", "status-code": "200" } });
    const { screen } = await open();
    expect(screen.logic.showSSNModal).toBe(true);
    await screen.act((logic) => logic.handleSSNContinueButton(typed));
    expect(gateway.requests("EnrollUserInCSID")).toEqual([typed]);
    expect(screen.logic.showSSNModal).toBe(false);
    expect(AccountStore.isSSNCheckCompleted).toBe(true);
  });

  test("is asked for again after the next unlock when it was refused", async () => {
    gateway.answers({ EnrollUserInCSID: { message: "No match", "status-code": "400" } });
    const { screen } = await open();
    await screen.act((logic) => logic.handleSSNContinueButton(typed));
    expect(screen.logic.showSSNModal).toBe(false);
    await jest.advanceTimersByTimeAsync(100);
    expect(device.alert.open.map(({ message }) => message)).toEqual(["Something went wrong. Please try again!"]);
    await unlock(screen.navigation);
    expect(screen.logic.showSSNModal).toBe(true);
  });

  test.each([
    ["in Canada", () => Object.assign(AccountStore, { country: "CA" })],
    ["of the second brand", () => AccountStore.isBWDUser.set(true)],
    ["in the business edition", () => jest.spyOn(ConfigService, "isCorvaneBusinessApp").mockReturnValue(true)],
  ])("isn't asked of a subscriber %s", async (_case, arrange) => {
    await arrange();
    const { screen } = await open();
    expect(screen.logic.showSSNModal).toBe(false);
  });
});

test("on Android each member reads once what the phone scan needs the location for", async () => {
  await AccountStore.serviceSections.set({ ...defaultServiceSections, showHTG: true });
  const isShown = async (memberId: string) => {
    AccountStore.memberId = memberId;
    GlobalStore.setCheckUpdatedTermsCondition(true);
    const { screen } = await open();
    const { showDisclosureDialog } = screen.logic;
    if (showDisclosureDialog) await screen.act((logic) => logic.handleDisclosureDialog());
    expect(screen.logic.showDisclosureDialog).toBe(false);
    screen.unmount();
    return showDisclosureDialog;
  };
  const shown = [await isShown("first"), await isShown("first"), await isShown("second")];
  expect(shown).toEqual(os === "android" ? [true, false, true] : [false, false, false]);
});

test("nothing opens over the PIN check or another page before that is left, nor after a logout", async () => {
  let answer = (_terms: object) => {};
  const pending = () => new Promise<object>((resolve) => (answer = resolve));
  gateway.answers({ getPartnerLatestTermsConditions: pending, GetContractChangeDetails: changed });
  const covered = await open();
  await covered.screen.navigation.blur();
  await covered.screen.act(() => answer({ isTermsAndConditionUpdated: false }));
  expect(asked()).toContain("GetContractChangeDetails");
  expect(covered.opened()).toEqual([]);
  await covered.screen.navigation.focus();
  expect(covered.opened()).toEqual([["ContractChange", expect.anything()]]);

  GlobalStore.setCheckUpdatedTermsCondition(true);
  const left = await open();
  left.screen.unmount();
  answer({ isTermsAndConditionUpdated: false });
  await jest.advanceTimersByTimeAsync(100);
  expect(left.opened()).toEqual([]);
});

test("the checks end with a logout, also while their screen is still there", async () => {
  let answer = (_terms: object) => {};
  const pending = () => new Promise<object>((resolve) => (answer = resolve));
  gateway.answers({ getPartnerLatestTermsConditions: pending, validateAuthentication: numberMissing });
  const { screen } = await open();
  await AuthenticationStore.clear();
  await screen.act(() => answer({ isTermsAndConditionUpdated: false }));
  expect(asked()).toEqual(["getPartnerLatestTermsConditions"]);
  expect(screen.logic.showSSNModal).toBe(false);
});

test("whoever asks for the scan alone gets to the disclosure without the other checks", async () => {
  GlobalStore.setCheckUpdatedTermsCondition(false);
  GlobalStore.setScanDevice(false);
  await AccountStore.serviceSections.set({ ...defaultServiceSections, showHTG: true });
  await renderLogic(useBaseContainerLogic, { showHtgScan: true });
  const { screen } = await open();
  expect(screen.logic.showDisclosureDialog).toBe(os === "android");
  expect(GlobalStore.scanDevice).toBe(os === "android"); // without a disclosure to wait for, the scan has begun
  expect(asked()).toEqual([]);
});

describe("the next unlock", () => {
  const newTerms = { isTermsAndConditionUpdated: true, legalDocuments: [{ value: "New" }] };

  test("takes away what the checks before it asked, and drops their late answers", async () => {
    const answers: ((answer: object) => void)[] = [];
    const pending = () => new Promise<object>((resolve) => answers.push(resolve));
    gateway.answers({ "get-security-questions": pending });
    const { screen, opened } = await open();
    await unlock(screen.navigation);
    await screen.act(() => answers[0]?.(noQuestions));
    expect(opened()).toEqual([]);
    await screen.act(() => answers[1]?.(noQuestions));
    expect(opened()).toHaveLength(1);

    gateway.answers({ getPartnerLatestTermsConditions: newTerms });
    await unlock(screen.navigation);
    expect(screen.logic.updatedTerms).toBe("New");
    gateway.answers({ getPartnerLatestTermsConditions: pending });
    await unlock(screen.navigation);
    expect(screen.logic.updatedTerms).toBe("");
  });

  test("waits for an answer that is on its way, and doesn't ask for it again", async () => {
    let accept = () => {};
    const acceptTermsConditions = () => new Promise<object>((resolve) => (accept = () => resolve({ isSuccess: true })));
    gateway.answers({ getPartnerLatestTermsConditions: newTerms, acceptTermsConditions });
    const { screen } = await open();
    await screen.act((logic) => void logic.acceptTermsAndConditions());
    await unlock(screen.navigation);
    expect(screen.logic.updatedTerms).toBe("");
    gateway.answers(nothingDue);
    await screen.act(accept);
    expect(screen.logic.updatedTerms).toBe("");
    expect(gateway.requests("validateAuthentication")).toHaveLength(1);
  });

  test("leaves a page's own identity check where it is", async () => {
    gateway.answers({ validateAuthentication: { ...numberMissing, "auth-status": "not authenticated" } });
    const page = await renderLogic(useBaseContainerLogic, { showL3Flow: true, showSSNFlow: true });
    const { screen, opened } = await open();
    expect(asked()).toContain("validateAuthentication");
    expect([opened(), screen.logic.showSSNModal]).toEqual([[], false]);
    expect(page.logic).toMatchObject({ showL3Modal: true, showSSNModal: false });
    await page.navigation.blur();
    expect(opened()).toEqual([["VQAuthModalPage", undefined]]);
  });
});

test("what a slow server has to ask is asked when it comes", async () => {
  const newTerms = { isTermsAndConditionUpdated: true, legalDocuments: [{ value: "New" }] };
  gateway.answers({
    getPartnerLatestTermsConditions: () => new Promise<object>((arrive) => setTimeout(arrive, 50_000, newTerms)),
  });
  const { screen } = await open();
  await screen.act(() => jest.advanceTimersByTimeAsync(50_000));
  expect(screen.logic.updatedTerms).toBe("New");
});
