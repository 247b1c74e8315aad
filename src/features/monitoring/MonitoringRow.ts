import type { MonitoredItem, SocialNetwork } from "./MonitoringAsset";

/** One value of a section, as the tabs draw it and hand it to the section's page. */
export interface MonitoringRow {
  /** In the language shown. It also tells the rows apart and chooses the mask. */
  title: string;
  /** Unmasked. Only a date of birth may be absent. */
  value?: string;
  isShow: boolean;
  /** Masked wherever it is shown. */
  showMaskedValue?: boolean;
  /** Masked on the tabs only. */
  showMaskedValueOnLanding?: boolean;
  isEmail?: boolean;
  isPhone?: boolean;
  isDOB?: boolean;
  isPassport?: boolean;
  isMedicalInsurance?: boolean;
  additionEmails?: (MonitoredItem & { showEmail?: boolean })[];
  additionPhone?: MonitoredItem[];
  additionalPassports?: (MonitoredItem & { showMaskedValue: boolean })[];
  additionalInsurance?: (MonitoredItem & { showMaskedValue: boolean })[];
  monitorId?: string | number;
  recordId?: string;
  isMonitored?: boolean;
  isBankAccount?: boolean;
  isInternationalBankAccount?: boolean;
  isSocialMedia?: boolean;
  socialMediaId?: string | number;
  logo?: SocialNetwork;
  isActive?: boolean;
  /** Of the row's field on the detail page. */
  accessibilityLabel?: string;
}
