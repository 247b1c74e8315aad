import { act } from "@testing-library/react-native";
import { MonitoringType } from "@/features/monitoring/MonitoringType";
import { useMonitoringVaultLogic } from "@/features/monitoring/tab/useMonitoringVaultLogic";
import { fileChange } from "@/features/vault/files/fileLists";
import { addOption } from "@/features/vault/files/useImageLandingLogic";
import { passwordChange } from "@/features/vault/passwords/passwordChanges";
import { sheetOptions } from "@/features/vault/wallet/useViewLostWalletLogic";
import { walletChange } from "@/features/vault/wallet/walletChanges";
import { localBackEnd } from "@/test/localBackEnd";
import { openAccount } from "@/test/openAccount";
import { markChange } from "@/utils/changes";
import { openAlertLists } from "./alertWrites";
import { openDetectedBreach } from "./breachWrites";
import { openSection, openTab } from "./monitoringWrites";
import { holdNext, press } from "./playWrite";
import { openFile, openFiles, openItem, openItemForm, openPassword, openWallet } from "./vaultWrites";

const account = () => localBackEnd.account("nora");

beforeEach(async () => {
  device.reset();
  device.clock.pause = async () => {};
  await openAccount("nora");
});
afterEach(() => jest.restoreAllMocks());

describe("two edits of a wallet item", () => {
  const lock = () => account().wallet.find(({ record }) => record.itemName === "Bicycle lock")?.record;
  const both = { itemLocation: "Cellar", keyLocation: "Kitchen" };

  async function openForm(changes: Record<number, string>) {
    const { view } = await openItem();
    await view.act((logic) => logic.handleActionSheetAction(sheetOptions.edit));
    return { tap: await openItemForm(view.navigation.navigate.mock.lastCall?.[1], changes) };
  }

  test("both stay, also where the second form was open before the first was saved", async () => {
    const forms = [await openForm({ 2: "Cellar" }), await openForm({ 3: "Kitchen" })];
    for (const form of forms) await press(form.tap);
    expect(lock()).toMatchObject(both);
  });

  test("the second opens with what the first has made of it, while the list still loads", async () => {
    const { list } = await openWallet();
    const row = list.logic.shownRows.find((row) => row?.value1 === "Bicycle lock");
    await list.navigation.blur();
    await press((await openForm({ 2: "Cellar" })).tap);
    const release = holdNext("getWalletItemList");
    await list.navigation.focus();
    await press(() => row && list.logic.handleEditWalletTap(row));
    expect(list.navigation.navigate).not.toHaveBeenCalled();
    await release();
    expect(list.navigation.navigate.mock.calls).toMatchObject([
      ["ViewLostWallet", { selectedWalletItem: { walletResponse: { itemLocation: "Cellar" } } }],
    ]);
  });
});

test("a star that arrives after the change of a password leaves the new one", async () => {
  const { list, details } = await openPassword();
  const [record] = list.logic.passwordData;
  const release = holdNext("updatePassword", "request");
  await press(() => record && list.logic.handleFavoriteTap(record));
  await details.act((logic) => logic.handleActionSheetAction(1));
  await details.act(({ form }) => form.setText("websitePassword", "Invented-9!"));
  await press(() => details.logic.handleContinueButton());
  await release();
  expect(account().savedPasswords.find(({ recordExtId }) => recordExtId === record?.recordExtId)).toMatchObject({
    websitePassword: "Invented-9!",
    favorite: !record?.favorite,
  });
});

test("an e-mail address that was added during a slow refresh outlives the next save of an address", async () => {
  const { tab } = await openTab(useMonitoringVaultLogic);
  const address = await openSection(MonitoringType.Address, { Street: "3 Mill Lane" });
  const email = await openSection(MonitoringType.PersonalInfo, {}, { newEmail: "second@household.example" });
  const release = holdNext("getMonitoringAssetList");
  await press(() => tab.logic.onRefresh());
  await press(email.tap);
  await release();
  const shown = tab.logic.monitoringState.monitoringObject?.asset.personalInformation;
  expect(shown?.["additional-emails-address"]).toHaveLength(2);
  await press(address.tap);
  expect(account().monitored).toMatchObject({ emails: { length: 3 }, address: { street: "3 Mill Lane" } });
});

test("the monitored data stay in their place while a disconnected account goes", async () => {
  const { tab, shown } = await openTab(useMonitoringVaultLogic);
  const [monitor] = account().monitored.socialMedia;
  await tab.act((logic) => logic.handleDeleteSocialMedia(monitor?.id, ""));
  const release = holdNext("getMonitoringAssetList");
  await press(() => tab.logic.handleSocialMediaDeleteTap());
  expect(tab.logic.monitoringState).toMatchObject({ finishedLoading: true, processing: false });
  await release();
  expect(await shown()).toMatchObject({ networks: account().monitored.socialMedia.map(({ network }) => network) });
});

test("an alert follows the case of its breach also while the list of alerts can't be fetched", async () => {
  const { alert, details } = await openDetectedBreach("archive");
  const { lists, shown } = await openAlertLists(alert.ids.join());
  for (const { navigation } of lists) await navigation.blur();
  localBackEnd.answer("getAlertsForConsolidatedUser", { status: 500 });
  const places: string[] = [];
  for (const action of ["archive", "openCase", "resolveCase", "reOpenCase"] as const) {
    await press(() => details.logic.handleFooterAction(action));
    places.push(await shown());
  }
  expect(places).toEqual(["archived", "open", "resolved", "open"]);
});

test("a file's page shows the new name that it turns out to have when the connection is back", async () => {
  const { details } = await openFile(false);
  localBackEnd.answer("UpdateSecureFiles", { lost: true, times: 1 });
  localBackEnd.answer("getUserFileListWithThumbnail", { drop: true, times: 1 });
  await press(() => details.logic.editDoc("holiday"));
  expect(details.logic.viewDocImageState.titleToDisplay).not.toBe("holiday");
  await details.navigation.focus();
  expect(details.logic.viewDocImageState.titleToDisplay).toBe("holiday");
});

describe("a list that the documents have asked for before", () => {
  const listRoute = "getUserFileListWithThumbnail";
  const labelsIn = ({ logic }: Awaited<ReturnType<typeof openFiles>>["images"]) =>
    logic.imageLandingState.initialImagesArray.map(({ label }) => label);

  test("an upload leaves the new photo in the grid", async () => {
    const { documents, images } = await openFiles();
    device.pickers.choosePhoto = async () => ({ assets: [{ base64: "AAAA", fileName: "new.png" }] });
    const release = holdNext(listRoute);
    await press(() => documents.logic.onRefresh());
    await press(() => images.logic.handleActionSheetAction(addOption.camera + 1));
    await release();
    expect(labelsIn(images)).toEqual(["new.png", "passport.png"]);
  });

  test("the grid stays under the loader until it has the new photo", async () => {
    const { images } = await openFiles();
    device.pickers.choosePhoto = async () => ({ assets: [{ base64: "AAAA", fileName: "new.png" }] });
    const release = holdNext(listRoute);
    await press(() => images.logic.handleActionSheetAction(addOption.camera + 1));
    expect(images.logic.imageLandingState).toMatchObject({ finishedLoading: true, processing: true });
    await release();
    expect([images.logic.imageLandingState.processing, ...labelsIn(images)]).toEqual([
      false,
      "new.png",
      "passport.png",
    ]);
  });

  test("a deletion doesn't bring the photo back", async () => {
    const { documents, images, details } = await openFile(true);
    const release = holdNext(listRoute);
    await press(() => documents.logic.onRefresh());
    await press(() => details.logic.handleConfirmButton());
    await images.navigation.focus();
    await release();
    expect(labelsIn(images)).toEqual([]);
  });
});

describe("a list without entries doesn't say so while the one with what was added needs 50 seconds", () => {
  const lists = {
    async getWalletItemList() {
      const { list } = await openWallet();
      return { ...list, state: () => list.logic.lostWalletState, ...walletChange() };
    },
    async getPasswordList() {
      const { list } = await openPassword(true);
      return { ...list, state: () => list.logic.passwordLandingState, ...passwordChange() };
    },
    async getUserFileListWithThumbnail() {
      const { images } = await openFiles();
      return { ...images, state: () => images.logic.imageLandingState, ...fileChange(undefined, "isImageUpdated") };
    },
  };

  test.each(Object.entries(lists))("%s", async (route, open) => {
    localBackEnd.change("nora", { files: [], savedPasswords: [], wallet: [] });
    const { navigation, state, reload } = await open();
    for (const isOnShow of [true, false]) {
      await (isOnShow ? navigation.focus() : navigation.blur());
      expect(state().finishedLoading).toBe(true);
      const release = holdNext(route);
      await press(() => markChange(reload));
      if (!isOnShow) await navigation.focus();
      await act(() => jest.advanceTimersByTimeAsync(50_000));
      expect([isOnShow, state().finishedLoading]).toEqual([isOnShow, false]);
      await release();
      jest.restoreAllMocks();
    }
  });
});
