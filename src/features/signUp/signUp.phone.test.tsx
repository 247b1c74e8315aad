import { questionsOnOffer } from "@/../back-end/seed/questions";
import { os } from "@/platform/os";
import { localBackEnd } from "@/test/localBackEnd";
import { phone } from "@/test/phone/phone";

async function choose(dropDown: string, option: string) {
  await phone.tap(dropDown);
  await phone.tap(option);
}

test("a business signs up by a link and a texted code, and is signed in", async () => {
  await phone.start("corvaneBusiness");
  await phone.openLink("https://link.example/start?id=FIRM");
  await phone.tap("subscription_service_continue_button");
  await phone.type("First Name", "Ines");
  await phone.type("Last Name", "Calder");
  await phone.type("Email Address", "ines@household.example");
  await phone.type("Business Name", "Calder & Daughters");
  await phone.type("Mobile Number", "6175550142");
  await phone.tap("personal_info_one_continue_button");

  await phone.type("Street Name and Number", "18 Alder Lane");
  await phone.type("City", "Fairview");
  await choose("state_text_field", "AZ");
  await phone.type("Zip", "85004");
  await phone.tap("contact_info_continue_button");

  await phone.type("password_text_field", "Garden-gate7");
  await phone.type("confirm_password_text_field", "Garden-gate7");
  await phone.tap("password_continue_button");
  for (const [position, ordinal] of ["first", "second", "third"].entries()) {
    await choose(`${ordinal}_question_text_field`, questionsOnOffer[position]?.[0] ?? "");
    await phone.type(position === 0 ? "first_ans__text_field" : `${ordinal}_ans_text_field`, `${ordinal} answer`);
  }
  await phone.tap("question_ans_save_button");

  await choose("delivery_method_text_field", "Text Message");
  await phone.tap("delivery_method_continue_button");
  await phone.tap("send_code_button");
  const offer = os === "ios" ? { textContentType: "oneTimeCode" } : { autoComplete: "sms-otp" };
  expect((await phone.see("Enter Code Here")).props).toMatchObject(offer);
  await phone.type("Enter Code Here", "123456");
  await phone.tap("submit_button");

  await phone.see("pin_value"); // from here on it is the way of every sign-in
  expect(localBackEnd.requests("CompleteRegistration")).toHaveLength(1);
});
