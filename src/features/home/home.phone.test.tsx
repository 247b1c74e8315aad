/*
 * Walks two signed-in users through the home page and the support pages against a local back end,
 * checking the outcome by the links that the handset was asked to open.
 */
import { fireEvent } from "@testing-library/react-native";
import { localBackEnd } from "@/test/localBackEnd";
import { handset } from "@/test/phone/nativeEnds";
import { phone } from "@/test/phone/phone";

test("a subscriber dismisses the banner, reads an article and calls support", async () => {
  await phone.startSignedIn("nora");
  await phone.tap("Dismiss");
  await phone.see("New: lock your credit file from your phone.");
  await phone.tap("Read More >");
  await phone.tap("The parcel that nobody sent");
  // The load event is fired by hand, and the loading text must be gone after it.
  fireEvent(await phone.see("article"), "loadEnd");
  expect(phone.shows(/^loading/i)).toBe(false);

  await phone.tap("Support");
  await phone.tap("Contact Support via Phone");
  await phone.tap("Copy to Clipboard >");
  // Comparing the whole list also proves that no other link was opened on the way.
  expect(handset.opened).toEqual(["tel:800-555-0110"]);
});

test("a business confirms its company and opens the first step after a breach", async () => {
  // The bureau is unlinked before sign-in, so that the home page's first load already finds it so.
  localBackEnd.change("bruno", { bureaus: { CREDITSAFE: { state: "unlinked" } } });
  await phone.startSignedIn("bruno");
  await phone.tap("Yes, this is my business");
  await phone.see("Creditsafe");

  await phone.tap("Support");
  await phone.tap("Breach Support");
  await phone.tap(/^Step One/);
  await phone.tap("800-555-0130");
  expect(handset.opened).toEqual(["tel:800-555-0130"]);
});
