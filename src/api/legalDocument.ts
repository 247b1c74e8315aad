import type { LegalDocuments } from "./RegisterApi";

/** The HTML of the first document of its type. Fails without one. */
export function legalDocument({ LegalDocuments }: LegalDocuments, type: "TermsAndConditions" | "EFT") {
  const document = LegalDocuments.find(({ Type }) => Type === type);
  if (!document) throw new Error(`No legal document of the type ${type}`);
  return document.Value;
}
