import { hasRule, ValidationMessageConstants } from "./ValidationMessageConstants";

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
