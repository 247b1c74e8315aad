/*
 * Runs the logic of the list and of the detail page without drawing them, against a gateway with
 * set answers and a device that records alerts and telemetry. Most cases guard one promise: a save
 * must not overwrite what the user hasn't touched, even if the record changed elsewhere or an
 * answer was lost. Both screens share `VaultStore.isPasswordDetailUpdated`, which tells the list
 * to load again.
 */
import { AppConstants } from "@/config/AppConstants";
import { AccountStore } from "@/stores/AccountStore";
import { VaultStore } from "@/stores/VaultStore";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { typedField } from "@/test/typedField";
import { usePasswordDetailsLogic } from "./usePasswordDetailsLogic";
import { usePasswordLandingLogic } from "./usePasswordLandingLogic";

const entries = {
  favorite: false,
  websiteName: "Bank",
  websitePassword: "Invented-1!",
  websiteUrl: "",
  websiteUsername: "nora",
  notes: "",
};
/**
 * `websiteCategory` is a field that `PasswordRecord` doesn't declare. Comparing whole records
 * proves that it travels back with an update.
 */
const bank = { ...entries, recordExtId: "1", websiteCategory: "Money" };
const shop = { ...bank, recordExtId: "2", websiteName: "Shop" };
const failure = "Something went wrong. Please try again!";

/**
 * Lets 100 ms of fake time pass, with the promises waiting in it, before it reads the alerts. They
 * add up while they stay open, so a second call also returns the earlier ones.
 */
async function alerts() {
  await jest.advanceTimersByTimeAsync(100);
  return device.alert.open.map(({ message }) => message);
}

// The store outlives a test, so its flag is reset. The list is answered out of order, so that
// `[bank, shop]` in an expectation also proves the sorting.
beforeEach(() => {
  device.reset();
  VaultStore.isPasswordDetailUpdated = false;
  gateway.answers({ getPasswordList: [shop, bank], getPasswordById: bank });
});

describe("the list", () => {
  test("a star sends the whole record and keeps the search; a change elsewhere empties it", async () => {
    gateway.answers({ updatePassword: { HasError: false } });
    const screen = await renderLogic(usePasswordLandingLogic);
    await screen.act((logic) => logic.searchFilterFunction("ba"));
    await screen.act((logic) => logic.handleFavoriteTap(bank));
    expect(gateway.requests("corvane:api/securepassword/updatePassword")).toEqual([{ ...bank, favorite: true }]);
    // Still only the match for "ba", with the star as the gateway's fixed answer has it.
    expect(screen.logic.passwordData).toEqual([bank]);

    // By the end of this return to the screen the list has been requested twice in all.
    await screen.navigation.blur().then(screen.navigation.focus);
    expect(gateway.requests("getPasswordList")).toHaveLength(2);
    // Stands for a change made on another screen. The next focus loads the list and drops the
    // search, so both records are back.
    VaultStore.isPasswordDetailUpdated = true;
    await screen.navigation.blur().then(screen.navigation.focus);
    expect(screen.logic.passwordData).toEqual([bank, shop]);
  });

  // One answer lacks the `recordExtId`, the other is marked as failed. An update built from either
  // could overwrite the stored password, so none may be sent, and the list must stay as it was.
  test.each([{}, { ...bank, hasError: true }])("a star can't blank a password: %j", async (getPasswordById) => {
    gateway.answers({ getPasswordById, updatePassword: {} });
    const screen = await renderLogic(usePasswordLandingLogic);
    await screen.act((logic) => logic.handleFavoriteTap(bank));
    expect(gateway.requests("updatePassword")).toEqual([]);
    expect(screen.logic).toMatchObject({ passwordData: [bank, shop], passwordLandingState: { processing: false } });
    expect(device.telemetry.errors).toEqual(["Load Password Details."]);
  });

  // An answer that is no list is an error and leaves the flag set, so that the list is still due
  // for loading. A failure told in the first record merely gives an empty list, and the flag stays
  // down.
  test.each([
    [{}, true],
    [[{ hasError: true }], false],
  ])("the answer %j lists nothing", async (getPasswordList, hasError) => {
    gateway.answers({ getPasswordList });
    const { logic } = await renderLogic(usePasswordLandingLogic);
    expect(logic).toMatchObject({ passwordData: [], passwordLandingState: { hasError } });
    expect(VaultStore.isPasswordDetailUpdated).toBe(hasError);
  });

  test("the get-started step opens the form once", async () => {
    AccountStore.isFromGetStarted = true;
    AccountStore.vaultIndexScreenForGetStarted = AppConstants.VaultIndex.passwordIndex;
    const { navigation } = await renderLogic(usePasswordLandingLogic);
    // Coming back must not open the form a second time, or the user couldn't leave it for the
    // list.
    await navigation.blur().then(navigation.focus);
    expect(navigation.navigate.mock.calls).toEqual([["PasswordDetail", { isEditFlow: true, rePushed: false }]]);
  });
});

describe("the details", () => {
  // Without a record the page opens as an empty form in edit mode, with one it opens for viewing.
  async function open(passwordObj?: typeof bank) {
    const params = { isEditFlow: !passwordObj, passwordObj, rePushed: false };
    const screen = await renderLogic(usePasswordDetailsLogic, { route: { params } });
    // No field is drawn here, so the form is handed one for the name.
    screen.logic.form.fieldRef("websiteName")(typedField(""));
    return screen;
  }

  test("only a record that was added completes the get-started step, and a second tap adds none", async () => {
    const flowName = AppConstants.GetStartedFlows.checkPasswordManager;
    AccountStore.getStartedFlows = [{ flowName, flowStepId: 7, flowStepStatus: "Pending" }] as never;
    AccountStore.isGetStartedApiCall = false;
    const screen = await open();
    // `bank` has more than the form's fields. The requests below equal `entries` plus the star, so
    // the id and the category aren't sent with a new password.
    await screen.act(({ form }) => form.fill(bank));
    await screen.act((logic) => logic.manageFavoriteTap());
    gateway.answers({ setNewPassword: { HasError: true } });
    await screen.act((logic) => logic.handleContinueButton());
    expect(await alerts()).toEqual([failure]);
    // Even a refused save marks the list as out of date, but it doesn't complete the step.
    expect([VaultStore.isPasswordDetailUpdated, AccountStore.isGetStartedApiCall]).toEqual([true, false]);

    gateway.answers({ setNewPassword: { HasError: false } });
    // Both taps fall into one `act`, before the first save can finish. With the refused attempt
    // that makes two requests in all, and the page closes once.
    await screen.act((logic) => [logic.handleContinueButton(), logic.handleContinueButton()]);
    expect(gateway.requests("setNewPassword")).toEqual(Array(2).fill({ ...entries, favorite: true }));
    expect(AccountStore.isGetStartedApiCall).toBe(true);
    expect(screen.navigation.goBack).toHaveBeenCalledTimes(1);
  });

  // No answer for `updatePassword` is set at first, so the first star fails. That goes to
  // telemetry without an alert.
  test("the star of a viewed record is saved at once, that of an edited one with the rest", async () => {
    const screen = await open(bank);
    await screen.act((logic) => logic.manageFavoriteTap());
    expect(device.telemetry.errors).toContain("Update Password.");
    expect(await alerts()).toEqual([]);

    gateway.answers({ updatePassword: { HasError: false } });
    // 1 is `menuOption.edit`. From here on a tap on the star waits for the save, which is why the
    // second request holds both the star and the notes.
    await screen.act((logic) => logic.handleActionSheetAction(1));
    await screen.act((logic) => logic.manageFavoriteTap());
    await screen.act(({ form }) => form.setText("notes", "new"));
    await screen.act((logic) => logic.handleContinueButton());
    expect(gateway.requests("updatePassword")).toEqual([
      { ...bank, favorite: true }, // fails, so the star goes out again
      { ...bank, favorite: true, notes: "new" },
    ]);
  });

  test("an edit of the notes leaves the password that was set elsewhere meanwhile, also when its answer is lost", async () => {
    const screen = await open(bank);
    await screen.act((logic) => logic.handleActionSheetAction(1));
    await screen.act(({ form }) => form.setText("notes", "new"));
    // The password has changed on the back end since the page was opened. The answer below is a
    // function, so that each request reads the current `held`.
    let held = { ...bank, websitePassword: "Invented-2!" };
    gateway.answers({
      getPasswordById: () => held,
      updatePassword(record: typeof bank) {
        // The record is stored before the error is thrown: the update succeeds and just its answer
        // is lost.
        held = record;
        throw new TypeError("Network request failed");
      },
    });
    await screen.act((logic) => logic.handleContinueButton());
    expect(held).toEqual({ ...bank, websitePassword: "Invented-2!", notes: "new" });
    // Reading the record again shows the edit in place, so the page closes without an alert.
    expect([await alerts(), screen.navigation.goBack.mock.calls.length]).toEqual([[], 1]);
  });

  test("a star is taken back in the form, and a text after a save of which nobody can tell", async () => {
    let held = bank;
    // How many more updates get through before the connection drops. At 0 the reads fail as well,
    // and `Infinity` means that it holds.
    let breaksAfter = Infinity;
    const answer = (value: object) => {
      if (breaksAfter <= 0) throw new TypeError("Network request failed");
      return value;
    };
    gateway.answers({
      getPasswordById: () => answer(held),
      updatePassword(record: typeof bank) {
        held = record;
        breaksAfter -= 1;
        return answer({});
      },
    });
    const screen = await open(bank);
    await screen.act((logic) => logic.manageFavoriteTap());
    await screen.act((logic) => logic.handleActionSheetAction(1));
    await screen.act((logic) => logic.manageFavoriteTap());
    await screen.act(({ form }) => form.setText("notes", "new"));
    // The next update is stored but takes the count to 0, so neither its answer nor a later read
    // arrives. Nobody can tell whether it worked, and the user gets an alert.
    breaksAfter = 1;
    await screen.act((logic) => logic.handleContinueButton());
    expect([held, await alerts()]).toEqual([{ ...bank, notes: "new" }, ["No Internet Connection"]]);
    breaksAfter = Infinity;
    // The notes are now as they were when the page opened. A comparison with the opened record
    // alone would find no edit and leave "new" on the back end, so what was sent before has to
    // count as well.
    await screen.act(({ form }) => form.setText("notes", ""));
    await screen.act((logic) => logic.handleContinueButton());
    expect(held).toEqual(bank);
  });

  // The same two unusable answers as for the star in the list. A page without a whole record can't
  // be edited, so it closes.
  test.each([{}, { ...bank, hasError: true }])(
    "the answer %j closes the page with an alert",
    async (getPasswordById) => {
      gateway.answers({ getPasswordById });
      const screen = await open(bank);
      expect(await alerts()).toEqual([failure]);
      expect(screen.navigation.goBack).toHaveBeenCalledTimes(1);
    },
  );

  test("a delete that fails or is refused says so", async () => {
    const screen = await open(bank);
    // No answer is set for this delete, so it fails. The refusal further down has a message of its
    // own, and the first alert is still open then.
    await screen.act((logic) => logic.removePassword());
    expect(device.telemetry.errors).toContain("Delete Password.");
    gateway.answers({ deletePassword: { HasError: true } });
    await screen.act((logic) => logic.removePassword());
    expect(await alerts()).toEqual([failure, "Deleting password failed. Please try Again"]);
    expect(screen.navigation.goBack).not.toHaveBeenCalled();
  });

  test("a list that fails is no proof of a delete whose answer was lost", async () => {
    // A lost answer can be checked by looking for the record in the list. This list lacks the
    // record merely because loading it failed, which must not pass for a delete.
    gateway.answers({
      getPasswordList: [{ hasError: true }],
      deletePassword: () => Promise.reject(new TypeError("Network request failed")),
    });
    const screen = await open(bank);
    await screen.act((logic) => logic.removePassword());
    expect(await alerts()).toEqual(["No Internet Connection"]);
    expect(screen.navigation.goBack).not.toHaveBeenCalled();
  });

  test("the generator stays between 1 and 64 characters", async () => {
    const screen = await open();
    for (const [tap, length, count] of [
      ["handleIncrementDigitButton", 64, 34],
      ["handleDecrementDigitButton", 1, 34 + 63],
    ] as const) {
      // 65 taps are more than either way needs. The events add up over both rounds: 63 taps lead
      // from 64 down to 1, and the two left over generate nothing.
      for (let taps = 0; taps < 65; taps++) await screen.act(({ generator }) => generator[tap]());
      expect(screen.logic.form.texts.websitePassword).toHaveLength(length);
      expect(device.telemetry.events.filter(({ name }) => name === "GeneratePassword")).toHaveLength(count);
    }
  });
});
