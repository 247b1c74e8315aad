import { fireEvent, screen } from "@testing-library/react-native";
import { File } from "expo-file-system";
import { MessageConstants } from "@/i18n/MessageConstants";
import { localBackEnd } from "@/test/localBackEnd";
import { handset, nativeEnds } from "@/test/phone/nativeEnds";
import { phone } from "@/test/phone/phone";

test("a password is generated and stored, a photo uploaded", async () => {
  const photo = { uri: "file:///photo.jpg", width: 40, height: 30, base64: "AAAA", fileName: "card.jpg" };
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

test("a preview stays in its folder of the cache, and only until the logout", async () => {
  const vaultItem = [{ id: "6101", label: "../../a.pdf", vaultType: "Document" }];
  localBackEnd.answer("getUserFileListWithThumbnail", { body: { HasError: false, vaultItem } });
  await phone.startSignedIn();
  await phone.tap("Vault");
  await phone.tap("Documents");
  await phone.tap("../../a.pdf");
  await phone.tap("Preview Document >");
  expect(handset.opened).toEqual([expect.stringMatching(/cache\/viewed\/\.\._\.\._a\.pdf$/)]);
  const preview = new File(`${handset.opened[0]}`.replace("content://app", "file://"));
  expect(preview.exists).toBe(true);

  await phone.openFromMenu("Logout");
  await phone.answerAlert(MessageConstants.Login.logoutMessage, "Yes");
  await phone.see("login_button");
  expect(preview.exists).toBe(false);
});
