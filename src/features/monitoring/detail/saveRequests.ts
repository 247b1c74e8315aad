import type { MonitoredItem, ValueKey } from "@/features/monitoring/MonitoringAsset";
import type { EditableRecord } from "./editableRecord";

type Personal = EditableRecord["personalInformation"];
type Additional = EditableRecord["additionalInformation"];

const getEmailList = (section: Personal) => [section["primary-email-address"], ...section["additional-emails-address"]];
const getPhoneList = (section: Personal) => [section["primary-phone"], ...section["additional-phone"]];

const filled = (key: ValueKey, items: MonitoredItem[]) => items.filter((item) => item[key]);
const getPassportList = (section: Additional) =>
  filled("passport", [section["passport-primary"], ...section["additional-passports"]]);
const getMedicalList = (section: Additional) =>
  filled("medical-id", [section["medical-insurance"], ...section["additional-medicalids"]]);

/** The items whose value isn't among `others`, with what is to become of them. */
const missingFrom = (others: MonitoredItem[], key: ValueKey, items: MonitoredItem[], change: MonitoredItem) =>
  items.filter((item) => !others.some((other) => other[key] === item[key])).map((item) => ({ ...item, ...change }));

/** E-mail addresses and phone numbers travel as whole lists. The first counts as held, also when it is new. */
function wholeList(key: ValueKey, stored: MonitoredItem[], edited: MonitoredItem[], namesRemoved = false) {
  const kept = edited[0]?.[key] ? edited : edited.slice(1);
  const [first, ...others] = kept.map((item): MonitoredItem => {
    const held = stored.find((other) => other[key] === item[key]);
    return held ? { ...held, action: "UPDATE" } : { ...item, action: "ADD" };
  });
  const removed = namesRemoved ? missingFrom(kept, key, stored, { action: "DELETE" }) : [];
  return { main: { ...first, action: "UPDATE" }, extras: [...others, ...removed] };
}

/** Saves personal and business information and the address. Whichever was edited, all of them go. */
export function personalAndAddressAsset(stored: EditableRecord, edited: EditableRecord, isBwdUser: boolean) {
  const { personalInformation: before } = stored;
  const { personalInformation: after } = edited;
  const emails = wholeList("email", getEmailList(before), getEmailList(after), isBwdUser);
  const phones = wholeList("phone", getPhoneList(before), getPhoneList(after));
  const { "monitoring-sin": sin, "monitoring-nid": nid } = after;
  return {
    personalInformation: {
      ...after,
      "primary-email-address": emails.main,
      "additional-emails-address": emails.extras,
      "primary-phone": phones.main,
      "additional-phone": phones.extras,
      ssn: before.ssn ? null : after.ssn, // a number that is held never goes back
      "monitoring-sin": sin.sin ? { ...sin, action: "ADD" } : {},
      "monitoring-nid": nid.nid ? { ...nid, action: "ADD" } : {},
    },
    addressInformation: { ...edited.addressInformation, action: "UPDATE" },
  };
}

/** The licence and the maiden name go with every save, a missing one as an "ADD" without a value. */
function singleItem(key: ValueKey, stored: MonitoredItem, edited: MonitoredItem): MonitoredItem {
  if (typeof stored[key] !== "string") {
    return { [key]: edited[key] ?? undefined, "monitor-id": "", "record-id": "", "is-monitored": true, action: "ADD" };
  }
  if (edited[key] === "") return { ...edited, "is-monitored": true, [key]: stored[key], action: "DELETE" };
  return { ...edited, action: "UPDATE" };
}

/** Passports and medical ids travel as changes, the main one like any other. */
const changesOf = (key: ValueKey, stored: MonitoredItem[], edited: MonitoredItem[], whenAdded?: MonitoredItem) => [
  ...missingFrom(edited, key, stored, { action: "DELETE" }),
  ...missingFrom(stored, key, edited, { ...whenAdded, action: "ADD" }),
];

/** Saves a consumer's additional information. The other two sections go along without actions, which changes nothing. */
export function additionalInformationAsset(stored: EditableRecord, edited: EditableRecord) {
  const { additionalInformation: before } = stored;
  const { additionalInformation: after } = edited;
  return {
    ...stored,
    additionalInformation: {
      "drivers-licence": singleItem("driver-licence", before["drivers-licence"], after["drivers-licence"]),
      "mother-maiden-name": singleItem("mother-maiden", before["mother-maiden-name"], after["mother-maiden-name"]),
      "additional-passports": changesOf("passport", getPassportList(before), getPassportList(after)),
      "additional-medicalids": changesOf("medical-id", getMedicalList(before), getMedicalList(after), {
        "is-monitored": true,
      }),
    },
  };
}
