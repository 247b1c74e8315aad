export type ValueKey =
  "email" | "phone" | "passport" | "medical-id" | "driver-licence" | "mother-maiden" | "credit-card" | "bank-account";

/** One watched value, under the key that its section names. */
export interface MonitoredItem extends Partial<Record<ValueKey, string | null>> {
  "monitor-id"?: string | number;
  "record-id"?: string;
  /** Says nothing about e-mail addresses, phone numbers and the maiden name. */
  "is-monitored"?: boolean;
  /** In requests only. */
  action?: "ADD" | "UPDATE" | "DELETE";
}

/** In the business edition the e-mail addresses and phone numbers are those of the business. */
export interface PersonalInformation {
  "first-name"?: string;
  "last-name"?: string;
  "primary-email-address"?: MonitoredItem;
  "additional-emails-address"?: MonitoredItem[];
  "primary-phone"?: MonitoredItem;
  "additional-phone"?: MonitoredItem[];
  /** "MM/DD/YYYY" */
  "date-of-birth"?: string;
  ssn?: string | null;
  "monitoring-sin"?: { sin?: string };
  "monitoring-nid"?: { nid?: string };
  "business-name"?: string;
  "business-ein-number"?: string;
  "company-domain"?: string;
  "business-state-registry-number"?: string;
  "business-credit-safe-number"?: string;
  "business-duns-number"?: string;
}

export type AddressInformation = Partial<
  Record<`address-${"street" | "street2" | "street3" | "city" | "state" | "code" | "country"}`, string>
>;

export interface AdditionalInformation {
  "drivers-licence"?: MonitoredItem | null;
  /** Read only: stands in for a "drivers-licence" that is missing or unwatched. */
  driverLicences?: MonitoredItem[];
  "passport-primary"?: MonitoredItem;
  "additional-passports"?: MonitoredItem[];
  "medical-insurance"?: MonitoredItem;
  "additional-medicalids"?: MonitoredItem[];
  "mother-maiden-name"?: MonitoredItem | null;
}

export const socialNetworks = ["facebook", "twitter", "instagram", "youtube"] as const;
export type SocialNetwork = (typeof socialNetworks)[number];

export interface SocialMediaMonitor {
  "resource-name": string;
  category: string;
  /** The network. */
  detail: string;
  "account-information"?: string;
  id?: string | number;
  /** An inactive monitor can only be connected on the website. */
  active?: boolean;
}

/** All that is watched for a subscriber. It is kept in no store: each tab reads it and hands it to the pages that edit it. */
export interface MonitoringAsset {
  personalInformation?: PersonalInformation;
  addressInformation?: AddressInformation;
  additionalInformation?: AdditionalInformation;
  creditCardInformation?: { "monitor-creditcard"?: MonitoredItem; "additional-creditcards"?: MonitoredItem[] };
  // "back" is the server's spelling.
  bankAccountInformation?: { "monitor-bankaccount"?: MonitoredItem; "additional-backaccounts"?: MonitoredItem[] };
  ibanAccountInformation?: { "monitor-ibanaccount"?: MonitoredItem; "additional-ibanaccounts"?: MonitoredItem[] };
  /** Made by the app from the monitor service's list, and never sent. */
  socialMediaInformation?: Partial<Record<SocialNetwork, SocialMediaMonitor>>;
}

export interface MonitoringObject {
  asset: MonitoringAsset;
}
