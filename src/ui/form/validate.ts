import { hasRule, ValidationMessageConstants } from "./ValidationMessageConstants";

const kinds = (names: string) => new Set(names.split(" "));

/** Numbers and codes are pasted in groups, or with a blank behind them. No blank belongs to them. */
const withoutBlanks = kinds(
  "accessCode verificationCode mfaCode ssn fullSsn fullSin fullNid license driverLicense passport medicalId pin " +
    "CardNumber internationalCardNumber creditCard customerCardNumber ExpirationDate SecurityCode phoneNumber zipCode " +
    "accountNumber AccountNumber bankAccountNumber bankAccount RoutingNumber employeeIdNumber contactEmployeeIdNumber " +
    "stateRegistryNumber dunsNumber onlyNumber",
);
/** Keyboards put a blank behind what they complete. */
const withoutOuterBlanks = kinds(
  "email loginEmail loginUsername loginEmailUsername companyDomainName postalCode fax customerServicePhoneNumber",
);

/** What a field holds when `text` stands in it. Blanks alone are no value, whatever the kind of field. */
export function valueIn(text: string, fieldKey = "") {
  const trimmed = text.trim();
  if (withoutBlanks.has(fieldKey)) return text.replace(/\s/g, "");
  return !trimmed || withoutOuterBlanks.has(fieldKey) ? trimmed : text;
}

/** "firstName" reads "First name". */
function readableKey(key: string) {
  const words = key
    .replace(/([a-z])([A-Z])/g, "$1 $2")
    .replace(/[-_]/g, " ")
    .toLowerCase();
  return words.charAt(0).toUpperCase() + words.slice(1);
}

/** The first failure's text, or nothing when the value passes or the kind of field has no rule. */
export function validate(fieldKey: string, value: string | null | undefined, fullMessages = true): string | undefined {
  if (!hasRule(fieldKey)) return undefined;
  const { presence, format } = ValidationMessageConstants[fieldKey];
  const missing = value === undefined || value === null;
  const failed = missing ? presence : format && !format.pattern.test(value) ? format : undefined;
  if (!failed) return undefined;
  // A text that begins with "^" stands for itself, the others follow the field's name.
  if (failed.message.startsWith("^")) return failed.message.slice(1);
  return fullMessages ? `${readableKey(fieldKey)} ${failed.message}` : failed.message;
}
