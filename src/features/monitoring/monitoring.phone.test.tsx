/*
 * Walks a signed-in user through adding a passport and then a bank account, leaving for another
 * tab before the account is saved. What was typed has to outlast the change of tab.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { localBackEnd } from "@/test/localBackEnd";
import { phone } from "@/test/phone/phone";

test("a passport and a bank account are put under watch, with a look at another tab between", async () => {
  await phone.startSignedIn("nora");
  await phone.tap("Vault");
  await phone.tap("Mother's Maiden Name");
  await phone.tap("Add Passport");
  fireEvent.changeText(screen.getByPlaceholderText("Enter Passport Number"), "X5555501");
  await phone.tap("save");
  await phone.see("Passport (3 of 5 )");

  fireEvent.press(screen.getByHintText(/add your Bank Accounts/));
  await phone.settle();
  for (const input of screen.getAllByLabelText(/account number/i).slice(-1)) fireEvent.changeText(input, "55550002");
  await phone.tap("Alerts");
  await phone.tap("Vault");
  await phone.tap("Add");
  await phone.see("****0002");
  expect(phone.page()).toBe("VaultLanding");
  // One request for each save; switching tabs sends none.
  expect(localBackEnd.requests("manageMonitoredAssets")).toHaveLength(2);
});
