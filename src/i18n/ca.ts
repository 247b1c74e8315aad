/*
 * Builds Canadian English from the English texts and a short tree of replacements, mostly
 * provinces instead of states and dates that start with the year. The tree is exported on its own
 * as well as merged into `ca`.
 */
import { en } from "./en/en";
import { type Changes, withChanges } from "./withChanges";

/**
 * `satisfies` checks this tree against a type derived from the English texts, yet `changes` keeps
 * the exact type of what is written here. The added type demands a string as the combination
 * title, so that entry can't be left out or set to undefined the way the email title is.
 */
export const changes = {
  pages: {
    manageAccount: { changeEmail: { title: undefined } },
    vaults: {
      add: {
        bankAccount: {
          financialInstitutionState: "Financial Institution Province",
          selectFinancialInstitutionState: "Select Financial Institution Province",
        },
        combination: { title: "Add a Combination" },
        license: { licenseState: "License Province" },
      },
    },
    breach: { slightlyProtectedRangeTitle: "Slightly Protected (50-89)", totalActions: "Action History" },
  },
  common: { displayDateFormat: "YYYY/MM/DD" },
  validation: { dateFormat: { format: "YYYY/MM/DD" } },
  accessibility: {
    vault: {
      financialInstitutionState: "enter financial institution province",
      selectFinancialInstitutionStateLabel: "select financial institution province",
      licenseStateLabel: "enter license province",
    },
  },
} satisfies Changes<typeof en> & { pages: { vaults: { add: { combination: { title: string } } } } };

/** English as written in Canada. */
export const ca = withChanges(en, changes);
