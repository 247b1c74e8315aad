/*
 * Ties each wallet kind to its title, its form fields, the key of its list in the back end's
 * answer and the group and members of its requests. Data goes through the table in two directions.
 * Coming in, walletListRows searches the entries for a matching listKey to learn the kind of a
 * list, then takes the row's title from the same entry. Going out, an item travels under its
 * group, as a deleted combination does under "lost-wallet-combination".
 */
import { localisedTable } from "@/i18n/localisedTable";
import { MessageConstants } from "@/i18n/MessageConstants";
import { bankAccountData, combinationData, creditCardData, customerRewardsData } from "./accountForms";
import {
  emailInfoData,
  familyInfoData,
  genericInfoData,
  licenseInfoData,
  medicalInfoData,
  passportInfoData,
  ssnInfoData,
} from "./identityForms";
import { VaultType, type WalletKind } from "./VaultType";
import type { WalletField } from "./walletFields";

/**
 * An entry without the optional members is valid: EmailAddress has no request, so it appears in
 * the list but can't be changed or deleted, even if the back end would answer with success.
 */
interface KindDescription {
  /**
   * Becomes the title of the kind's rows in the list.
   */
  title: string;
  /**
   * The result of a call to the kind's form function, so each run of the table's callback asks for
   * it anew. Nothing here compares these fields with request.members: they are two separate lists,
   * and a renamed member has to be looked up in both.
   */
  fields: WalletField[];
  /** The kind's list in the back end's answer. */
  listKey: string;
  /** The group of a request, and its members in their order. A kind without one can only be read. */
  request?: { group: string; members: string[] };
  /** The list and the view decode the HTML references of the stored texts. */
  isEncoded?: boolean;
  /** The members that lead the view. The others follow as in the form. */
  shownFirst?: string[];
}

/**
 * The Record type makes the compiler demand an entry for every WalletKind, so a new kind can't be
 * forgotten here. Titles and fields are read inside the callback and not while the module loads. A
 * text copied to a constant outside it would keep the value of that first moment.
 */
export const walletKinds = localisedTable((): Record<WalletKind, KindDescription> => {
  // Most titles come from this group of texts. Combination is the exception and takes its title
  // from MessageConstants.Common.
  const { lostWallet } = MessageConstants.Vault;
  // Neither listKey nor group can be derived from the kind, as the spellings follow no single
  // pattern: Family uses "lost-family-member" without "wallet", and a credit card has "webSite"
  // where a bank account has "website". A listKey must match the answer letter for letter and
  // belong to one kind only, because the lookup stops at the first match. With
  // "walletItemDriverLicense" in place of "walletItemDriverLicence", no kind would be found and
  // the licences would become entries without a row.
  return {
    [VaultType.CreditCard]: {
      title: lostWallet.creditCard,
      fields: creditCardData(),
      listKey: "walletItemCreditCard",
      request: {
        group: "lost-wallet-creditcard",
        members: [
          "cardCategory",
          "cardHolderName",
          "cardType",
          "cardNumber",
          "cardName",
          "expirationDate",
          "pin",
          "cardLevel",
          "webSite",
          "customerServicePhoneNumber",
          "issuingCountry",
          "notes",
          "recordExtId",
          "bwDcardID",
        ],
      },
      isEncoded: true,
      shownFirst: ["cardCategory", "cardName"],
    },
    [VaultType.BankAccount]: {
      title: lostWallet.bankAccount,
      fields: bankAccountData(),
      listKey: "walletItemBankAccount",
      request: {
        group: "lost-wallet-bankacc",
        members: [
          "accountType",
          "institutionName",
          "accountNumber",
          "street",
          "city",
          "state",
          "zip",
          "phoneNumber",
          "hours",
          "website",
          "notes",
          "recordExtId",
          "country",
          "description",
        ],
      },
      isEncoded: true,
    },
    [VaultType.CustomerRewardCard]: {
      title: lostWallet.customerRewardsCard,
      fields: customerRewardsData(),
      listKey: "walletItemCustomerRewardCard",
      request: {
        group: "lost-wallet-customerreward",
        members: [
          "cardHolderName",
          "cardName",
          "cardNumber",
          "customerServicePhoneNumber",
          "webSite",
          "pin",
          "notes",
          "recordExtId",
        ],
      },
      isEncoded: true,
    },
    [VaultType.Combination]: {
      title: MessageConstants.Common.combination,
      fields: combinationData(),
      listKey: "walletItemCombination",
      request: {
        group: "lost-wallet-combination",
        members: ["itemName", "itemCombination", "itemLocation", "keyLocation", "recordExtId", "notes"],
      },
    },
    [VaultType.EmailAddress]: {
      title: lostWallet.email,
      fields: emailInfoData(),
      listKey: "walletItemEmailAddress",
    },
    [VaultType.SSN]: {
      title: lostWallet.ssn,
      fields: ssnInfoData(),
      listKey: "walletItemSSN",
      request: {
        group: "lost-wallet-ssn",
        members: [
          "firstName",
          "middleName",
          "lastName",
          "ssn",
          "suffix",
          "issueDate",
          "group",
          "bin",
          "notes",
          "recordExtId",
        ],
      },
    },
    [VaultType.Family]: {
      title: lostWallet.familyMember,
      fields: familyInfoData(),
      listKey: "walletItemFamilyMembers",
      request: {
        group: "lost-family-member",
        members: [
          "firstName",
          "middleName",
          "lastName",
          "relationship",
          "generationSuffix",
          "dob",
          "ssn",
          "driverLicenseNumber",
          "email",
          "notes",
          "recordExtId",
          "createdDate",
        ],
      },
    },
    [VaultType.DriverLicense]: {
      title: lostWallet.driverLicense,
      fields: licenseInfoData(),
      listKey: "walletItemDriverLicence", // the server's spelling
      request: {
        group: "lost-wallet-driver",
        members: [
          "firstName",
          "middleName",
          "lastName",
          "dateOfBirth",
          "driverLicenseNumber",
          "address1",
          "address2",
          "driverLicenseState",
          "country",
          "sex",
          "height",
          "issueDate",
          "expirationDate",
          "conditions",
          "class",
          "suffix",
          "notes",
          "recordExtId",
        ],
      },
    },
    [VaultType.MedicalId]: {
      title: lostWallet.medicalIdCard,
      fields: medicalInfoData(),
      listKey: "walletItemMedicalCard",
      request: {
        group: "lost-wallet-medicalcard",
        members: [
          "cardType",
          "memberName",
          "memberId",
          "providerName",
          "providerPhoneNumber",
          "providerAddress",
          "issueDate",
          "group",
          "bin",
          "recordExtId",
        ],
      },
    },
    [VaultType.GenericId]: {
      title: lostWallet.idCard,
      fields: genericInfoData(),
      listKey: "walletItemGenericIDs",
      request: {
        group: "lost-wallet-genericcard",
        members: [
          "firstName",
          "middleName",
          "lastName",
          "cardType",
          "cardNumber",
          "issueDate",
          "expirationDate",
          "description",
          "suffix",
          "notes",
          "recordExtId",
        ],
      },
    },
    [VaultType.Passport]: {
      title: lostWallet.passport,
      fields: passportInfoData(),
      listKey: "walletItemPassport",
      request: {
        group: "lost-wallet-passport",
        members: [
          "firstName",
          "middleName",
          "lastName",
          "passportNumber",
          "passportType",
          "passportCode",
          "issueDate",
          "issuingCountry",
          "nationality",
          "placeOfBirth",
          "dateOfBirth",
          "expiryDate",
          "suffix",
          "sex",
          "notes",
          "recordExtId",
        ],
      },
    },
  };
});
