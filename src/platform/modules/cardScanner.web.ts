/*
 * Answers a scan in the browser with one fixed and complete card, so no value is missing by
 * default.
 */
import { scripted } from "@/platform/scripting/scripted";
import type { CardScanner } from "./cardScanner";

/** Reads the usual test card. */
export const cardScanner = scripted<CardScanner>("cardScanner", {
  scan: async () => ({
    cardholderName: "Nora Household",
    cardType: "VISA",
    cardNumber: "4111111111111111",
    expiryMonth: 3,
    expiryYear: 2031,
    cvv: "123",
  }),
});
