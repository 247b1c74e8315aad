import { MessageConstants } from "@/i18n/MessageConstants";
import { phone } from "./phone";

/** From the landing page. */
export async function enterEmail(name = "nora") {
  await phone.tap("login_button");
  await phone.type("email_textField", `${name}@household.example`);
  await phone.tap("email_button");
}

/** From the landing page to whatever follows the password. */
export async function enterPassword(name?: string) {
  await enterEmail(name);
  await phone.type("password_textField", "Household-1");
  await phone.tap("login_continue_button");
}

/** Takes the first way to get a code, when the account has several. */
export async function enterCode() {
  if (phone.page() === "MFASelectDeliveryMethod") await phone.tap("mfa_delivery_continue_button");
  await phone.type(MessageConstants.Login.enterCodePlaceholder, "123456");
  await phone.tap("mfa_submit_button");
}
