/*
 * Describes the values that come as one main item plus a list of extras: e-mail addresses, phone
 * numbers, passports and medical ids. Each kind says where its items stand in the record and
 * supplies the texts, input settings and delete codes that go with it, so the form can treat all
 * four alike. listKindOf picks the kind for a row, and itemOf turns a typed text into an item that
 * can be stored under that kind.
 */
import type { MonitoringEvent } from "@/features/monitoring/logMonitoringTap";
import type { MonitoredItem, ValueKey } from "@/features/monitoring/MonitoringAsset";
import type { MonitoringRow } from "@/features/monitoring/MonitoringRow";
import { DeleteType } from "@/features/monitoring/MonitoringType";
import { I18nService } from "@/i18n/I18nService";
import { MessageConstants } from "@/i18n/MessageConstants";
import { FieldTypes } from "@/tables/FieldTypes";
import type { CustomTextFieldProps } from "@/ui/form/CustomTextFieldProps";
import { withCallingCode } from "@/utils/phoneNumbers";
import { getPhoneNumberKeypad } from "@/utils/runningPlatform";
import type { EditableRecord } from "./editableRecord";

/** A kind of value of which there is a main one and a list of extras. */
export interface ListKind {
  /**
   * The property under which an item holds its text; itemOf writes to it.
   */
  key: ValueKey;
  /** The record's own main item and list: changing them changes the record. */
  itemsIn(record: EditableRecord): [main: MonitoredItem, extras: MonitoredItem[]];
  /** Replaces the main item, so its ids go. */
  setMain(record: EditableRecord, item: MonitoredItem): void;
  /** E-mail addresses and phone numbers: one always stays, and the question before a delete names it in full. */
  isContact: boolean;
  /**
   * Spread onto the input field of each new extra, so these must be props that the field
   * understands.
   */
  newField: Pick<CustomTextFieldProps, "type" | "keyboardType" | "placeholder" | "autoCapitalize">;
  addText: string;
  deleteQuestion: string;
  duplicateText: string;
  /**
   * The main value and an extra are deleted under different codes, so the caller must know which
   * of the two it is removing.
   */
  deleteTypes: { main: DeleteType; extra: DeleteType };
  deleteEvent: MonitoringEvent;
}

/** The item for a typed text. */
export const itemOf = ({ key }: ListKind, text: string): MonitoredItem => ({
  [key]: key === "phone" ? withCallingCode(text) : text,
});

/**
 * A function and not a constant, so the texts are looked up when a row asks for its kind and
 * follow the language of that moment.
 */
const emails = (): ListKind => ({
  key: "email",
  // Hands out the record's own objects: pushing to the second one adds an extra to the record
  // itself.
  itemsIn: ({ personalInformation: section }) => [
    section["primary-email-address"],
    section["additional-emails-address"],
  ],
  // Swaps the whole item. A main item fetched earlier through itemsIn is then no longer part of
  // the record and has to be fetched again.
  setMain: ({ personalInformation }, item) => Object.assign(personalInformation, { "primary-email-address": item }),
  isContact: true,
  newField: {
    type: FieldTypes.email,
    keyboardType: "email-address",
    autoCapitalize: "none",
    placeholder: MessageConstants.Enrollment.emailAddress,
  },
  addText: MessageConstants.Vault.monitored.personalInfo.addNewEmail,
  deleteQuestion: MessageConstants.Vault.monitored.personalInfo.deleteEmail,
  duplicateText: I18nService.get("pages.vaults.monitoredTab.personalInfo.emailExists"),
  deleteTypes: { main: DeleteType.PrimaryEmail, extra: DeleteType.Email },
  deleteEvent: "deleteMonitorEmail",
});

/**
 * The key "phone" also makes itemOf pass the typed text through withCallingCode; texts of the
 * other kinds are stored as typed.
 */
const phones = (): ListKind => ({
  key: "phone",
  itemsIn: ({ personalInformation: section }) => [section["primary-phone"], section["additional-phone"]],
  setMain: ({ personalInformation }, item) => Object.assign(personalInformation, { "primary-phone": item }),
  isContact: true,
  newField: {
    type: FieldTypes.phoneNumber,
    keyboardType: getPhoneNumberKeypad(),
    placeholder: MessageConstants.Vault.monitored.personalInfo.phonePlaceholder,
  },
  addText: MessageConstants.Vault.monitored.personalInfo.addNewPhone,
  deleteQuestion: MessageConstants.Vault.monitored.personalInfo.deletePhone,
  duplicateText: I18nService.get("pages.vaults.monitoredTab.personalInfo.phoneExists"),
  deleteTypes: { main: DeleteType.PrimaryPhone, extra: DeleteType.PhoneNumber },
  deleteEvent: "deleteMonitorPhone",
});

/**
 * As this isn't a contact kind, no value has to stay: removableValues lets even the last passport
 * go.
 */
const passports = (): ListKind => ({
  key: "passport",
  itemsIn: ({ additionalInformation: section }) => [section["passport-primary"], section["additional-passports"]],
  // Replaces only the main passport; the additional ones keep their places in their own list.
  setMain: ({ additionalInformation }, item) => Object.assign(additionalInformation, { "passport-primary": item }),
  isContact: false,
  newField: {
    type: FieldTypes.passport,
    placeholder: MessageConstants.Vault.monitored.additionalInformation.passportPlaceholder,
  },
  addText: MessageConstants.Vault.monitored.additionalInformation.addNewPassport,
  deleteQuestion: MessageConstants.Vault.monitored.additionalInformation.deletePassport,
  duplicateText: I18nService.get("pages.vaults.monitoredTab.additionalInfo.passportExists"),
  deleteTypes: { main: DeleteType.PrimaryPassport, extra: DeleteType.Passport },
  deleteEvent: "deleteMonitorPassport",
});

/**
 * Follows the same rules as passports, but the main item stands under "medical-insurance" while
 * the text inside it is under "medical-id".
 */
const medicalIds = (): ListKind => ({
  key: "medical-id",
  itemsIn: ({ additionalInformation: section }) => [section["medical-insurance"], section["additional-medicalids"]],
  setMain: ({ additionalInformation }, item) => Object.assign(additionalInformation, { "medical-insurance": item }),
  isContact: false,
  newField: {
    type: FieldTypes.medicalId,
    placeholder: MessageConstants.Vault.monitored.additionalInformation.medicalIdPlaceholder,
  },
  addText: MessageConstants.Vault.monitored.additionalInformation.addNewMedicalId,
  deleteQuestion: MessageConstants.Vault.monitored.additionalInformation.deleteMedicalId,
  duplicateText: I18nService.get("pages.vaults.monitoredTab.additionalInfo.medicalIdPresent"),
  deleteTypes: { main: DeleteType.PrimaryMedicalId, extra: DeleteType.MedicalId },
  deleteEvent: "deleteMonitorMedialId",
});

/**
 * The flags are tested in this order and the first one set decides. A row with none of them gets
 * undefined, and the form then shows neither extras nor trash icons for it. Each call builds a new
 * object, so two kinds should be compared by `key`, not by identity.
 */
export function listKindOf(row: MonitoringRow) {
  if (row.isEmail) return emails();
  if (row.isPhone) return phones();
  if (row.isPassport) return passports();
  return row.isMedicalInsurance ? medicalIds() : undefined;
}
