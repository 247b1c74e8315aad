import { act, fireEvent, screen } from "@testing-library/react-native";
import { redirectToMonitoringTabForVault } from "@/services/redirectToMonitoringTabForVault";
import { localBackEnd } from "@/test/localBackEnd";
import { lookAtOpenApps } from "@/test/phone/nativeEnds";
import { phone } from "@/test/phone/phone";

/** A title has the same spoken name as its input, which follows it. */
function typeInto(title: RegExp, text: string) {
  for (const input of screen.getAllByLabelText(title).slice(-1)) fireEvent.changeText(input, text);
}

test("a card is typed where no scanner is linked, shown masked and deleted", async () => {
  await phone.startSignedIn("nora");
  await phone.tap("Vault");
  await phone.tap("Lost Wallet");
  fireEvent.press(screen.getByHintText("double tap on this button to open the category list screen"));
  await phone.tap("Credit Card");
  await phone.tap("SCAN YOUR CARD");
  await phone.answerAlert("Something went wrong");
  await phone.tap("Select Card Type");
  await phone.tap("DISCOVER");
  await phone.tap("Select Card Category");
  await phone.tap("Debit Card");
  typeInto(/^Card Number/, "6011000000000004");
  expect(screen.getAllByLabelText(/^Card Number/).at(-1)).toHaveProp("autoCorrect", false); // a keyboard learns nothing
  typeInto(/^Card Name/, "Harbor");
  typeInto(/^Notes/, "In the <b>blue</b> purse");
  await phone.tap("save");

  await phone.tap("DISCOVER - Harbor");
  await phone.see("************0004");
  await phone.tap("show value");
  await phone.see("0000000000000004");
  await act(async () => lookAtOpenApps());
  await phone.see("************0004");
  await phone.see("blue");
  await phone.tap("menu");
  await phone.tap("Delete Item");
  await phone.tap("Yes, delete");
  expect(phone.page()).toBe("VaultLanding");
  expect(localBackEnd.requests("deleteWalletItem")).toHaveLength(1);
  expect(phone.shows("DISCOVER - Harbor")).toBe(false);

  // The link of an alert or of the contact page closes what was left open.
  await phone.tap("VISA - Lantern Savings Card");
  await act(redirectToMonitoringTabForVault);
  await phone.settle();
  expect(phone.page()).toBe("VaultLanding");
  expect(screen.getByRole("tab", { name: "Monitoring" })).toBeSelected();
  expect(phone.shows("back")).toBe(false);
});
