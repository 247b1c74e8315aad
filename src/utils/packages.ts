/** `SubcriptionType` is the server's spelling. */
export function isPackageMonthly(packageRecord: { SubcriptionType?: string | null }) {
  return packageRecord.SubcriptionType?.toLowerCase() === "monthly";
}
