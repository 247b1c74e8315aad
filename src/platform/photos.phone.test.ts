/*
 * Checks when a picked photo is passed on untouched and when it is converted. In the table "AAAA"
 * is the picked content and "jpeg" the converted one.
 */
import { nativeEnds } from "@/test/phone/nativeEnds";
import { choosePhoto } from "./photos";

// Width 40 fits the limits, while 4000 gives a scale of 1170 / 4000 = 0.2925 and is made smaller.
// The MIME type decides about the format only where the name is null.
test.each([
  [40, "card.PNG", "image/png", { base64: "AAAA", fileName: "card.PNG" }],
  [40, null, "image/jpeg", { base64: "AAAA", type: "image/jpeg" }],
  [4000, "card.png", "image/png", { base64: "jpeg", fileName: "card.jpg" }],
  [40, "IMG_1.HEIC", "image/heic", { base64: "jpeg", fileName: "IMG_1.jpg" }],
  [40, "IMG_1.DNG", undefined, { base64: "jpeg", fileName: "IMG_1.jpg" }],
  [40, null, "image/heic", { base64: "jpeg", type: "image/jpeg" }],
])("a photo of %i pixels, %s, %s, arrives as %j", async (width, fileName, mimeType, image) => {
  const photo = { uri: "file:///photo", base64: "AAAA", width, height: width, fileName, mimeType };
  jest.spyOn(nativeEnds.ExponentImagePicker, "launchImageLibraryAsync").mockResolvedValueOnce({ assets: [photo] });
  expect(await choosePhoto({ maxWidth: 1170, maxHeight: 2532 })).toMatchObject({ assets: [image] });
});
