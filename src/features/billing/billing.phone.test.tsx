/*
 * Walks through a whole change of plan as a subscriber would, from the menu to the payment
 * history, against a local back end. The steps depend on each other: the bank account saved
 * halfway is the one charged, and later the one named in the history.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { localBackEnd } from "@/test/localBackEnd";
import { phone } from "@/test/phone/phone";

test("a plan is changed and paid from a bank account, where no scanner is linked", async () => {
  await phone.startSignedIn("nora");
  await phone.openFromMenu("Services");
  await phone.see("Identity Concierge");
  await phone.tap("Package Plan");
  await phone.tap("Corvane Plus");
  await phone.tap("Select Plan");
  await phone.tap("Change >");
  // The scan is expected to fail here. Its alert has to be answered and its logged error taken
  // before the account is typed in by hand.
  await phone.tap("SCAN YOUR CARD");
  await phone.answerAlert("Something went wrong");
  expect(phone.takeErrors()).toEqual([expect.stringMatching(/^Scan Card on Manage Payment Page/)]);
  await phone.tap("Credit Card");
  await phone.tap("EFT");
  // The keys are the placeholders by which the fields are found.
  const typed = {
    "Name On Account": "Nora",
    "Account Number": "99887766",
    "Routing Number": "000000518",
    "Bank Name": "Lantern",
  };
  for (const [placeholder, text] of Object.entries(typed))
    fireEvent.changeText(screen.getByPlaceholderText(placeholder), text);
  await phone.tap("Save");
  await phone.tap("Agree & Continue");
  await phone.answerAlert("Updated Billing Information Successfully");

  // The account 99887766 is shown by its last four digits only.
  await phone.see("******7766");
  await phone.tap("Terms CheckBox");
  await phone.tap("Charge This Account");
  await phone.tap("Continue to Dashboard");
  expect(phone.page()).toBe("HomeLanding");
  // Exactly one request, so a plan changed twice would fail the test.
  expect(localBackEnd.requests("UpgradeDowngradePackages")).toHaveLength(1);

  await phone.openFromMenu("Billing Information");
  await phone.tap("View Payment History");
  await phone.see("Checking account ending in 7766");
});
