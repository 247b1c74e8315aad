/*
 * Builds the accordion rows of the VPN questions from the localised texts, all closed at first.
 */
import { localisedTable } from "@/i18n/localisedTable";
import { MessageConstants } from "@/i18n/MessageConstants";
import type { AccordionItem } from "@/ui/views/AccordionBody";

/**
 * Each name is the key of a question, and with `Content` added that of its answer: `whatIsVpn`
 * goes with `whatIsVpnContent`. The position becomes the row's `id`.
 */
const questions = ["whatIsVpn", "whenShouldIUseTheVpn", "whenShouldTrustNetwork"] as const;

/** A row that was opened stays open until the language changes. */
export const VpnData = localisedTable(() => ({
  vpnFaqAccordionArray: questions.map((question, id): AccordionItem => {
    const answer = MessageConstants.VPN[`${question}Content`];
    const subcategory = { id, name: answer, value: answer };
    return { expanded: false, categoryName: MessageConstants.VPN[question], subcategory };
  }),
}));
