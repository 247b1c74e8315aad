/*
 * Holds what each kind of field value must look like and which text tells the user otherwise. The
 * patterns and text keys stand in one plain table that knows no language. From it a localised
 * table is built, in which each key has become a text and each pattern is bound to the whole
 * value. Callers first ask `hasRule` whether a kind is listed, which also narrows the string to a
 * key they may look up.
 */
import { I18nService } from "@/i18n/I18nService";
import { localisedTable } from "@/i18n/localisedTable";
import type { TextKey } from "@/i18n/TextKey";

/**
 * Takes the keys that begin with "validation." and cuts that beginning off, so
 * "validation.email.valid" becomes "email.valid". `Key` is a type parameter with a default because
 * a conditional type goes through a union member by member only for a bare parameter. With
 * `TextKey` written in its place the whole union would be tested at once and give `never`.
 */
type ValidationText<Key = TextKey> = Key extends `validation.${infer Name}` ? Name : never;

interface Rule {
  /** Key of the text for a missing value. */
  required?: ValidationText;
  /** Has to match the whole value. */
  pattern?: RegExp;
  /** Key of the text for a value that doesn't match. */
  valid?: ValidationText;
}

/**
 * A rule made ready for use: the same two checks, with texts in place of keys. Either may be
 * absent, and an absent check can't fail.
 */
interface Constraint {
  /**
   * For a value that is null or undefined. An empty string is a value here and meets `format`
   * instead.
   */
  presence?: { message: string };
  /**
   * The pattern is already anchored at both ends, so a plain `test` is enough.
   */
  format?: { pattern: RegExp; message: string };
}

// One way only to read any text: a form that lets a run of dashes be read in many ways hangs on a long one.
const email =
  /(?:[0-9a-zA-ZÀ-ɏḀ-ỿ_]+|[0-9a-zA-ZÀ-ɏḀ-ỿ_][0-9a-zA-ZÀ-ɏḀ-ỿ\-+[.'#_\]]*(?:[0-9a-zA-ZÀ-ɏḀ-ỿ]|[-+[.'#_\]][0-9a-zA-ZÀ-ɏḀ-ỿ]*-))@(?=[^.]*\.)\w+(?:[-.]\w+)+/;
/**
 * Each lookahead starts at the first character and searches for one needed kind, so their order
 * doesn't matter. "Passw0rd" has eight characters but no special one and fails, "Passw0rd!"
 * passes. Only plain letters count as small or capital: "Ünw0rd!!" fails for want of a capital
 * from A to Z, though Ü itself may stand in a password.
 */
const password = /(?=.*[a-z])(?=.*[A-Z])(?=.*\d)(?=.*[*@!#%&()^~{}$\-_+=[\]|;:'<,>.?"]).{8,}/;
// Phones write ’ for the apostrophe that one types.
const name = /[a-zA-ZÀ-ɏḀ-ỿ'’\s-]+/;
/**
 * Has digits, "#" and "/" for flats and halves, as in "1/2 Côte d’Abraham", but no "&".
 */
const street = /[a-zA-Z0-9À-ɏḀ-ỿ'’#/,.\s-]+/;
/**
 * The same letters as `name`, and a dot for "St. Louis".
 */
const nameWithDots = /[a-zA-ZÀ-ɏḀ-ỿ'’.\s-]+/;
/**
 * The hyphen stands last in the brackets, where it means itself. Put between two characters it
 * would form a range.
 */
const businessText = /[a-zA-Z0-9À-ɏḀ-ỿ\s,'’.&()-]+/;
/**
 * Takes a slash between two names but no dot, so "M. Foyer" fails here and passes `nameWithDots`.
 */
const nameOfHolder = /[a-zA-ZÀ-ɏḀ-ỿ‘'’/\s-]+/;
/**
 * At least one character, and no line break, which a dot doesn't match without the `s` flag.
 */
const anyText = /.+/;
/**
 * No upper limit, and no blanks within: whoever tests a value has to take them out first.
 */
const letterOrDigitFrom4 = /[a-zA-Z0-9]{4,}/;
/**
 * The optional group lets an empty string pass, so that a field may be left blank. Anything else
 * needs exactly nine digits.
 */
const nineDigitsOrNone = /(\d{9})?/;
/**
 * The hyphen may stand after the second digit and nowhere else: "12-3456789" and "123456789" pass,
 * "1234-56789" fails.
 */
const employerId = /(\d{2}-?\d{7})?/;

/**
 * Keys are matched by their exact letters, so `accountNumber` with up to 36 digits and
 * `AccountNumber` with up to 17 are two different kinds. A kind without a pattern takes any
 * string, even an empty one. `satisfies` checks each entry against `Rule`, while the object keeps
 * its own keys for `ConstraintKey`.
 */
const rules = {
  loginEmail: { required: "email.required", pattern: email, valid: "email.valid" },
  loginUsername: { required: "emailUsername.required", pattern: /[A-Za-z0-9.|-]+/, valid: "emailUsername.valid" },
  email: { required: "email.required", pattern: email, valid: "email.valid" },
  loginPassword: { required: "password.required" },
  password: { required: "password.required", pattern: password, valid: "password.valid" },
  confirmPassword: { required: "password.required", pattern: password, valid: "password.valid" },
  accessCode: { required: "accessCode.required" },
  mfaCode: { required: "mfa.required", pattern: /\d{3,6}/, valid: "mfa.valid" },
  firstName: { required: "firstName.required", pattern: name, valid: "firstName.valid" },
  lastName: { required: "lastName.required", pattern: name, valid: "lastName.valid" },
  middleInitial: { required: "middleInitial.required", pattern: /[a-zA-ZÀ-ɏḀ-ỿ]/, valid: "middleInitial.valid" },
  ssn: { required: "ssn.required", pattern: /(\d{4})?/, valid: "ssn.valid" },
  fullSsn: { required: "ssn.required", pattern: nineDigitsOrNone, valid: "fullSsn.valid" },
  fullSin: { required: "fullSin.required", pattern: nineDigitsOrNone, valid: "fullSsn.valid" },
  fullNid: { required: "fullNid.required", pattern: /[a-zA-Z0-9]{0,19}/, valid: "fullNid.valid" },
  license: { required: "license.required", pattern: /[a-zA-Z0-9]{0,30}/, valid: "license.valid" },
  driverLicense: { pattern: /([a-zA-Z0-9]{4,30})?/, valid: "driverLicense.valid" },
  passport: { pattern: letterOrDigitFrom4, valid: "passport.valid" },
  businessName: { required: "businessName.required", pattern: businessText, valid: "businessName.valid" },
  passwordCheck: { required: "passwordCheck.required" },
  streetNumber: { required: "streetNumber.required", pattern: street, valid: "streetNumber.valid" },
  city: { required: "city.required", pattern: nameWithDots, valid: "city.valid" },
  state: { required: "state.required" },
  country: { required: "country.required" },
  zipCode: { required: "zipCode.required", pattern: /\d{5}(-?\d{4})?/, valid: "zipCode.valid" },
  postalCode: { required: "postalCode.required", pattern: /[a-zA-Z0-9 ]+/, valid: "postalCode.valid" },
  phoneNumber: { required: "phoneNumber.required", pattern: /[(\d)]+/, valid: "phoneNumber.valid" },
  companyDomainName: {
    pattern: /((?!www\.)([a-zA-Z0-9]([a-zA-Z0-9-]{0,61}[a-zA-Z0-9])?\.)+[a-zA-Z]{2,6})?/,
    valid: "companyDomainName.valid",
  },
  employeeIdNumber: { pattern: employerId, valid: "employeeIdNumber.valid" },
  stateRegistryNumber: { pattern: /[a-zA-Z0-9]{0,16}/, valid: "stateRegistryNumber.valid" },
  accountNumber: { pattern: /\d{4,36}/, valid: "accountNumber.valid" },
  CardNumber: { required: "default.required", pattern: /\d{15,16}/, valid: "cardNumber.valid" },
  internationalCardNumber: { required: "default.required", pattern: /\d{10,19}/, valid: "cardNumber.validOther" },
  creditCard: { required: "default.required", pattern: /\d{15,16}/, valid: "creditCard.valid" },
  customerCardNumber: {
    required: "customerCardNumber.required",
    pattern: /\d{0,20}/,
    valid: "customerCardNumber.valid",
  },
  cardType: { required: "cardType.required" },
  cardBankName: { required: "cardBankName.required", pattern: anyText, valid: "cardBankName.required" },
  pin: { pattern: /\d{0,4}/, valid: "pin.required" },
  customerServicePhoneNumber: {
    pattern: /([(]?\d{3}[)]?[-.\s]?\d{3}[-.\s]?\d{4})?/,
    valid: "customerServicePhoneNumber.valid",
  },
  institutionName: { required: "institutionName.required", pattern: businessText, valid: "institutionName.valid" },
  CardholderName: { required: "default.required", pattern: nameOfHolder, valid: "cardHolderName.valid" },
  itemName: { required: "itemName.required", pattern: anyText, valid: "itemName.required" },
  combination: { required: "combination.required", pattern: anyText, valid: "combination.required" },
  passwordName: { pattern: /.{1,64}/, valid: "passwordName.valid" },
  passwordEmail: { pattern: /.{1,100}/, valid: "passwordEmail.valid" },
  passwordURL: { pattern: /.{1,150}/, valid: "passwordURL.valid" },
  passwordNotes: { pattern: /[\s\S]{1,500}/, valid: "passwordNotes.valid" },
  default: { required: "default.required" },
  fax: {
    pattern: /([01]?[- .]?(\([2-9]\d{2}\)|[2-9]\d{2})[- .]?\d{3}[- .]?\d{4})?/,
    valid: "fax.valid",
  },
  contactEmployeeIdNumber: { pattern: employerId, valid: "contactEmployeeIdNumber.valid" },
  dunsNumber: { pattern: /([a-zA-Z0-9-]{9,15})?/, valid: "dunsNumber.valid" },
  firstLastBank: { pattern: nameOfHolder, valid: "firstLastBank.valid" },
  bankAccountNumber: { pattern: /\d{4,17}/, valid: "bankAccountNumber.valid" },
  bankAccount: { pattern: /\d{4,36}/, valid: "bankAccount.valid" },
  accountType: { required: "accountType.required" },
  medicalId: { pattern: letterOrDigitFrom4, valid: "medicalId.valid" },
  maidenName: { pattern: name, valid: "maidenName.valid" },
  ExpirationDate: { required: "expirationDate.required", pattern: /(\d{2}\/\d{2})?/, valid: "expirationDate.valid" },
  SecurityCode: { required: "default.required", pattern: /\d{3,4}/, valid: "securityCode.valid" },
  RoutingNumber: { required: "default.required", pattern: /\d{9}/, valid: "routingNumber.valid" },
  NameOnAccount: { pattern: nameOfHolder, valid: "nameOnAccount.valid" },
  AccountNumber: { pattern: /\d{4,17}/, valid: "bankAccountNumber.valid" },
  BankName: { pattern: /[a-zA-ZÀ-ɏḀ-ỿ&‘'’/\s-]+/, valid: "bankName.valid" },
  deliveryMethod: { required: "delivery.required" },
  cardHolderName: { pattern: nameWithDots, valid: "walletCardHolderName.valid" },
  memberName: { required: "memberName.required", pattern: nameOfHolder, valid: "memberName.valid" },
  providerAddress: { pattern: street, valid: "providerAddress.valid" },
  onlyNumber: { pattern: /\d+(\.\d+)?/, valid: "onlyNumber.valid" },
} as const satisfies Record<string, Rule>;

/**
 * Follows the table by itself: a new entry there is a valid key at once, and the localised table
 * gets it too.
 */
type ConstraintKey = keyof typeof rules;

/** Some kinds of field hold anything. */
export const hasRule = (fieldKey: string): fieldKey is ConstraintKey => Object.hasOwn(rules, fieldKey);

/**
 * Binds the pattern to the whole value. The group around the source is needed because `^a|b$`
 * would bind each end to one alternative only. Only the source is taken over, so a flag set on a
 * pattern in the table would be lost. A pattern without a `valid` text gives no format check.
 */
function constraint({ required, pattern, valid }: Rule): Constraint {
  // Reads the text at the moment of the call, so a constraint keeps the language in which it was
  // built until the table is built anew.
  const text = (key: ValidationText) => I18nService.get(`validation.${key}`);
  return {
    ...(required && { presence: { message: text(required) } }),
    ...(pattern && valid && { format: { pattern: new RegExp(`^(?:${pattern.source})$`), message: text(valid) } }),
  };
}

/** The rule of each kind of field value, with the texts of the current language. */
export const ValidationMessageConstants = localisedTable(
  () =>
    Object.fromEntries(Object.entries(rules).map(([key, rule]) => [key, constraint(rule)])) as Record<
      ConstraintKey,
      Constraint
    >,
);
