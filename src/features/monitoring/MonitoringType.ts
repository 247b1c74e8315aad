/** The kinds of section. In English each value is also the title of the section's page. */
export const MonitoringType = {
  PersonalInfo: "Personal Information",
  Address: "Address",
  AdditionInfo: "Additional Information",
  CreditDebitCard: "Credit / Debit Cards",
  BankAccount: "Bank Accounts",
  SocialMedia: "Social Media",
  None: "None",
  CreditBureau: "Credit Bureau Information",
  BusinessInfo: "Business Information",
} as const;
export type MonitoringType = (typeof MonitoringType)[keyof typeof MonitoringType];

/** What a trash icon removes. */
export const DeleteType = {
  PhoneNumber: "PhoneNumber",
  PrimaryPhone: "PrimaryPhone",
  PrimaryPassport: "PrimaryPassport",
  PrimaryMedicalId: "PrimaryMedicalId",
  PrimaryEmail: "PrimaryEmail",
  Email: "Email",
  Passport: "Passport",
  None: "None",
  MedicalId: "MedicalId",
  CreditDebitCard: "CreditDebitCard",
  BankAccount: "BankAccounts",
} as const;
export type DeleteType = (typeof DeleteType)[keyof typeof DeleteType];

export const MonitoringItemMaxCount = {
  // These four count the extras beside the main value.
  PhoneNumber: 9,
  Email: 9,
  Passport: 4,
  MedicalId: 9,
  CreditDebitCard: 10,
  /** Bank accounts; and, counted apart, IBAN accounts. */
  BankAccount: 10,
  /** Both together. */
  BankIBanAccount: 20,
} as const;
