/*
 * Generates passwords and rates them. Both work on the same four character sets, so a change to a
 * set alters what is generated and what earns points. A rating first looks the password up among
 * common ones, then adds up points per character, and turns the level into a verdict with texts in
 * the current language.
 */
import { MessageConstants } from "@/i18n/MessageConstants";
import { randomBelow } from "@/platform/randomBelow";

export interface PasswordStrength {
  /** From 0, without an upper end. */
  level: number;
  message: string;
  title: string;
  description: string;
  isRedColor: boolean;
}

const lowerCase = "abcdefghijklmnopqrstuvwxyz";
const upperCase = "ABCDEFGHIJKLMNOPQRSTUVWXYZ";
const digits = "0123456789";
const symbols = "!#$%&()*+,-.:;<=>?@[]^_{}~";

const characterClasses = [
  { members: lowerCase, points: 1 },
  { members: upperCase, points: 2 },
  { members: digits, points: 2 },
  { members: symbols, points: 3 },
];

const strongLevel = 30;
const recommendedLength = 16;

/**
 * The first entry whose bound lies above the level wins, so the bounds must rise. They are
 * exclusive: 15 is dangerous, 16 weak, 30 strong, and 55 falls through to `topVerdict`.
 */
const verdicts = [
  { below: 16, name: "dangerous", advice: "dangerous", isRedColor: true },
  { below: strongLevel, name: "weak", advice: "weak", isRedColor: true },
  { below: 55, name: "strong", advice: "strong", isRedColor: false },
] as const;
const topVerdict = { name: "veryStrong", advice: "strong", isRedColor: false } as const;
const commonVerdict = { name: "commonPassword", advice: "commonPassword", isRedColor: true } as const;

/** The group is drawn before the character, so that the groups weigh the same whatever their sizes. */
export function generatePassword(length: number, withDigits: boolean, withSymbols: boolean) {
  // The letters are in whatever is chosen, so there is at least one group to draw from.
  const groups = [lowerCase + upperCase, ...(withDigits ? [digits] : []), ...(withSymbols ? [symbols] : [])];
  const draw = () => {
    const group = groups[randomBelow(groups.length)] ?? "";
    return group.charAt(randomBelow(group.length));
  };
  return Array.from({ length }, draw).join("");
}

/**
 * Filled at the first lookup and then kept, so the list is neither loaded at start nor built again
 * for each keystroke.
 */
let CommonPasswordList: Set<string> | undefined;

function isCommonPassword(password: string) {
  // The package's list alone, without its other dictionaries. The most used passwords come first.
  CommonPasswordList ??= new Set<string>(require("@zxcvbn-ts/language-common/src/passwords.json").slice(0, 10_000));
  return CommonPasswordList.has(password.toLowerCase());
}

function levelOf(password: string) {
  // `filter` hands on the class objects themselves, so the set below counts distinct classes. A
  // character of no class adds nothing.
  const found = [...password].flatMap((letter) => characterClasses.filter(({ members }) => members.includes(letter)));
  const level = found.reduce((sum, { points }) => sum + points, 0);
  // Thirteen "q" with "Q7!" give 20 points, but 16 characters of all four classes lift them to 30.
  const isLongAndMixed = password.length >= recommendedLength && new Set(found).size === characterClasses.length;
  return isLongAndMixed ? Math.max(level, strongLevel) : level;
}

export function getPasswordStrength(password: string): PasswordStrength {
  if (password === "") return { level: 0, message: "", title: "", description: "", isRedColor: false };
  const isCommon = isCommonPassword(password);
  // A common password gets 2 whatever its length or characters, and its own verdict.
  const level = isCommon ? 2 : levelOf(password);
  const verdict = isCommon ? commonVerdict : (verdicts.find(({ below }) => level < below) ?? topVerdict);
  const { messages, title, description } = MessageConstants.Vault.vaultPassword;
  return {
    level,
    message: messages[verdict.name],
    title: title[verdict.name],
    description: description[verdict.advice],
    isRedColor: verdict.isRedColor,
  };
}
