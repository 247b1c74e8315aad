/*
 * Holds the routes by which a user changes her own account: security questions, password, contact
 * details and language. Each entry joins the shape of the body, through `given` or `taking`, to an
 * answer that writes straight into the account. Input that has the right shape but can't be
 * accepted is reported in the answer's `errors`, not thrown, and leaves the account as it was.
 */
import { flag, type GatewayRoutes, given, list, oneOf, optional, record, taking, text, writes } from "../route";
import { findAccount } from "../world";

/** The account information as the app reads it, and these fields: their values hold over those inside it. */
const contact = {
  address1: text,
  address2: text,
  city: text,
  state: text,
  zipCode: text,
  country: text,
  phone: text,
  email: text,
  personalSMS: text,
  isBusinessUser: flag,
  firstName: text,
  lastName: text,
  BusinessName: text,
  FAX: text,
  EIN: text,
  numberOfEmployees: text,
  IsEmailIdentityNotificationOptOut: flag,
  IsEmailNotificationOptOut: flag,
  IsPushNotificationOptOut: flag,
  IsSmsNotificationOptOut: flag,
};

export const accountRoutes: GatewayRoutes = {
  "{edition}:api/security-question/save-security-questions": writes(
    given(
      { securityQuestionAnswer: list(record({ question: text, answer: text })) },
      ({ account }, { securityQuestionAnswer }) => {
        // Exactly three are needed, and an answer of nothing but spaces counts as missing.
        const isComplete =
          securityQuestionAnswer.length === 3 && securityQuestionAnswer.every(({ answer }) => answer.trim());
        if (!isComplete) {
          const Message = "Please answer three questions.";
          return { Message, hasError: true, errors: [Message] };
        }
        // Replaces the earlier questions as a whole; answers are stored as typed, without
        // trimming.
        account.securityQuestions = securityQuestionAnswer;
        return { Message: "", hasError: false, errors: [] };
      },
    ),
  ),

  "corvane:api/accountInfo/ChangePassword": writes(
    given(
      { currentPassword: text, newPassword: text, confirmPassword: text, email: optional(text) },
      ({ account }, { currentPassword, newPassword, confirmPassword }) => {
        // Someone from the hosted identity is setting her first password here, so the current one
        // isn't compared with the account's.
        const isFirst = account.signsInBy === "hosted identity";
        // The first fault found wins, and `false` means none. With a correct current password "a",
        // a new "b" confirmed as "c" differs; "a" confirmed as "a" fails the last test. An empty
        // new password is reported as differing.
        const fault =
          !isFirst && currentPassword !== account.password
            ? "The current password is wrong."
            : newPassword === "" || newPassword !== confirmPassword
              ? "The new passwords differ."
              : newPassword === currentPassword && "The new password must differ from the current one.";
        if (fault) return { isSuccess: false, hasError: true, errors: [fault] };
        account.password = newPassword;
        account.passwordDue = null;
        // From now on she signs in by password, so her next change has to name the current one.
        if (isFirst) account.signsInBy = "password";
        return { isSuccess: true, hasError: false, errors: [] };
      },
    ),
  ),

  "api/accountInfo/saveContactInformation": writes(
    taking(record(contact, true), ({ account, world }, body) => {
      // Looks up the address before anything is written, so a refusal leaves no half-saved
      // details. Finding her own account is fine: the address is then unchanged.
      const other = findAccount(world, body.email);
      if (other && other !== account)
        return { isSuccess: false, hasError: true, errors: ["This address belongs to another account."] };
      const { person, business } = account;
      Object.assign(person, { firstName: body.firstName, lastName: body.lastName, phone: body.phone });
      person.smsNumber = body.personalSMS;
      person.address = {
        street: body.address1,
        street2: body.address2,
        city: body.city,
        state: body.state,
        zip: body.zipCode,
        country: body.country,
      };
      account.email = body.email;
      // The names don't match one to one: `IsEmailNotificationOptOut` governs alerts, and
      // `IsEmailIdentityNotificationOptOut` governs news.
      account.optOuts = {
        alerts: body.IsEmailNotificationOptOut,
        news: body.IsEmailIdentityNotificationOptOut,
        push: body.IsPushNotificationOptOut,
        texts: body.IsSmsNotificationOptOut,
      };
      // The body must carry the business fields in any case, but they are dropped for an account
      // without a business.
      if (business)
        Object.assign(business, {
          name: body.BusinessName,
          fax: body.FAX,
          ein: body.EIN,
          numberOfEmployees: body.numberOfEmployees,
        });
      return { isSuccess: true, hasError: false, errors: [] };
    }),
  ),

  "corvane:api/userServices/language": writes(
    given({ languageId: oneOf(1, 2) }, ({ account }, { languageId }) => {
      // Stored as the number 1 or 2; the text "1" doesn't pass `oneOf`, which compares without
      // conversion.
      account.language = languageId;
      return { hasError: false, isSuccess: true };
    }),
  ),

  "corvane:api/userServices/UpdateLanguageForServices": given({}, () => {}),
};
