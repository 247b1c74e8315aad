import { MessageConstants } from "@/i18n/MessageConstants";

const stars = (count: number) => "*".repeat(Math.max(count, 0));

/** The last four characters, the others starred or left out. */
export function transform(value: string, dropMasked = false) {
  return (dropMasked ? "" : stars(value.length - 4)) + value.slice(-4);
}

/** `title` is the title of the value's field in the current language: four of them have a form of their own. */
export function getMaskedValue(value: string, title?: string): string {
  if (!value || typeof value !== "string") return value;
  const { personalInfo, additionalInformation } = MessageConstants.Vault.monitored;
  switch (title) {
    case personalInfo.nid:
      return `XXX XXX ${value.slice(6)} `;
    case personalInfo.sin:
      return `XXX-XXX-${value.slice(6)}`;
    case personalInfo.ssn:
      if (value.length < 4) return value;
      return `XXX-XX-${value.length === 4 ? value : value.slice(5)}`;
    case additionalInformation.motherMaidenName:
      return stars(value.length - 3) + value.slice(-3);
    default:
      return transform(value);
  }
}

/**
 * "joh****@e*****e.com". What isn't an e-mail address comes back unchanged, or, with `alwaysMask`, as its first five
 * characters: error records get a user name only so.
 */
export function getMaskEmail(address: string, alwaysMask = false): string {
  const [, name, domain, ending] = /^([^@]+)@(.+)\.([^.]*)$/s.exec(address ?? "") ?? [];
  if (name === undefined || domain === undefined) {
    return alwaysMask && address?.length > 5 ? `${address.slice(0, 5)}****@***.**` : address;
  }
  const maskedName = name.slice(0, 3) + stars(name.length - 3);
  const maskedDomain = domain.length > 2 ? domain[0] + stars(domain.length - 2) + domain.slice(-1) : domain;
  return `${maskedName}@${maskedDomain}.${ending}`;
}

/** Letters and digits among the last four characters become stars. */
export function getMaskUsername(name: string): string {
  if (!name || name.length <= 4) return name;
  return name.slice(0, -4) + name.slice(-4).replace(/[a-z0-9]/gi, "*");
}
