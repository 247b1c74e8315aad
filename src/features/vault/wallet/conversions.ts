import englishCountryNames from "countries-list/minimal/countries.en.min.json";
import { localisedTable } from "@/i18n/localisedTable";
import { MessageConstants } from "@/i18n/MessageConstants";
import { getDateToDisplay, getDateToSave } from "@/utils/dates";
import { getFirstTwoCharacters } from "@/utils/getFirstTwoCharacters";

/** Between the text that the user sees and the one that is stored. */
export interface Conversion {
  toStored(shown: string): string;
  /** Nothing: the stored text has no words, and the item's view leaves it out. */
  toShown(stored: string): string | undefined;
}

/** `key` is stored, `value` is shown. */
export type CodeTable = { key: string; value: string }[];

export const suffixSelectionArray = ["II", "III", "IV", "Jr", "Sr"];

export const IsoCountryTable: CodeTable = Object.entries(englishCountryNames).map(([key, value]) => ({ key, value }));

export const walletCodes = localisedTable(() => {
  const { Common, Vault } = MessageConstants;
  const { family, passport } = Vault.lostWallet.add;
  return {
    RelationshipTypes: [
      { key: "CHILD_BOY", value: family.childBoy },
      { key: "CHILD_GIRL", value: family.childGirl },
      { key: "DOMESTIC_PARTNER", value: family.domesticPartner },
      { key: "HUSBAND", value: family.husband },
      { key: "WIFE", value: family.wife },
      { key: "YOUNG_ADULT", value: family.youngAdult },
    ],
    CardCategoryTypes: [
      { key: "CREDIT", value: Common.creditCard },
      { key: "DEBIT", value: Common.debitCard },
    ],
    PassportTypes: [
      { key: "P", value: passport.regularPassport },
      { key: "G", value: passport.greenCardHolder },
    ],
  };
});

const unchanged = (text: string) => text;

/** A text without a code is stored as it is. A code without a text shows as `otherwise`. */
export const codesOf = (table: CodeTable, otherwise?: string): Conversion => ({
  toStored: (shown) => table.find(({ value }) => value === shown)?.key ?? shown,
  toShown: (stored) => table.find(({ key }) => key === stored)?.value ?? otherwise,
});

export const suffixCode = codesOf(
  suffixSelectionArray.map((suffix) => ({ key: suffix, value: suffix })),
  "",
);

/** "TX - Texas" is stored as "TX"; a typed "Texas" stays whole. */
export const stateCode: Conversion = {
  toStored: (shown) => (/^[A-Z]{2}(?![A-Za-zÀ-ɏ])/.test(shown) ? getFirstTwoCharacters(shown) : shown),
  toShown: unchanged,
};

/** The picker has written the date by `pattern`, whatever the language is by now. */
export const dateBy = (pattern: string): Conversion => ({
  toStored: (picked) => getDateToSave(picked, pattern),
  toShown: getDateToDisplay,
});

/** "/" is a date of which neither half was chosen. A scanned month may lack its zero. */
export const cardExpiry: Conversion = {
  toStored: (shown) => (shown.length <= 2 ? "" : shown.replace(/^(?=\d\/)/, "0")),
  toShown: unchanged,
};
