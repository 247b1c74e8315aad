import type { Account, BureauCode } from "../world";

/** How far the business is linked with the bureaus; a bureau that is linked has no entry in the first list. */
export function businessLinks({ business, bureaus }: Account) {
  const files = business ? (Object.entries(bureaus) as [BureauCode, Account["bureaus"][BureauCode]][]) : [];
  return {
    businessProfileStatus: files
      .filter(([, { state }]) => state !== "linked" && state !== "unlinked")
      .map(([provider, { state }]) => ({ provider, status: state })),
    isBCMMonitored: files.map(([provider, { isMonitored }]) => ({ provider, value: isMonitored })),
  };
}
