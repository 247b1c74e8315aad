/*
 * Builds the legal texts of a partner as HTML strings, filling in its name and, in the terms, its
 * phone number. They are made anew on each call, so they follow the partner record.
 */
import type { Partner } from "./partners";

export const termsOf = ({ name, phone }: Partner) =>
  `<p><b>Terms of ${name}</b></p><br><p>These terms belong to an invented company and bind nobody.<br> <ul><li>You may look at everything.</li><li>You may press every button.</li></ul><p>Questions? Call ${phone}.</p>`;

export const privacyNoticeOf = ({ name }: Partner) =>
  `<p><b>Privacy notice of ${name}</b></p><p>Whatever is typed here stays in the memory of one machine until its server ends.</p>`;

export const debitAgreementOf = ({ name }: Partner) =>
  `<p><b>Authorization for electronic payments</b></p><p>You allow ${name} to charge the bank account that you give. Nothing is charged: no bank is connected.</p>`;
