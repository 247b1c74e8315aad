/*
 * Turns a monitoring asset, in which sections and values may be absent, into a record where every
 * section and key is present. Code that edits the record can then write into nested objects and
 * lists without testing for them first. The result is a deep copy, so editing it leaves the asset
 * as it was.
 */
import type { MonitoredItem, MonitoringAsset, ValueKey } from "@/features/monitoring/MonitoringAsset";
import { shownLicence, watched } from "@/features/monitoring/monitoringListBuilders";

/**
 * A missing item and an empty object are treated alike: for "email" both become { email: "" }.
 */
const orEmpty = (item: MonitoredItem | undefined, key: ValueKey): MonitoredItem =>
  item && Object.keys(item).length > 0 ? item : { [key]: "" };

/**
 * Still hands on some of the asset's own objects and lists, so its result must be copied before it
 * is edited.
 */
function sectionsOf(asset: MonitoringAsset) {
  const personal = asset.personalInformation ?? { "first-name": "", "last-name": "", ssn: "" };
  const address = asset.addressInformation ?? {};
  const additional = asset.additionalInformation ?? {};
  return {
    personalInformation: {
      "first-name": personal["first-name"],
      "last-name": personal["last-name"],
      "date-of-birth": personal["date-of-birth"] ?? "",
      "primary-email-address": orEmpty(personal["primary-email-address"], "email"),
      "additional-emails-address": personal["additional-emails-address"] ?? [],
      "primary-phone": orEmpty(personal["primary-phone"], "phone"),
      "additional-phone": personal["additional-phone"] ?? [],
      "monitoring-nid": personal["monitoring-nid"] ?? {},
      "monitoring-sin": personal["monitoring-sin"] ?? {},
      ssn: personal.ssn,
      "business-name": personal["business-name"] ?? "",
      "business-ein-number": personal["business-ein-number"] ?? "",
      "business-state-registry-number": personal["business-state-registry-number"] ?? "",
      "company-domain": personal["company-domain"] ?? "",
    },
    addressInformation: {
      "address-street": address["address-street"] ?? "",
      "address-street2": address["address-street2"] ?? "",
      "address-street3": address["address-street3"] ?? "",
      "address-city": address["address-city"] ?? "",
      "address-state": address["address-state"] ?? "",
      "address-code": address["address-code"] ?? "",
      "address-country": address["address-country"] ?? "",
    },
    additionalInformation: {
      "drivers-licence": shownLicence(additional) ?? {},
      "passport-primary": orEmpty(watched(additional["passport-primary"])[0], "passport"),
      "additional-passports": watched(undefined, additional["additional-passports"]),
      "medical-insurance": orEmpty(watched(additional["medical-insurance"])[0], "medical-id"),
      "additional-medicalids": watched(undefined, additional["additional-medicalids"]),
      "mother-maiden-name": additional["mother-maiden-name"] ?? {},
    },
  };
}

/** The three sections that the detail page saves, with every key filled in. */
export type EditableRecord = ReturnType<typeof sectionsOf>;

/**
 * Going through JSON suits plain data only: a key whose value is undefined is dropped, and a Date
 * would come back as text.
 */
export const copyOf = (record: EditableRecord): EditableRecord => JSON.parse(JSON.stringify(record));

/** Shares nothing with `asset`. */
export const editableRecord = (asset: MonitoringAsset) => copyOf(sectionsOf(asset));
