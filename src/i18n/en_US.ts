/*
 * Builds US English by passing the base English and a small tree of differences to withChanges.
 * The differences follow the nesting of en, so a text is found by the same path in both, and a
 * text that reads the same in both needs no entry.
 */
import { en } from "./en/en";
import { type Changes, withChanges } from "./withChanges";

/**
 * satisfies checks these keys against en while keeping the object's own narrower type. A key set
 * to undefined is present in the object, unlike one left out: validation.code.required is listed
 * here although the base has a text for it. Both date patterns, common.displayDateFormat and
 * validation.dateFormat.format, put the month first and should change together. Spacing counts as
 * a difference too: memberName.valid differs from the base by one space after the caret.
 */
export const changes = {
  pages: {
    vaults: {
      add: {
        bankAccount: {
          financialInstitutionState: "Financial Institution State",
          selectFinancialInstitutionState: "Select Financial Institution State",
          financialInstitutionZip: "Financial Institution ZIP",
        },
        email: { title: undefined, nameOfItem: undefined, email: undefined, nextButton: undefined },
        license: { licenseState: "License State" },
      },
      monitoredTab: { personalInfo: { middleInitial: "Middle Name" } },
    },
    breach: { slightlyProtectedRangeTitle: "Slightly Protected (50-89)", totalActions: "Action History" },
  },
  common: { displayDateFormat: "MM/DD/YYYY" },
  validation: {
    code: { required: undefined },
    dateFormat: { format: "MM/DD/YYYY" },
    memberName: { valid: "^ It can only include letters, spaces, and the special characters: -'." },
  },
  accessibility: {
    signUp: {
      mfaDeliveryTextField: "select mfa delivery method",
      companyDomainNameTextField: "enter company domain name'",
    },
    manageAccount: { securityQues: { question: "question dropdown" } },
    breach: { dataAffectedHelpButtonHint: "double tap to open information about, what data was affected" },
    credit: { ein: "Enter EIN" },
    vault: {
      financialInstitutionState: "enter financial institution state",
      selectFinancialInstitutionStateLabel: "select financial institution state",
      financialInstitutionZipTextFieldLabel: "enter financial institution zip",
      licenseStateLabel: "enter license state",
    },
    deviceSecurity: { htg: { pastScanRowTextHint: "double tap to open scan of this  scan" } },
    common: { unMarkFavorite: "unmark favorite" },
  },
} satisfies Changes<typeof en>;

/** English as written in the United States. */
export const enUS = withChanges(en, changes);
