import { act, fireEvent, screen } from "@testing-library/react-native";
import { File } from "expo-file-system";
import { MessageConstants } from "@/i18n/MessageConstants";
import { os } from "@/platform/os";
import { localBackEnd } from "@/test/localBackEnd";
import { handset, lookAtOpenApps, nativeEnds } from "@/test/phone/nativeEnds";
import { phone } from "@/test/phone/phone";

test("a password is generated and stored, a photo uploaded", async () => {
  const photo = { uri: "file:///photo.heic", width: 40, height: 30, base64: "AAAA", fileName: "card.HEIC" };
  jest.spyOn(nativeEnds.ExponentImagePicker, "launchCameraAsync").mockResolvedValue({ assets: [photo] });
  await phone.startSignedIn();
  await phone.tap("Vault");
  await phone.tap("Passwords");
  await phone.tap("Add +");
  const name = await phone.until("the name's field", () => screen.queryAllByLabelText(/^WEBSITE/).at(-1));
  fireEvent.changeText(name, "Arbor Post");
  await phone.tap("Generate Strong Password >");
  await phone.tap("Add");
  await phone.tap("Arbor Post");
  await phone.tap("copy");
  await phone.tap("show password");
  await phone.see("hide password");
  await act(async () => lookAtOpenApps());
  await phone.see("show password");
  expect(localBackEnd.requests("setNewPassword")).toMatchObject([
    { websitePassword: expect.stringMatching(/^.{30}$/) },
  ]);
  await phone.tap("back");

  await phone.tap("Documents"); // without a layout, only the section in front is built
  await phone.tap("Images");
  await phone.tap("Add +");
  await phone.tap("Take a Photo");
  await phone.tap("card.jpg");
  await phone.tap("Preview Document >");
  expect(phone.page()).toBe("ViewImagePage");
});

test("a preview stays in its folder of the cache and under the PIN check, and only until the logout", async () => {
  const vaultItem = [{ id: "6101", label: "../../a [1|2].pdf", vaultType: "Document" }];
  localBackEnd.answer("getUserFileListWithThumbnail", { body: { HasError: false, vaultItem } });
  await phone.startSignedIn();
  await phone.tap("Vault");
  await phone.tap("Documents");
  await phone.tap("../../a [1|2].pdf");
  await phone.tap("Preview Document >");
  // An iPhone's sheet for other apps would stay over the PIN check.
  const address = os === "ios" ? (await phone.see("document")).props.source.uri : handset.opened[0];
  expect([address, handset.opened.length]).toEqual([
    expect.stringMatching(/cache\/viewed\/\.\._\.\._a%20%5B1%7C2%5D\.pdf$/),
    os === "ios" ? 0 : 1,
  ]);
  const preview = new File(address.replace("content://app", "file://"));
  expect(preview.exists).toBe(true);
  await phone.leaveAndComeBack();
  expect(phone.page()).toBe("CheckPin");
  await phone.unlock();
  if (os === "ios") expect(phone.page()).toBe("ViewDocumentPage");

  await phone.openFromMenu("Logout");
  await phone.answerAlert(MessageConstants.Login.logoutMessage, "Yes");
  await phone.see("login_button");
  expect(preview.exists).toBe(false);
});
