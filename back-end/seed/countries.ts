/**
 * Lists countries with their codes and the regions of two of them; the United States and Canada
 * share calling code 1, so that code alone doesn't identify a country.
 */
export const countries: [name: string, code: string, callingCode: string][] = [
  ["United States", "US", "1"],
  ["Canada", "CA", "1"],
  ["France", "FR", "33"],
  ["Germany", "DE", "49"],
  ["India", "IN", "91"],
  ["Mexico", "MX", "52"],
  ["United Kingdom", "GB", "44"],
];

/** States and provinces by the codes that addresses hold. */
export const regions: Record<string, string[]> = {
  US: "AL AK AZ AR CA CO CT DE DC FL GA HI ID IL IN IA KS KY LA ME MD MA MI MN MS MO MT NE NV NH NJ NM NY NC ND OH OK OR PA RI SC SD TN TX UT VT VA WA WV WI WY".split(
    " ",
  ),
  CA: "AB BC MB NB NL NS NT NU ON PE QC SK YT".split(" "),
};
