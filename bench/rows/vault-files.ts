/*
 * Registers two long lists of the vault, each with a way to fill the account, to open the tab and
 * to find a row.
 */
import { openTab } from "../../e2e/steps";
import { addDocuments } from "../../e2e/vaultSections";
import { list, records } from "../row";

// All sections load when the tab opens, so that is the tap which counts.

list("Vault, passwords", {
  fill(backEnd, count) {
    const nora = backEnd.account("nora");
    // The first saved password is the pattern for the others, which differ in id and name; with
    // none saved, flatMap gives an empty list.
    nora.savedPasswords = nora.savedPasswords
      .slice(0, 1)
      .flatMap((saved) =>
        records(count, (index) => ({ ...saved, recordExtId: `${index}`, websiteName: `Site ${index}` })),
      );
  },
  open: (page) => openTab(page, "Vault"),
  firstRow: (page) => page.getByText(/^Site \d+$/),
});

list("Vault, documents", {
  fill: (backEnd, count) =>
    addDocuments(
      backEnd,
      records(count, (index) => `Statement ${index}.pdf`),
    ),
  open: (page) => openTab(page, "Vault"),
  firstRow: (page) => page.getByText(/^Statement \d+\.pdf$/),
});
