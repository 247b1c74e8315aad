/*
 * Builds the field lists for credit cards, bank accounts, reward cards and combinations. Each
 * function looks up its texts when it is called, then hands its fields to `form` in the order in
 * which they are to appear. A field's first argument names the stored member and its second is the
 * title. The title matters beyond display, because view rows and scanned card data find their
 * field by it.
 */
import { AccessibilityConstants } from "@/i18n/AccessibilityConstants";
import { MessageConstants } from "@/i18n/MessageConstants";
import { FieldTypes } from "@/tables/FieldTypes";
import { UsStateList } from "@/tables/UsStateList";
import { getPhoneNumberKeypad } from "@/utils/runningPlatform";
import { cardExpiry, stateCode, walletCodes } from "./conversions";
import { choice, codeChoice, field, form, notes, phoneNumber, secretNumber } from "./walletFields";

/**
 * Spread after `secretNumber`, so this keypad wins over one set there. `as const` keeps the type
 * as the literal "numeric" instead of any string.
 */
const numeric = { keyboardType: "numeric" } as const;

/**
 * The titles of the holder, type, number, expiry and PIN must come from the same constants that
 * `scannedEntries` uses. `fillSlots` pairs the two by title, ignoring case, and silently skips a
 * scanned text whose title it can't find.
 */
export function creditCardData() {
  const { Common } = MessageConstants;
  const texts = MessageConstants.Vault.lostWallet.add.creditCard;
  const spoken = AccessibilityConstants.Vault;
  // `isCardExpiry` recognises the expiry by the identity of the `cardExpiry` object, so a copy or
  // a wrapper would turn its two drop-downs into one plain input. For a scanned month 4 of 2027
  // the entry is "4/27", the slots get "4" and "2027", the row's text is "4/2027", and
  // `cardExpiry.toStored` makes it "04/2027". The card category draws on a code table, so its
  // choice has a key such as "CREDIT" to be stored under.
  return form(
    field("cardHolderName", texts.cardHolderName, spoken.cardHolderNameTextFieldLabel, {
      type: FieldTypes.cardHolderName,
    }),
    field("cardType", texts.cardType, spoken.selectCardTypeLabel, {
      ...choice(texts.selectCardType, [Common.visa, Common.masterCard, Common.americanExpress, Common.discover]),
      required: true,
    }),
    field("cardCategory", texts.cardCategory, spoken.selectCardCategoryLabel, {
      ...codeChoice(texts.selectCardCategory, walletCodes.CardCategoryTypes),
      required: true,
    }),
    field("cardNumber", Common.cardNumber, spoken.cardNumberTextFieldLabel, {
      ...secretNumber(FieldTypes.CardNumber),
      ...numeric,
    }),
    field("cardName", texts.cardBankName, spoken.cardBankNameTextFieldLabel, {
      type: FieldTypes.cardBankName,
      required: true,
      maxLength: 50,
    }),
    field("expirationDate", texts.expirationDate, spoken.expirationDate, {
      type: "number",
      isDropDown: true,
      conversion: cardExpiry,
    }),
    field("pin", texts.pin, spoken.pinTextFieldLabel, { type: FieldTypes.pin, secure: true, ...numeric }),
    field("cardLevel", texts.cardLevel, spoken.cardLevelTextFieldLabel, { type: "number" }),
    field("issuingCountry", texts.issuingCountry, spoken.issuingCountryTextFieldLabel),
    field("webSite", texts.website, spoken.websiteTextFieldLabel),
    field(
      "customerServicePhoneNumber",
      texts.customerServicePhoneNumber,
      spoken.customerServicePhoneNumberTextFieldLabel,
      phoneNumber(),
    ),
    notes(),
  );
}

export function bankAccountData() {
  const texts = MessageConstants.Vault.lostWallet.add.bankAccount;
  const spoken = AccessibilityConstants.Vault;
  // Bare texts with no keys beside them, unlike the card categories, which come from a code table.
  const accountTypes = [
    texts.checkingAccount,
    texts.savingsAccount,
    texts.jointSavingsAccount,
    texts.commercialCheckingAccount,
    texts.lineOfCredit,
    texts.moneyMarket,
    texts.other,
  ];
  // The state and zip types are what `inMembersCountry` looks for. Where international accounts
  // are supported, it swaps the state choices for provinces in Canada and makes the row free text
  // in other countries outside the United States. The zip row becomes a postal code outside the
  // United States. In the state field `type` follows the spread of `choice`, so it wins over a
  // type set there. The member is `website` here but `webSite` in the card forms; these names are
  // used to look up stored values, so they can't be unified freely.
  return form(
    field("accountType", texts.typeOfAccount, spoken.selectAccountTypeLabel, {
      ...choice(texts.selectTypeOfAccount, accountTypes),
      required: true,
    }),
    field("institutionName", texts.financialInstitutionName, spoken.financialInstitutionNameTextFieldLabel, {
      type: FieldTypes.institutionName,
      required: true,
    }),
    field("accountNumber", texts.accountNumber, spoken.accountNumberTextFieldLabel, {
      ...secretNumber(FieldTypes.accountNumber),
      ...numeric,
      showFullMessage: false,
    }),
    field("street", texts.financialInstitutionAddress, spoken.financialInstitutionAddressTextFieldLabel),
    field("city", texts.financialInstitutionCity, spoken.financialInstitutionCityTextFieldLabel, {
      type: FieldTypes.city,
    }),
    field("state", texts.financialInstitutionState, spoken.selectFinancialInstitutionStateLabel, {
      ...choice(texts.selectFinancialInstitutionState, UsStateList),
      type: FieldTypes.state,
      conversion: stateCode,
    }),
    field("zip", texts.financialInstitutionZip, spoken.financialInstitutionZipTextFieldLabel, {
      type: FieldTypes.zipCode,
    }),
    field(
      "phoneNumber",
      texts.financialInstitutionPhoneNumber,
      spoken.financialInstitutionPhoneNumberTextFieldLabel,
      phoneNumber(),
    ),
    field("hours", texts.financialInstitutionHours, spoken.financialInstitutionHoursTextFieldLabel, { type: "number" }),
    field("website", texts.financialInstitutionWebsite, spoken.financialInstitutionWebsiteTextFieldLabel),
    notes(),
  );
}

export function customerRewardsData() {
  const texts = MessageConstants.Vault.lostWallet.add.customerReward;
  const spoken = AccessibilityConstants.Vault;
  // The number has the type `customerCardNumber`, which `inMembersCountry` leaves alone, whereas a
  // credit card's `CardNumber` is exchanged for the international type outside the United States.
  // `cardName` here is the name of the reward card; in the credit card form the same member is
  // titled as the bank's name.
  return form(
    field("cardName", texts.cardName, spoken.cardNameTextFieldLabel, { required: true }),
    field("cardNumber", MessageConstants.Common.cardNumber, spoken.cardNumberTextFieldLabel, {
      ...secretNumber(FieldTypes.customerCardNumber),
      ...numeric,
    }),
    field("cardHolderName", texts.cardHolderName, spoken.cardHolderNameTextFieldLabel, {
      type: FieldTypes.cardHolderName,
    }),
    field("pin", texts.pin, spoken.pinTextFieldLabel, { type: FieldTypes.pin, ...numeric }),
    field(
      "customerServicePhoneNumber",
      texts.customerServicePhoneNumber,
      spoken.customerServicePhoneNumberTextFieldLabel,
      { type: FieldTypes.customerServicePhoneNumber, keyboardType: getPhoneNumberKeypad() },
    ),
    field("webSite", texts.websiteName, spoken.websiteTextFieldLabel),
    notes(),
  );
}

export function combinationData() {
  const texts = MessageConstants.Vault.lostWallet.add.combination;
  const spoken = AccessibilityConstants.Vault;
  // The combination uses `secretNumber` without `numeric` after it, so this form doesn't force a
  // digit keypad on it. The places of the item and of its key are plain fields with no type or
  // rule given here.
  return form(
    field("itemName", texts.nameOfItem, spoken.nameOfItemTextFieldLabel, { type: FieldTypes.itemName, required: true }),
    field(
      "itemCombination",
      MessageConstants.Common.combination,
      spoken.combinationTextFieldLabel,
      secretNumber(FieldTypes.combination),
    ),
    field("itemLocation", texts.locationOfItem, spoken.locationOfItemTextFieldLabel),
    field("keyLocation", texts.locationOfKey, spoken.locationOfKeyTextFieldLabel),
    notes(),
  );
}
