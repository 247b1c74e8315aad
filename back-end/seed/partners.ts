export interface Partner {
  id: number;
  name: string;
  phone: string;
  email: string;
  smsPhone: string;
  languages: string[];
  /** Serves people outside the United States. */
  international: boolean;
  /** Shows the service's own brand beside its own. */
  hasCorvaneBrand: boolean;
  /** Shown under its own logo, with these texts. */
  retailer?: { associationText: string; secondaryText: string };
  hasDarkLogo: boolean;
  asksForSmsNumber: boolean;
  /** Its legal documents have titles and addresses of their own. Without, the app shows their text. */
  hasLegalSite: boolean;
  bank?: { name: string; routingNumber: string };
}

/** No number or address is one that the app falls back to: where it does, that has to show. */
const usual = {
  phone: "800-555-0110",
  email: "support@corvane.example",
  smsPhone: "800-555-0101",
  languages: ["English"],
  international: false,
  hasCorvaneBrand: true,
  hasDarkLogo: true,
  asksForSmsNumber: true,
  hasLegalSite: true,
};

export const partners: Partner[] = [
  { ...usual, id: 100, name: "Corvane" },
  {
    ...usual,
    id: 428,
    name: "Pellmont Bank",
    phone: "800-555-0128",
    email: "protection@pellmont.example",
    hasDarkLogo: false,
    bank: { name: "Pellmont Bank", routingNumber: "000000042" },
  },
  {
    ...usual,
    id: 536,
    name: "Brightward",
    phone: "800-555-0136",
    email: "support@brightward.example",
    hasCorvaneBrand: false,
  },
  // Its accounts pay nothing themselves, so the app hides billing from them.
  { ...usual, id: 540, name: "Pelonix", phone: "800-555-0140" },
  {
    ...usual,
    id: 712,
    name: "Érable Credit Union",
    phone: "800-555-0112",
    email: "aide@erable.example",
    languages: ["English", "French"],
    international: true,
    hasLegalSite: false,
  },
  { ...usual, id: 830, name: "Corvane Business", phone: "800-555-0130", email: "business@corvane.example" },
  {
    ...usual,
    id: 905,
    name: "Larkhaven",
    phone: "800-555-0105",
    email: "care@larkhaven.example",
    retailer: { associationText: "Larkhaven Members", secondaryText: "in association with Corvane" },
  },
];

export function partnerWith(id: number) {
  const partner = partners.find((one) => one.id === id);
  if (!partner)
    throw new Error(`There is no partner ${id}: the partners are ${partners.map((one) => one.id).join(", ")}`);
  return partner;
}
