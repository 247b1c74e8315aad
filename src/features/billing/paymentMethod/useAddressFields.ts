/*
 * Holds the billing address as flat text and converts it from and to the record's form.
 * showAddress splits the calling code off the phone and takeAddress puts it back, so what is sent
 * depends on the address shown last.
 */
import { type CountryCode, parsePhoneNumberFromString } from "libphonenumber-js";
import { useRef } from "react";
import type { BillingAddress } from "@/api/billingRequests";
import { BillingPageData } from "@/i18n/BillingPageData";
import type { UnifiedAccountInfo } from "@/stores/accountRecords";
import { getPlainPhoneNumber } from "@/utils/phoneNumbers";
import { namedRows, useFieldGroup } from "./useFieldGroup";

/**
 * Names are paired with the joined tables by position, so this order has to match theirs.
 */
const names = ["address1", "address2", "city", "state", "zipCode", "phone"] as const;
type Name = (typeof names)[number];

function parsePhone(phone: string, country?: string) {
  // A phone such as "12", or an account without a country, isn't parsed: the field then shows the
  // text as it is.
  if (phone.trim().length <= 3 || !country?.trim()) return undefined;
  return parsePhoneNumberFromString(phone, country as CountryCode);
}

/** The six fields of the billing address. */
export function useAddressFields(stored: BillingAddress | null, states: string[], onLastReturnKey: () => void) {
  const group = useFieldGroup<Name>(onLastReturnKey);
  /** Of the number that was put into the field without it, such as "+1". */
  const callingCode = useRef("");

  /** Shows the account's own address, or else the billing address on file. */
  const showAddress = (account: UnifiedAccountInfo, isSameAsContact: boolean) => {
    const address = isSameAsContact ? account : { ...stored, state: stored?.state?.selection };
    const { address1, address2, city, state, zipCode } = address;
    const phone = address.phone ?? "";
    // For "US", "+15855550100" shows as "5855550100" with "+1" kept aside. The account's country
    // serves for both addresses.
    const parsed = parsePhone(phone, account.country);
    // Cleared when nothing was parsed, or the code of an earlier address would go in front of this
    // phone.
    callingCode.current = parsed ? `+${parsed.countryCallingCode}` : "";
    group.fill({ address1, address2, city, state, zipCode, phone: parsed?.nationalNumber ?? phone });
  };

  const takeAddress = (): BillingAddress => ({
    address1: group.valueOf("address1"),
    address2: group.valueOf("address2"),
    city: group.valueOf("city"),
    state: { options: [], selection: group.valueOf("state"), readOnly: false },
    zipCode: group.valueOf("zipCode"),
    phone: callingCode.current + getPlainPhoneNumber(group.valueOf("phone")),
  });

  const { AddressData, CityStateData, PhoneData } = BillingPageData;
  const rows = namedRows(names, [...AddressData, ...CityStateData, ...PhoneData]).map((row) =>
    row.isDropDown ? { ...row, dropDownArray: states } : row,
  );
  return { group, rows, showAddress, takeAddress };
}
