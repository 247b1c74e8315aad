import { scanPaymentCard } from "@/screen/scanPaymentCard";
import { CrashContexts } from "@/tables/CrashContexts";
import type { CustomTextFieldProps } from "@/ui/form/CustomTextFieldProps";
import type { CardEntry } from "./cardRules";
import { addBackSlash, cardTypes, readScannedCard } from "./cardRules";

/** What a card's rows need beyond their table. */
export const cardRowExtras = (): Partial<Record<string, CustomTextFieldProps>> => ({
  cardType: { dropDownArray: cardTypes() },
  expiry: { shapeText: addBackSlash },
});

export const cardIn = ({ valueOf: held }: { valueOf(name: keyof CardEntry): string }): CardEntry => ({
  cardType: held("cardType"),
  nameOnCard: held("nameOnCard"),
  cardNumber: held("cardNumber"),
  expiry: held("expiry"),
  securityCode: held("securityCode"),
});

/** Nothing when the scanner fails or is closed. */
export async function scanCardEntry() {
  const card = await scanPaymentCard(CrashContexts.sideMenu.managePaymentPage.scanCard);
  return card && readScannedCard(card);
}
