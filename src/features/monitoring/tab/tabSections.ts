import { accountLimit } from "@/features/monitoring/ibanRules";
import type { MonitoringAsset, MonitoringObject } from "@/features/monitoring/MonitoringAsset";
import type { MonitoringRow } from "@/features/monitoring/MonitoringRow";
import { MonitoringItemMaxCount, MonitoringType } from "@/features/monitoring/MonitoringType";
import {
  getListForAdditionalInfo,
  getListForAddress,
  getListForBankAccount,
  getListForBusinessAdditionalInfo,
  getListForBusinessInformation,
  getListForCreditBureau,
  getListForCreditDebit,
  getListForPersonalInformation,
  getListForSocialMedia,
} from "@/features/monitoring/monitoringListBuilders";
import { countedTitle, getAdditionalArray, getValueToShow, withCount } from "@/features/monitoring/rowTexts";
import { MessageConstants } from "@/i18n/MessageConstants";
import { AccountStore } from "@/stores/AccountStore";
import type { MonitoringSection } from "@/stores/accountRecords";

export interface HeldAssets {
  monitoringObject?: MonitoringObject;
  /** The switches of the subscriber's services. */
  monitoringFields?: MonitoringSection;
  allowsIban: boolean;
  /** The bureau of a business. */
  creditProvider: string;
}

/** A row that is drawn, with its texts masked. */
export interface TabLine {
  row: MonitoringRow;
  /** Empty where the line above or the block's header names the value. */
  title: string;
  value: string;
  extras: string[];
  hasChevron: boolean;
}

/** Rows that are tapped as one. */
export interface TabBlock {
  title?: string;
  rows: MonitoringRow[];
  lines: TabLine[];
  opensPage: boolean;
}

export interface TabSection {
  type: MonitoringType;
  title: string;
  canAdd?: boolean;
  blocks: TabBlock[];
}

function lineOf(row: MonitoringRow, hasChevron: boolean): TabLine {
  const { extras, limit } = getAdditionalArray(row);
  const isAccount = row.isBankAccount || row.isInternationalBankAccount;
  const isUntitled =
    row.title === MessageConstants.Vault.monitored.address.secondaryStreet ||
    (isAccount && AccountStore.isSupportInternational);
  return {
    row,
    title: isUntitled ? "" : countedTitle(row, extras.length, limit),
    value: getValueToShow(row) || "-",
    extras: extras.map((extra) => getValueToShow(row, extra)),
    hasChevron,
  };
}

const blockOf = (rows: MonitoringRow[], opensPage = true): TabBlock => ({
  rows,
  lines: rows.map((row, position) => lineOf(row, opensPage && position === 0)).filter(({ row }) => row.isShow),
  opensPage,
});

const plainSection = (type: MonitoringType, title: string, rows: MonitoringRow[], opensPage = true) =>
  rows.length > 0 && { type, title, blocks: [blockOf(rows, opensPage)] };

const limitedSection = (type: MonitoringType, title: string, count: number, limit: number, blocks: TabBlock[]) => ({
  type,
  title: withCount(title, count, limit),
  canAdd: count < limit,
  blocks,
});

function cardSection({ creditCardInformation }: MonitoringAsset) {
  const rows = getListForCreditDebit(creditCardInformation);
  const { title } = MessageConstants.Vault.monitored.creditDebit;
  const limit = MonitoringItemMaxCount.CreditDebitCard;
  return limitedSection(MonitoringType.CreditDebitCard, title, rows.length, limit, [blockOf(rows)]);
}

/** Where IBAN accounts are allowed, each kind has a block with a limit of its own. */
function bankSection(rows: MonitoringRow[], allowsIban: boolean) {
  const { title, iBan } = MessageConstants.Vault.monitored.bankAccount;
  const domestic = rows.filter((row) => !row.isInternationalBankAccount);
  const ibans = rows.filter((row) => row.isInternationalBankAccount);
  const titled = (name: string, ofKind: MonitoringRow[]) => ({
    ...blockOf(ofKind),
    title: withCount(name, ofKind.length, MonitoringItemMaxCount.BankAccount),
  });
  const blocks = allowsIban ? [titled(title, domestic), titled(iBan, ibans)] : [blockOf(domestic)];
  return limitedSection(MonitoringType.BankAccount, title, rows.length, accountLimit(allowsIban), blocks);
}

/** A section of the record that can't be read is left out; the others still show. */
const readable = (builders: (() => TabSection | false | undefined)[]) =>
  builders.flatMap((build) => {
    try {
      return build() || [];
    } catch {
      return [];
    }
  });

export function consumerSections({ monitoringObject, monitoringFields: switches, allowsIban }: HeldAssets) {
  if (!monitoringObject || !switches) return [];
  const { asset } = monitoringObject;
  const { personalInfo, address, additionalInformation, socialMedia } = MessageConstants.Vault.monitored;
  const { PersonalInfo, Address, AdditionInfo, SocialMedia } = MonitoringType;
  // The name alone can't be edited.
  const isShowPersonalInformationDetailPage = !!(
    switches.showEmail ||
    switches.showPhone ||
    switches.showDOB ||
    switches.showSSN
  );
  const ibans = allowsIban ? asset.ibanAccountInformation : undefined;
  return readable([
    () => {
      const rows = getListForPersonalInformation(asset.personalInformation, switches);
      return plainSection(PersonalInfo, personalInfo.title, rows, isShowPersonalInformationDetailPage);
    },
    () => plainSection(Address, address.title, getListForAddress(asset.addressInformation, switches)),
    () => {
      const rows = getListForAdditionalInfo(asset.additionalInformation, switches);
      return switches.showAdditionalInformation && plainSection(AdditionInfo, additionalInformation.title, rows);
    },
    () => switches.showCreditDebitCard && cardSection(asset),
    () =>
      (switches.showBankAccount || switches.showIBankAccount) &&
      bankSection(getListForBankAccount(asset.bankAccountInformation, ibans), allowsIban),
    () =>
      plainSection(
        SocialMedia,
        socialMedia.title,
        getListForSocialMedia(asset.socialMediaInformation, switches),
        false,
      ),
  ]);
}

/** The company's address and social media aren't shown. */
export function businessSections({ monitoringObject, monitoringFields, allowsIban, creditProvider }: HeldAssets) {
  if (!monitoringObject) return [];
  const { asset } = monitoringObject;
  const business = asset.personalInformation;
  const { businessInfo, additionalInformation } = MessageConstants.Vault.monitored;
  const { BusinessInfo, AdditionInfo, CreditBureau } = MonitoringType;
  return readable([
    () => plainSection(BusinessInfo, businessInfo.title, getListForBusinessInformation(business)),
    () => plainSection(AdditionInfo, additionalInformation.title, getListForBusinessAdditionalInfo(business)),
    () => cardSection(asset),
    () => bankSection(getListForBankAccount(asset.bankAccountInformation, asset.ibanAccountInformation), allowsIban),
    () =>
      monitoringFields?.showCreditBureauInformation &&
      plainSection(
        CreditBureau,
        businessInfo.creditBureauTitle,
        getListForCreditBureau(business, creditProvider),
        false,
      ),
  ]);
}
