/*
 * Runs the logic hooks of the document list, the image grid and the file details against a fake
 * gateway and device, and checks the state, requests, alerts and store flags that come out.
 * Answers are set before a hook is rendered and sometimes exchanged midway, after which the test
 * acts on the hook or leaves and returns by blur and focus. The lists share their answer through
 * `VaultStore`, so the stores are put back before each test.
 */
import { os } from "@/platform/os";
import type { ImagePickResult, LargestSize } from "@/platform/photos";
import { AccountStore } from "@/stores/AccountStore";
import { GlobalStore } from "@/stores/GlobalStore";
import { type VaultFile, VaultStore } from "@/stores/VaultStore";
import { gateway } from "@/test/gateway";
import { renderLogic } from "@/test/renderLogic";
import { useDocumentsImagesDetailLogic } from "./useDocumentsImagesDetailLogic";
import { useDocumentsLandingLogic } from "./useDocumentsLandingLogic";
import { useImageLandingLogic } from "./useImageLandingLogic";

const listRoute = "getUserFileListWithThumbnail";
const failure = "Something went wrong. Please try again!";
/**
 * The label serves as the id unless one is given, so two files of one label count as duplicates.
 * The type starts as Image even for documents, which shows that `documentsIn` overwrites it.
 */
const file = (label: string, id = label): VaultFile => ({ id, label, vaultType: "Image" });
/**
 * The files are given oldest first, as the lists turn the order of the answer round.
 */
const stores = (...vaultItem: VaultFile[]) => gateway.answers({ [listRoute]: { HasError: false, vaultItem } });
const labels = (files: VaultFile[]) => files.map(({ label }) => label);
/**
 * The cast lets a partial record pass for the full type of the sections.
 */
const showDocuments = (showDocuments: boolean) =>
  AccountStore.serviceSections.set({ vault: { showDocuments, showImages: true } } as never);

async function alerts() {
  // Moves the fake timers on, so that an alert put off by less than 100 ms is open when the
  // messages are read.
  await jest.advanceTimersByTimeAsync(100);
  return device.alert.open.map(({ message }) => message);
}

beforeEach(async () => {
  device.reset();
  // `documentData` holds the promise that the lists share. Left in place, it would serve one
  // test's files to the next.
  Object.assign(VaultStore, { isDocUpdated: false, isImageUpdated: false, documentData: undefined });
  VaultStore.isDocumentApiCall.isDocumentApiCall = false;
  GlobalStore.setFilterTypeArray([]);
  await showDocuments(true);
});

describe("the lists", () => {
  test("one answer serves both, the newest first; only documents lose their duplicates", async () => {
    // Two files have the id 1. The map keeps the place of the first and the value of the last, so
    // pdf replaces a.pdf at the front and, once reversed, comes after e.mp4. `imagesIn` doesn't
    // look at ids, so b.JPG stays twice.
    stores(file("a.pdf", "1"), file("b.JPG"), file("e.mp4"), file("pdf", "1"), file("c"), file("b.JPG"));
    const documents = await renderLogic(useDocumentsLandingLogic);
    const images = await renderLogic(useImageLandingLogic);
    expect(documents.logic.documentState.filteredDocArray).toMatchObject([
      { label: "e.mp4", vaultType: "Video" },
      { label: "pdf", vaultType: "PDF" },
    ]);
    expect(labels(images.logic.imageLandingState.initialImagesArray)).toEqual(["b.JPG", "c", "b.JPG"]);

    // A grid built after the first one has gone still finds the promise in `VaultStore`, so the
    // count of requests stays at one.
    images.unmount();
    const builtAnew = await renderLogic(useImageLandingLogic);
    expect(builtAnew.logic.imageLandingState.initialImagesArray).toHaveLength(3);
    expect(gateway.requests(listRoute)).toHaveLength(1);
  });

  test("without the documents the grid fetches for itself", async () => {
    // With the section off, no hook for the documents is rendered that could have fetched the list
    // already.
    await showDocuments(false);
    stores(file("b.jpg"));
    const { logic } = await renderLogic(useImageLandingLogic);
    expect(labels(logic.imageLandingState.initialImagesArray)).toEqual(["b.jpg"]);
  });

  // The last value tells whether the failure reaches telemetry and gets an error text. A refusal
  // is thrown by `fetchFileList` and ends without either, whereas the empty object passes the
  // `HasError` check and fails at `requiredList`.
  test.each([
    ["no answer", () => Promise.reject(new TypeError("Network request failed")), true],
    ["{}", {}, true],
    ["a refusal", { HasError: true }, false],
  ])("after %s both are empty and load again at the next visit", async (_case, answer, isRecorded) => {
    gateway.answers({ [listRoute]: answer });
    const documents = await renderLogic(useDocumentsLandingLogic);
    const images = await renderLogic(useImageLandingLogic);
    const ended = { finishedLoading: true, errorText: isRecorded ? failure : "" };
    expect(documents.logic.documentState).toMatchObject({ ...ended, filteredDocArray: [] });
    expect(images.logic.imageLandingState).toMatchObject({ ...ended, initialImagesArray: [] });
    expect(device.telemetry.errors.includes("Load Vault Document Screen Data.")).toBe(isRecorded);

    // `getFileList` has dropped the rejected promise from the store, so the next focus asks again.
    // Had it stayed, the old failure would be handed out at this visit too.
    stores(file("a.pdf"), file("b.jpg"));
    await images.navigation.blur().then(images.navigation.focus);
    expect(labels(images.logic.imageLandingState.initialImagesArray)).toEqual(["b.jpg"]);
    await documents.navigation.blur().then(documents.navigation.focus);
    expect(labels(documents.logic.documentState.filteredDocArray)).toEqual(["a.pdf"]);
  });

  test("sorting alternates through a pull, and a stored choice waits until the filter was opened", async () => {
    // The ending docm is listed as a document but isn't among the extensions of the Word choice,
    // doc and docx, so the filter further down leaves C.doc alone.
    stores(file("b.docm"), file("C.doc"), file("a.pdf"));
    GlobalStore.setFilterTypeArray([true, false, false, false]);
    const screen = await renderLogic(useDocumentsLandingLogic);
    const shown = () => labels(screen.logic.documentState.filteredDocArray);
    // The first tap sorts upwards. The collator puts letters before case, so C.doc comes after
    // b.docm, where a plain comparison of characters would put it first.
    await screen.act((logic) => logic.onSortName());
    await screen.navigation.blur().then(screen.navigation.focus);
    expect(shown()).toEqual(["a.pdf", "b.docm", "C.doc"]);
    // A pull brings back the newest first, yet the direction is remembered: the next tap sorts
    // downwards instead of upwards again.
    await screen.act((logic) => logic.onRefresh());
    expect(shown()).toEqual(["a.pdf", "C.doc", "b.docm"]);
    await screen.act((logic) => logic.onSortName());
    expect(shown()).toEqual(["C.doc", "b.docm", "a.pdf"]);

    // Word has been the stored choice since the start, but all three files were shown. Opening the
    // filter is what makes the choice count at the next focus.
    await screen.act((logic) => logic.onFilter());
    await screen.navigation.blur().then(screen.navigation.focus);
    expect([shown(), screen.logic.filterText]).toEqual([["C.doc"], "Filtering by: 1 document types"]);
    // Four times false is a choice of no type and hides everything. The empty array that
    // `onFilterRemove` leaves means that there is no filter, and all three return.
    GlobalStore.setFilterTypeArray([false, false, false, false]);
    await screen.navigation.blur().then(screen.navigation.focus);
    expect(shown()).toEqual([]);
    await screen.act((logic) => logic.onFilterRemove());
    expect([shown(), GlobalStore.filterTypeArray]).toEqual([["a.pdf", "C.doc", "b.docm"], []]);
  });
});

describe("an upload", () => {
  // Fields of a case replace the defaults, also with undefined, so `fileName: undefined` really
  // takes the name away.
  const picked = (image: object) => ({ assets: [{ base64: "AAAA", fileName: "a.png", ...image }] });
  const uploaded = () => gateway.requests("secureUploadFiles") as { VaultFileInfo: { Label: string } }[];

  // Option 1 leads to the camera and option 2 to the gallery. The same stub stands for both
  // pickers.
  async function add(option: number, answer: ImagePickResult | Error) {
    // Checks from within the open picker: 390 by 844 points at a ratio of 3 make 1170 by 2532
    // pixels, and `isIAPFlow` is true meanwhile. It has to be false again afterwards, even if the
    // picker throws.
    const pick = async (largest: LargestSize) => {
      expect(largest).toEqual({ maxWidth: 1170, maxHeight: 2532 });
      expect(GlobalStore.isIAPFlow).toBe(true);
      if (answer instanceof Error) throw answer;
      return answer;
    };
    Object.assign(device.pickers, { takePhoto: pick, choosePhoto: pick });
    const screen = await renderLogic(useImageLandingLogic);
    await screen.act((logic) => logic.handleActionSheetAction(option));
    expect([GlobalStore.isIAPFlow, screen.logic.imageLandingState.processing]).toEqual([false, false]);
  }

  beforeEach(() => {
    // The pause before the picker ends at once here, and the fixed window gives the pixel sizes
    // that the stub expects.
    device.clock.pause = async () => {};
    device.windowSize.change({ width: 390, height: 844 });
    device.windowSize.pixelRatio = () => 3;
    stores();
    gateway.answers({ secureUploadFiles: { HasError: false } });
  });

  // The limit is 10 * 1024 * 1024 = 10,485,760 bytes, and a file of exactly that size still goes.
  // A name without an extension takes it from the type, even heic, which the list of allowed
  // extensions lacks. Without a name the current time becomes the name.
  test.each([
    [{ fileName: "holiday.JPG", fileSize: 10_485_760 }, /^holiday\.JPG$/],
    [{ fileName: "scan", type: "image/heic" }, /^scan\.heic$/],
    [{ fileName: undefined, type: "image/jpeg" }, /^\w{3} \w{3} \d\d \d{4} .*\.jpeg$/],
  ])("of %j goes out", async (image, label) => {
    await add(2, picked(image));
    expect(uploaded()).toEqual([{ VaultFileInfo: { FileContent: "AAAA", Label: expect.stringMatching(label) } }]);
  });

  // One byte over the limit is refused, and so is an ending outside the allowed ones. The last
  // case is a user who breaks off: no image and no error, so nothing is sent and nothing told.
  test.each([
    [picked({ fileSize: 10_485_761 }), ["The file you are trying to upload exceeds the 10MB file size limit."]],
    [picked({ fileName: "scan.bmp" }), ["The file you are trying to upload is not supported."]],
    [{ errorMessage: "No camera", errorCode: "others" }, ["No camera"]],
    [{ errorCode: "permission" }, ["Allow permission to access camera from app settings."]],
    [new Error("No picker"), [failure]],
    [{}, []],
  ])("of %j doesn't", async (answer, told) => {
    await add(1, answer);
    expect([uploaded(), await alerts()]).toEqual([[], told]);
  });

  // A refusal tells the back end's own text, or the fallback for uploads if it brings none. A lost
  // connection gets the general message.
  test.each([
    [{ HasError: true, ErrorText: "The vault is full." }, ["The vault is full."]],
    [{ HasError: true }, ["Something Went wrong while uploading image."]],
    [() => Promise.reject(new TypeError("Network request failed")), [failure]],
  ])("that is answered with %j says so", async (secureUploadFiles, told) => {
    gateway.answers({ secureUploadFiles });
    await add(2, picked({}));
    expect(await alerts()).toEqual(told);
  });

  // The camera asks at any API level. The gallery opens without asking from level 32, so the
  // denied permission doesn't matter there, while at 31 it keeps the picker shut without a
  // message.
  test.each([
    [1, 35, "denied", false, ["Allow permission to access camera."]],
    [1, 35, "never_ask_again", false, ["Allow permission to access camera from app settings."]],
    [2, 31, "denied", false, []],
    [2, 32, "denied", true, []],
  ] as const)("by option %i at API level %i with the permission %s", async (option, level, answer, opens, told) => {
    device.deviceInfo.getApiLevel = async () => level;
    device.permissions.request = async () => answer;
    await add(option, picked({}));
    // The table holds for Android. On iOS neither check is made, so each case uploads without an
    // alert.
    expect([uploaded().length === 1, await alerts()]).toEqual(os === "ios" ? [true, []] : [opens, told]);
  });
});

describe("the details", () => {
  const open = (selectedVaultItem: VaultFile, isImage = true) =>
    renderLogic(useDocumentsImagesDetailLogic, { route: { params: { selectedVaultItem, isImage } } });

  beforeEach(() =>
    gateway.answers({ downloadSecureFile: { fileContent: "AAAA" }, UpdateSecureFiles: { hasError: false } }),
  );

  // The title stops at the first dot and the name row at the last, hence my and my.photo. A rename
  // replaces all before the last dot and keeps the ending, if there is one.
  test.each([
    ["my.photo.jpg", "my", "my.photo", "holiday.jpg"],
    ["scan", "scan", "scan", "holiday"],
  ])("show and rename %s", async (label, title, name, renamed) => {
    const image = file(label);
    const screen = await open(image);
    expect(screen.logic.viewDocImageState).toMatchObject({ titleToDisplay: title, nameToEdit: title });
    expect([image.label, screen.logic.valuesToDisplay.map(({ value }) => value)]).toEqual([label, [name, "Image"]]);
    await screen.act((logic) => logic.editDoc("holiday"));
    expect([image.label, VaultStore.isImageUpdated, VaultStore.isDocUpdated]).toEqual([renamed, true, false]);
  });

  // An empty name is turned down before a request, and the field keeps a. In the other cases the
  // typed b stands in the field again, while the label and the title stay as they were.
  test.each([
    ["", {}, "Please enter valid name", "a"],
    ["b", { hasError: true, errors: ["Taken."] }, "Taken.", "b"],
    ["b", { hasError: true }, "Something Went wrong while uploading image.", "b"],
    ["b", () => Promise.reject(new TypeError("failed")), "Something Went wrong while uploading image.", "b"],
  ])("keep the old name when %j is answered with %j", async (name, UpdateSecureFiles, told, nameToEdit) => {
    const image = file("a.png");
    // The list still holds a.png, so `isDone` can't find the rename carried out after a lost
    // answer.
    stores(image);
    gateway.answers({ UpdateSecureFiles });
    const screen = await open(image);
    await screen.act((logic) => logic.editDoc(name));
    expect([image.label, await alerts()]).toEqual(["a.png", [told]]);
    expect(screen.logic.viewDocImageState).toMatchObject({ titleToDisplay: "a", nameToEdit, processing: false });
  });

  test("save nothing to the phone when the content didn't come", async () => {
    gateway.answers({ downloadSecureFile: () => Promise.reject(new TypeError("failed")) });
    const save = jest.spyOn(device.files, "save");
    const screen = await open(file("a.png"));
    // Option 3 is the download. The load at focus failed, so `ItemBytes` is still unset and
    // `saveToPhone` alerts instead of writing an empty file.
    await screen.act((logic) => logic.handleActionSheetAction(3));
    expect([save.mock.calls, await alerts()]).toEqual([[], [failure]]);
  });

  test("show a failed first download, but keep their content through a later one", async () => {
    const broken = { downloadSecureFile: () => Promise.reject(new TypeError("failed")) };
    gateway.answers(broken);
    const screen = await open(file("a.png"));
    expect(screen.logic.viewDocImageState.hasError).toBe(true);
    gateway.answers({ downloadSecureFile: { fileContent: "AAAA" } });
    // This first success sets `areRowsShown`, which from then on hides the error of a failed load,
    // so the failure at the next focus leaves the content in place.
    await screen.act((logic) => logic.getDocData());
    gateway.answers(broken);
    await screen.navigation.blur().then(screen.navigation.focus);
    expect(screen.logic.viewDocImageState).toMatchObject({ hasError: false, content: "AAAA" });
  });

  test("open one viewer for two taps, under a name that stays in its folder, and tell when none opens", async () => {
    const view = jest.spyOn(device.files, "view").mockRejectedValue(new Error("No app"));
    const screen = await open({ ...file("../../a.pdf"), vaultType: "PDF" }, false);
    // The first tap sets `isViewerOpen` before it awaits anything, so the second returns at once,
    // and `view` is called a single time. The slashes in the label become underscores on the way.
    await screen.act((logic) => Promise.all([logic.handleVaultDetails(), logic.handleVaultDetails()]));
    expect([view.mock.calls, await alerts()]).toEqual([[[".._.._a.pdf", "AAAA"]], [failure]]);
  });

  test("delete only on a yes, which both lists hear of", async () => {
    const image = file("a.png");
    stores(image);
    const screen = await open(image);
    // No answer is set for the deletion yet, so this one fails with the general message. The empty
    // answer after it lacks a `Status` and, with the file still in the list, is told as a failed
    // deletion.
    await screen.act((logic) => logic.handleConfirmButton());
    gateway.answers({ deleteSecureFiles: {} });
    await screen.act((logic) => logic.handleConfirmButton());
    expect(await alerts()).toEqual([failure, "Deleting vault item failed. Please try Again"]);
    expect(screen.navigation.goBack).not.toHaveBeenCalled();
    gateway.answers({ deleteSecureFiles: { Status: true } });
    await screen.act((logic) => logic.handleConfirmButton());
    // The file was opened from the images, yet the documents are flagged too, unlike after a
    // rename.
    expect([VaultStore.isImageUpdated, VaultStore.isDocUpdated]).toEqual([true, true]);
    expect(screen.navigation.goBack).toHaveBeenCalled();
  });
});
