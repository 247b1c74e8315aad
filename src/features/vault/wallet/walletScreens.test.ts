/*
 * Runs the logic hooks of the wallet's list, form and view screens without their user interface,
 * against a gateway whose answers the tests set. A test sets the answers and the stores first,
 * renders a hook, acts on its logic and then compares the shown rows, alerts, recorded errors,
 * requests and navigation calls. The stores are shared by the tests, so a flag that one of them
 * sets stays set unless beforeEach or the next test writes it again.
 */
import { cardScanner } from "@/platform/modules/cardScanner";
import { telemetry } from "@/platform/telemetry";
import { AccountStore } from "@/stores/AccountStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { VaultStore } from "@/stores/VaultStore";
import type { PageProps, Routes } from "@/tables/routes";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { typedField } from "@/test/typedField";
import { type AddLostWalletLogic, useAddLostWalletLogic } from "./useAddLostWalletLogic";
import { useLostWalletListLogic } from "./useLostWalletListLogic";
import { useViewLostWalletLogic } from "./useViewLostWalletLogic";
import type { SelectedWalletItem } from "./VaultType";

const alerts = () => device.alert.open.map(({ message }) => message);
/**
 * As one string, so that a test can look for an event's name without knowing the shape of the
 * event.
 */
const events = () => JSON.stringify(telemetry.events);
/**
 * A function, so the promise is rejected only when a request asks for it. A rejected promise made
 * while the module loads would count as unhandled.
 */
const broken = () => Promise.reject(new TypeError("Network request failed"));

/**
 * Six characters in the combination show that the list cuts it: "123456" appears as "3456".
 */
const safe: SelectedWalletItem = {
  walletType: "COMBINATION",
  walletResponse: { recordExtId: "7", itemName: "Safe", itemCombination: "123456", AssetType: "COMBINATION" },
};

/**
 * Passes reportsSuccess, which needs both the true flag and an empty error message.
 */
const holding = (lists: object) => ({ "is-success": true, "error-message": "", "lost-wallet-response": lists });

// Pauses resolve at once here, so code that awaits one goes on without real waiting.
beforeEach(() => {
  device.reset();
  device.clock.pause = async () => {};
  VaultStore.isLostWalletUpdated = false;
  AccountStore.isSupportInternational = false;
});

describe("the list", () => {
  const nora = { firstName: "Nora", lastName: "Household" };
  // Six entries come out of this: one passport, one undefined for the unknown boat list, a bank
  // account and an undefined for the null beside it, one SSN and one licence. The medical list is
  // null and adds none.
  const wallet = holding({
    walletItemPassport: [{ ...nora, passportNumber: "X0000017" }],
    walletItemBoat: [{ name: "Unknown" }],
    walletItemBankAccount: [{ institutionName: "Lantern &amp; Co", accountNumber: "12340017" }, null],
    walletItemSSN: [{ ...nora, ssn: "789" }],
    walletItemDriverLicence: [{ ...nora, middleName: "B", driverLicenseNumber: "L0000144" }],
    walletItemMedicalCard: null,
  });

  // The answer has to be set before the hook is rendered, as the tests expect the rows right after
  // it.
  async function openList(answer: unknown) {
    gateway.answers({ getWalletItemList: answer });
    const screen = await renderLogic(useLostWalletListLogic);
    return { screen, lines: () => screen.logic.shownRows.map((row) => row && `${row.value1}|${row.value2}`) };
  }

  test("follows the answer; a pull keeps the search, a change elsewhere empties it, and no answer what is typed meanwhile", async () => {
    const { screen, lines } = await openList(wallet);
    const all = [
      "Nora Household|0017",
      undefined,
      "Lantern & Co|0017",
      undefined,
      "Nora  Household|789",
      "Nora  Household|0144",
    ];
    expect(lines()).toEqual(all);
    // Passport and bank account both end in 0017, but only the passport is searched by its number.
    // The bank account is searched by "Lantern & Co", which has no "17".
    await screen.act((logic) => logic.searchFilterFunction("17"));
    expect(lines()).toEqual(["Nora Household|0017"]);
    // Three rows show Nora, yet only the SSN is searched by name. The passport and the licence are
    // searched by their numbers.
    await screen.act((logic) => logic.searchFilterFunction("NORA"));
    await screen.act((logic) => logic.onRefresh());
    expect(lines()).toEqual(["Nora  Household|789"]);

    await screen.navigation.blur();
    // Set while the list is out of focus, as a change on another screen would do it. The focus
    // that follows loads again.
    VaultStore.isLostWalletUpdated = true;
    // Replaced once the request is made, so the test decides when the answer arrives and can type
    // before that.
    let answer = () => {};
    gateway.answers({ getWalletItemList: () => new Promise((resolve) => (answer = () => resolve(wallet))) });
    await screen.navigation.focus();
    // The answer is still pending: the earlier rows stay, and the search is already empty.
    expect(lines()).toEqual(all);
    await screen.act((logic) => logic.searchFilterFunction("17"));
    await screen.act(answer);
    // The text typed during the load is applied to the new rows as well.
    expect(lines()).toEqual(["Nora Household|0017"]);
  });

  test("after a pull that leaves one item the search can still be emptied", async () => {
    const { screen, lines } = await openList(wallet);
    // Matches the decoded name in any case; the stored text has "&amp;" instead.
    await screen.act((logic) => logic.searchFilterFunction("lantern & co"));
    gateway.answers({ getWalletItemList: holding({ walletItemCombination: [safe.walletResponse] }) });
    await screen.act((logic) => logic.onRefresh());
    // The one remaining item doesn't match the old text, so no row is left. The search has to stay
    // visible, or nobody could empty it.
    expect([screen.logic.isSearchShown, lines()]).toEqual([true, []]);
    await screen.act((logic) => logic.searchFilterFunction(""));
    expect([screen.logic.isSearchShown, lines()]).toEqual([false, ["Safe|3456"]]);
  });

  // In turn: no success flag, a false flag beside full lists, and a true flag beside an error
  // message. None of the three may show items or count as a failed load.
  test.each([{}, { ...wallet, "is-success": false }, { ...wallet, "error-message": "No" }])(
    "is empty, without an error, for an answer that reports no success (%#)",
    async (answer) => {
      const { screen, lines } = await openList(answer);
      expect([lines(), screen.logic.lostWalletState.hasError, telemetry.errors]).toEqual([[], false, []]);
    },
  );

  // The first fails in the network. The second reports success but has no lists, which makes
  // getFormedData throw. Both have to end in the same error state.
  test.each([broken, () => ({ "is-success": true })])(
    "loads again at the focus after a failure (%#)",
    async (answer) => {
      const { screen, lines } = await openList(answer);
      expect(screen.logic.lostWalletState.hasError).toBe(true);
      expect(telemetry.errors).toEqual(["Load Lost Wallet Asset List."]);
      gateway.answers({ getWalletItemList: wallet });
      // isLostWalletUpdated is false here, so the earlier failure alone has to cause the new load.
      await screen.navigation.blur();
      await screen.navigation.focus();
      expect([screen.logic.lostWalletState.hasError, lines().length]).toEqual([false, 6]);
    },
  );

  // Only position 2 opens the choice of kind. The flag is then used up, while at position 1 it
  // stays true.
  test.each([
    [1, 0],
    [2, 1],
  ])("the get-started step of position %i opens the choice of kind %i times", async (position, times) => {
    AccountStore.isFromGetStarted = true;
    AccountStore.vaultIndexScreenForGetStarted = position;
    const { screen } = await openList(wallet);
    expect(screen.navigation.navigate).toHaveBeenCalledTimes(times);
    expect(AccountStore.isFromGetStarted).toBe(times === 0);
  });
});

describe("the form", () => {
  // Opens the form for a new combination unless params say otherwise. The index of a typed text is
  // its slot, so ["Box", "1"] fills slots 0 and 1.
  const openForm = (params: Partial<Routes["AddLostWallet"]>, typed: string[] = []) =>
    renderLogic<AddLostWalletLogic, PageProps<"AddLostWallet">>(useAddLostWalletLogic, {
      route: { params: { isEditFlow: false, selectedAssetType: "COMBINATION", ...params } },
    }).then((screen) => {
      for (const [slot, text] of typed.entries()) screen.logic.slotProps(slot).ref(typedField(text));
      return screen;
    });
  const save = (logic: AddLostWalletLogic) => logic.handleContinueButton();

  test("stores an item once however often Save is tapped, and completes the get-started step", async () => {
    AccountStore.getStartedFlows = [
      { flowName: "LOST-WALLET-ASSISTANCE", flowStepId: 4, flowStepStatus: "NEW" },
    ] as never;
    // Starts as false so that the test can tell which of the two saves sets it.
    AccountStore.isGetStartedApiCall = false;
    gateway.answers({ WalletItem: { isSuccess: true }, getWalletItemList: holding({}) });
    const edited = await openForm({ isEditFlow: true, selectedWalletItem: safe }, ["Box", "1"]);
    await edited.act(save);
    // An edit goes back two screens, while a new item goes back to the top.
    expect(edited.navigation.pop).toHaveBeenCalledWith(2);
    // The edit makes the list load again but doesn't complete the get-started step.
    expect([VaultStore.isLostWalletUpdated, AccountStore.isGetStartedApiCall]).toEqual([true, false]);

    const added = await openForm({}, ["Box", "1"]);
    // The second save starts before the first one has ended. The third, below, comes after it has
    // ended, so a lock that opens again after a success would let a second request through.
    await added.act((logic) => [save(logic), save(logic)]);
    await added.act(save);
    expect(gateway.requests("addNewWalletItem")).toHaveLength(1);
    expect(added.navigation.popToTop).toHaveBeenCalledTimes(1);
    expect(AccountStore.isGetStartedApiCall).toBe(true);
  });

  // An answer with errors shows them, an answer without a result shows a general text, and neither
  // is recorded. Only the failed request is recorded, under its own title.
  test.each([
    { answer: { isSuccess: false, errors: ["Too many."] }, shown: ["Too many."], recorded: [] },
    { answer: {}, shown: ["Not able to update Vault Item"], recorded: [] },
    { answer: broken, shown: ["Something went wrong. Please try again!"], recorded: ["Add Lost Wallet Item."] },
  ])(
    "stays open and can be saved again after a save that didn't go through (%#)",
    async ({ answer, shown, recorded }) => {
      gateway.answers({ addNewWalletItem: answer, getWalletItemList: holding({}) });
      const screen = await openForm({}, ["Box", "1"]);
      await screen.act(save);
      expect([alerts(), telemetry.errors]).toEqual([shown, recorded]);
      expect(screen.navigation.popToTop).not.toHaveBeenCalled();
      // The same screen is used again, which shows that a failed save doesn't block the next one.
      gateway.answers({ addNewWalletItem: { isSuccess: true } });
      await screen.act(save);
      expect(screen.navigation.popToTop).toHaveBeenCalled();
    },
  );

  // The item is held back before any request goes out, and showIDR turns true instead.
  test("of a family member can't be saved without the family's restoration service", async () => {
    jest.spyOn(AccountStore, "checkFamilyIDRViewAvailable").mockResolvedValue(false);
    const screen = await openForm({ isEditFlow: true, selectedAssetType: "FAMILY" });
    await screen.act(save);
    expect([screen.logic.addLostWalletState.showIDR, gateway.requests("WalletItem")]).toEqual([true, []]);
  });

  test.each([
    { answer: { States: { Options: ["QC"] } }, choices: ["QC"], recorded: [], told: [] },
    {
      answer: {},
      choices: [],
      recorded: ["Load Lost Wallet State List."],
      told: [expect.stringMatching(/went wrong/)],
    },
  ])("offers a Canadian the provinces that could be loaded: $choices", async ({ answer, choices, recorded, told }) => {
    // Together these two make the form ask for the provinces. beforeEach clears the first one
    // again.
    AccountStore.isSupportInternational = true;
    AccountStore.country = "CA";
    gateway.answers({ GetStatesByCountry: answer });
    const { logic } = await openForm({ selectedAssetType: "BANK_ACCOUNT" });
    // Index 5 is the field that offers the provinces. After a failed load its choices are an empty
    // list, not undefined, and the user is told.
    expect([logic.arrayToLoad[5]?.dropDownArray, telemetry.errors, alerts()]).toEqual([choices, recorded, told]);
    // Must hold for both cases, or the form would stay busy after a failure.
    expect(logic.addLostWalletState.processing).toBe(false);
  });

  test("takes the last scan, keeps the other rows, and ignores a closed scanner", async () => {
    const screen = await openForm({ selectedAssetType: "CREDIT_CARD" });
    // Typed before the scans and not part of them, so it has to survive all three.
    screen.logic.slotProps(4).onValueChange("Lantern");
    const scan = jest.spyOn(cardScanner, "scan");
    // Has neither a card type nor a cvv. Its number and dates must not remain after the second
    // scan.
    scan.mockResolvedValueOnce({ cardNumber: "5500000000000004", expiryMonth: 1, expiryYear: 2026 });
    scan.mockResolvedValueOnce({
      cardType: "visa",
      cardNumber: "4111111111111111",
      expiryMonth: 7,
      expiryYear: 2027,
      cvv: "123",
    });
    // The rejection stands for a scanner that the user closes: the values of the second scan stay,
    // and no alert opens.
    scan.mockRejectedValueOnce(new Error("Closed"));
    // One scan at a time, because the mocked results are handed out in the order of the calls.
    for (let scans = 0; scans < 3; scans++) await screen.act((logic) => logic.scanCard());
    // The slots in the order of the expected texts: type, number, the typed text, month, year and
    // cvv. The scanner's "visa" has to appear as "VISA", and the numbers 7 and 2027 as texts.
    const shown = [1, 3, 4, 5, 12, 6].map((slot) => screen.logic.slotProps(slot).valueToShow);
    expect(shown).toEqual(["VISA", "4111111111111111", "Lantern", "7", "2027", "123"]);
    // The flag has to be false again even though the last scan was rejected.
    expect([GlobalStore.isIAPFlow, alerts()]).toEqual([false, []]);
  });
});

test("an item that can't be fetched after a change has no menu until it is there", async () => {
  const screen = await renderLogic(useViewLostWalletLogic, { route: { params: { selectedWalletItem: safe } } });
  // Set only after the screen is open with the item from its route, so it is the load at the focus
  // that fails.
  gateway.answers({ getWalletItemList: broken });
  VaultStore.isLostWalletUpdated = true;
  await screen.navigation.blur().then(screen.navigation.focus);
  expect(screen.logic).toMatchObject({ isChangeable: false, viewLostWalletState: { hasError: true } });
  gateway.answers({ getWalletItemList: holding({ walletItemCombination: [safe.walletResponse] }) });
  // A new attempt without leaving the screen. The item is in the answer this time, and the menu
  // comes back.
  await screen.act((logic) => logic.getItem());
  expect(screen.logic).toMatchObject({ isChangeable: true, viewLostWalletState: { hasError: false } });
});

describe("a delete", () => {
  // Gives two flags: whether the screen went back, and whether the DeleteLostWallet event was
  // recorded. A delete that went through has both, a failed one neither.
  async function deleteItem(selectedWalletItem: SelectedWalletItem, answer: unknown) {
    // Still contains the safe whatever the delete answers, so a look at the list can't pass for a
    // successful delete of it.
    const held = holding({ walletItemCombination: [safe.walletResponse] });
    gateway.answers({ deleteWalletItem: answer, getWalletItemList: held });
    const screen = await renderLogic<ReturnType<typeof useViewLostWalletLogic>, PageProps<"ViewLostWallet">>(
      useViewLostWalletLogic,
      { route: { params: { selectedWalletItem } } },
    );
    await screen.act((logic) => logic.deleteVaultAsset());
    return [screen.navigation.goBack.mock.calls.length > 0, events().includes("DeleteLostWallet")];
  }

  test("whose end nobody can tell says that there is no connection", async () => {
    // The list can't be loaded either, so it can't show whether the item is still there. That
    // leads to another alert than a delete that is known to have failed.
    gateway.answers({ getWalletItemList: broken });
    const params = { selectedWalletItem: { ...safe, walletResponse: { recordExtId: "9" } } };
    const screen = await renderLogic(useViewLostWalletLogic, { route: { params } });
    await screen.act((logic) => logic.deleteVaultAsset());
    expect(alerts()).toEqual(["No Internet Connection"]);
  });

  test("sends the item whole and leads back to the list", async () => {
    expect(await deleteItem(safe, { isSuccess: true })).toEqual([true, true]);
    // The group comes from the kind's request in walletKinds, and the members go out unchanged,
    // AssetType included.
    expect(gateway.requests("deleteWalletItem")).toEqual([
      { "lost-wallet": { "lost-wallet-combination": safe.walletResponse } },
    ]);
  });

  // An answer without isSuccess isn't recorded as an error, but a rejected request is. The email
  // address fails although the answer reports success, because its kind has no request.
  test.each([
    { item: safe, answer: {}, recorded: [] },
    { item: safe, answer: broken, recorded: ["Delete Lost Wallet Item."] },
    {
      item: { walletType: "EMAILADDRESS", walletResponse: { recordExtId: "8" } } as const,
      answer: { isSuccess: true },
      recorded: [],
    },
  ])("that doesn't go through says so (%#)", async ({ item, answer, recorded }) => {
    expect(await deleteItem(item, answer)).toEqual([false, false]);
    expect([alerts(), telemetry.errors]).toEqual([["Deleting vault item failed. Please try Again"], recorded]);
  });
});
